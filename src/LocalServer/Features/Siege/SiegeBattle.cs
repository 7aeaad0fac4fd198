namespace Sixfold.LocalServer.Features;

/// <summary>Lets people fight until one guild is left. Nobody recovers before the match is over.</summary>
sealed class SiegeBattle
{
    const int ThousandParts = 1000;

    /// <summary>Opponents are drawn among so many who are nearest in strength: everybody meets his equals, but not the same ones every evening.</summary>
    const int Drawn = 5;

    /// <summary>People in town have skills together, which their power doesn't count. Players shall have met their equals, too.</summary>
    const double PartOfPlayers = 0.75;

    readonly World world;
    readonly SiegeMatch match;
    readonly List<Standing> all;

    SiegeBattle(World world, SiegeMatch match, IEnumerable<SiegeWarrior> warriors)
    {
        (this.world, this.match) = (world, match);
        all = [.. warriors.Select(warrior => new Standing(warrior, new Contender(new BattleTeamUserValue(), () => warrior.MakeSide(world))))];
    }

    sealed class Standing(SiegeWarrior warrior, Contender contender)
    {
        public SiegeWarrior Warrior => warrior;

        public Contender Contender => contender;

        public int Wins => contender.Wins;

        /// <summary>His health as the match began; 0 before his first duel.</summary>
        public long Whole;

        /// <summary>As wounded as he is.</summary>
        public double Strength => (warrior.Power + 1) * (Whole == 0 ? 1.0 : (double)contender.Health / Whole) * (warrior.LineUp is null ? 1 : PartOfPlayers);
    }

    /// <summary>Whoever has won rests until he is drawn again; who has lost is out.</summary>
    /// <param name="width">So many duels at a time.</param>
    public static void Melee(World world, SiegeMatch match, IEnumerable<SiegeWarrior> warriors, int width)
    {
        var battle = new SiegeBattle(world, match, warriors);
        for (var turn = 0; battle.Draw(width) is { Count: > 0 } pairs; turn++)
            foreach (var (left, right) in pairs)
                battle.Duel(turn, left, right);
        match.Winner = battle.all.FirstOrDefault()?.Warrior.Guild ?? 0;
    }

    /// <summary>One after the other. The winner stays, and the others send whoever is his equal.</summary>
    public static void Clash(World world, SiegeMatch match, IEnumerable<SiegeWarrior> warriors)
    {
        var battle = new SiegeBattle(world, match, warriors);
        var (left, right) = (battle.Send(match.Guilds.FirstOrDefault(), null), (Standing?)null);
        for (var turn = 0; match.Guilds is [var first, var second]; turn++)
        {
            left = Stay(left) ?? battle.Send(first, right);
            right = Stay(right) ?? battle.Send(second, left);
            if (left is null || right is null)
                break;
            battle.Duel(turn, left, right);
        }

        // Where nobody is left, or nobody came, the guild with more points goes on.
        match.Winner = battle.all.FirstOrDefault()?.Warrior.Guild ?? match.Guilds.FirstOrDefault();
    }

    static Standing? Stay(Standing? one) => one is { Contender.IsBeaten: false } ? one : null;

    /// <summary>Anybody, where nobody waits.</summary>
    Standing? Send(int guild, Standing? against)
    {
        var own = all.FindAll(one => one.Warrior.Guild == guild);
        return own.Count == 0 ? null : against is null ? world.Pick(own) : own.MinBy(one => Distance(one, against));
    }

    /// <summary>How unequal they are.</summary>
    static double Distance(Standing one, Standing other) => Math.Abs(Math.Log(one.Strength / other.Strength));

    /// <summary>Who has fought least comes first.</summary>
    List<(Standing, Standing)> Draw(int width)
    {
        var free = all.OrderBy(static one => one.Wins).ThenBy(_ => world.Random.Next()).ToList();
        List<(Standing, Standing)> pairs = [];
        while (pairs.Count < width && free.Find(one => free.Exists(other => AreFoes(one, other))) is { } first)
        {
            var near = free.Where(other => AreFoes(first, other)).OrderBy(other => Distance(first, other)).Take(Drawn).ToList();
            var second = world.Pick(near);
            pairs.Add((first, second));
            free.Remove(first);
            free.Remove(second);
        }

        return pairs;
    }

    static bool AreFoes(Standing one, Standing other) => one.Warrior.Guild != other.Warrior.Guild;

    void Duel(int turn, Standing left, Standing right)
    {
        var duel = new SiegeDuel { Turn = turn, Seed = world.Random.Next() };
        var (own, other) = (Enter(left, duel.Left), Enter(right, duel.Right));
        duel.IsWonByLeft = Fight.Play(world, own, other, duel.Seed).IsWon;
        left.Contender.Settle(own, duel.IsWonByLeft);
        right.Contender.Settle(other, !duel.IsWonByLeft);
        duel.Streak = (duel.IsWonByLeft ? left : right).Wins;
        match.Duels.Add(duel);
        all.RemoveAll(static one => one.Contender.IsBeaten);
    }

    Side Enter(Standing one, SiegeDuel.Fighter fighter)
    {
        fighter.Wounds = new(one.Contender.Wounds.Where(static wound => wound.Value > 0).ToDictionary());
        var side = one.Contender.Rise();
        if (one.Whole == 0)
            one.Whole = one.Contender.Health;
        fighter.Who = one.Warrior.Id;
        fighter.Health = (int)(one.Contender.Health * ThousandParts / one.Whole);
        fighter.Standing = all.Count(other => other.Warrior.Guild == one.Warrior.Guild);
        return side;
    }
}
