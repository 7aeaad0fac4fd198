namespace Sixfold.LocalServer.Features;

/// <summary>Who fights in the evening is settled at 18:00, and with which line-up.</summary>
[Needs(ModuleName.GroupWar)]
static class SiegeMuster
{
    const int Helpers = 5;
    const int Day = 24 * 60 * 60;

    /// <summary>Players who stay away longer don't fight.</summary>
    public const int DaysOfAbsence = 30;

    /// <summary>So many of a guild's townspeople always come, so that none leaves its place without a fight; and the part of the others who don't.</summary>
    static readonly (int Reliable, double Absent) usual = (2, 0.35);

    /// <summary>Who has won last week rests on it, unless a player urges them on.</summary>
    static readonly (int Reliable, double Absent) resting = (1, 1);

    /// <summary>Places of last week's guilds that are made up for together.</summary>
    const int PlacesOfBonus = 4;
    const int BonusOfPlaces = 5;

    public static SiegeEvening Gather(World world, Siege.State state, int day, int moment)
    {
        var evening = new SiegeEvening { Day = day, Begins = moment + (2 * 60 * 60) };
        foreach (var guild in GuildsOf(world, state, day, moment))
            evening.Warriors.AddRange(FightersOf(world, state, guild, moment));
        if (day == Siege.PalaceDay)
            for (var town = Siege.FirstTown; town < Siege.FirstTown + Siege.Towns; town++)
                SendHelp(world, state, evening, town, moment);
        SiegeCourse.Draw(world, evening, moment);
        return evening;
    }

    static IEnumerable<int> GuildsOf(World world, Siege.State state, int day, int moment) => day switch
    {
        Siege.TownsDay => SiegeScores.Of(world, moment).Guilds.Take(Siege.Towns * Siege.Towns).Select(static guild => guild.Id),
        Siege.StrongholdsDay => state.Strongholds.Keys,
        Siege.PalaceDay => Enumerable.Range(Siege.FirstTown, Siege.Towns).Select(town => Siege.HolderOf(world, town, moment)).Where(static guild => guild != 0),
        _ => state.Signed,
    };

    /// <summary>Who could fight for a guild.</summary>
    public static IEnumerable<Citizen> MembersOf(World world, int guild, int moment) =>
        from member in Guilds.Find(world, guild)?.Members ?? []
        let citizen = Town.Find(world, member.Id)
        // Who is new here wasn't there then.
        where citizen?.Level >= Siege.LowestLevel && (citizen.Player is not { } player || (moment >= world.Part<Siege.State>().Since && moment - Absence.SeenBy(player, moment) <= DaysOfAbsence * Day))
        select citizen;

    /// <summary>The strongest of the guild that holds a stronghold, who help in the palace.</summary>
    public static IEnumerable<Citizen> HelpersOf(World world, int stronghold, int moment) =>
        MembersOf(world, Siege.HolderOf(world, stronghold, moment), moment).OrderByDescending(static citizen => citizen.Power).Take(Helpers);

    static IEnumerable<SiegeWarrior> FightersOf(World world, Siege.State state, int guild, int moment)
    {
        var isResting = state.LastOrder.FirstOrDefault() == guild && Guilds.Find(world, guild)?.Members.Exists(member => world.Find(member.Id) is not null) == false;
        var members = MembersOf(world, guild, moment).ToArray();
        world.Random.Shuffle(members);
        var (reliable, absent) = isResting ? resting : usual;
        var townspeople = members.Where(static citizen => citizen.Player is null).Where((_, place) => place < reliable || world.Random.NextDouble() > absent);
        return members.Where(static citizen => citizen.Player is not null).Concat(townspeople).Select(citizen => Enlist(state, guild, citizen));
    }

    static SiegeWarrior Enlist(Siege.State state, int guild, Citizen citizen)
    {
        var warrior = new SiegeWarrior { Id = citizen.Id, Name = citizen.Name, Hero = citizen.Hero, Level = citizen.Level, Power = citizen.Power, Guild = guild, Bonus = BonusOf(state, guild) };
        if (citizen.Player is { } player)
            warrior.TakeLineUp(player);
        return warrior;
    }

    /// <summary>Whoever holds a town's stronghold sends those whom it names to those who hold the town.</summary>
    static void SendHelp(World world, Siege.State state, SiegeEvening evening, int town, int moment)
    {
        var (lord, helper) = (Siege.HolderOf(world, town, moment), Siege.HolderOf(world, town + Siege.Towns, moment));
        if (lord == 0 || helper == 0)
            return;
        foreach (var citizen in HelpersOf(world, town + Siege.Towns, moment))
        {
            var warrior = Enlist(state, helper, citizen);
            (warrior.Guild, warrior.Home) = (lord, helper);
            evening.Warriors.Add(warrior);
        }
    }

    /// <summary>In per cent. Those who did well need none.</summary>
    static int BonusOf(Siege.State state, int guild) => Math.Max(state.LastOrder.IndexOf(guild), 0) / PlacesOfBonus * BonusOfPlaces;

    [Answers(40, 5)]
    static object Bonus(Player player)
    {
        var (guild, state) = (Guilds.Own(player).Id, Siege.Now(player.World));
        var bonus = BonusOf(state, guild);
        int[] raised = bonus > 0 ? [AttributeId.HpRate, AttributeId.AttackRate] : [];
        return new { order_num = state.LastOrder.IndexOf(guild) + 1, listvo = raised.Select(type => new { type = $"{type}", value = $"{bonus}" }) };
    }

    /// <summary>Until the fights are decided a player can come with what he has now.</summary>
    [Answers(40, 4)]
    static object Renew(Player player)
    {
        var world = player.World;
        Siege.Now(world);
        if (Siege.Evening(world, Siege.Today(world)) is not { Matches: [] } evening)
            return new { msg = "18点按当时的阵容统计，18点到20点之间可以刷新" };
        if (evening.Find(player.Id) is not { } warrior)
            throw new Refusal(player.User.level < Siege.LowestLevel ? $"达到{Siege.LowestLevel}级才能出战" : "您不在今晚的出战名单里");
        warrior.TakeLineUp(player);
        return new { msg = "已按现在的阵容出战" };
    }
}
