namespace Sixfold.LocalServer.Features;

/// <summary>Once a day, who has won enough stars finds something at half its price.</summary>
[Needs("HellBattle")]
static class PassGift
{
    /// <summary>The best one that today's stars have reached; none before that, and none once it is bought.</summary>
    public static object? Of(Player player) => Find(player) is { } gift
        ? new { cost = new { r = gift.Price * 2, n = gift.Price }, tstar = gift.Stars, gift = Goods.Read(gift.What).Single() }
        : null;

    [Answers(33, 14)]
    static void Buy(Player player)
    {
        var gift = Find(player) ?? throw new Refusal("礼包已经卖完了");
        player.Pay(MajorType.Gold, gift.Price);
        player.Add(gift.What);
        player.Part<Gauntlet.State>().HasGift = true;
    }

    sealed record Gift(int Stars, string What, int Price);

    static Gift? Find(Player player)
    {
        var (world, state) = (player.World, player.Part<Gauntlet.State>());
        return state.HasGift ? null : world.Tables.List("pass-gifts").Select(static row => new Gift(row.Number("stars"), (string)row.Attribute("what")!, row.Number("price")))
            .LastOrDefault(gift => gift.Stars <= state.StarsOf(world.Today));
    }
}
