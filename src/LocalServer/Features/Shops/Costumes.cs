namespace Sixfold.LocalServer.Features;

static class Costumes
{
    /// <summary>False for goods with clothes that are not for this player.</summary>
    public static bool Fit(Player player, string goods) =>
        Goods.Read(goods).All(thing => thing.bid != ResourceType.DressBid || player.World.Tables.Find<XmlDress>(thing.id)?.gender == player.User.sex);

    /// <summary>Also false for what hangs in the player's wardrobe already.</summary>
    public static bool IsNew(Player player, string goods) =>
        Fit(player, goods) && !Goods.Read(goods).Any(thing => thing.bid == ResourceType.DressBid && player.HasOwned(thing.bid, thing.id));
}
