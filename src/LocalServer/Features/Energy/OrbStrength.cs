namespace Sixfold.LocalServer.Features;

/// <summary>Orbs take others in, become better ones, or grow by practice that goes on by itself.</summary>
[Needs("Genuine")]
static class OrbStrength
{
    const int Food = 7;
    const long LeastSilver = 20_000_000;

    /// <summary>However rich somebody is, the server has others to serve.</summary>
    const int MostPractices = 5000;

    /// <summary>By choice: how many levels, and what part of the silver, in hundredths.</summary>
    static readonly int[] levels = [1, 10, int.MaxValue];
    static readonly int[] shares = [35, 70, 100];

    /// <param name="istr">Numbers of the orbs to take in, with "," between them.</param>
    [Answers(6, 7)]
    static object Feed(Player player, int etid, string istr)
    {
        var orb = player.Own<GenuineValue>(etid);
        var food = player.OwnAll<GenuineValue>(istr);
        if (food.Count == 0 || food.Exists(eaten => eaten.hpos > 0 || eaten == orb))
            throw new Refusal("请选择要消耗的真气");
        var growth = Growth(player, orb);
        growth.Feed(orb, food.Sum(growth.ExperienceOf));
        // The client takes them out by itself.
        player.Things.Genuines.RemoveAll(food.Contains);
        return new { listvo = orb };
    }

    static OrbGrowth Growth(Player player, GenuineValue orb)
    {
        if (player.World.Tables.Get<XmlZhenqi>(orb.item_id).upgrade_able != 1)
            throw new Refusal("该真气无法升级");
        var growth = new OrbGrowth(player.World.Tables);
        return orb.level < growth.LimitOf(orb) ? growth : throw new Refusal("该真气等级已经最高");
    }

    [Answers(6, 12)]
    static object Advance(Player player, int etid)
    {
        var orb = player.Own<GenuineValue>(etid);
        var row = player.World.Tables.Get<XmlZhenqi>(orb.item_id);
        if (row.quality_up < 1)
            throw new Refusal("该真气无法进阶");
        if (orb.level < row.quality_lv)
            throw new Refusal($"需要真气等级达到{row.quality_lv}级");
        player.Pay(row.quality_cost);
        orb.item_id = row.quality_up;
        return new { listvo = orb };
    }

    /// <param name="type1">What is kept: 1 orbs from three stars on, 2 from four on, 3 nothing.</param>
    /// <param name="type2">1 for one level, 2 for ten, 3 for all.</param>
    /// <param name="type3">1 for 35 per cent of the silver, 2 for 70, 3 for all of it.</param>
    [Answers(6, 13)]
    static object Grow(Player player, int etid, string type1, int type2, int type3)
    {
        var orb = player.Own<GenuineValue>(etid);
        var growth = Growth(player, orb);
        if (type1 is not ("1" or "2" or "3") || type2 is < 1 or > 3 || type3 is < 1 or > 3)
            throw new Refusal("每一列至少选择一个才能进行强化");
        if (player.User.silver < LeastSilver)
            throw new Refusal("铜币数量需要至少2000万才能使用智能强化");
        var keptQuality = type1 switch { "1" => 3, "2" => 4, _ => int.MaxValue };
        // What is to be kept is never fed for want of room.
        var isKeeping = keptQuality < int.MaxValue;
        if (isKeeping)
            Bags.NeedRoom(player, ResourceType.GenuineEnergyBid);
        var target = Math.Min(growth.LimitOf(orb), orb.level + (long)levels[type2 - 1]);
        var rest = player.User.silver - player.User.silver / 100 * shares[type3 - 1];
        for (var i = 0; i < MostPractices && orb.level < target && player.User.silver >= Math.Max(rest, Practice.PriceOf(player)) && (!isKeeping || Practice.HasRoom(player)); i++)
        {
            var id = Practice.Draw(player);
            var row = player.World.Tables.Get<XmlZhenqi>(id);
            if (row.value_exp == 0 || (row.quality >= keptQuality && row.minor_type != Food))
                Practice.Keep(player, id);
            else
                growth.Feed(orb, row.value_exp);
        }

        return new { listvo = orb };
    }
}
