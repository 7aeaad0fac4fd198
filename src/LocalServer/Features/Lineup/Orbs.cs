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
        Wear(before, null, 0);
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

    /// <summary>What gives most of what nobody wears, wherever it gives more than what is there.</summary>
    [Answers(6, 9)]
    static object PutOnBest(Player player, int hpos)
    {
        var hero = Gear.Wearer(player, hpos);
        var changed = new List<GenuineValue?>();
        var free = new Queue<GenuineValue>(player.Things.Genuines.Where(orb => orb.hpos == 0 && CanBeWorn(player, orb)).OrderByDescending(orb => Worth(player, orb)));
        var places = player.World.Tables.All<XmlZhenqiHold>().Select(row => row.id).Where(place => IsOpen(player, place))
            .Select(place => (Place: place, Worn: player.Things.Genuines.Find(orb => orb.hpos == hpos && orb.position == place)))
            .OrderBy(place => place.Worn is null ? default : Worth(player, place.Worn));
        foreach (var (place, worn) in places.ToList())
        {
            if (free.Count == 0 || (worn is not null && Worth(player, free.Peek()) <= Worth(player, worn)))
                break;
            Wear(worn, null, 0);
            Wear(free.Peek(), hero, place);
            changed.AddRange([worn, free.Dequeue()]);
        }

        return changed.Count > 0 ? Changed([.. changed]) : throw new Refusal("眼下没有更强的真气了");
    }

    static bool IsOpen(Player player, int place) => player.World.Tables.Find<XmlZhenqiHold>(place)?.need_lv <= player.User.level;

    static bool CanBeWorn(Player player, GenuineValue orb) => player.World.Tables.Find<XmlZhenqi>(orb.item_id)?.upgrade_able == 1;

    /// <summary>As it is now, whatever its kind: what has grown may give more than what is finer.</summary>
    static double Worth(Player player, GenuineValue orb) =>
        player.World.Tables.Find<XmlZhenqi>(orb.item_id) is { } row ? player.World.Tables.Curve("might", row.quality) * (orb.level + Start) : 0;

    static void Wear(GenuineValue? orb, HeroValue? hero, int position)
    {
        if (orb is not null)
            (orb.hpos, orb.hero_id, orb.position) = (hero?.hpos ?? 0, hero?.hero_id ?? 0, position);
    }

    static object Changed(params GenuineValue?[] orbs) => new { listvo = orbs.OfType<GenuineValue>() };
}
