namespace Sixfold;

/// <summary>Tells in passing what was won: a line for each thing, in the colour of its quality.</summary>
static class GainLines
{
    public static string Of(List<ResourceValue> gains) => string.Join('\n', gains.Select(static gain =>
        GoodsLook.Of(gain.ToValueByBID()) is { } look ? ColorConfig.FormatText($"{look.Name} +{gain.num}", ColorConfig.GetColorStr(look.Quality)) : ""));
}
