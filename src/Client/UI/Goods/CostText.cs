namespace Sixfold;

/// <summary>What something costs, in green when the player has it and in red when not.</summary>
static class CostText
{
    /// <summary>Brighter than <see cref="ColorConfig.RedString"/>, which is lost on dark windows.</summary>
    public const string Red = "[ff6a52]";

    /// <summary>"12/20".</summary>
    public static string Of(long owned, long needed) => Colour(owned >= needed) + StringHelper.FormatNumber(owned) + "/" + StringHelper.FormatNumber(needed);

    /// <summary>A price without what the player has.</summary>
    public static string Price(ResourceValue cost) => Colour(ModelManager.GetModel<GlobalModel>().Owned(cost) is not { } owned || owned >= cost.num) + StringHelper.FormatNumber(cost.num);

    public static string Silver(long price) => Colour(GlobalModel.GetUser().silver >= price) + price;

    public static string Colour(bool isMet) => isMet ? ColorConfig.GreenString : Red;
}
