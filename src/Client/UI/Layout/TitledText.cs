namespace Sixfold;

/// <summary>A text that begins to the right of its title.</summary>
static class TitledText
{
    /// <param name="width">Of both together, without the gap.</param>
    public static void Place(Label title, Label text, float width, float gap)
    {
        title.UsePrintedSize();
        text.Width = width - title.PrintedSize.X;
        text.Object.X = title.Object.X + title.PrintedSize.X + gap;
    }
}
