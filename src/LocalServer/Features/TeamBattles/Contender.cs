using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Somebody in a team, who takes the wounds of one duel into the next.</summary>
/// <param name="makeSide">His line-up, whole.</param>
/// <param name="lost">What he has lost before, by place.</param>
sealed class Contender(BattleTeamUserValue user, Func<Side> makeSide, IDictionary<int, long>? lost = null)
{
    const int MostWins = 4;

    /// <summary>Lost so far, by place.</summary>
    readonly Dictionary<int, long> wounds = new(lost ?? new Dictionary<int, long>());

    public BattleTeamUserValue User { get; } = user;

    public IReadOnlyDictionary<int, long> Wounds => wounds;

    public long Health { get; private set; }

    public int Wins { get; private set; }

    public bool IsOnField { get; private set; }

    public bool IsBeaten { get; private set; }

    public bool IsDone => IsBeaten || Wins >= MostWins;

    public static Contender Of(Player player) => Of(Citizen.Of(player), () => Sides.Of(player));

    /// <param name="power">As strong as that, whatever his things make of him.</param>
    public static Contender Of(World world, Citizen citizen, long? power = null, Func<Prowess, Prowess>? change = null) => Of(citizen, () => Sides.Of(world, citizen, power, change));

    static Contender Of(Citizen citizen, Func<Side> makeSide) =>
        new(new BattleTeamUserValue
        {
            serverid = "1",
            userid = citizen.Id.ToString(CultureInfo.InvariantCulture),
            nickName = citizen.Name,
            heroid = citizen.Hero,
            image = citizen.Hero,
            level = citizen.Level,
        }, makeSide);

    /// <summary>Those of his who still stand.</summary>
    public Side Rise()
    {
        var side = makeSide();
        foreach (var fighter in side.Fighters)
            fighter.Suffer(wounds.GetValueOrDefault(fighter.Card.pos));
        var standing = new Side(side.Leader, side.Fighters.Where(fighter => fighter.IsAlive)) { Linkages = side.Linkages };
        Health = HealthOf(standing);
        return standing;
    }

    /// <summary>Who hasn't won has lost everybody, even if the fight was only too long. Nor can a winner go on whose last hero fell with his foe.</summary>
    public void Settle(Side side, bool hasWon)
    {
        foreach (var fighter in side.Fighters)
            wounds[fighter.Card.pos] = fighter.Prowess.Hp - fighter.Hp;
        Health = hasWon ? HealthOf(side) : 0;
        // Fire and poison may take the winner's last one, too.
        IsBeaten = Health == 0;
        Wins += hasWon ? 1 : 0;
    }

    /// <summary>The one card that stands for him, at his first duel only.</summary>
    public BattleCardValue[]? Enter()
    {
        if (IsOnField)
            return null;
        IsOnField = true;
        return [new BattleCardValue { hero_id = User.image, userid = User.userid, hp = Health, maxHp = Health, name = User.nickName }];
    }

    static long HealthOf(Side side) => side.Fighters.Sum(fighter => fighter.Hp);
}
