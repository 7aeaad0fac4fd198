namespace Sixfold.LocalServer.Features;

/// <summary>The rank that recharged gold has earned, and the gifts that come with it.</summary>
static class VipRank
{
    /// <summary>Counts the gold of a payment.</summary>
    /// <returns>The names of the gifts that came with it.</returns>
    public static IEnumerable<string> Rise(Player player, int gold)
    {
        var (user, tables) = (player.User, player.World.Tables);
        var gifts = new List<string>();
        if (user.haspay == 0 && tables.Find<XmlVipLevel>(0) is { } first)
            Give(player, first.reward_name_desc, first.rewards_desc, gifts);
        user.haspay = 1;
        user.vip_point += gold;
        while (tables.Find<XmlVipLevel>(user.vip_lv + 1) is { } next && user.vip_point >= next.need_charge)
        {
            // Each row tells what comes next; the lowest one keeps that in its second half.
            var row = tables.Get<XmlVipLevel>(user.vip_lv++);
            if (row.id == 0)
                Give(player, row.reward_name_vipdesc, row.rewards_vipdesc, gifts);
            else
                Give(player, row.reward_name_desc, row.rewards_desc, gifts);
        }

        VipContact.Invite(player);
        return gifts;
    }

    static void Give(Player player, string name, string rewards, List<string> gifts)
    {
        if (rewards.Length == 0)
            return;
        player.Add(rewards);
        gifts.Add(name);
    }

    [Answers(25, 1)]
    static object Progress(Player player)
    {
        var (user, tables) = (player.User, player.World.Tables);
        var begun = tables.Find<XmlVipLevel>(user.vip_lv)?.need_charge ?? 0;
        var next = tables.Find<XmlVipLevel>(user.vip_lv + 1)?.need_charge;
        return new
        {
            vipInfo = new { user.vip_lv, need_gold = Math.Max((next ?? user.vip_point) - user.vip_point, 0), need_gold_max = Math.Max((next ?? begun) - begun, 0), point = user.vip_point, get_gift = "" },
        };
    }
}
