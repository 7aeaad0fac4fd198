using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>A text that was set: ready to be drawn, measured and searched. Positions are relative to the label's object.</summary>
sealed class TextLayout(TextStyle style, float fontSize, Vector2 printed, TextRun[] runs, (Area Area, string Link)[] links) : IDisposable
{
    public TextStyle Style => style;

    /// <summary>After shrinking.</summary>
    public float FontSize => fontSize;

    public Vector2 Printed => printed;

    public TextRun[] Runs => runs;

    public bool HasGradient => style.Gradient is not null;

    /// <summary>Everything that may be painted.</summary>
    public Area Box { get; } = new(
        printed * new Vector2(0.5f - style.Column * 0.5f, style.Row * 0.5f - 0.5f),
        printed + new Vector2(2 * TextPaint.OutlineReach(fontSize) + fontSize / 2));

    public string? LinkAt(Vector2 point)
    {
        foreach (var (area, link) in links)
            if (area.Contains(point))
                return link;
        return null;
    }

    public void Dispose()
    {
        foreach (var run in runs)
            run.Glyphs.Dispose();
        (runs.Length > 0 ? runs[0].Gradient : null)?.Dispose();
    }
}
