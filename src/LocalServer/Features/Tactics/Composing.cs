namespace Sixfold.LocalServer.Features;

/// <summary>Tactics are put together from scrolls, one after the other, and one of them is in use.</summary>
[Needs("Tactics")]
static class Composing
{
    /// <summary>Characters may be older than a tactic. The first needs no scrolls, or there would never be a second.</summary>
    [AtEntry]
    static void Complete(Player player)
    {
        var tactics = player.Things.Tactics;
        foreach (var row in player.World.Tables.All<XmlFormation>().Where(row => !tactics.Exists(tactic => tactic.fid == row.id)).ToList())
            tactics.Add(new TacticsValue { tid = row.id, fid = row.id, level = tactics.FirstOrDefault()?.level ?? 1, exp = tactics.FirstOrDefault()?.exp ?? 0 });
        if (tactics.Count > 0 && !tactics.Exists(static tactic => tactic.combine == 1))
            tactics.MinBy(static tactic => tactic.fid)!.combine = 1;
        if (!tactics.Exists(static tactic => tactic.is_on == 1))
            tactics.Find(static tactic => tactic.combine == 1)?.is_on = 1;
    }

    [Answers(31, 2)]
    static object Compose(Player player, int form_id)
    {
        var tactic = player.Things.Tactics.Find(tactic => tactic.fid == form_id) ?? throw new Refusal("没有这个阵法");
        if (tactic.combine == 1)
            throw new Refusal("该阵法已经激活");
        var row = player.World.Tables.Get<XmlFormation>(form_id);
        if (player.World.Tables.Find<XmlFormation>(row.open_limit) is { } before && tactic.level < before.max_level)
            throw new Refusal($"{before.name}达到{before.max_level}级后才能激活");
        player.Pay(ResourceType.TacticsBid, row.fragment_id, row.fragment_nums);
        tactic.combine = 1;
        return new { formList = new[] { tactic }, actionResult = new { msg = $"成功激活{row.name}" } };
    }

    [Answers(31, 3)]
    static void Activate(Player player, int tid)
    {
        var chosen = Own(player, tid);
        foreach (var tactic in player.Things.Tactics)
            tactic.is_on = tactic == chosen ? 1 : 0;
    }

    /// <summary>One that the player has composed.</summary>
    public static TacticsValue Own(Player player, int tid) => player.Things.Tactics.Find(tactic => tactic.tid == tid && tactic.combine == 1) ?? throw new Refusal("请先激活该阵法");
}
