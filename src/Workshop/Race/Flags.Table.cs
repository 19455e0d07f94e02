using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

partial class Flags
{
    /// <summary>By their codes. Lands without an official flag of their own fly that of their state.</summary>
    static Country[] Table() =>
    [
        Of("ad", "Andorra", f => f.Columns(Navy, Yellow, Red).Arms(Brown, Red, Gold, 15)),
        Of("ae", "United Arab Emirates", f => f.Rows(Green, White, Black).Hoist(Red, 40)),
        Of("af", "Afghanistan", f => f.Columns(Black, Red, Green).Wreath(White, 20).Crown(White, 10)),
        Of("ag", "Antigua and Barbuda", f => f.Plain(Black).Sun(Yellow, 30, 0, 10).Band(Blue, 20).Band(White, 40, -30)
            .Paint(Red, Polygon(0, (76, 51), (0, -51), (76, -51)).Mirror())),
        Of("ai", "Anguilla", f => f.Ensign().Arms(White, White, Sky, 17, 38, -4).Hoop(Orange, 7, 38, 4)),
        Of("al", "Albania", f => f.Plain(Red).Eagle(Black, 32, heads: 2)),
        Of("am", "Armenia", f => f.Rows(Red, Navy, Orange)),
        Of("an", "Netherlands Antilles", f => f.Plain(White).Pale(Red, 32).Band(Navy, 33)
            .Stars(White, 5.5f, (0, 9), (-24, 2), (24, 2), (-10, -8), (10, -8))),
        Of("ao", "Angola", f => f.Rows(Red, Black).Paint(Yellow, Arc(22, -130, 70, 6) + Line(-14, 0, 22, -26, 6)).Star(Yellow, 8, -3, 10)),
        Of("aq", "Antarctica", f => f.Plain(Blue)
            .Paint(White, Blob((-36, 20), (-18, 10), (-2, 28), (26, 22), (34, -6), (18, -30), (2, -18), (-22, -16), (-26, 4)))),
        Of("ar", "Argentina", f => f.Rows(Sky, White, Sky).Sun(Gold, 14)),
        Of("as", "American Samoa", f => f.Plain(Navy).Area(Red, (76, 52), (-76, 0), (76, -52))
            .Area(White, (76, 45), (-58, 0), (76, -45)).Eagle(Brown, 20, 45)),
        Of("at", "Austria", f => f.Rows(Red, White, Red)),
        Of("au", "Australia", f => f.Ensign().Star(White, 15, -38, -25, 7).SouthernCross(White, 7.5f, 40).Star(White, 4, 48, -6)),
        Of("aw", "Aruba", f => f.Plain(Sky).Band(Yellow, 6, -20).Band(Yellow, 6, -32).Star(White, 19, -50, 25, 4).Star(Red, 14, -50, 25, 4)),
        Of("az", "Azerbaijan", f => f.Rows(Aqua, Red, Green).Crescent(White, 14, -4).Star(White, 8, 13, 0, 8)),
        Of("ba", "Bosnia and Herzegovina", f => f.Plain(Navy).Area(Yellow, (-36, 51), (56, 51), (56, -51))
            .Repeat(9, i => Star(5, 6.5f, 2.6f, 0).At(-52 + i * 11.2f, 50 - i * 12.5f), White)),
        Of("bb", "Barbados", f => f.Columns(Navy, Yellow, Navy)
            .Paint(Black, Line(0, -26, 0, 24, 5) + Curve(4.5f, (0, -8), (11, -5), (15, 20)).Mirror())),
        Of("bd", "Bangladesh", f => f.Plain(Pine).Disc(Red, 30, -8)),
        Of("be", "Belgium", f => f.Columns(Black, Yellow, Red)),
        Of("bf", "Burkina Faso", f => f.Rows(Red, Green).Star(Yellow, 17)),
        Of("bg", "Bulgaria", f => f.Rows(White, Green, Red)),
        Of("bh", "Bahrain", f => f.Plain(Red).Teeth(White, 5)),
        Of("bi", "Burundi", f => f.Plain(Red).Paint(Green, Polygon(0, (76, 50), (0, 0), (76, -50)).Mirror())
            .Saltire(White, 13).Disc(White, 28).Star(Red, 8, 0, 13, 6).Star(Red, 8, -12, -8, 6).Star(Red, 8, 12, -8, 6)),
        Of("bj", "Benin", f => f.Rows(Yellow, Red).Hoist(Green, 60)),
        Of("bl", "Saint Barthelemy", France),
        Of("bm", "Bermuda", f => f.Plain(Red).Union().Arms(White, White, Green, 17, 38, -4).Lion(Red, 11, 38, 2)),
        Of("bn", "Brunei", f => f.Plain(Yellow).Paint(White, Line(-85, 33, 85, -13, 20)).Paint(Black, Line(-85, 14, 85, -32, 18))
            .Crescent(Red, 20, 0, -2, turn: 90).Bird(Red, 13, 0, 12).Block(Red, 3, 40, 0, 8)),
        Of("bo", "Bolivia", f => f.Rows(Red, Yellow, Pine).Wreath(Red, 13).Disc(Sky, 8).Bird(Black, 9, 0, 10)),
        Of("br", "Brazil", Brazil),
        Of("bs", "Bahamas", f => f.Rows(Aqua, Yellow, Aqua).Wedge(Black, 65)),
        Of("bt", "Bhutan", f => f.Halves(Yellow, Orange)
            .Paint(White, Curve(9, (-42, -28), (-24, -8), (-8, -12), (6, 8), (22, 6), (34, 22)) + Star(7, 13, 7, 0).At(36, 23))),
        Of("bw", "Botswana", f => f.Plain(Sky).Band(White, 26).Band(Black, 17)),
        Of("by", "Belarus", f => f.Rows(Red, Red, Green).Hoist(White, 22)
            .Repeat(7, i => Box(9, 9).Ring(2.6f).Turn(45).At(-63, 45 - i * 15), Red)),
        Of("bz", "Belize", f => f.Plain(Red).Band(Navy, 80).Disc(White, 32).Hoop(Green, 26).Arms(Brown, Yellow, Sky, 9, 0, -6)
            .Disc(Green, 7, 0, 12)),
        Of("ca", "Canada", Canada),
        Of("cc", "Cocos Islands", f => f.Plain(Green).Disc(Yellow, 18, -48, 25).Tree(Pine, 12, -48, 25).Crescent(Yellow, 15)
            .SouthernCross(Yellow, 7, 46)),
        Of("cd", "Democratic Republic of the Congo", f => f.Plain(Sky).Rising(Yellow, 32).Rising(Red, 22).Star(Yellow, 19, -48, 25)),
        Of("cf", "Central African Republic", f => f.Rows(Navy, White, Green, Yellow).Pale(Red, 25).Star(Yellow, 10, -50, 37)),
        Of("cg", "Republic of the Congo", f => f.Halves(Green, Red).Area(Yellow, (-76, -51), (25, 51), (76, 51), (-25, -51))),
        Of("ch", "Switzerland", f => f.Plain(Red).Plus(White, 32)),
        Of("ci", "Ivory Coast", f => f.Columns(Orange, White, Green)),
        Of("ck", "Cook Islands", f => f.Ensign().StarRing(White, 15, 25, 5, 38, -8)),
        Of("cl", "Chile", f => f.Rows(White, Red).Canton(Navy, 50).Star(White, 14, -50, 25)),
        Of("cm", "Cameroon", f => f.Columns(Pine, Red, Yellow).Star(Yellow, 15)),
        Of("cn", "China", f => f.Plain(Red).Star(Yellow, 16, -50, 24).Stars(Yellow, 5.5f, (-25, 40), (-15, 30), (-15, 15), (-25, 5))),
        Of("co", "Colombia", f => f.Rows(Yellow, Yellow, Navy, Red)),
        Of("cr", "Costa Rica", f => f.Rows(Navy, White, Red, Red, White, Navy)),
        Of("cu", "Cuba", f => f.Stripes(5, Navy, White).Wedge(Red, 70).Star(White, 15, -50)),
        Of("cv", "Cape Verde", f => f.Plain(Navy).Band(White, 25, -12).Band(Red, 8, -12).StarRing(Yellow, 10, 26, 5.5f, -20, -12)),
        Of("cw", "Curacao", f => f.Plain(Navy).Band(Yellow, 13, -19).Star(White, 7, -58, 34).Star(White, 11, -41, 17)),
        Of("cx", "Christmas Island", f => f.Plain(Green).Area(Navy, (-78, 52), (78, -52), (-78, -52)).Disc(Yellow, 14)
            .Bird(Yellow, 20, 42, 24).SouthernCross(White, 6, -48, -10)),
        Of("cy", "Cyprus", f => f.Plain(White)
            .Area(Orange, (-36, 8), (-16, 12), (-14, 19), (12, 20), (40, 34), (18, 14), (22, 4), (-10, -8), (-28, -4))
            .Paint(Pine, Line(2, -30, 26, -19, 4, 8).Mirror())),
        Of("cz", "Czech Republic", f => f.Rows(White, Red).Wedge(Navy, 75)),
        Of("de", "Germany", f => f.Rows(Black, Red, Yellow)),
        Of("dj", "Djibouti", f => f.Rows(Sky, Green).Wedge(White, 80).Star(Red, 13, -47)),
        Of("dk", "Denmark", f => f.Plain(Red).Nordic(White, 15)),
        Of("dm", "Dominica", f => f.Plain(Pine).Band(Yellow, 8, 8).Pale(Yellow, 8, -8).Band(White, 8, -8).Pale(White, 8, 8)
            .Cross(Black, 8).Disc(Red, 26).StarRing(Green, 10, 20, 4).Paint(Palette.Violet.Bottom, Oval(6, 12).Turn(20))),
        Of("do", "Dominican Republic", f => f.Quarters(Navy, Red, Red, Navy).Cross(White, 19).Wreath(Green, 9).Shield(Red, 5)),
        Of("dz", "Algeria", f => f.Columns(Pine, White).Crescent(Red, 26).Star(Red, 12, 13)),
        Of("ec", "Ecuador", f => f.Rows(Yellow, Yellow, Navy, Red).Paint(Gold, Oval(13, 17)).Paint(Sky, Oval(9, 13)).Bird(Black, 18, 0, 19)),
        Of("ee", "Estonia", f => f.Rows(Blue, Black, White)),
        Of("eg", "Egypt", f => f.Rows(Red, White, Black).Eagle(Gold, 14)),
        Of("eh", "Western Sahara", f => f.Rows(Black, White, Pine).Wedge(Red, 50).Crescent(Red, 13, 10).Star(Red, 8, 17)),
        Of("er", "Eritrea", f => f.Rows(Green, Sky).Wedge(Red, 150).Wreath(Yellow, 19, -40).Tree(Yellow, 10, -40)),
        Of("es", "Spain", f => f.Rows(Red, Yellow, Yellow, Red).Arms(Maroon, White, Red, 10, -30, -4).Crown(Red, 8, -30, 14)
            .Paint(White, Box(4, 26).At(16, 0).Mirror().At(-30, -3))),
        Of("et", "Ethiopia", f => f.Rows(Green, Yellow, Red).Disc(Blue, 28).Paint(Yellow, Star(5, 20, 8, 0).Ring(3))),
        Of("fi", "Finland", f => f.Plain(White).Nordic(Navy, 26)),
        Of("fj", "Fiji", f => f.Plain(Sky).Union().Shield(White, 18, 38, -4).Plus(Red, 16, 38, -8).Block(Red, 36, 10, 38, 12)),
        Of("fk", "Falkland Islands", f => f.Ensign().Arms(White, Sky, Blue, 18, 38, -4).Lion(White, 10, 38, 5)),
        Of("fm", "Micronesia", f => f.Plain(Sky).Stars(White, 11, (0, 28), (0, -28), (-28, 0), (28, 0))),
        Of("fo", "Faroe Islands", f => f.Plain(White).Nordic(Blue, 25).Nordic(Red, 13)),
        Of("fr", "France", France),
        Of("ga", "Gabon", f => f.Rows(Green, Yellow, Blue)),
        Of("gb", "United Kingdom", f => f.Union(1)),
        Of("gd", "Grenada", f => f.Plain(Yellow).Paint(Pine, Polygon(0, (66, 38), (0, 0), (66, -38)).Mirror()).Border(Red, 14)
            .Disc(Red, 14).Star(Yellow, 12).Stars(Yellow, 5, (-30, 43), (0, 43), (30, 43), (-30, -43), (0, -43), (30, -43))),
        Of("ge", "Georgia", f => f.Plain(White).Cross(Red, 20).Plus(Red, 10, -42, 30).Plus(Red, 10, 42, 30).Plus(Red, 10, -42, -30)
            .Plus(Red, 10, 42, -30)),
        Of("gg", "Guernsey", f => f.Plain(White).Cross(Red, 25).Block(Yellow, 80, 9).Block(Yellow, 9, 80)),
        Of("gh", "Ghana", f => f.Rows(Red, Yellow, Pine).Star(Black, 18, 0, -1)),
        Of("gi", "Gibraltar", f => f.Rows(White, White, Red).Block(Red, 60, 18, 0, -5).Block(Red, 14, 36, 0, 16)
            .Paint(Red, Box(12, 24).At(21, 12).Mirror()).Block(Yellow, 4, 30, 0, -26).Block(Yellow, 12, 7, -5, -36)),
        Of("gl", "Greenland", f => f.Rows(White, Red).Disc(Red, 33, -17).Paint(White, Slice(33, 180, 360).At(-17, 0))),
        Of("gm", "Gambia", f => f.Rows(Red, Pine).Band(White, 34).Band(Navy, 22)),
        Of("gn", "Guinea", f => f.Columns(Red, Yellow, Green)),
        Of("gq", "Equatorial Guinea", f => f.Rows(Green, White, Red).Wedge(Blue, 38).Shield(Palette.Stone.Top, 10).Tree(Green, 8)),
        Of("gr", "Greece", f => f.Stripes(9, Blue, White).Canton(Blue, 55.5f, 55.5f).Block(White, 55.5f, 11, -47.3f, 22.2f)
            .Block(White, 11, 55.5f, -47.3f, 22.2f)),
        Of("gt", "Guatemala", f => f.Columns(Sky, White, Sky).Wreath(Green, 18).Block(Gold, 12, 13)),
        Of("gu", "Guam", f => f.Plain(Navy).Border(Red, 6).Paint(Red, Oval(21, 32)).Paint(Sky, Oval(18, 29)).Tree(Pine, 15)),
        Of("gw", "Guinea-Bissau", f => f.Rows(Yellow, Green).Hoist(Red, 50).Star(Black, 16, -50)),
        Of("gy", "Guyana", f => f.Plain(Green).Wedge(White, 150).Wedge(Yellow, 136, 45).Wedge(Black, 75).Wedge(Red, 66, 44)),
        Of("hk", "Hong Kong", f => f.Plain(Red).Paint(White, Oval(8, 14).Turn(-24).At(0, 17).Around(5))),
        Of("hn", "Honduras", f => f.Rows(Aqua, White, Aqua).Stars(Aqua, 6, (0, 0), (-24, 8), (24, 8), (-24, -8), (24, -8))),
        Of("hr", "Croatia", Croatia),
        Of("ht", "Haiti", f => f.Rows(Navy, Red).Block(White, 40, 32).Block(Green, 40, 7, 0, -12.5f).Tree(Green, 11, 0, 1)),
        Of("hu", "Hungary", f => f.Rows(Red, White, Pine)),
        Of("id", "Indonesia", f => f.Rows(Red, White)),
        Of("ie", "Ireland", f => f.Columns(Green, White, Orange)),
        Of("il", "Israel", f => f.Plain(White).Band(Blue, 15, 33).Band(Blue, 15, -33)
            .Paint(Blue, Polygon(0, (0, 19), (-16.5f, -9.5f), (16.5f, -9.5f)).Ring(3.2f).Around(2))),
        Of("im", "Isle of Man", f => f.Plain(Red)
            .Paint(White, (Line(0, 0, 10, 22, 12, 8) + Line(10, 22, 30, 12, 8, 5) + Line(30, 12, 35, 19, 4)).Around(3))),
        Of("in", "India", f => f.Rows(Orange, White, Green).Wheel(Navy, 15)),
        Of("io", "British Indian Ocean Territory", f => f.Plain(White)
            .Repeat(6, i => Curve(8, (-80, 0), (-50, 4), (-25, -2), (0, 4), (25, -2), (50, 4), (80, 0)).At(0, 40 - i * 17), Navy)
            .Union().Tree(Green, 24, 38, 10).Crown(Gold, 12, 38, -22)),
        Of("iq", "Iraq", f => f.Rows(Red, White, Black).Script(Pine, 36, 0, -2)),
        Of("ir", "Iran", f => f.Rows(Green, White, Red)
            .Paint(Red, Line(0, -13, 0, 12, 3) + (Arc(12, -65, 50, 3) + Arc(12, -50, 50, 2.6f).At(-6, 0)).Mirror())),
        Of("is", "Iceland", f => f.Plain(Navy).Nordic(White, 23).Nordic(Red, 11)),
        Of("it", "Italy", f => f.Columns(Green, White, Red)),
        Of("je", "Jersey", f => f.Plain(White).Saltire(Red, 13).Shield(Red, 9, 0, 24).Crown(Gold, 9, 0, 40).Lion(Yellow, 6, 0, 25)),
        Of("jm", "Jamaica", f => f.Plain(Green).Paint(Black, Polygon(0, (76, 50), (0, 0), (76, -50)).Mirror()).Saltire(Yellow, 16)),
        Of("jo", "Jordan", f => f.Rows(Black, White, Pine).Wedge(Red, 75).Star(White, 9, -48, 0, 7)),
        Of("jp", "Japan", f => f.Plain(White).Disc(Red, 30)),
        Of("ke", "Kenya", f => f.Rows(Black, Pine).Band(White, 40).Band(Maroon, 29).Paint(White, Line(-18, -34, 18, 34, 2.5f).Mirror())
            .Paint(Black, Oval(15, 29)).Paint(Red, Oval(9, 29)).Disc(White, 4)),
        Of("kg", "Kyrgyzstan", f => f.Plain(Red).Sun(Yellow, 32, rays: 30).Hoop(Red, 15).Paint(Red, Line(-10, -9, 9, 11, 3).Mirror())),
        Of("kh", "Cambodia", Temple),
        Of("ki", "Kiribati", f => f.Plain(Red).Sun(Yellow, 25).Bird(Yellow, 18, 0, 34).Band(Navy, 50, -25)
            .Repeat(3, i => Curve(7, (-80, 0), (-50, 4), (-25, -2), (0, 4), (25, -2), (50, 4), (80, 0)).At(0, -3 - i * 16), White)),
        Of("km", "Comoros", f => f.Rows(Yellow, White, Red, Blue).Wedge(Green, 70).Crescent(White, 18, -52)
            .Stars(White, 3.4f, (-47, 10), (-47, 3), (-47, -4), (-47, -11))),
        Of("kn", "Saint Kitts and Nevis", f => f.Halves(Green, Red).Rising(Yellow, 42).Rising(Black, 31).Stars(White, 11, (-24, -16), (24, 16))),
        Of("kp", "North Korea", f => f.Plain(Blue).Band(White, 68).Band(Red, 60).Disc(White, 22, -25).Star(Red, 21, -25)),
        Of("kr", "South Korea", SouthKorea),
        Of("kw", "Kuwait", f => f.Rows(Green, White, Red).Area(Black, (-76, 51), (-37, 16.7f), (-37, -16.7f), (-76, -51))),
        Of("ky", "Cayman Islands", f => f.Ensign().Arms(White, Red, Sky, 17, 38, -4).Lion(Yellow, 7, 38, 4)),
        Of("kz", "Kazakhstan", f => f.Plain(Aqua).Sun(Yellow, 24, 6, 10, rays: 28).Bird(Yellow, 32, 6, -27)
            .Repeat(7, i => Box(7, 7).Ring(2.4f).Turn(45).At(-63, 39 - i * 13), Yellow)),
        Of("la", "Laos", f => f.Rows(Red, Navy, Navy, Red).Disc(White, 20)),
        Of("lb", "Lebanon", f => f.Rows(Red, White, White, Red).Tree(Green, 25)),
        Of("lc", "Saint Lucia", f => f.Plain(Sky).Area(White, (-28, -38), (0, 42), (28, -38)).Area(Black, (-23, -38), (0, 29), (23, -38))
            .Area(Yellow, (-28, -39), (0, 0), (28, -39))),
        Of("li", "Liechtenstein", f => f.Rows(Navy, Red).Crown(Yellow, 17, -40, 24)),
        Of("lk", "Sri Lanka", f => f.Plain(Yellow).Block(Pine, 19, 86, -58).Block(Orange, 19, 86, -39).Block(Maroon, 91, 86, 22)
            .Lion(Yellow, 31, 23)),
        Of("lr", "Liberia", f => f.Stripes(11, Red, White).Canton(Navy, 46, 45.5f).Star(White, 15, -52, 26)),
        Of("ls", "Lesotho", f => f.Rows(Navy, Green).Band(White, 40).Area(Black, (-16, -14), (0, 13), (16, -14)).Disc(Black, 4, 0, 13)),
        Of("lt", "Lithuania", f => f.Rows(Yellow, Pine, Red)),
        Of("lu", "Luxembourg", f => f.Rows(Red, White, Sky)),
        Of("lv", "Latvia", f => f.Plain(Maroon).Band(White, 20)),
        Of("ly", "Libya", f => f.Rows(Red, Black, Black, Green).Crescent(White, 15, -3).Star(White, 8, 15)),
        Of("ma", "Morocco", f => f.Plain(Red).Paint(Pine, Line(-23, 7.4f, 23, 7.4f, 4).Around(5))),
        Of("mc", "Monaco", f => f.Rows(Red, White)),
        Of("md", "Moldova", f => f.Columns(Blue, Yellow, Red).Eagle(Brown, 21).Arms(Gold, Red, Blue, 8, 0, -2)),
        Of("me", "Montenegro", f => f.Plain(Red).Border(Gold, 6).Eagle(Gold, 28, 0, -3, heads: 2).Arms(Gold, Blue, Green, 7, 0, -4)),
        Of("mf", "Saint Martin", France),
        Of("mg", "Madagascar", f => f.Rows(Red, Green).Hoist(White, 50)),
        Of("mh", "Marshall Islands", f => f.Plain(Navy).Paint(Orange, Ray(27, 33)).Paint(White, Ray(21, 27)).Star(White, 24, -44, 20, 16)),
        Of("mk", "Macedonia", f => f.Plain(Red).Paint(Yellow, Slice(100, -8, 8).Around(4) + Slice(100, 28, 40).Mirror().Around(2))
            .Disc(Red, 19).Disc(Yellow, 15)),
        Of("ml", "Mali", f => f.Columns(Green, Yellow, Red)),
        Of("mm", "Myanmar", f => f.Rows(Yellow, Green, Red).Star(White, 36, 0, -3)),
        Of("mn", "Mongolia", f => f.Columns(Red, Blue, Red).Disc(Yellow, 6, -50, 17).Disc(Yellow, 6, -50, -12)
            .Paint(Yellow, (Drop(3.5f, 12).At(0, 32) + Box(5, 38).At(12, -12).Mirror() + Box(14, 6).At(0, 3) + Box(14, 6).At(0, -27)).At(-50, 0))),
        Of("mo", "Macao", f => f.Plain(Pine).StarRing(Yellow, 5, 34, 5, span: 120)
            .Paint(White, Oval(7, 15).At(0, 4) + Oval(6, 14).Turn(-55).At(14, -4).Mirror() + Box(46, 4).At(0, -19) + Box(30, 4).At(0, -27))),
        Of("mp", "Northern Mariana Islands", f => f.Plain(Blue).Wreath(White, 32).Block(Palette.Stone.Bottom, 20, 52).Star(White, 23)),
        Of("mq", "Martinique", f => f.Rows(Green, Black).Wedge(Red, 72)),
        Of("mr", "Mauritania", f => f.Plain(Red).Band(Green, 64).Crescent(Yellow, 26, 0, 4, turn: 90).Star(Yellow, 10, 0, 12)),
        Of("ms", "Montserrat", f => f.Ensign().Arms(White, Sky, Brown, 17, 38, -4).Plus(Black, 9, 38, 1)),
        Of("mt", "Malta", f => f.Columns(White, Red).Plus(Palette.Stone.Bottom, 12, -54, 30)),
        Of("mu", "Mauritius", f => f.Rows(Red, Navy, Yellow, Green)),
        Of("mv", "Maldives", f => f.Plain(Red).Block(Pine, 100, 52).Crescent(White, 17, 5)),
        Of("mw", "Malawi", f => f.Plain(Black).Sun(Red, 28, 0, 17, rays: 30).Band(Red, 34).Band(Green, 34, -34)),
        Of("mx", "Mexico", f => f.Columns(Pine, White, Red).Wreath(Green, 18).Eagle(Brown, 14, 0, 4)),
        Of("my", "Malaysia", f => f.Stripes(14, Red, White).Canton(Navy, 78, 57.1f).Crescent(Yellow, 20, -47, 22).Star(Yellow, 15, -24, 22, 14)),
        Of("mz", "Mozambique", f => f.Rows(Pine, Yellow).Band(White, 38).Band(Black, 30).Wedge(Red, 66).Star(Yellow, 17, -51)
            .Paint(Black, Line(-9, -8, 10, 10, 2.5f).Mirror().At(-51, 0))),
        Of("na", "Namibia", f => f.Halves(Navy, Green).Rising(White, 36).Rising(Red, 26).Sun(Yellow, 17, -47, 24, rays: 12)),
        Of("nc", "New Caledonia", f => f.Rows(Blue, Red, Green).Disc(Black, 31, -18).Disc(Yellow, 29, -18)
            .Paint(Black, (Line(0, -26, 0, 26, 3) + Oval(8, 5) + Box(20, 3).At(0, -12) + Circle(4).At(0, 13)).At(-18, 0))),
        Of("ne", "Niger", f => f.Rows(Orange, White, Green).Disc(Orange, 13)),
        Of("ng", "Nigeria", f => f.Columns(Pine, White, Pine)),
        Of("ni", "Nicaragua", f => f.Rows(Blue, White, Blue).Hoop(Gold, 13).Area(Aqua, (-8, -5), (0, 9), (8, -5))),
        Of("nl", "Netherlands", f => f.Rows(Red, White, Navy)),
        Of("no", "Norway", Norway),
        Of("np", "Nepal", Nepal),
        Of("nr", "Nauru", f => f.Plain(Navy).Band(Yellow, 8).Star(White, 16, -38, -24, 12)),
        Of("nu", "Niue", f => f.Plain(Yellow).Union().Disc(Navy, 7, -37.5f, 25).Star(Yellow, 7, -37.5f, 25)),
        Of("nz", "New Zealand", f => f.Ensign().SouthernCross(White, 10, 40).SouthernCross(Red, 6.5f, 40)),
        Of("om", "Oman", f => f.Rows(White, Red, Green).Hoist(Red, 42)
            .Paint(White, (Line(-11, -10, 11, 10, 3).Mirror() + Line(0, 12, 0, -8, 5)).At(-54, 30))),
        Of("pa", "Panama", f => f.Quarters(White, Red, Navy, White).Star(Navy, 14, -38, 25).Star(Red, 14, 38, -25)),
        Of("pe", "Peru", f => f.Columns(Red, White, Red).Wreath(Green, 18).Arms(Gold, Sky, Red, 10)),
        Of("pf", "French Polynesia", f => f.Rows(Red, White, White, Red).Disc(Blue, 21).Paint(Orange, Slice(21, 0, 180))
            .Paint(Red, Box(26, 5).At(0, -4) + Drop(5, 18).At(0, 7))),
        Of("pg", "Papua New Guinea", f => f.Plain(Red).Area(Black, (-78, 52), (78, -52), (-78, -52)).Bird(Yellow, 24, 36, 20)
            .SouthernCross(White, 6, -44, -12)),
        Of("ph", "Philippines", f => f.Rows(Navy, Red).Wedge(White, 80).Sun(Gold, 15, -47, 0, rays: 8)
            .Stars(Gold, 5, (-67, 35), (-67, -35), (-13, 0))),
        Of("pk", "Pakistan", f => f.Plain(Pine).Hoist(White, 38).Crescent(White, 29, 19, 0, turn: 42).Star(White, 10, 33, 13)),
        Of("pl", "Poland", f => f.Rows(White, Red)),
        Of("pm", "Saint Pierre and Miquelon", France),
        Of("pn", "Pitcairn", f => f.Ensign().Arms(Yellow, Sky, Green, 17, 38, -4)),
        Of("pr", "Puerto Rico", f => f.Stripes(5, Red, White).Wedge(Blue, 72).Star(White, 15, -50)),
        Of("ps", "Palestine", f => f.Rows(Black, White, Pine).Wedge(Red, 55)),
        Of("pt", "Portugal", f => f.Plain(Red).Hoist(Pine, 60).Wheel(Yellow, 24, -15).Shield(Red, 13, -15).Shield(White, 8, -15)
            .Plus(Navy, 5, -15)),
        Of("pw", "Palau", f => f.Plain(Sky).Disc(Yellow, 30, -10)),
        Of("py", "Paraguay", f => f.Rows(Red, White, Navy).Hoop(Black, 13).Wreath(Green, 8).Star(Gold, 5)),
        Of("qa", "Qatar", f => f.Plain(Maroon).Teeth(White, 9)),
        Of("re", "Reunion", France),
        Of("ro", "Romania", f => f.Columns(Navy, Yellow, Red)),
        Of("rs", "Serbia", f => f.Rows(Red, Navy, White).Shield(Red, 18, -22, -3).Eagle(White, 15, -22, -2, heads: 2).Crown(Gold, 13, -22, 25)),
        Of("ru", "Russia", f => f.Rows(White, Blue, Red)),
        Of("rw", "Rwanda", f => f.Rows(Sky, Sky, Yellow, Pine).Sun(Yellow, 17, 48, 25, rays: 24)),
        Of("sa", "Saudi Arabia", f => f.Plain(Pine).Script(White, 48, 0, 10).Paint(White, Line(-40, -22, 40, -22, 2, 5) + Box(3, 12).At(28, -22))),
        Of("sb", "Solomon Islands", f => f.Halves(Blue, Pine).Rising(Yellow, 9)
            .Stars(White, 7, (-60, 38), (-32, 38), (-46, 25), (-60, 12), (-32, 12))),
        Of("sc", "Seychelles", f => f.Plain(Navy).Paint(Yellow, Ray(-1, 63)).Paint(Red, Ray(-1, 45)).Paint(White, Ray(-1, 24))
            .Paint(Pine, Ray(-1, 12.5f))),
        Of("sd", "Sudan", f => f.Rows(Red, White, Black).Wedge(Pine, 52)),
        Of("se", "Sweden", f => f.Plain(Blue).Nordic(Yellow, 20)),
        Of("sg", "Singapore", f => f.Rows(Red, White).Crescent(White, 18, -46, 25).StarRing(White, 5, 10, 4.4f, -32, 25)),
        Of("sh", "Saint Helena", f => f.Ensign().Arms(White, Yellow, Sky, 17, 38, -4).Bird(Brown, 9, 38, 4)),
        Of("si", "Slovenia", f => f.Rows(White, Blue, Red).Arms(Red, Blue, Blue, 13, -38, 17).Crown(White, 8, -38, 13)),
        Of("sj", "Svalbard and Jan Mayen", Norway),
        Of("sk", "Slovakia", f => f.Rows(White, Blue, Red).Arms(White, Red, Red, 22, -25)
            .Paint(White, (Box(5, 32) + Box(16, 4).At(0, 9) + Box(23, 4)).At(-25, 1)).Paint(Blue, Oval(12, 7).At(-25, -16))),
        Of("sl", "Sierra Leone", f => f.Rows(Green, White, Blue)),
        Of("sm", "San Marino", f => f.Rows(White, Sky).Wreath(Pine, 21, 0, -2).Arms(Gold, Sky, Green, 11, 0, -2).Crown(Gold, 10, 0, 18)),
        Of("sn", "Senegal", f => f.Columns(Green, Yellow, Red).Star(Green, 17)),
        Of("so", "Somalia", f => f.Plain(Sky).Star(White, 27)),
        Of("sr", "Suriname", f => f.Plain(Pine).Band(White, 60).Band(Red, 40).Star(Yellow, 19, 0, -1)),
        Of("ss", "South Sudan", f => f.Rows(Black, Green).Band(White, 40).Band(Red, 30).Wedge(Blue, 70).Star(Yellow, 14, -51)),
        Of("st", "Sao Tome and Principe", f => f.Plain(Green).Band(Yellow, 43).Wedge(Red, 45).Stars(Black, 13, (2, 0), (42, 0))),
        Of("sv", "El Salvador", f => f.Rows(Navy, White, Navy).Wreath(Green, 12).Area(Gold, (-8, -5), (0, 9), (8, -5))),
        Of("sx", "Sint Maarten", f => f.Rows(Red, Navy).Wedge(White, 68).Arms(Orange, Sky, Sky, 10, -52, -2).Bird(Gold, 11, -52, 14)),
        Of("sy", "Syria", f => f.Rows(Pine, White, Black).Stars(Red, 12, (-36, 0), (0, 0), (36, 0))),
        Of("sz", "Swaziland", f => f.Plain(Blue).Band(Yellow, 63).Band(Maroon, 50).Block(Yellow, 110, 2.5f).Paint(White, Oval(36, 17))
            .Paint(Black, Oval(36, 17) & Box(40, 40).At(-20, 0))),
        Of("tc", "Turks and Caicos Islands", f => f.Ensign().Shield(Yellow, 17, 38, -4).Disc(Palette.Coral, 5, 30, 4).Disc(Brown, 5, 46, 4)
            .Disc(Green, 6, 38, -13)),
        Of("td", "Chad", f => f.Columns(Navy, Yellow, Red)),
        Of("tg", "Togo", f => f.Stripes(5, Pine, Yellow).Canton(Red, 60, 60).Star(White, 19, -45, 19)),
        Of("th", "Thailand", f => f.Rows(Red, White, Navy, Navy, White, Red)),
        Of("tj", "Tajikistan", f => f.Rows(Red, Pine).Band(White, 43).Crown(Gold, 9, 0, -7).StarRing(Gold, 7, 19, 3.4f, 0, -6, span: 190)),
        Of("tk", "Tokelau", f => f.Plain(Navy).Area(Yellow, (-36, -28), (56, 40), (42, 0), (64, -28)).Block(Yellow, 108, 6, 12, -36)
            .SouthernCross(White, 6, -48, 10)),
        Of("tl", "East Timor", f => f.Plain(Red).Wedge(Yellow, 80).Wedge(Black, 54).Star(White, 13, -55)),
        Of("tm", "Turkmenistan", f => f.Plain(Pine).Pale(Maroon, 26, -44).Repeat(5, i => Star(8, 8, 6, 0).At(-44, 38 - i * 19), Gold)
            .Crescent(White, 15, 10, 24, turn: 140).Stars(White, 3.4f, (0, 36), (-8, 30), (6, 29), (-2, 24), (-12, 21))),
        Of("tn", "Tunisia", f => f.Plain(Red).Disc(White, 26).Crescent(Red, 19).Star(Red, 11, 6)),
        Of("to", "Tonga", f => f.Plain(Red).Canton(White, 64).Plus(Red, 18, -43, 25)),
        Of("tr", "Turkey", f => f.Plain(Red).Crescent(White, 26, -22).Star(White, 13, 13)),
        Of("tt", "Trinidad and Tobago", f => f.Plain(Red).Paint(White, Line(-62, 62, 62, -62, 36)).Paint(Black, Line(-62, 62, 62, -62, 25))),
        Of("tv", "Tuvalu", f => f.Plain(Sky).Union()
            .Stars(Yellow, 6, (62, 34), (62, 6), (46, 16), (50, -14), (34, -8), (38, -30), (20, -24), (20, -40), (2, -38))),
        Of("tw", "Taiwan", f => f.Plain(Red).Canton(Navy).Sun(White, 19, -38, 25, rays: 12)),
        Of("tz", "Tanzania", f => f.Halves(Green, Aqua).Rising(Yellow, 38).Rising(Black, 26)),
        Of("ua", "Ukraine", f => f.Rows(Blue, Yellow)),
        Of("ug", "Uganda", f => f.Stripes(6, Black, Yellow, Red).Disc(White, 17)
            .Paint(Palette.Stone.Bottom, Oval(8, 5).At(1, -1) + Line(-4, 0, -5, 10, 3) + Line(1, -4, 1, -13, 2)).Disc(Red, 2.5f, -4, 11)),
        Of("us", "United States", UnitedStates),
        Of("uy", "Uruguay", f => f.Stripes(9, White, Blue).Canton(White, 56, 55.6f).Sun(Gold, 21, -47, 22)),
        Of("uz", "Uzbekistan", f => f.Rows(Aqua, Green).Band(Red, 36).Band(White, 31).Crescent(White, 12, -54, 34)
            .Repeat(12, i => Star(5, 3, 1.3f, 0).At(-6 - (i < 5 ? i : i < 9 ? i - 5 : i - 9) * 8, i < 5 ? 25 : i < 9 ? 34 : 43), White)),
        Of("va", "Vatican", f => f.Columns(Yellow, White)
            .Paint(Gold, (Line(-13, -16, 15, 10, 4) + Circle(5).Ring(3).At(-17, -20) + Box(8, 7).At(18, 6)).Mirror().At(38, -2))
            .Paint(Palette.Stone.Bottom, Drop(8, 24).At(38, 20))),
        Of("vc", "Saint Vincent and the Grenadines", f => f.Columns(Navy, Yellow, Yellow, Green)
            .Paint(Green, Box(14, 14).Turn(45).Stretch(1, 1.7f).At(12, 6).Mirror() + Box(14, 14).Turn(45).Stretch(1, 1.7f).At(0, -15))),
        Of("ve", "Venezuela", f => f.Rows(Yellow, Navy, Red).StarRing(White, 8, 30, 4.6f, 0, -20, span: 160)),
        Of("vg", "British Virgin Islands", f => f.Ensign().Arms(White, Pine, Pine, 17, 38, -4).Paint(White, Drop(5, 26).At(38, -3))),
        Of("vi", "U.S. Virgin Islands", f => f.Plain(White).Eagle(Yellow, 34).Arms(White, Navy, Red, 9, 0, -3)
            .Paint(Navy, Line(8, 12, 0, -12, 4).Mirror().At(-55, 0) + Line(55, 12, 55, -12, 4))),
        Of("vn", "Vietnam", f => f.Plain(Red).Star(Yellow, 31, 0, -2)),
        Of("vu", "Vanuatu", f => f.Rows(Red, Green).Wedge(Black, 68).Fork(Black, 17).Fork(Yellow, 6).Hoop(Yellow, 11, -55)),
        Of("wf", "Wallis and Futuna", f => f.Plain(Red).Canton(White, 63, 43).Block(Navy, 20, 41, -65, 30).Block(Red, 20, 41, -25, 30)
            .Paint(White, Slice(22, -32, 32).At(3, 0).Around(4).At(30, -6))),
        Of("ws", "Samoa", f => f.Plain(Red).Canton(Navy).Stars(White, 6, (-38, 41), (-52, 28), (-24, 30), (-38, 10)).Star(White, 3, -31, 21)),
        Of("xk", "Kosovo", Kosovo),
        Of("ye", "Yemen", f => f.Rows(Red, White, Black)),
        Of("yt", "Mayotte", France),
        Of("za", "South Africa", f => f.Rows(Red, Navy).Fork(White, 33).Wedge(Yellow, 66).Wedge(Black, 42, 31).Fork(Green, 20)),
        Of("zm", "Zambia", f => f.Plain(Green).Block(Red, 18, 66, 30, -18).Block(Black, 18, 66, 48, -18).Block(Orange, 19, 66, 66.5f, -18)
            .Bird(Orange, 22, 47, 30)),
        Of("zw", "Zimbabwe", f => f.Rows(Green, Yellow, Red, Black, Red, Yellow, Green).Wedge(Black, 64).Wedge(White, 59, 47)
            .Star(Red, 16, -53).Paint(Yellow, Drop(5, 20).At(-53, 1))),
        Of("_kosovo", "Kosovo", Kosovo),
    ];
}
