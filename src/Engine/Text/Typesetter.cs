/*
 * Turns a text and its style into marks, one for each character, and lines, which are ranges of
 * marks, and gives these out as a layout, a width or boxes. Arrange does the shared work: it reads
 * the markup, breaks the lines, shrinks the size if asked and needed, then places the marks. The
 * static buffers hold the result of the latest call, so a caller must take what it needs before
 * the next text is arranged. Advances are kept as shares of the font size, so another size needs
 * new line breaks but no new reading.
 */
using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>
/// Sets text: reads the markup, finds the glyphs, breaks the lines and places every character.
/// Works on buffers of its own, so measuring allocates nothing. Belongs to the main thread.
/// </summary>
static class Typesetter
{
    // In shares of the font size: from line to line, and from a line's top down to its baseline.
    const float lineShare = 1.25f;
    const float baselineShare = 1.005f;
    /// <summary>
    /// Shrink searches no lower than this; a style that asks for less keeps its own size.
    /// </summary>
    const float smallest = 6;
    /// <summary>
    /// In font sizes: at size 20 a last line up to 64 wide counts as too short.
    /// </summary>
    const float lonely = 3.2f;

    static readonly List<Mark> marks = [];
    static readonly List<Line> lines = [];
    static readonly List<string> links = [];
    /// <summary>
    /// Used twice: the stack of open colours while reading, then the list of distinct colours in
    /// Runs. Each mark holds its own colour by then, so clearing it loses nothing.
    /// </summary>
    static readonly List<Colour> colours = [];
    static readonly List<ushort> glyphs = [];
    static readonly List<SKPoint> points = [];
    static readonly List<Face> faces = [];
    static readonly SKTextBlobBuilder builder = new();
    static TextStyle style;
    static float size;
    static float widest;

    /// <summary>A character of the text without its markup.</summary>
    struct Mark
    {
        public int Character;
        public Glyph Glyph;
        public Colour Colour;

        /// <summary>From 1; 0 is none.</summary>
        public int Link;
        /// <summary>
        /// Left edge from the origin, valid only after Place, as is the line's number.
        /// </summary>
        public float X;
        public int Line;

        /// <summary>Chars it takes in the text.</summary>
        public int Chars;
    }

    /// <summary>
    /// End is exclusive and leaves out the line break. The range keeps spaces at a wrapped line's
    /// end, though the width does not count them.
    /// </summary>
    readonly record struct Line(int First, int End, float Width);

    static float LineHeight => size * lineShare + style.Spacing.Y;

    /// <summary>
    /// The height test of Fits solved for the number of lines. At size 20 without spacing a line
    /// takes 25, so a height of 45 gives (45 + 0.5 + 5) / 25 = 2.02, thus 2 lines.
    /// </summary>
    static int Room => (int)((style.Height + 0.5f + style.Spacing.Y + (lineShare - 1) * size) / LineHeight);

    /// <summary>
    /// The 0.01 keeps rounding errors from adding a whole unit: 40.005 stays 40. Spacing stands
    /// between lines only, so one is taken off.
    /// </summary>
    static Vector2 Printed => new(MathF.Ceiling(widest - 0.01f), MathF.Ceiling(lines.Count * LineHeight - style.Spacing.Y - 0.01f));

    public static TextLayout Set(string text, in TextStyle wanted)
    {
        // Cutting may follow placing because marks store only their line's number; heights are
        // worked out later, from the lines that are left.
        Arrange(text, wanted);
        if (wanted.Shrinks && !Fits())
            CutOff();
        return new TextLayout(wanted, size, Printed, Runs(), Links());
    }

    /// <summary>
    /// Not rounded up as Printed is, and measured after breaking and shrinking; a style with a
    /// width of 0 measures unbroken lines.
    /// </summary>
    public static float Width(string text, in TextStyle wanted)
    {
        Arrange(text, wanted);
        return widest;
    }

    /// <summary>One box for each char of the text without its markup; line breaks and what stands for nothing have no width.</summary>
    public static Area[] Areas(string text, in TextStyle wanted)
    {
        Arrange(text, wanted);
        // A surrogate pair gets two equal boxes, so that an index into the plain text is also an
        // index into the boxes. Guards are left out of both the count and the loop, which must
        // agree.
        var areas = new Area[marks.Sum(static mark => mark.Character == Markup.Guard ? 0 : mark.Chars)];
        var next = 0;
        foreach (var mark in marks)
            for (var i = 0; mark.Character != Markup.Guard && i < mark.Chars; i++)
                areas[next++] = AreaOf(mark, mark.Glyph.Advance * size);
        return areas;
    }

    /// <summary>How many lines of the full size a box has room for; none when its height follows the text.</summary>
    public static int MostLines(in TextStyle wanted)
    {
        (style, size) = (wanted, wanted.Size);
        return Room;
    }

    /// <summary>
    /// The order matters: breaking needs the glyphs' advances, shrinking needs lines to judge, and
    /// placing needs the final size and breaks.
    /// </summary>
    static void Arrange(string text, in TextStyle wanted)
    {
        style = wanted;
        size = wanted.Size;
        Read(text);
        Break();
        if (style.Shrinks && !Fits())
            Shrink();
        Place();
    }

    static void Read(string text)
    {
        marks.Clear();
        links.Clear();
        colours.Clear();
        var font = Fonts.Of(style.Font);
        var isBold = false;
        var link = 0;
        for (var i = 0; i < text.Length;)
        {
            var kind = Markup.Read(text.AsSpan(i), out var length, out var colour);
            switch (kind)
            {
                case Markup.Kind.Colour:
                    colours.Add(colour);
                    break;
                // With no colour open this mark matches no case, yet its length still skips it, so
                // it is not printed.
                case Markup.Kind.CloseColour when colours.Count > 0:
                    colours.RemoveAt(colours.Count - 1);
                    break;
                // Bold does not nest: one closing mark ends it, however many opened it.
                case Markup.Kind.Bold or Markup.Kind.CloseBold:
                    isBold = kind == Markup.Kind.Bold;
                    break;
                case Markup.Kind.Link:
                    // Cuts off "[url=" and "]": for "[url=abc]" the length is 9, so 3 chars are
                    // taken from the fifth on.
                    links.Add(text.Substring(i + 5, length - 6));
                    link = links.Count;
                    break;
                case Markup.Kind.CloseLink:
                    link = 0;
                    break;
                case Markup.Kind.None:
                    length = Read(text, i, font, isBold, link);
                    break;
            }

            i += length;
        }
    }

    /// <summary>
    /// Adds one mark and returns the chars it took, at least 1, which keeps the caller's loop
    /// moving. What is not printed still gets a mark, with an empty glyph, so that chars can be
    /// counted.
    /// </summary>
    static int Read(string text, int index, Font font, bool isBold, int link)
    {
        var isPair = char.IsHighSurrogate(text[index]) && index + 1 < text.Length && char.IsLowSurrogate(text[index + 1]);
        var character = isPair ? char.ConvertToUtf32(text[index], text[index + 1]) : text[index];
        marks.Add(new Mark
        {
            Character = character,
            Glyph = IsPrinted(character) ? font.Find(character, isBold) : default,
            Colour = colours.Count > 0 ? colours[^1] : Colour.White,
            Link = link,
            Chars = isPair ? 2 : 1,
        });
        return isPair ? 2 : 1;
    }

    // A lone half of a pair, a variation selector, a joiner or a control character draws nothing.
    static bool IsPrinted(int character) => character >= ' '
        && character is not (Markup.Guard or 0x7f or >= 0x200b and <= 0x200f or 0xfeff or >= 0xfe00 and <= 0xfe0f or >= 0xd800 and <= 0xdfff);

    /// <summary>
    /// A width or height of 0 sets no limit, and half a unit too much is forgiven. The last line's
    /// extra quarter of the font size may hang over: two lines of size 20 need 45, not 50.
    /// </summary>
    static bool Fits() =>
        (style.Width <= 0 || widest <= style.Width + 0.5f)
        && (style.Height <= 0 || lines.Count * LineHeight - style.Spacing.Y - (lineShare - 1) * size <= style.Height + 0.5f);

    /// <summary>The largest whole size that fits. A box for one line keeps to one line while the text stays readable.</summary>
    static void Shrink()
    {
        // For a full size of 20, a line that fits at 19 is tried first; one that needs 9 is under
        // half, so the text may wrap instead.
        if (style.Height < 2 * LineHeight && SizeInOneLine() is var inOneLine && inOneLine >= style.Size / 2)
        {
            size = inOneLine;
            Break();
            if (Fits())
                return;
        }

        // The current size has just failed or been passed over by the search, so the highest
        // candidate is the whole number below it.
        var (low, high) = (smallest, MathF.Ceiling(size) - 1);
        while (low < high)
        {
            // Rounded up, or the search would hang: between 6 and 7 it tries 7, and either outcome
            // closes the gap.
            size = MathF.Ceiling((low + high) / 2);
            Break();
            if (Fits())
                low = size;
            else
                high = size - 1;
        }

        // The last size tried may have failed, so the lines are broken again for the chosen one.
        // Even the smallest size may not fit; Set then cuts lines off.
        size = MathF.Min(low, style.Size);
        Break();
    }

    /// <summary>Lines that find no room even in the smallest letters would lie over others' texts.</summary>
    static void CutOff()
    {
        // One line stays however low the box is.
        var count = Math.Max(1, Room);
        if (style.Height <= 0 || count >= lines.Count)
            return;
        // Marks go first, since their start is read from the first line to be dropped. Without
        // this, the dropped characters would still be drawn.
        marks.RemoveRange(lines[count].First, marks.Count - lines[count].First);
        lines.RemoveRange(count, lines.Count - count);
    }

    /// <summary>
    /// Solves for the size at which all advances and the spacing fill the width: ten letters of
    /// advance 1, spacing 1 and width 200 give (200 - 9) / 10 = 19.1, thus 19. Without any advance
    /// the full size is returned.
    /// </summary>
    static float SizeInOneLine()
    {
        float width = 0;
        foreach (var mark in marks)
            width += mark.Glyph.Advance;
        var spaces = style.Spacing.X * (marks.Count - 1);
        return MathF.Floor(MathF.Min(style.Size, width > 0 ? (style.Width - spaces) / width : style.Size));
    }

    static void Break()
    {
        lines.Clear();
        // The bound includes the count itself, so an empty text has one empty line and a final
        // line break opens another.
        for (var first = 0; first <= marks.Count;)
        {
            var end = first;
            while (end < marks.Count && marks[end].Character != '\n')
                end++;
            BreakEvenly(first, end);
            first = end + 1;
        }

        widest = 0;
        foreach (var line in lines)
            widest = MathF.Max(widest, line.Width);
    }

    /// <summary>A last line of two characters and a stop, or less, gets company: as many lines, but more even ones.</summary>
    static void BreakEvenly(int first, int end)
    {
        // Earlier paragraphs' lines are already in the list; everything from begin on belongs to
        // this one.
        var (begin, limit) = (lines.Count, style.Width <= 0 ? float.MaxValue : style.Width + 0.5f);
        Break(first, end, limit);
        var count = lines.Count - begin;
        if (count < 2 || style.IsTyped || lines[^1].Width > size * lonely)
            return;
        float total = 0;
        for (var i = begin; i < lines.Count; i++)
            total += lines[i].Width;
        // Example: 21 centred characters of 20 in a width of 200 break as 10, 10 and 1. The
        // average of 140 gives a new limit of 160.5, and they break as 8, 8 and 5.
        lines.RemoveRange(begin, count);
        // Lines with a common edge stay nearly as long as those of the texts above and below.
        Break(first, end, MathF.Min(limit, style.Column == 1 ? total / count + size + 0.5f : limit - 2 * size));
        if (lines.Count - begin <= count)
            return;
        // The narrower limit cost an additional line, so the first result is made again.
        lines.RemoveRange(begin, lines.Count - begin);
        Break(first, end, limit);
    }

    /// <summary>
    /// Fills each line as far as it goes and ends it at the latest allowed place, or right before
    /// the overflowing character when there is none.
    /// </summary>
    static void Break(int first, int end, float limit)
    {
        var breakAt = first;
        float width = 0;
        for (var i = first; i < end; i++)
        {
            var mark = marks[i];
            if (i > first && LineBreaks.IsAllowed(i > first + 1 ? marks[i - 2].Character : 0, marks[i - 1].Character, mark.Character))
                breakAt = i;
            var advance = mark.Glyph.Advance * size;
            // A space may stand past the edge rather than begin a line. A line's first character
            // is taken even when it is too wide, since an empty line would bring no progress.
            if (width + advance > limit && i > first && mark.Character != ' ')
            {
                var next = breakAt > first ? breakAt : i;
                EndLine(first, next);
                first = breakAt = next;
                // Characters between the break and this one were already passed, so their width
                // moves to the new line.
                width = WidthOf(first, i) + (i > first ? style.Spacing.X : 0);
            }

            width += advance + (advance > 0 ? style.Spacing.X : 0);
        }

        EndLine(first, end);
    }

    static void EndLine(int first, int end)
    {
        var last = end;
        // Spaces at a wrapped line's end would shift centred or right-aligned text. At the very
        // end of the text they count.
        while (last > first && marks[last - 1].Character == ' ' && end < marks.Count)
            last--;
        var width = WidthOf(first, last);
        lines.Add(new Line(first, end, width));
    }

    /// <summary>
    /// Marks without an advance get no spacing, and the spacing after the last one is taken back.
    /// </summary>
    static float WidthOf(int first, int end)
    {
        float width = 0;
        for (var i = first; i < end; i++)
            if (marks[i].Glyph.Advance is > 0 and var advance)
                width += advance * size + style.Spacing.X;
        return width > 0 ? width - style.Spacing.X : 0;
    }

    static void Place()
    {
        for (var number = 0; number < lines.Count; number++)
        {
            var line = lines[number];
            var x = -line.Width * style.Column / 2;
            // Goes one past the line's end for a line break, so that it too has a position, behind
            // the last letter.
            for (var i = line.First; i < marks.Count && (i < line.End || marks[i].Character == '\n'); i++)
            {
                var mark = marks[i];
                (mark.X, mark.Line) = (x, number);
                // Marks are structs, so the changed copy must be written back.
                marks[i] = mark;
                x += mark.Glyph.Advance > 0 ? mark.Glyph.Advance * size + style.Spacing.X : 0;
                if (mark.Character == '\n')
                    break;
            }
        }
    }

    /// <summary>From the origin down to the top of a line.</summary>
    static float TopOf(int line) => line * LineHeight - (lines.Count * LineHeight - style.Spacing.Y) * style.Row / 2;

    static Area AreaOf(in Mark mark, float width)
    {
        // TopOf counts downwards as the drawing does, while areas count upwards, hence the sign.
        var top = -TopOf(mark.Line);
        return Area.Between(new Vector2(mark.X, top - size * lineShare), new Vector2(mark.X + width, top));
    }

    static (Area, string)[] Links()
    {
        if (links.Count == 0)
            return [];
        var areas = new List<(Area, string)>();
        // One area per character, so a link that wraps is hit on each of its lines and not between
        // them.
        foreach (var mark in marks)
            if (mark.Link > 0)
                areas.Add((AreaOf(mark, mark.Glyph.Advance * size), links[mark.Link - 1]));
        return [.. areas];
    }

    static TextRun[] Runs()
    {
        colours.Clear();
        faces.Clear();
        foreach (var mark in marks)
        {
            // A colour that only blanks have gets no run; its blob would have no glyphs to be
            // built from.
            if (mark.Glyph.Face is not { } face || mark.Character == ' ')
                continue;
            if (!colours.Contains(mark.Colour))
                colours.Add(mark.Colour);
            if (!faces.Contains(face))
                faces.Add(face);
        }

        var runs = new TextRun[colours.Count];
        for (var i = 0; i < runs.Length; i++)
            runs[i] = new TextRun(Glyphs(colours[i]), colours[i], Gradient(colours[i]));
        return runs;
    }

    static SKTextBlob Glyphs(Colour colour)
    {
        // A run in the blob has a single font, so the glyphs are gathered face by face; the
        // builder joins them into one blob for the colour.
        foreach (var face in faces)
        {
            glyphs.Clear();
            points.Clear();
            foreach (var mark in marks)
            {
                if (mark.Colour != colour || !ReferenceEquals(mark.Glyph.Face, face) || mark.Character == ' ')
                    continue;
                glyphs.Add(mark.Glyph.Id);
                points.Add(new SKPoint(mark.X, TopOf(mark.Line) + size * baselineShare));
            }

            if (glyphs.Count > 0)
                builder.AddPositionedRun(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(glyphs), face.Sized(size), System.Runtime.InteropServices.CollectionsMarshal.AsSpan(points));
        }

        return builder.Build()!;
    }

    /// <summary>Runs from the top to the bottom of each line's letters.</summary>
    static SKShader? Gradient(Colour colour)
    {
        if (style.Gradient is not var (top, bottom))
            return null;
        var begin = TopOf(0) + size * (lineShare - 1) / 2;
        // The bottom colour is reached at the letters' height and held through the gap, then the
        // pattern repeats for the next line. At size 20 without spacing that is 20 / 25 = 0.8 of
        // the way.
        SKColor[] stops = [Sk(top * colour), Sk(bottom * colour), Sk(bottom * colour)];
        return SKShader.CreateLinearGradient(new SKPoint(0, begin), new SKPoint(0, begin + LineHeight), stops, [0, size / LineHeight, 1], SKShaderTileMode.Repeat);
    }

    static SKColor Sk(Colour colour) => new(colour.R, colour.G, colour.B, colour.A);
}
