/*
 * Keeps a string with two indexes into it, and changes the string by replacing what lies between
 * them. Begin starts a text with both at its end; Press turns keys into moves or into an Insert of
 * nothing, which deletes. Indexes count chars, so Select and Beside step off the middle of a
 * surrogate pair.
 */
namespace Sixfold.Engine;

/// <summary>A line of text with a caret and a selection between the caret and its anchor.</summary>
sealed class TextEditor
{
    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    public int Anchor { get; private set; }

    public int SelectionStart => Math.Min(Caret, Anchor);

    public int SelectedLength => Math.Abs(Caret - Anchor);

    public string Selected => Text.Substring(SelectionStart, SelectedLength);

    public void Begin(string text)
    {
        Text = text;
        Caret = Anchor = text.Length;
    }

    /// <summary>
    /// Both are fitted to the present Text, so a new text must be set first.
    /// </summary>
    public void Select(int anchor, int caret) => (Anchor, Caret) = (Whole(anchor), Whole(caret));

    /// <summary>
    /// With "hello" and 1 to 3 selected, "a" gives "halo" and caret 2.
    /// </summary>
    public void Insert(string typed)
    {
        var start = SelectionStart;
        Text = Text.Remove(start, SelectedLength).Insert(start, typed);
        Caret = Anchor = start + typed.Length;
    }

    public void Press(Key key, bool withShift)
    {
        switch (key)
        {
            case Key.Backspace or Key.Delete:
                // Selects the neighbour for Insert to remove; at the text's edge the selection
                // stays empty and nothing goes.
                if (SelectedLength == 0)
                    Anchor = Beside(key == Key.Backspace ? -1 : 1);
                Insert("");
                break;
            // Selected is empty afterwards, so it must be read before this key.
            case Key.Cut:
                Insert("");
                break;
            case Key.SelectAll:
                (Anchor, Caret) = (0, Text.Length);
                break;
            case Key.Home:
                MoveTo(0, withShift);
                break;
            case Key.End:
                MoveTo(Text.Length, withShift);
                break;
            // Drops the selection at its near edge without a step; must precede the general arrow
            // case.
            case Key.Left when SelectedLength > 0 && !withShift:
                MoveTo(SelectionStart, false);
                break;
            case Key.Right when SelectedLength > 0 && !withShift:
                MoveTo(SelectionStart + SelectedLength, false);
                break;
            case Key.Left or Key.Right:
                MoveTo(Beside(key == Key.Left ? -1 : 1), withShift);
                break;
        }
    }

    void MoveTo(int caret, bool selects)
    {
        Caret = caret;
        if (!selects)
            Anchor = caret;
    }

    /// <summary>One character on from the caret; a pair of surrogates is one.</summary>
    int Beside(int step)
    {
        // Before a pair at 0, a step right gives 1, its middle, and so 2.
        var next = Math.Clamp(Caret + step, 0, Text.Length);
        return IsWithinPair(next) ? next + step : next;
    }

    int Whole(int index)
    {
        index = Math.Clamp(index, 0, Text.Length);
        return IsWithinPair(index) ? index - 1 : index;
    }

    bool IsWithinPair(int index) => index > 0 && index < Text.Length && char.IsSurrogatePair(Text[index - 1], Text[index]);
}
