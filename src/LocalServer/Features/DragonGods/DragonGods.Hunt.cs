/*
 * Lets members call a god before its hour, raise their damage with gold and have their heroes
 * strike unattended. Hunt holds the player's songs, revivals and rest for the day, while the god
 * itself is shared by the guild. StrikeByThemselves runs every second and, once rest and
 * preparation are over, goes through the same Strike as fights by hand. Strike in turn calls
 * TellHit and, when the god falls, TellEnd.
 */
namespace Sixfold.LocalServer.Features;

// Gods that a member calls himself, what helps against them, and heroes who go by themselves.
static partial class DragonGods
{
    /// <summary>
    /// Percent of damage added by one song; ten songs, the most in a day, make 50.
    /// </summary>
    const int Song = 5;
    const int SongPrice = 10;
    const int MostSongs = 10;

    /// <summary>Who has struck by himself rests so many seconds.</summary>
    const int Rest = 60;
    /// <summary>Nor can one that a member has called be struck for so many.</summary>
    const int Preparation = 30;

    const int RevivalPrice = 30;
    const int RevivalStep = 10;
    const int DearestRevival = 50;

    public sealed class Hunt : DailyState
    {
        public int Songs;
        public int Revivals;
        public bool IsAutomatic;

        /// <summary>When the next one goes by himself.</summary>
        public int Rested;

        protected override void BeginDay() => (Songs, Revivals, IsAutomatic, Rested) = (0, 0, false, 0);
    }

    /// <summary>
    /// Revivals of a day cost 30, 40, 50 and then 50 again.
    /// </summary>
    static int PriceOf(Hunt hunt) => Math.Min(RevivalPrice + (RevivalStep * hunt.Revivals), DearestRevival);

    [Answers(9, 39)]
    static object Show(Player player, int dragon_id = 0)
    {
        // With dragon_id 0 a living god is looked for; with an id a fallen one may come back too,
        // which is then shown with 0 health and as closed.
        var (world, god, hunt) = (player.World, Find(player, dragon_id), player.Part<Hunt>());
        var (isHere, prepares) = (god is { Health: > 0 }, god is null ? 0 : world.Until(god.Ready, Preparation));
        // Buy takes its price from the god seen last, so looking at one decides what further
        // attacks cost. While a god prepares, left_time is the rest of that; after it the time to
        // midnight, or to the next arrival if none is alive. In self_hurt the rank is one more
        // than the number of members with greater damage, so equals share a place; without damage
        // it is 0.
        player.Part<Today>().Seen = god?.Id ?? 0;
        var damage = god?.Damage.GetValueOrDefault(player.Id) ?? 0;
        return new
        {
            bossInfo = new
            {
                boss_id = god?.Id ?? 0,
                boss_hp = god?.Health ?? 0,
                max_boss_hp = god?.Full ?? 0,
                bproc = Left(player.Part<Today>()),
                open_flag = isHere ? 1 : 0,
                battle_status = prepares > 0 ? 1 : 2,
                left_time = prepares > 0 ? prepares : world.Next(isHere ? "0:00" : Arrival) - world.Now,
                time_list = $"每天{Arrival}自动进行召唤",
                ht_add = hunt.Songs * Song,
                inspir_proc = hunt.Songs,
                consume = new[] { new { type = 2, num = SongPrice } },
                cold_time = world.Until(hunt.Rested, Rest),
                reset_proc = PriceOf(hunt),
                auto_attack = hunt.IsAutomatic ? 1 : 0,
                self_hurt = new[] { god?.Blows.GetValueOrDefault(player.Id) ?? 0, damage, damage == 0 ? 0 : god!.Damage.Values.Count(other => other > damage) + 1 },
            },
        };
    }

    /// <summary>Without waiting for the afternoon.</summary>
    [Answers(9, 40)]
    static void Call(Player player, int dragon_id)
    {
        var (world, guild) = (player.World, Guilds.Own(player));
        if (world.Tables.All<XmlBoss>().FirstOrDefault(row => row.dragon_id == dragon_id) is not { } row || !CanCome(world, guild, row))
            throw new Refusal("灵珠不够，或者它今天已经来过了");
        // The last argument 1 means that this god does not share the day's blows with others, so
        // its health is not divided.
        Call(world, guild, row, player.Id, 1);
        // Of has to be read again because the call has just added the god. It returns a new list
        // but the same God objects, so the time set here lasts.
        Of(world, guild).Find(god => god.Id == dragon_id)!.Ready = world.Now + Preparation;
    }

    [Answers(9, 41)]
    static object Inspire(Player player)
    {
        var hunt = player.Part<Hunt>();
        if (Find(player, 0) is null)
            throw new Refusal("龙神不在，等它来了再鼓舞");
        if (hunt.Songs >= MostSongs)
            throw new Refusal("士气已经高涨到顶了");
        // Paid before the song is counted, so a payment that throws adds nothing.
        player.Pay(MajorType.Gold, SongPrice);
        hunt.Songs++;
        return new { suc_flag = 1, coldtime = 0 };
    }

    [Answers(9, 43)]
    static void Revive(Player player)
    {
        var hunt = player.Part<Hunt>();
        // A revival ends the rest after an automatic strike, so it is refused when there is none
        // to end.
        if (player.World.Until(hunt.Rested, Rest) == 0)
            throw new Refusal("队伍状态良好，无需复活");
        if (Find(player, 0) is null)
            throw new Refusal("龙神已经离开了");
        // The price is taken before Revivals goes up. Rested at 0 lets the next automatic strike
        // go without waiting.
        player.Pay(MajorType.Gold, PriceOf(hunt));
        (hunt.Revivals, hunt.Rested) = (hunt.Revivals + 1, 0);
    }

    /// <summary>On with 44, off with 45.</summary>
    [Answers(9, 44), Answers(9, 45)]
    static void SetAutomatic(Player player, (int Module, int Command) pair) => player.Part<Hunt>().IsAutomatic = pair.Command == 44;

    [EverySecond]
    static void StrikeByThemselves(Player player)
    {
        var (world, hunt) = (player.World, player.Part<Hunt>());
        if (!hunt.IsAutomatic || world.Until(hunt.Rested, Rest) > 0)
            return;
        var today = player.Part<Today>();
        // If the guild, the fights of the day or a living god is missing, the automatic mode is
        // switched off, and the player has to turn it on again.
        if (Guilds.Of(world, player.Id) is { } guild && Left(today) > 0 && Of(world, guild).Find(static god => god.Health > 0) is { } god)
        {
            // A god still preparing costs no fight and leaves the automatic mode on; the next
            // second tries again.
            if (world.Until(god.Ready, Preparation) > 0)
                return;
            today.Fought++;
            hunt.Rested = world.Now + Rest;
            // Songs raise the usual blow before the damage is worked out from it: four songs give
            // 120 / 100 of it.
            Strike(world, guild, god, player.Id, BossBlow.Damage(world, BossBlow.Usual(world, Citizen.Of(player)) * (100 + (hunt.Songs * Song)) / 100));
            Winnings.Give(player, player.User.level, Worth, "god", isLesson: false);
        }
        else
        {
            hunt.IsAutomatic = false;
        }

        // Reached after a strike as well as after switching off, but not while resting or waiting
        // for the god.
        player.Push(100, 118, new { });
    }

    static IEnumerable<Player> Watching(World world, Guild guild) => world.Online.Where(player => player.User.family_id == guild.Id);

    /// <summary>
    /// The striker himself is left out. Strike has already lowered the health and capped the damage
    /// by it, and a god is created with at most int.MaxValue health, so both casts keep their
    /// values.
    /// </summary>
    static void TellHit(World world, Guild guild, God god, int by, long damage)
    {
        foreach (var mate in Watching(world, guild).Where(mate => mate.Id != by))
            mate.Push(130, 1, new { nickname = Town.Find(world, by)?.Name, kill_hp = (int)damage, hp = (int)god.Health });
    }

    /// <summary>
    /// Unlike TellHit this goes to the striker too, and hurt_hp is the full health of the god, not
    /// his last blow.
    /// </summary>
    static void TellEnd(World world, Guild guild, God god, int by)
    {
        foreach (var player in Watching(world, guild).ToList())
            player.Push(100, 117, new { kill_name = Town.Find(world, by)?.Name, hurt_hp = (int)god.Full, reward = Goods.Read(Row(world, god.Id).kill_reward_each) });
    }
}
