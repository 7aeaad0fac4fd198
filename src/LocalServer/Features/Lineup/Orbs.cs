namespace Sixfold.LocalServer.Features;

/// <summary>The eight places for orbs on each slot.</summary>
[Needs("Genuine")]
static class Orbs
{
    /// <summary>An orb begins as if it had grown by so many levels.</summary>
    const int Start = 4;

    [Answers(6, 8)]
    static object PutOn(Player player, int hpos, int etid, int position)
    {
        var hero = Gear.Wearer(player, hpos);
        var orb = player.Own<GenuineValue>(etid);
        if (!IsOpen(player, position))
            throw new Refusal("该位置尚未开放");
        if (!CanBeWorn(player, orb))
            throw new Refusal("这枚真气不能装备");
        var before = player.Things.Genuines.Find(other => other.hpos == hpos && other.position == position && other != orb);
        // Who has worn the orb until now gets the other one for it.
        var giver = Gear.FindWearer(player, orb.hpos);
        Wear(before, giver, giver is null ? 0 : orb.position);
        Wear(orb, hero, position);
        return Changed(before, orb);
    }

    [Answers(6, 10)]
    static object TakeOff(Player player, int hpos, int etid, int position)
    {
        var orb = player.Own<GenuineValue>(etid);
        if (hpos < 1 || (orb.hpos, orb.position) != (hpos, position))
            throw new Refusal("该真气不在这个位置");
        Wear(orb, null, 0);
        return Changed(orb);
    }

    /// <summary>What gives most of what nobody wears, wherever it gives more than what is there. Where another kind would make the hero weaker, nothing changes.</summary>
    [Answers(6, 9)]
    static object PutOnBest(Player player, int hpos)
    {
        var hero = Gear.Wearer(player, hpos);
        var changed = new List<GenuineValue?>();
        var places = player.World.Tables.All<XmlZhenqiHold>().Select(row => row.id).Where(place => IsOpen(player, place))
            .ToDictionary(place => place, place => player.Things.Genuines.Find(orb => orb.hpos == hpos && orb.position == place));
        long PowerNow() => Power.Of(player.Attributes.Sum(hero));
        var power = PowerNow();
        var free = player.Things.Genuines.Where(orb => orb.hpos == 0 && CanBeWorn(player, orb)).OrderByDescending(orb => Worth(player, orb)).ToList();
        foreach (var orb in free)
        {
            foreach (var (place, worn) in places.Where(place => Worth(player, place.Value) < Worth(player, orb)).OrderBy(place => Worth(player, place.Value)).ToList())
            {
                Wear(worn, null, 0);
                Wear(orb, hero, place);
                if (PowerNow() is var now && now >= power)
                {
                    (places[place], power) = (orb, now);
                    changed.AddRange([worn, orb]);
                    break;
                }

                Wear(orb, null, 0);
                Wear(worn, hero, place);
            }
        }

        if (changed.Count > 0)
            return Changed([.. changed]);
        throw new Refusal(free.Count > 0 ? "眼下没有更强的真气了，包里的可以先强化" : "眼下没有更强的真气了");
    }

    static bool IsOpen(Player player, int place) => player.World.Tables.Find<XmlZhenqiHold>(place)?.need_lv <= player.User.level;

    static bool CanBeWorn(Player player, GenuineValue orb) => player.World.Tables.Find<XmlZhenqi>(orb.item_id)?.upgrade_able == 1;

    /// <summary>As it is now, whatever its kind: what has grown may give more than what is finer.</summary>
    static double Worth(Player player, GenuineValue? orb) =>
        orb is not null && player.World.Tables.Find<XmlZhenqi>(orb.item_id) is { } row ? player.World.Tables.Curve("might", row.quality) * (orb.level + Start) : 0;

    static void Wear(GenuineValue? orb, HeroValue? hero, int position)
    {
        if (orb is not null)
            (orb.hpos, orb.hero_id, orb.position) = (hero?.hpos ?? 0, hero?.hero_id ?? 0, position);
    }

    static object Changed(params GenuineValue?[] orbs) => new { listvo = orbs.OfType<GenuineValue>() };
}
