namespace KAVRO.Workshop;

sealed partial record ToyFace
{
    /// <summary>One program for all toys: each costs time and memory to compile.</summary>
    static Decal Drawing { get; } = new("ToyFace", """
        #define lids max(max(dials[0].x, dials[5].x), dials[2].x)
        #define glad dials[0].y
        #define wince dials[0].z
        #define mouth dials[1].x
        #define angry clamp(dials[1].y + dials[5].y, -1.0, 1.2)
        #define dizzy dials[1].z
        #define clock dials[2].y
        #define eye dials[3]
        #define lipsAt dials[4].x
        #define wide dials[4].y
        #define sewn (dials[6].x > 0.5)
        #define lashes dials[6].y

        const int Muzzle = 0, Fangs = 2, Teeth = 3, Tongue = 4, Whiskers = 5, Nibbler = 6;
        const vec3 ink = vec3(0.2, 0.11, 0.1);
        const vec3 thread = vec3(0.3, 0.15, 0.1);
        vec4 drawn = vec4(0);
        float pixel;

        float unit(float x) { return clamp(x, 0.0, 1.0); }
        float inside(float d) { return unit(0.5 - d / pixel); }
        void lay(vec3 colour, float cover) { drawn = mix(drawn, vec4(colour, 1), cover); }
        float oval(vec2 p, vec2 radii) { return (length(p / radii) - 1.0) * min(radii.x, radii.y); }

        float stroke(vec2 p, vec2 from, vec2 to)
        {
            return length(p - mix(from, to, unit(dot(p - from, to - from) / dot(to - from, to - from))));
        }

        float bow(vec2 p, float reach, float bend)
        {
            float x = clamp(p.x, -reach, reach), slope = 2.0 * bend * x;
            return length(vec2(p.x - x, p.y - bend * x * x)) * inversesqrt(1.0 + slope * slope * 0.6);
        }

        void button(vec2 p, float r)
        {
            float d = length(p);
            lay(thread, 0.25 * smoothstep(r * 1.25, r * 0.9, length(p + vec2(0, r * 0.1))));
            vec3 horn = mix(ink * 0.7, colours[0].rgb, 0.75 * smoothstep(0.2, -1.0, p.y / r));
            horn = mix(horn, colours[0].rgb * 0.7 + 0.1, 0.7 * inside(abs(d - r * 0.76) - r * 0.05));
            horn = mix(horn, colours[0].rgb * 0.7 + 0.2, 0.7 * inside(length(abs(p) - r * 0.17) - r * 0.085));
            lay(horn, inside(d - r));
            lay(vec3(1.1), inside(length(p - r * vec2(0.36, 0.44)) - r * 0.25));
        }

        void eyeball(vec2 p, float r, float outward, float line)
        {
            float lid = r * (1.15 - 1.9 * lids - 0.45 * unit(angry)) + outward * 0.42 * angry;
            float d = max(oval(p, vec2(r, r * 1.12)), (p.y - lid) * 0.9);
            lay(ink, inside(d - line * mix(0.5, 1.2, smoothstep(-r, r, p.y))));
            vec2 q = p - r * vec2(0.12, -0.1);
            vec3 ball = mix(vec3(1.08), colours[0].rgb * (0.9 - 0.4 * q.y / r), inside(length(q) - r * 0.66));
            ball = mix(ball, ink * 0.6, inside(length(q) - r * 0.44));
            ball = mix(ball, vec3(1.1), inside(length(q - r * vec2(0.26, 0.26)) - r * 0.2));
            lay(ball, inside(d));
        }

        void eyes(vec2 at, float line)
        {
            float side = at.x < 0.0 && eye.x > 0.0 ? -1.0 : 1.0, r = eye.z;
            vec2 p = at - vec2(eye.x * side, eye.y);
            vec2 q = vec2(eye.x > 0.0 ? p.x * side : abs(p.x) - r * 0.3, p.y);
            float cheek = length(vec2(abs(at.x) - eye.x - r * 0.85, p.y + r * 1.1 + 0.24) / vec2(0.4, 0.27));
            lay(vec3(1.0, 0.56, 0.6), (0.72 + 0.2 * glad) * smoothstep(1.0, 0.55, cheek));

            if (dizzy > 0.5)
            {
                float coil = fract(length(p) / r * 1.9 - atan(p.y, p.x) / 6.2832 + clock * 5.0) - 0.5;
                lay(vec3(1.05), inside(length(p) - r * 1.15));
                lay(ink, inside(max((abs(coil) - 0.22) * r / 1.9, length(p) - r * 1.15)));
            }
            else if (wince > 0.5)
                lay(ink, inside(stroke(vec2(p.x * side, abs(p.y)), vec2(-0.7 * r, 0), r * vec2(0.75, 0.6)) - line * 1.4));
            else if (glad > 0.5)
                lay(ink, inside(bow(p - vec2(0, r * 0.35), r * 0.85, -0.9 / r) - line * 1.3));
            else if (lids > 0.75)
                lay(ink, inside(bow(p + vec2(0, r * 0.4), r * 0.9, 0.55 / r) - line * 1.3));
            else if (sewn)
                button(vec2(p.x, p.y / (1.0 - 0.7 * lids)), r);
            else
                eyeball(p, r, q.x, line);

            float lash = min(stroke(q, r * vec2(0.9, 0.45), r * vec2(1.4, 0.75)),
                stroke(q, r * vec2(1, 0.1), r * vec2(1.5, 0.2)));
            lay(ink, inside(lash - line * 0.7) * lashes * step(max(max(glad, wince), max(dizzy, lids - 0.25)), 0.5));
            float high = r * (sewn ? 1.65 : 1.4 - 0.25 * unit(angry));
            float brow = stroke(q, vec2(-0.6 * r, high - 0.3 * r * angry), vec2(0.55 * r, high + 0.25 * r * angry));
            lay(ink, inside(brow - line * 1.1) * unit(abs(angry) * 4.0));
        }

        void lips(vec2 at, float line)
        {
            int kind = int(dials[4].z + 0.5);
            bool split = kind == Muzzle || kind >= Whiskers;
            vec2 p = at - vec2(0, lipsAt), q = vec2(abs(p.x), p.y);
            float sad = max(unit(wince), unit(dizzy));
            float bend = mix(0.3, -0.2, sad) / wide;
            float edge = bend * p.x * p.x;
            float lip = bow(p, wide, bend);
            if (split)
            {
                bend = mix(1.9, 0.6, sad) / wide;
                edge = bend * (q.x - wide * 0.48) * (q.x - wide * 0.48);
                lip = min(bow(q - vec2(wide * 0.48, 0), wide * 0.5, bend), stroke(q, vec2(0, 0.12), vec2(0, 0.34)));
            }

            float open = unit(mouth + (kind == Fangs ? 0.55 : 0.0));
            float deep = (0.2 + wide * 0.42) * open + 1e-3;
            float hole = max(oval(p - vec2(0, 0.1), vec2(wide * 0.85, deep + 0.1)), p.y - edge) + 0.2 * step(open, 0.08);
            lay(ink, inside(hole - line * 0.7));
            vec3 throat = mix(vec3(0.5, 0.13, 0.2), vec3(1.0, 0.52, 0.58),
                inside(oval(p + vec2(0, deep), vec2(wide * 0.5, deep * 0.55))));
            lay(throat, inside(hole));

            float part = 1.0;
            if (kind == Fangs)
                part = stroke(q, vec2(wide * 0.5, 0.2), vec2(wide * 0.46, -0.1)) - 0.13 - p.y * 0.35;
            else if (kind == Teeth)
                part = length(max(abs(q - vec2(0.17, -0.1)) - vec2(0.07, 0.22), 0.0)) - 0.08;
            else if (kind == Nibbler)
                part = length(max(abs(q - vec2(0.02, -0.02)) - vec2(0.05, 0.12), 0.0)) - 0.06;
            else if (kind == Tongue)
                part = stroke(p, vec2(wide * 0.25, 0.1), vec2(wide * 0.35, -0.2)) - 0.23;
            part = max(part, p.y - edge);
            lay(ink, inside(part - line * 0.6));
            lay(kind == Tongue ? vec3(1.0, 0.5, 0.58) : vec3(1.08), inside(part));
            lay(ink, inside(lip - line * (split ? 0.75 : 1.0)));

            float whisker = min(stroke(q, vec2(1.0, 0.2), vec2(1.55, 0.32)), stroke(q, vec2(1.0, 0), vec2(1.5, -0.12)));
            lay(ink, inside(whisker - line * 0.5) * (kind == Whiskers ? 0.8 : 0.0));
        }

        void seams(vec2 at, float line)
        {
            // up the forehead; eyes that stand on top of the head leave no room for it
            float seam = abs(at.x);
            float along = (abs(fract(at.y / 0.24) - 0.5) - 0.22) * 0.24;
            float there = smoothstep(eye.y + 0.1, eye.y + 0.5, at.y) * step(eye.y, 4.6);
            lay(thread, 0.1 * there * smoothstep(0.1, 0.0, seam));
            lay(thread, 0.5 * there * inside(length(vec2(seam, max(along, 0.0))) - line * 0.55));

            // around the tummy, and a heart on it
            vec2 p = at - vec2(0, 1.68);
            float dash = (abs(fract(atan(p.y, p.x) * 2.228) - 0.5) - 0.24) * 0.3;
            lay(thread, 0.6 * inside(length(vec2(oval(p, vec2(0.6, 0.64)), max(dash, 0.0))) - line * 0.5));
            vec2 q = vec2(abs(p.x), p.y + 0.02);
            lay(vec3(1.0, 0.42, 0.48), inside(stroke(q, vec2(0, -0.2), vec2(0.14, 0.1)) - 0.115 - 0.35 * min(q.y, 0.1)));
        }

        vec4 paint(vec3 at)
        {
            pixel = clamp(0.55 * (length(dFdx(at.xy)) + length(dFdy(at.xy))), 1e-4, 0.2);
            float line = max(0.058, pixel * 0.65);
            if (sewn)
                seams(at.xy, line);
            eyes(at.xy, line);
            lips(at.xy, line);
            return drawn;
        }
        """);
}
