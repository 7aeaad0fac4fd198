namespace Sixfold.LocalServer.Features;

/// <summary>A fight, decided turn by turn. Its record is what clients play back.</summary>
sealed partial class Fight
{
    const int Places = 6;
    const int MostRounds = 30;
    const int RoundsOfShaking = 6;

    /// <summary>Usual plain blows that a hero stands.</summary>
    const double BlowsToFall = 3.6;

    readonly Random random;
    readonly Chronicle chronicle = new();
    readonly Skill mend;
    readonly Skill burnOut;
    readonly Side attacker;
    readonly Side defender;

    /// <summary>The defender only stands there.</summary>
    readonly bool isShaking;

    Fight(World world, Side attacker, Side defender, bool isShaking, int? seed = null)
    {
        this.isShaking = isShaking;
        random = seed is { } known ? new Random(known) : world.Random;
        mend = Skill.OfLook(world.Tables, "mend");
        burnOut = Skill.OfLook(world.Tables, "burn-out");
        this.attacker = attacker;
        this.defender = defender;
        (attacker.Foes, defender.Foes) = (defender, attacker);
        attacker.Pace = defender.Pace = FindPace();
    }

    /// <summary>Without what it brings, which is up to whoever let them fight.</summary>
    public BattleFightValue Record { get; private set; } = null!;

    /// <summary>By the attacker, who has lost when nobody has won after thirty rounds.</summary>
    public bool IsWon => isShaking || (defender.IsBeaten && !attacker.IsBeaten);

    bool IsOver => attacker.IsBeaten || defender.IsBeaten;

    bool DoesAttackerBegin => attacker.Leader.power >= defender.Leader.power;

    /// <param name="seed">Between the same two sides, the same one gives the same fight to the last blow.</param>
    public static Fight Play(World world, Side attacker, Side defender, int? seed = null) => Play(new Fight(world, attacker, defender, false, seed));

    /// <summary>Six rounds of blows for somebody who doesn't mind. What counts is their weight.</summary>
    public static Fight Shake(World world, Side attacker, Side idol) => Play(new Fight(world, attacker, idol, true));

    static Fight Play(Fight fight)
    {
        var (attacker, defender) = (fight.attacker, fight.defender);
        var (attackers, defenders) = (Begin(attacker), Begin(defender));
        fight.Run();
        fight.Record = new BattleFightValue
        {
            battleInfo = new BattleInfoValue
            {
                akObj = attacker.Leader,
                dfObj = defender.Leader,
                akArmy = attackers,
                dfArmy = defenders,
                result = fight.chronicle.Courses,
                btResult = fight.IsWon ? BattleInfoValue.Attacker : BattleInfoValue.Defender,
                rounds = fight.chronicle.Round,
                battle_first = fight.DoesAttackerBegin ? 1 : 0,
            },
            kill_hp = defender.Fighters.Sum(fighter => fighter.Prowess.Hp - fighter.Hp),
        };
        return fight;
    }

    /// <summary>
    /// Later on attack grows faster than health, and everybody would fall at the first blow. So all blows are as heavy as makes a fight worth watching;
    /// who wins doesn't depend on it.
    /// </summary>
    double FindPace()
    {
        Fighter[] all = [.. attacker.Fighters, .. defender.Fighters];
        return Math.Clamp(all.Average(fighter => fighter.Prowess.Hp) / all.Average(fighter => Blow.Usual(fighter, fighter.Side.Foes.Fighters)) / BlowsToFall, 0.3, 1.5);
    }

    static BattleCardValue[] Begin(Side side)
    {
        foreach (var fighter in side.Fighters)
            (fighter.Card.hp, fighter.Card.maxHp, fighter.Card.rage) = (fighter.Hp, fighter.Prowess.Hp, fighter.Anger);
        return [.. side.Fighters.Select(fighter => fighter.Card)];
    }

    /// <summary>From place to place both sides take turns. The stronger one begins. Later on chance says who does, or whoever has his rage first would win more often.</summary>
    void Run()
    {
        Side[] order = DoesAttackerBegin ? [attacker, defender] : [defender, attacker];
        for (; !IsOver && chronicle.Round < (isShaking ? RoundsOfShaking : MostRounds); chronicle.Round++)
        {
            BeginRound();
            if (chronicle.Round > 0)
                random.Shuffle(order);
            foreach (var place in Enumerable.Range(1, Places))
                foreach (var side in place % 2 == 1 ? order : order.Reverse())
                    if (!IsOver && side.At(place) is { IsAlive: true } hero)
                        TakeTurn(hero);
        }

        foreach (var fighter in attacker.Fighters.Concat(defender.Fighters))
            fighter.Card.remain_hp = fighter.Hp;
    }
}
