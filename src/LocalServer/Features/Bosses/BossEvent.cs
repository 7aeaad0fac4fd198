namespace Sixfold.LocalServer.Features;

/// <summary>
/// A boss that comes every day and is everybody's. The people in town strike at it whether a player is there or not;
/// a visit at which nobody looked is lived through when somebody asks.
/// </summary>
/// <param name="module">Of its protocol.</param>
/// <param name="hours">When it comes.</param>
sealed partial class BossEvent(int module, string hours, int hero)
{
    const int Lasts = 15 * 60;
    const int Rest = 450;

    /// <summary>Somebody in town strikes once in so many seconds, and all of them together need so many for the boss.</summary>
    const int PeopleStrikeEvery = 150;
    const int FallsAfter = 12 * 60;

    const int FirstLevel = 40;
    const int LowestLevel = 20;
    const int HighestLevel = 160;

    /// <summary>By module; the last visit of each.</summary>
    public sealed class State
    {
        public SortedDictionary<int, BossRound> Rounds = [];
    }

    /// <summary>By module; the last visit of each at which the player was there.</summary>
    public sealed class Hunters
    {
        public SortedDictionary<int, Hunter> Of = [];
    }

    bool IsTime(World world) => world.Now < world.Last(hours) + Lasts;

    bool IsLeaving(World world) => world.Now == world.Last(hours) + Lasts;

    public string When(World world) => IsHere(world) ? "正在进行" : $"{world.LocalTime(world.Next(hours)):H:mm} 开始";

    /// <summary>As far as somebody has looked.</summary>
    bool IsHere(World world) => IsTime(world)
        && (world.Part<State>().Rounds.GetValueOrDefault(module) is not { IsOver: true } last || last.Begin != world.Last(hours));

    /// <summary>Brings the visit up to now.</summary>
    BossRound Live(World world)
    {
        var rounds = world.Part<State>().Rounds;
        var opening = world.Last(hours);
        var round = rounds.GetValueOrDefault(module);
        // Whoever has struck at the one before is still to be paid for it.
        if (round is not null)
            LiveThrough(world, round);
        if (round?.Begin != opening)
        {
            rounds[module] = round = Come(world, opening, round);
            LiveThrough(world, round);
        }

        return round;
    }

    void LiveThrough(World world, BossRound round)
    {
        var leaves = round.Begin + Lasts;
        if (round.IsOver || (round.Now >= world.Now && world.Now < leaves))
            return;
        var people = PeopleAt(world, round.Begin).ConvertAll(citizen => (Citizen: citizen, Usual: BossBlow.Usual(world, citizen)));
        while (!round.IsOver && round.Now < Math.Min(world.Now, leaves))
        {
            round.Now++;
            foreach (var (citizen, usual) in people)
                if (!round.IsOver && world.Random.Next(PeopleStrikeEvery) == 0)
                    Strike(world, round, citizen, BossBlow.Damage(world, usual));
            StrikeByThemselves(world, round);
        }

        if (!round.IsOver && world.Now >= leaves)
            End(world, round, null);
    }

    static List<Citizen> PeopleAt(World world, int opening) =>
        world.People.Select(person => Citizen.Of(person, world)).Where(citizen => citizen.Person!.IsAround(world.LocalTime(opening))).ToList();

    /// <summary>Who was beaten comes back a little stronger.</summary>
    static BossRound Come(World world, int opening, BossRound? last)
    {
        var health = (long)(PeopleAt(world, opening).Sum(citizen => BossBlow.Usual(world, citizen)) * FallsAfter / PeopleStrikeEvery);
        return new BossRound
        {
            Begin = opening,
            Now = opening,
            Level = last is null ? FirstLevel : Math.Clamp(last.Level + (last.Killer > 0 ? 1 : -1), LowestLevel, HighestLevel),
            Full = Math.Max(health, 1),
            Health = Math.Max(health, 1),
            Killer = last?.Killer ?? 0,
        };
    }

    /// <summary>Returns what it really took.</summary>
    long Strike(World world, BossRound round, Citizen by, long damage)
    {
        damage = Math.Min(damage, round.Health);
        round.Health -= damage;
        round.Damage[by.Id] = round.Damage.GetValueOrDefault(by.Id) + damage;
        foreach (var watcher in world.Online.Where(player => player.Id != by.Id && round.Watchers.Contains(player.Id)))
            TellHit(watcher, round.Health, by.Name, damage);
        if (round.Health < 1)
            End(world, round, by);
        return damage;
    }

    void End(World world, BossRound round, Citizen? killer)
    {
        (round.IsOver, round.Killer) = (true, killer?.Id ?? 0);
        foreach (var player in world.Players.Where(player => round.Damage.ContainsKey(player.Id)).ToList())
            Reward(player, round, killer);
        if (killer?.Player is { } winner && world.Tables.List("bosses").FirstOrDefault(row => row.Name == "kill") is { } gift)
            Mailbox.Post(winner, new Letter { Kind = Letter.FromTown, Sender = "城主府", Title = "最后一击", Text = "龙神倒下的时候，大家都看见是谁动的手。这份礼，请收下。", Reward = (string)gift.Attribute("what")! });
    }
}
