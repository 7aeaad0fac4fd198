namespace Sixfold.LocalServer.Features;

/// <summary>One hero in a fight: what he brings, and how he stands.</summary>
sealed class Fighter
{
    /// <summary>Tables write a point of anger as so many.</summary>
    public const int AngerParts = 25;

    readonly Dictionary<Condition, (int Turns, double Strength)> conditions = [];

    public required Prowess Prowess
    {
        get;
        init
        {
            field = value;
            Hp = value.Hp;
        }
    }

    /// <summary>As others see him, from the first blow on.</summary>
    public required BattleCardValue Card { get; init; }

    public required Skill Plain { get; init; }
    public required Skill Rage { get; init; }
    public bool StrikesWithTheMind { get; init; }

    /// <summary>By which part he strikes harder at heroes of the other faction, and less hard at those of his own.</summary>
    public double Zeal { get; init; }

    public Side Side { get; internal set; } = null!;

    public int Hero => Card.hero_id;

    /// <summary>0 to 2 from left to right; heroes of both sides in the same column face each other.</summary>
    public int Column => (Card.pos - 1) % 3;

    public bool IsInFront => Card.pos <= 3;

    public long Hp { get; private set; }

    public bool IsAlive => Hp > 0;

    public double Health => (double)Hp / Prowess.Hp;

    public int Anger { get; set; }

    /// <summary>Nobody rises twice.</summary>
    public bool HasRisen { get; private set; }

    public double Attack => Prowess.Attack * (1 + StrengthOf(Condition.Raised) - StrengthOf(Condition.Lowered));

    /// <summary>What healing, fire and poison are reckoned by.</summary>
    public double Force => Attack * Side.Pace;

    public double ZealAgainst(Fighter other) => other.Card.race_type == 0 ? 0 : other.Card.race_type == Card.race_type ? -Zeal : Zeal;

    public void Suffer(long damage) => Hp = Math.Max(Hp - damage, 0);

    /// <summary>Nobody becomes more than whole. Returns what was healed.</summary>
    public long Heal(double amount)
    {
        var healed = Math.Min((long)(amount * (1 + Prowess.Healed)), Prowess.Hp - Hp);
        Hp += healed;
        return healed;
    }

    public void Rise(double health, int anger)
    {
        HasRisen = true;
        Hp = (long)(Prowess.Hp * health);
        Anger = anger;
        conditions.Clear();
    }

    /// <summary>Returns the change: anger never falls below 0.</summary>
    public int Enrage(int points)
    {
        var before = Anger;
        Anger = Math.Max(before + points, 0);
        return Anger - before;
    }

    public IEnumerable<Condition> Conditions => conditions.Keys;

    public bool Is(Condition condition) => conditions.ContainsKey(condition);

    public double StrengthOf(Condition condition) => conditions.GetValueOrDefault(condition).Strength;

    /// <summary>Whether that is new: what he has already only lasts longer.</summary>
    public bool Take(Condition condition, int turns, double strength)
    {
        var isNew = !conditions.TryGetValue(condition, out var present);
        conditions[condition] = (Math.Max(turns, present.Turns), Math.Max(strength, present.Strength));
        return isNew;
    }

    public bool Lose(Condition condition) => conditions.Remove(condition);

    /// <summary>One turn less of it. True when that was the last.</summary>
    public bool WearOff(Condition condition)
    {
        if (!conditions.TryGetValue(condition, out var state))
            return false;
        conditions[condition] = (state.Turns - 1, state.Strength);
        return state.Turns <= 1 && conditions.Remove(condition);
    }
}
