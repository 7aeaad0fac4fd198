using System.Text;

namespace Sixfold.Engine;

/// <summary>Text that the player types, shown by the child "Label" in as many lines as its box has room for.</summary>
[ForScripts]
public sealed class Input : Component, ITouched
{
    const float blinkTime = 0.53f;
    const char passwordSign = '＊';

    readonly TextEditor editor = new();
    [Copied] Handlers<Input>? changed;
    [Copied] Handlers<Input>? submitted;
    [Copied] string text = "";
    [Copied] string placeholder = "";
    [Copied] bool isPassword;
    [Copied] int limit;
    InputMarks? marks;
    string composition = "";
    float blink;
    int first;

    /// <summary>Where all characters lie, the lines out of sight too; of a single line nothing.</summary>
    Area[] places = [];

    /// <summary>The caret stands at the end of a line, not before the first character of the next.</summary>
    bool isBehind;
    bool isNoticing;

    /// <summary>Typed and code-set text alike, never from inside its own notice.</summary>
    public Handlers<Input> Changed => changed ??= new Handlers<Input>();

    /// <summary>The submit key was pressed.</summary>
    public Handlers<Input> Submitted => submitted ??= new Handlers<Input>();

    public string Text
    {
        get => text;
        set
        {
            editor.Begin(Fitting(WithoutHalves(value ?? ""), 0));
            Take();
        }
    }

    /// <summary>Shown faintly while there is no text.</summary>
    public string Placeholder
    {
        get => placeholder;
        set
        {
            placeholder = value ?? "";
            Show();
        }
    }

    public bool IsPassword
    {
        get => isPassword;
        set
        {
            isPassword = value;
            Show();
        }
    }

    /// <summary>Most characters; 0 is no limit.</summary>
    public int Limit
    {
        get => limit;
        set => limit = Math.Max(0, value);
    }

    /// <summary>The touch that gives it the focus marks the whole text, so what is typed replaces it.</summary>
    public bool MarksAll { get; set; }

    public bool HasFocus
    {
        get => Object?.Stage is { } stage && ReferenceEquals(stage.Input.Focus, this);
        set
        {
            if (value == HasFocus || Object?.Stage is not { } stage || (value && !IsWorking))
                return;
            if (value)
                stage.Input.Focus.Live()?.HasFocus = false;
            stage.Input.Focus = value ? this : null;
            composition = "";
            editor.Select(text.Length, text.Length);
            first = 0;
            Show();
        }
    }

    /// <summary>Where the caret stands in world space, so that an input method can open its window there.</summary>
    internal Area CaretPlace => marks.Live()?.CaretInWorld ?? default;

    internal void Insert(string typed)
    {
        composition = "";
        typed = WithoutHalves(string.Concat(typed.Where(static character => !char.IsControl(character))));
        editor.Insert(Fitting(typed, text.Length - editor.SelectedLength));
        Take();
    }

    internal void Compose(string shown)
    {
        composition = WithoutHalves(shown);
        Show();
    }

    internal void Press(Key key, bool withShift)
    {
        // Until the player has chosen, keys are meant for the input method.
        if (composition.Length > 0)
            return;
        switch (key)
        {
            case Key.Back:
                HasFocus = false;
                return;
            case Key.Submit:
                submitted?.Invoke(this);
                return;
            case Key.Next:
                MoveFocus(withShift ? -1 : 1);
                return;
            case Key.Copy or Key.Cut when isPassword || editor.SelectedLength == 0:
                return;
            case Key.Copy or Key.Cut:
                Services.Desktop?.Copy(editor.Selected);
                break;
            case Key.Up or Key.Down when places.Length > 0:
                Point(CaretPlace.Centre + new Vector2(0, key == Key.Up ? CaretPlace.Size.Y : -CaretPlace.Size.Y), withShift);
                return;
        }

        editor.Press(key, withShift);
        Take();
    }

    protected internal override void OnCreated()
    {
        editor.Begin(text);
        Show();
    }

    protected internal override void OnHidden() => HasFocus = false;

    protected internal override void OnFrame(float elapsed)
    {
        if (!HasFocus || marks.Live() is not { } shown)
            return;
        blink += Object.Stage!.TimeScale > 0 ? elapsed : Stage.TickLength;
        shown.IsCaretOn = blink % (2 * blinkTime) < blinkTime;
    }

    bool ITouched.TakesDrags => Enabled && HasFocus;

    void ITouched.OnTouch(Touch touch)
    {
        if (!Enabled || touch.Kind is not (TouchKind.Pressed or TouchKind.Dragged))
            return;
        if (MarksAll && !HasFocus)
        {
            Begin();
            return;
        }

        HasFocus = true;
        Point(touch.World, touch.Kind == TouchKind.Dragged);
    }

    /// <summary>Puts the caret where somebody points.</summary>
    void Point(Vector2 world, bool selects)
    {
        var at = IndexAt(world);
        editor.Select(selects ? editor.Anchor : at, at);
        Show();
    }

    /// <summary>The inputs of one panel follow each other in the order of the tree, and round again.</summary>
    void MoveFocus(int step)
    {
        if (Object.GetAbove<Panel>() is not { } panel)
            return;
        var inputs = panel.Object.GetBelow<Input>(hidden: false);
        var next = inputs[(inputs.IndexOf(this) + step + inputs.Count) % inputs.Count];
        if (next == this)
            return;
        next.Begin();
    }

    /// <summary>Takes the focus, and what is typed next replaces the text.</summary>
    internal void Begin()
    {
        HasFocus = true;
        editor.Select(0, text.Length);
        Show();
    }

    /// <summary>Takes over what the editor has, with a notice when it is something else.</summary>
    void Take()
    {
        var isNew = text != editor.Text;
        text = editor.Text;
        isBehind = false;
        Show();
        if (!isNew || isNoticing || IsDestroyed)
            return;
        isNoticing = true;
        changed?.Invoke(this);
        isNoticing = false;
    }

    /// <summary>Half a pair of surrogates is no character: it can be neither drawn nor sent.</summary>
    static string WithoutHalves(string text) =>
        text.AsSpan().IndexOfAnyInRange('\ud800', '\udfff') < 0 ? text : string.Concat(text.EnumerateRunes().Where(static rune => rune != Rune.ReplacementChar));

    /// <summary>As much of a text as the limit leaves room for.</summary>
    string Fitting(string added, int taken)
    {
        var room = Math.Max(0, limit - taken);
        if (limit == 0 || added.Length <= room)
            return added;
        return added[..(room > 0 && char.IsHighSurrogate(added[room - 1]) ? room - 1 : room)];
    }

    void Show()
    {
        if (!IsCreated || IsDestroyed || Object.Find<Label>("Label") is not { } label)
            return;
        blink = 0;
        var whole = isPassword ? new string(passwordSign, text.Length) : text;
        whole = whole.Insert(editor.Caret, composition);
        if (whole.Length == 0 && !HasFocus)
        {
            label.Text = placeholder.Length > 0 ? $"[ffffff80]{Label.Literal(placeholder)}" : "";
            marks.Live()?.Clear();
            return;
        }

        var caret = editor.Caret + composition.Length;
        var shown = label.MostLines > 1 ? VisibleLines(label, whole, caret) : Visible(label, whole, caret);
        label.Text = Label.Literal(shown);
        if (!HasFocus)
        {
            marks.Live()?.Clear();
            return;
        }

        marks = marks.Live() ?? label.Object.GetOrAdd<InputMarks>();
        marks.Show(label, shown, caret - first, isBehind, editor.SelectionStart - first, editor.SelectedLength, composition.Length);
    }

    /// <summary>What fits into the label, so that the caret is seen.</summary>
    string Visible(Label label, string whole, int caret)
    {
        bool Fits(int from, int to) => label.WidthOf(whole[from..to]) <= label.BoxWidth;
        first = HasFocus ? Math.Clamp(first, 0, caret) : 0;
        first = Least(first, caret, from => Fits(from, caret));
        first = Least(0, first, from => Fits(from, whole.Length));
        if (first < whole.Length && char.IsLowSurrogate(whole[first]))
            first++;
        var end = whole.Length - Least(0, whole.Length - Math.Max(first + 1, caret), cut => Fits(first, whole.Length - cut));
        return whole[first..end];
    }

    /// <summary>The lines that fit into the label, so that the caret is seen.</summary>
    string VisibleLines(Label label, string whole, int caret)
    {
        label.IsTyped = true;
        places = label.FullAreas(whole);
        List<int> starts = [0];
        for (var i = 1; i < places.Length; i++)
            if (places[i].Centre.Y < places[i - 1].Centre.Y)
                starts.Add(i);
        int LineOf(int index) => starts.FindLastIndex(start => start <= index);
        var (line, most) = (LineOf(isBehind ? caret - 1 : caret), label.MostLines);
        var top = Math.Min(Math.Clamp(LineOf(first), Math.Max(0, line - most + 1), line), Math.Max(0, starts.Count - most));
        first = starts[top];
        return whole[first..(top + most < starts.Count ? starts[top + most] : whole.Length)];
    }

    /// <summary>From where on it holds, or the end. Halving, since somebody may paste a whole book.</summary>
    static int Least(int from, int end, Func<int, bool> holds)
    {
        while (from < end)
        {
            var middle = (from + end) / 2;
            if (holds(middle))
                end = middle;
            else
                from = middle + 1;
        }

        return from;
    }

    int IndexAt(Vector2 world)
    {
        if (Object.Find<Label>("Label") is not { } label || text.Length == 0)
            return 0;
        var point = label.Object.FromWorld(world);
        var areas = label.CharacterAreas(label.Text);
        if (places.Length > 0)
            return Math.Min(IndexInLines(point + new Vector2(0, places[first].Centre.Y - areas[0].Centre.Y)), text.Length);
        var index = 0;
        while (index < areas.Length && areas[index].Centre.X < point.X)
            index++;
        return Math.Min(first + index, text.Length);
    }

    /// <summary>Above and below the text its first and last line are meant.</summary>
    int IndexInLines(Vector2 point)
    {
        var y = Math.Clamp(point.Y, places[^1].Centre.Y, places[0].Centre.Y);
        var index = Array.FindIndex(places, place => place.Low.Y <= y);
        var line = places[index].Centre.Y;
        while (index < places.Length && places[index].Centre.Y == line && places[index].Centre.X < point.X)
            index++;
        isBehind = index < places.Length && places[index].Centre.Y < line;
        return index;
    }
}
