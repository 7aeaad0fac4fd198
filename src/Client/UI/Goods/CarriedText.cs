namespace Sixfold;

/// <summary>How full a bag is: "携带数: 41/200".</summary>
static class CarriedText
{
    public static string Of(int carried, int most) => $"携带数: {ColorConfig.GreenString}{carried}/{most}";
}
