namespace Sixfold;

/// <summary>What something costs, in green when the player has it and in red when not.</summary>
static class CostText
{
    /// <summary>Brighter than <see cref="ColorConfig.RedString"/>, which is lost on dark windows.</summary>
    public const string Red = "[ff6a52]";

    /// <summary>"12/20".</summary>
    public static string Of(long owned, long needed) => Colour(owned >= needed) + StringHelper.Short(owned) + "/" + StringHelper.Short(needed);

    /// <summary>"(50/300)" behind the title of what can be reached, in red until it is.</summary>
    public static string Progress(long reached, long needed) => $"{(reached < needed ? Red : "")}({StringHelper.Short(reached)}/{StringHelper.Short(needed)})";

    /// <summary>A price without what the player has.</summary>
    public static string Price(ResourceValue cost) => Colour(cost) + StringHelper.Short(cost.num);

    public static string Silver(long price) => Colour(GlobalModel.GetUser().silver >= price) + StringHelper.Short(price);

    public static string Colour(ResourceValue cost) => Colour(CanPay(cost));

    public static bool CanPay(ResourceValue cost) => ModelManager.GetModel<GlobalModel>().Owned(cost) is not { } owned || owned >= cost.num;

    public static string Colour(bool isMet) => isMet ? ColorConfig.GreenString : Red;
}
