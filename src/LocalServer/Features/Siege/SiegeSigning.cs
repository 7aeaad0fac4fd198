/*
 * Enters guilds for the week in state.Signed and their chosen cities in state.Strongholds. Update
 * and Close do it for guilds without asking, both through the private Sign and Choose, and differ
 * only in the test that picks the guilds. The handlers for players write to the same two
 * collections after checks of their own. Signing comes first, since CanChoose accepts only guilds
 * that are in Signed.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Guilds sign up on Monday, and for a stronghold on Friday, until 18:00. Those led by people in town do so in the morning.</summary>
[Needs(ModuleName.GroupWar)]
static class SiegeSigning
{
    const int Minute = 60;
    /// <summary>
    /// In seconds since midnight, so 7:00.
    /// </summary>
    const int Earliest = 7 * 60 * Minute;
    /// <summary>
    /// In minutes: the guilds are spread over the four hours after Earliest.
    /// </summary>
    const int Morning = 240;

    /// <summary>Whoever would have done it by now has.</summary>
    public static void Update(World world, Siege.State state)
    {
        var time = Siege.TimeOfDay(world);
        // The id fixes the minute, so a guild acts at the same time each day. Guild 10 gives 370 %
        // 240 = 130 minutes, so it acts after 9:10. A leader whom world.Find knows is a player,
        // and his guild is left to him here.
        bool HasRisen(Guild guild) => time > Earliest + (guild.Id * 37 % Morning * Minute) && world.Find(guild.Leader) is null;
        // No stronghold is chosen while guilds can still sign up.
        if (Siege.IsBeforeFixing(world, 1))
            Sign(world, state, HasRisen);
        else if (Siege.IsBeforeFixing(world, Siege.StrongholdsDay))
            Choose(world, state, HasRisen);
    }

    /// <summary>At the last minute somebody in town does it for a player who forgot.</summary>
    public static void Close(World world, Siege.State state, int day)
    {
        bool IsRemembered(Guild guild) => Guilds.IsLookedAfter(world, guild);
        if (day == 1)
            Sign(world, state, IsRemembered);
        else if (day == Siege.StrongholdsDay)
            Choose(world, state, IsRemembered);
    }

    /// <summary>
    /// Sorted by the same number that sets their hour, so guilds entered in one go stand as if each
    /// had come at its own time: guild 7 (19) before guild 1 (37). Contains keeps out those already
    /// there.
    /// </summary>
    static void Sign(World world, Siege.State state, Func<Guild, bool> does) =>
        state.Signed.AddRange(Guilds.Everywhere(world).Where(guild => !state.Signed.Contains(guild.Id) && does(guild)).OrderBy(static guild => guild.Id * 37 % Morning).Select(static guild => guild.Id));

    /// <summary>Where the fewest are.</summary>
    static void Choose(World world, Siege.State state, Func<Guild, bool> does)
    {
        // The guilds are settled before the first choice is written, but the cities are counted
        // again for each guild, so every choice weighs on the next. Where cities are equally full,
        // the id decides, which spreads the guilds without chance.
        foreach (var guild in Guilds.Everywhere(world).Where(guild => CanChoose(world, state, guild.Id) && does(guild)).ToList())
            state.Strongholds[guild.Id] = Enumerable.Range(Siege.FirstStronghold, Siege.Towns).OrderBy(city => state.Strongholds.Values.Count(chosen => chosen == city))
                .ThenBy(city => (guild.Id * 7 + city) % Siege.Towns).First();
    }

    /// <summary>Those that hold a town fight for the palace instead.</summary>
    static bool CanChoose(World world, Siege.State state, int guild) =>
        state.Signed.Contains(guild) && !state.Strongholds.ContainsKey(guild) && !Enumerable.Range(Siege.FirstTown, Siege.Towns).Any(city => Siege.HolderOf(world, city, world.Now) == guild);

    /// <summary>0 the guild can't sign up for a stronghold, 1 it can, 2 it has done so.</summary>
    public static int StatusOf(World world, Siege.State state, int guild) =>
        state.Strongholds.ContainsKey(guild) ? 2 : Siege.IsBeforeFixing(world, Siege.StrongholdsDay) && CanChoose(world, state, guild) ? 1 : 0;

    /// <summary>Such a guild can't go before the week is decided.</summary>
    public static bool IsAtWar(World world, Guild guild) =>
        world.Part<Siege.State>() is var state && state.Begins == world.Last("Mon 0:00") && state.Signed.Contains(guild.Id) && !SiegeBanquet.IsOpen(world);

    [Answers(40, 2)]
    static object List(Player player)
    {
        var (world, state) = (player.World, Siege.Now(player.World));
        return new
        {
            listvo = from id in state.Signed
                     let guild = Guilds.Find(world, id)
                     where guild is not null
                     let look = SiegeLook.Of(world, state, id)
                     select new { level = guild.Level, fn = guild.Name, look.huid, look.pattern, pid = look.platformid },
        };
    }

    [Answers(40, 3)]
    static void Sign(Player player)
    {
        var (world, guild, state) = (player.World, Guilds.Ruled(player), Siege.Now(player.World));
        // Tested before the deadline, so a guild that has signed is told so even when signing is
        // closed.
        if (state.Signed.Contains(guild.Id))
            throw new Refusal("军团已经报名了");
        if (!Siege.IsBeforeFixing(world, 1))
            throw new Refusal("报名已经截止，下周一再来");
        state.Signed.Add(guild.Id);
        SiegeFlags.Show(player);
    }

    [Answers(40, 11)]
    static object Choose(Player player, int cityid)
    {
        var (world, guild, state) = (player.World, Guilds.Ruled(player), Siege.Now(player.World));
        // The city comes from the client. The upper bound itself is no longer a stronghold.
        if (cityid is < Siege.FirstStronghold or >= Siege.FirstStronghold + Siege.Towns)
            throw new Refusal("没有这个据点");
        switch (StatusOf(world, state, guild.Id))
        {
            case 2:
                throw new Refusal("军团已经报名了");
            case 0:
                // The order of the tests finds the reason: first the deadline; then, if the guild
                // has signed and still can't choose, it must hold a town; otherwise it never
                // signed.
                throw new Refusal(!Siege.IsBeforeFixing(world, Siege.StrongholdsDay) ? "周五18点前可以报名" : state.Signed.Contains(guild.Id) ? "四城之主直接参加皇城争夺战" : "军团没有参加本周的攻城战");
        }

        state.Strongholds[guild.Id] = cityid;
        return new { msg = $"报名成功，今晚20点争夺{world.Tables.Get<XmlGvGCity>(cityid).name}" };
    }
}
