/*
 * Draws the marks of a text input from boxes measured on its label. Show turns character indexes
 * into boxes and stores them, and Draw paints only what is stored, so a change of text or label
 * shows after another Show. The boxes come in the label's space but are drawn and turned to world
 * in this widget's, so the two spaces must coincide.
 */
namespace Sixfold.Engine;

/// <summary>Caret, selection and the line under a composition, drawn over the label of an input.</summary>
sealed class InputMarks : Widget
{
    const float caretWidth = 2;
    static readonly Colour selectionColour = new(90, 150, 255, 110);

    Area caret;
    Area[] selection = [];
    Area[] underline = [];
    bool isCaretOn;

    public InputMarks() => Size = Vector2.Zero;

    public bool IsCaretOn
    {
        set => Set(ref isCaretOn, value);
    }

    public Area CaretInWorld => Area.Between(Vector2.Transform(caret.Low, Object.ToWorld), Vector2.Transform(caret.High, Object.ToWorld));

    /// <summary>
    /// The caret's box stays as it was; only its drawing stops.
    /// </summary>
    public void Clear()
    {
        Set(ref isCaretOn, false);
        Set(ref selection, []);
        Set(ref underline, []);
    }

    /// <param name="isBehind">The caret stands at the end of a line, not before the first character of the next.</param>
    public void Show(Label label, string shown, int caretIndex, bool isBehind, int selectionStart, int selectionLength, int compositionLength)
    {
        Depth = label.Depth;
        Tint = label.Tint;
        var areas = label.CharacterAreas(Label.Literal(shown));
        // An empty text has no boxes, so a measured bar lends the caret its place and height.
        var empty = label.CharacterAreas("|")[0];
        caretIndex = Math.Min(caretIndex, areas.Length);
        // Behind the last character no next one exists: in "abc" index 3 takes the right edge of
        // box 2. In a text with characters, isBehind needs an index of at least 1.
        isBehind |= caretIndex == areas.Length;
        var beside = areas.Length == 0 ? empty : areas[isBehind ? caretIndex - 1 : caretIndex];
        var x = areas.Length == 0 ? empty.Centre.X : isBehind ? beside.High.X : beside.Low.X;

        Set(ref caret, Area.Between(new Vector2(x, beside.Low.Y), new Vector2(x + caretWidth, beside.High.Y)));
        Set(ref selection, Lines(areas, selectionStart, selectionStart + selectionLength));
        // The composition ends at the caret: caret 5 with length 2 underlines characters 3 and 4.
        Set(ref underline, Lines(areas, caretIndex - compositionLength, caretIndex));
        Set(ref isCaretOn, true);
    }

    internal override void Draw(Painter painter)
    {
        foreach (var line in selection)
            painter.Box(line, selectionColour);
        foreach (var line in underline)
            painter.Box(Area.Between(line.Low, new Vector2(line.High.X, line.Low.Y + caretWidth)), Tint, isThin: true);
        if (isCaretOn)
            painter.Box(caret, Tint, isThin: true);
    }

    /// <summary>A box around the characters of each line.</summary>
    static Area[] Lines(Area[] areas, int from, int to) =>
        [.. areas[Math.Clamp(from, 0, areas.Length)..Math.Clamp(to, 0, areas.Length)]
            .GroupBy(static area => area.Centre.Y)
            .Select(static line => Area.Between(line.First().Low, line.Last().High))];
}
