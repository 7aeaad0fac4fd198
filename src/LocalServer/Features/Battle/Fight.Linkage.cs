/*
 * Lets a side strike together once its charge is full. TakeTurn calls ChargeLinkage at its end,
 * which adds to the charge and, at the full mark, fires the linkages in order until a draw fails.
 * Fire heals or strikes through the first living hero. What mirrors return is gathered over all
 * linkages and dealt to him once, at the end.
 */
namespace Sixfold.LocalServer.Features;

sealed partial class Fight
{
    const int ChargeOfTurn = 18;

    void ChargeLinkage(Side side)
    {
        if (side.Linkages.Count == 0 || side.IsBeaten)
            return;
        side.Charge = Math.Min(side.Charge + ChargeOfTurn, Side.FullCharge);
        if (side.Charge < Side.FullCharge || IsOver)
            return;

        // The first who stands strikes for all.
        var (hero, blows) = (side.Living.First(), new List<Blow>());
        for (var place = 0; place < side.Linkages.Count && !IsOver && random.NextDouble() < Linkage.Chance(place); place++)
            blows.AddRange(Fire(hero, side, side.Linkages[place], place + 1));

        // Brings the scene back.
        side.Charge = 0;
        // Add copies the charge into the step, so it must have been emptied before.
        chronicle.Add(BattleAction.Nothing, side, [], []);
        ComeBack(hero, blows);
    }

    /// <summary>As strongly as they are on average.</summary>
    List<Blow> Fire(Fighter hero, Side side, Linkage linkage, int order)
    {
        var show = chronicle.Add(BattleAction.Linkage, side, [], []);
        (show.hero_id_att, show.link_age_order, show.link_age_skill_big) = (hero.Hero, order, linkage.Id);
        var targets = Aim.Find(hero, linkage.Skill.Aim);
        // Weight and Heal reckon with the hero's own strength, and this scales it towards the
        // average: an attack of 1000 among friends who average 800 makes 0.8 of the force.
        var force = linkage.Skill.Force * Gathered(linkage.Skill, side.Foes, targets) * side.Living.Average(friend => friend.Attack) / hero.Attack;
        if (linkage.Skill.IsForFriends)
        {
            Heal(hero, linkage.Skill, targets, force);
            return [];
        }

        var blows = targets.ConvertAll(target => Blow.Strike(random, chronicle.Round, hero, target, linkage.Skill, force));
        var course = chronicle.Add(BattleAction.ReduceHP, side, [], blows.Select(blow => Chronicle.Change(blow)));
        (course.hero_id_att, course.link_age_skill_small) = (hero.Hero, linkage.Skill.Cell);
        Settle(side, blows);
        return blows;
    }
}
