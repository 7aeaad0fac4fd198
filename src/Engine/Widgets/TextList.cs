namespace Sixfold.Engine;

/// <summary>Appended lines in the label of its object; old ones scroll up and out.</summary>
public sealed class TextList : Component
{
    [Copied] List<string> lines = [];

    public int MostLines { get; set; } = 50;

    public void Add(string line)
    {
        lines.Add(line);
        if (lines.Count > MostLines)
            lines.RemoveRange(0, lines.Count - MostLines);
        Show();
    }

    /// <summary>As many of the last lines as the label holds, one at least.</summary>
    void Show()
    {
        if (Object.Get<Label>() is not { } label)
            return;
        var first = lines.Count;
        var text = "";
        while (first > 0)
        {
            var longer = text.Length == 0 ? lines[first - 1] : $"{lines[first - 1]}\n{text}";
            if (text.Length > 0 && !label.Holds(longer))
                break;
            text = longer;
            first--;
        }

        label.Text = text;
    }
}
