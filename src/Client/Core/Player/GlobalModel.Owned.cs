namespace Sixfold;

public sealed partial class GlobalModel
{
    /// <summary>How much the player has of what something costs; none when nobody counts such things.</summary>
    [NotForScripts]
    public long? Owned(ResourceValue need) => (need.bid, need.id) switch
    {
        (ResourceType.TreasureBid, var id) => GetTresaureCountByID(id),
        (ResourceType.DirectBid, var id) => GetDirectCountByID(id),
        (ResourceType.HeroBid, var id) => GetHeroesCountByID(id, 0),
        (ResourceType.ResourceBid, MajorType.Silver) => mUser.silver,
        (ResourceType.ResourceBid, MajorType.Gold) => mUser.gold,
        (ResourceType.ResourceBid, MajorType.HeroSoul) => mUser.hero_soul,
        (ResourceType.ResourceBid, MajorType.SoulJade) => mUser.seyen,
        (ResourceType.ResourceBid, MajorType.GodJade) => mUser.godjade,
        _ => null,
    };
}
