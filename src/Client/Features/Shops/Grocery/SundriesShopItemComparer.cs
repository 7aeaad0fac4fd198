/*
 * The rank begins with hnum < 1, and false sorts before true; within each group the lower id
 * leads.
 */
namespace Sixfold;

/// <summary>What is sold out comes last.</summary>
[ForScripts]
public sealed class SundriesShopItemComparer : RankComparer<SundriesShopItemValue, (bool, int)>
{
    public static SundriesShopItemComparer Instance { get; } = new();

    public override (bool, int) Rank(SundriesShopItemValue bundle) => (bundle.hnum < 1, bundle.id);
}
