/*
 * Lets guild members feast once a day while the palace has a holder and the week has reached
 * Saturday 22:00. Look shows the holding guild with those who fought for it, and Feast hands out
 * the gifts. Both bring the siege up to date with Siege.Now first and then ask StatusOf, which
 * joins the opening time, the guild, the holder and the player's daily mark into one number.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>From Saturday night on the guild that holds the palace gives a banquet for everybody who belongs to a guild, once a day.</summary>
[Needs(ModuleName.GroupWar)]
static class SiegeBanquet
{
    /// <summary>
    /// Open and Visited go to the client as canget, so their values are part of the answer's
    /// format.
    /// </summary>
    public const int Open = 1;
    public const int Visited = 2;

    const string Gifts = "9,99922,5|6,12133,1";
    const int Begins = 22 * 60 * 60;
    const string TooEarly = "周六22点起，加入军团的人都可以赴宴";
    const int Helper = 4;

    public sealed class State : DailyState
    {
        public bool HasFeasted;

        protected override void BeginDay() => HasFeasted = false;
    }

    /// <summary>
    /// Sunday is day 7 and open throughout. On Monday the day is 1 again, which closes the banquet.
    /// </summary>
    public static bool IsOpen(World world) => Siege.Today(world) > Siege.PalaceDay || (Siege.Today(world) == Siege.PalaceDay && Siege.TimeOfDay(world) >= Begins);

    /// <summary>0 when there is none for the player.</summary>
    public static int StatusOf(Player player) =>
        !IsOpen(player.World) || player.User.family_id == 0 || Siege.HolderOf(player.World, Siege.Palace, player.World.Now) == 0 ? 0
        : player.Part<State>().HasFeasted ? Visited
        : Open;

    [Answers(40, 13)]
    static object Look(Player player)
    {
        // Siege.Now must run before HolderOf, which reads matches only as far as they have been
        // decided.
        var (world, state) = (player.World, Siege.Now(player.World));
        var champion = Siege.HolderOf(world, Siege.Palace, world.Now);
        if (StatusOf(player) == 0 || Siege.Evening(world, Siege.PalaceDay) is not { } evening)
            throw new Refusal(TooEarly);
        // Guilds.Find may give nothing for the champion. His members then count as Plain, and
        // warriors with a Home other than 0 are Helpers either way.
        var (look, members) = (SiegeLook.Of(world, state, champion), Guilds.Find(world, champion));
        return new
        {
            listvo = new GroupWarPartyValue
            {
                platformid = look.platformid,
                family_name = look.family_name,
                huid = look.huid,
                pattern = look.pattern,
                canget = StatusOf(player),
                namelist = [.. evening.Warriors.Where(warrior => warrior.Guild == champion).Select(warrior => new GroupWarMemberHeroValue
                {
                    hero_id = warrior.Hero,
                    ftype = warrior.Home != 0 ? Helper : members?.Find(warrior.Id)?.Place ?? GuildMember.Plain,
                    nickname = warrior.Name,
                    platformid = SiegeLook.Of(world, state, warrior.Own).platformid,
                })],
            },
        };
    }

    [Answers(40, 14)]
    static object Feast(Player player)
    {
        // Called for its effect: a final that nobody has looked at yet is decided here, before
        // StatusOf asks for the holder.
        Siege.Now(player.World);
        // Open has no case and goes on to the gifts.
        switch (StatusOf(player))
        {
            case Visited:
                throw new Refusal("今天已经赴过宴了");
            case 0:
                throw new Refusal(TooEarly);
        }

        player.Part<State>().HasFeasted = true;
        SiegeFlags.Show(player);
        return new { listvo = player.Add(Gifts) };
    }
}
