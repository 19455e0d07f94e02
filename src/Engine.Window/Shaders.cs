/*
 * GLSL texts in two pairs, one for meshes and one for flat pictures and letters, and an empty
 * shader. The outputs of a vertex text must match the inputs of its fragment text in name and
 * type, or linking fails. The location numbers must agree with the vertex layout that feeds them,
 * and uniforms are looked up by name, so renaming one here means renaming it where it is set.
 * Colours leave both fragment texts already multiplied by their opacity, which the blending has to
 * expect.
 */
namespace KAVRO.Engine.Window;

/// <summary>How surfaces take light, and how pictures and letters are laid on the screen.</summary>
static class Shaders
{
    /// <summary>
    /// Sizes the bones array in MeshVertex, so bone indices run from 0 to 47. The array takes 48 *
    /// 16 = 768 floats, and the three other matrices bring it to 816; OpenGL 3.3 promises a vertex
    /// shader only 1024.
    /// </summary>
    public const int MostBones = 48;

    /// <summary>
    /// Bone indices arrive as fractions of 255: index 7 comes as 7 / 255, becomes 7.5 and is cut to
    /// 7; the added half guards against rounding down to 6. A skinned vertex skips toWorld, so the
    /// bone matrices must lead all the way into the world, and its weights must add up to 1. The
    /// own position and normal are passed on unbent, so that a pattern laid by them sticks to the
    /// model while it moves.
    /// </summary>
    public static readonly string MeshVertex = $$"""
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec3 normal;
        layout(location = 2) in vec4 palette;
        layout(location = 3) in float shade;
        layout(location = 4) in vec2 pattern;
        layout(location = 5) in vec4 bone;
        layout(location = 6) in vec4 weight;
        layout(location = 7) in vec2 otherPattern;
        uniform mat4 toClip, toWorld, normalMatrix;
        uniform mat4 bones[{{MostBones}}];
        uniform float skinned, takesOtherPattern;
        out vec3 worldPosition, worldNormal, ownPosition, ownNormal;
        out vec4 paletteWeights;
        out vec2 uv;
        out float open;
        void main()
        {
            vec4 at = vec4(position, 1);
            if (skinned > 0.5)
            {
                ivec4 b = ivec4(bone * 255.0 + 0.5);
                mat4 bent = bones[b.x] * weight.x + bones[b.y] * weight.y + bones[b.z] * weight.z + bones[b.w] * weight.w;
                at = bent * at;
                worldNormal = mat3(bent) * normal;
            }
            else
            {
                at = toWorld * at;
                worldNormal = mat3(normalMatrix) * normal;
            }
            worldPosition = at.xyz;
            ownPosition = position;
            ownNormal = normal;
            paletteWeights = palette;
            uv = takesOtherPattern > 0.5 ? otherPattern : pattern;
            open = shade;
            gl_Position = toClip * at;
        }
        """;

    /// <summary>
    /// Only the first palette colour takes the pattern, and a patternScale of 0 turns it off. Where
    /// the tile is transparent, patterned gives white, which leaves the colour as it is. Marks lie
    /// 64 units apart: uv.x = 128.5 belongs to mark 2 and lands at 0.75 of its picture, so with 4
    /// marks the tile is read at (0.75 + 2) / 4 = 0.6875. The nine shadow samples weigh 4 in the
    /// middle, 2 at the sides and 1 at the corners, hence the division by 16. Unlit surfaces skip
    /// light and shadow but still get haze.
    /// </summary>
    public const string MeshFragment = """
        in vec3 worldPosition, worldNormal, ownPosition, ownNormal;
        in vec4 paletteWeights;
        in vec2 uv;
        in float open;
        uniform vec4 colours[4];
        uniform vec4 emission;
        uniform float gloss, opacity, unlit, patternScale, patternByPlace, marks;
        uniform vec3 eye, toSun, sunColour, skyColour, bounceColour;
        uniform mat4 toShadow;
        uniform float shadowTexel; // length of one pixel of the shadow map; 0 without shadows
        uniform sampler2DShadow shadows;
        uniform sampler2D tile;
        uniform vec3 hazeColour;
        uniform float hazeFrom, hazePerUnit, hazeShare;
        out vec4 colour;

        float sunReaches(vec3 n)
        {
            if (shadowTexel <= 0.0)
                return 1.0;
            // a step away from the surface, larger where the sun only grazes it, keeps it from shading itself
            float facing = clamp(dot(n, toSun), 0.0, 1.0);
            vec4 at = toShadow * vec4(worldPosition + n * shadowTexel * (0.5 + 2.6 * sqrt(1.0 - facing * facing)), 1);
            vec3 spot = at.xyz * 0.5 + 0.5;
            // towards the end of the map shadows fade
            vec2 edge = abs(at.xy);
            float beyond = smoothstep(0.9, 0.99, max(edge.x, edge.y));
            if (spot.z >= 1.0 || beyond >= 1.0)
                return 1.0;
            spot.z -= 0.00003;
            float step = 1.35 / float(textureSize(shadows, 0).x), sum = 0.0;
            for (int y = -1; y <= 1; y++)
                for (int x = -1; x <= 1; x++)
                    sum += texture(shadows, vec3(spot.xy + vec2(x, y) * step, spot.z)) * (x == 0 ? 2.0 : 1.0) * (y == 0 ? 2.0 : 1.0);
            return mix(sum / 16.0, 1.0, beyond);
        }

        vec3 patterned()
        {
            vec4 t;
            if (marks > 0.5)
            {
                // the places of marks lie far apart, and beyond a mark's own picture there is only its corner
                float mark = floor(uv.x / 64.0 + 0.5);
                vec2 at = clamp(vec2(uv.x - mark * 64.0, -uv.y), -1.0, 1.0) * 0.5 + 0.5;
                t = texture(tile, vec2((at.x + mark) / marks, at.y));
                float soft = max(fwidth(t.a), 0.04);
                t = vec4(t.rgb / max(t.a, 0.001), 1) * smoothstep(0.5 - soft, 0.5 + soft, t.a);
            }
            else if (patternByPlace > 0.5)
                t = texture(tile, vec2(uv.x, -uv.y) * patternScale);
            else
            {
                vec3 side = pow(abs(normalize(ownNormal)), vec3(6.0));
                side /= side.x + side.y + side.z;
                vec3 p = ownPosition * patternScale;
                t = texture(tile, vec2(p.z, -p.y)) * side.x + texture(tile, vec2(p.x, -p.z)) * side.y + texture(tile, vec2(p.x, -p.y)) * side.z;
            }
            return t.rgb + 1.0 - t.a;
        }

        vec4 hazed(vec3 seen)
        {
            float lost = clamp((distance(eye, worldPosition) * hazeShare - hazeFrom) * hazePerUnit, 0.0, 1.0);
            return vec4(mix(seen, hazeColour, lost), 1) * opacity;
        }

        void main()
        {
            vec3 own = colours[1].rgb * paletteWeights.y + colours[2].rgb * paletteWeights.z + colours[3].rgb * paletteWeights.w;
            own += colours[0].rgb * paletteWeights.x * (patternScale > 0.0 ? patterned() : vec3(1.0));
            if (unlit > 0.5)
            {
                colour = hazed(own + emission.rgb);
                return;
            }
            vec3 n = normalize(worldNormal), look = normalize(eye - worldPosition);
            float facing = dot(n, toSun);
            float sun = smoothstep(-0.25, 0.9, facing);
            if (sun > 0.0)
                sun *= sunReaches(n);
            // in the shade a colour grows deeper, not grey; it takes a little of the sky above and the floor below
            vec3 around = mix(vec3(1.0), mix(bounceColour, skyColour, smoothstep(-1.0, 1.0, n.y)), 0.35) * mix(0.84, 1.0, 0.5 + 0.5 * n.y);
            vec3 shaded = own * (0.54 + 0.3 * own) * around * open;
            vec3 lit = mix(shaded, own * mix(vec3(1.0), sunColour, 0.55) * 1.12 * mix(1.0, open, 0.6), sun);
            // chalk keeps a soft shine, wet things a small hard one
            float shine = pow(max(dot(n, normalize(toSun + look)), 0.0), mix(6.0, 120.0, gloss));
            lit += sunColour * shine * sun * mix(0.04, 0.7, gloss * gloss);
            float rim = pow(1.0 - clamp(dot(n, look), 0.0, 1.0), 3.0);
            lit += skyColour * own * rim * 0.22 * (0.5 + 0.5 * n.y);
            colour = hazed(lit + emission.rgb);
        }
        """;

    /// <summary>
    /// As a fragment shader this writes no colour, yet depth is still stored, since that comes from
    /// the vertex position.
    /// </summary>
    public const string Nothing = "void main() { }";

    /// <summary>
    /// The third part of onPage picks the layer of the atlas. The distances are flat, taken from a
    /// single vertex of each triangle and not blended, so all corners of a quad should carry the
    /// same pair.
    /// </summary>
    public const string QuadVertex = """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec3 onPage;
        layout(location = 2) in vec4 tint;
        layout(location = 3) in vec2 distances;
        uniform mat4 toClip;
        out vec3 spot;
        out vec4 ink;
        flat out vec2 letter;
        void main()
        {
            spot = onPage;
            ink = tint;
            letter = distances;
            gl_Position = toClip * vec4(position, 1);
        }
        """;

    /// <summary>
    /// A negative letter.x marks a picture, which is simply tinted. Otherwise the atlas alpha is a
    /// distance, and letter.x is the value at which the edge lies: with 0.5 and a softness of 0.1,
    /// alpha 0.4 gives nothing, 0.5 half the ink and 0.6 all of it. letter.y is the least softness,
    /// so a larger one blurs the edge. The lower bound of 0.01 keeps texels with alpha 0 empty even
    /// when the softness reaches past letter.x.
    /// </summary>
    public const string QuadFragment = """
        in vec3 spot;
        in vec4 ink;
        flat in vec2 letter;
        uniform sampler2DArray atlas;
        out vec4 colour;
        void main()
        {
            vec4 t = texture(atlas, spot);
            float soft = max(fwidth(t.a) * 0.7, letter.y);
            colour = letter.x < 0.0 ? t * ink : ink * smoothstep(max(letter.x - soft, 0.01), letter.x + soft, t.a);
        }
        """;
}
