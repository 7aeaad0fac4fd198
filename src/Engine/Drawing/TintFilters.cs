using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Filters that multiply by a colour, kept since the same few greys and reds come again and again.</summary>
static class TintFilters
{
    const int most = 512;

    static readonly Dictionary<Colour, SKColorFilter> filters = [];

    /// <summary>None for white.</summary>
    public static SKColorFilter? Of(Colour tint)
    {
        if (tint == Colour.White)
            return null;
        if (filters.TryGetValue(tint, out var filter))
            return filter;
        if (filters.Count == most)
            filters.Clear();
        return filters[tint] = SKColorFilter.CreateBlendMode(new SKColor(tint.R, tint.G, tint.B), SKBlendMode.Modulate);
    }
}
