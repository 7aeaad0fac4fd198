namespace Sixfold.Engine;

/// <summary>Caret, selection and the line under a composition, drawn over the label of an input.</summary>
sealed class InputMarks : Widget
{
    const float caretWidth = 2;
    static readonly Colour selectionColour = new(90, 150, 255, 110);

    Area caret;
    Area selection;
    Area underline;
    bool isCaretOn;

    public InputMarks() => Size = Vector2.Zero;

    public bool IsCaretOn
    {
        set => Set(ref isCaretOn, value);
    }

    public Area CaretInWorld => Area.Between(Vector2.Transform(caret.Low, Object.ToWorld), Vector2.Transform(caret.High, Object.ToWorld));

    public void Clear()
    {
        Set(ref isCaretOn, false);
        Set(ref selection, default);
        Set(ref underline, default);
    }

    public void Show(Label label, string shown, int caretIndex, int selectionStart, int selectionLength, int compositionLength)
    {
        Depth = label.Depth;
        Tint = label.Tint;
        var areas = label.CharacterAreas(Label.Literal(shown));
        var empty = label.CharacterAreas("|")[0];
        var line = areas.Length > 0 ? areas[0] : empty;
        float At(int index) => index < areas.Length ? areas[Math.Max(0, index)].Low.X : areas.Length > 0 ? areas[^1].High.X : empty.Centre.X;

        var x = At(caretIndex);
        Set(ref caret, Area.Between(new Vector2(x, line.Low.Y), new Vector2(x + caretWidth, line.High.Y)));
        Set(ref selection, Between(At(selectionStart), At(selectionStart + selectionLength), line.Low.Y, line.High.Y));
        Set(ref underline, Between(At(caretIndex - compositionLength), x, line.Low.Y, line.Low.Y + caretWidth));
        Set(ref isCaretOn, true);
    }

    internal override void Draw(Painter painter)
    {
        if (selection.Size.X > 0)
            painter.Box(selection, selectionColour);
        if (underline.Size.X > 0)
            painter.Box(underline, Tint, isThin: true);
        if (isCaretOn)
            painter.Box(caret, Tint, isThin: true);
    }

    static Area Between(float left, float right, float low, float high) =>
        right > left ? Area.Between(new Vector2(left, low), new Vector2(right, high)) : default;
}
