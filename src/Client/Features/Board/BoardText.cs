namespace Sixfold;

/// <summary>How announcements are written.</summary>
static class BoardText
{
    /// <summary>Line breaks are written out, and come here as two characters.</summary>
    public static string Lines(string? text) => TableText.Lines(text).Replace("&nbsp;", " ");
}
