namespace Sixfold.LocalServer.Features;

/// <summary>All tactics rise together, by scrolls or gold, as far as the one that is drilled can go.</summary>
[Needs("Tactics")]
static class Drilling
{
    /// <param name="fargment_tid">The stack of scrolls, or 0 to pay gold for one level.</param>
    /// <param name="num">Of those too many none is taken.</param>
    [Answers(31, 10)]
    static object Drill(Player player, int tid, int fargment_tid, long num)
    {
        var tactic = Composing.Own(player, tid);
        if (tactic.level >= player.World.Tables.Get<XmlFormation>(tactic.fid).max_level)
            throw new Refusal("阵法等级已达上限");
        var calculator = new TacticsCalculator(player.World.Tables);
        if (fargment_tid > 0)
            Read(player, tactic, player.Own<TacticsFragmentValue>(fargment_tid), num, calculator);
        else
        {
            player.Pay(MajorType.Gold, calculator.PriceOfNextLevel(tactic));
            (tactic.level, tactic.exp) = (tactic.level + 1, 0);
        }

        foreach (var other in player.Things.Tactics)
            (other.level, other.exp) = (tactic.level, tactic.exp);
        return new { formList = new[] { tactic } };
    }

    static void Read(Player player, TacticsValue tactic, TacticsFragmentValue scrolls, long num, TacticsCalculator calculator)
    {
        var scroll = player.World.Tables.Get<XmlFormationFragment>(scrolls.item_id);
        if (calculator.IsReserved(scroll, player.Things.Tactics))
            throw new Refusal("这种残卷还要用来激活阵法");
        var taken = Math.Min(num, calculator.CalculateNeedFragment(tactic, scroll));
        player.Use(scrolls, taken);
        tactic.exp += (int)taken * scroll.formation_exp;
        var most = player.World.Tables.Get<XmlFormation>(tactic.fid).max_level;
        for (; tactic.level < most && tactic.exp >= calculator.NeedOfNextLevel(tactic); tactic.level++)
            tactic.exp -= calculator.NeedOfNextLevel(tactic);
        if (tactic.level == most)
            tactic.exp = 0;
    }
}
