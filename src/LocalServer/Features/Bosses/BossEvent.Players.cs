/*
 * Carries out what players do at a boss: look, strike, buy courage, revive, or let blows fall by
 * themselves. The public methods go through Live, directly or by way of Meet, so that a round is
 * up to now before it is used. What one player has done sits in a Hunter, what all share in the
 * BossRound. Blows by hand and automatic ones meet in Strike, which wounds the boss and pays the
 * player.
 */
namespace Sixfold.LocalServer.Features;

// What players do.
sealed partial class BossEvent
{
    const int SongSilver = 5000;
    const int SongGold = 10;
    const int SongRest = 60;
    const int Song = 5;
    const int MostCourage = 100;
    const int SungForGold = 2;
    const int UnlockGold = 10;

    const int RevivalSilver = 2000;
    const int MostRevivals = 1;
    const int Prestige = 20;

    const int Shown = 10;

    Hunter Of(Player player, BossRound round)
    {
        var hunters = player.Part<Hunters>().Of;
        // A new round brings a fresh Hunter: courage, rest, revivals and the automatic switch are
        // gone, and only unused wishes are carried over.
        if (hunters.GetValueOrDefault(module) is not { } hunter || hunter.Round != round.Begin)
            hunters[module] = hunter = new Hunter { Round = round.Begin, Wishes = hunters.GetValueOrDefault(module)?.Wishes ?? 0 };
        return hunter;
    }

    public object Show(Player player)
    {
        var world = player.World;
        // A round that is over can be shown too; left_time then counts to the next opening instead
        // of the end of this visit.
        var round = Live(world);
        var hunter = Of(player, round);
        // From now on Strike tells this player of the blows of others; the set belongs to the
        // round, so the next one needs a new look.
        round.Watchers.Add(player.Id);
        var killer = Town.Find(world, round.Killer);
        return new
        {
            bossInfo = new
            {
                open_flag = round.IsOver ? 0 : 1,
                boss_hp = round.Health,
                max_boss_hp = round.Full,
                left_time = (round.IsOver ? world.Next(hours) : round.Begin + Lasts) - world.Now,
                time_list = hours.Replace(' ', '、'),
                ht_add = hunter.Courage,
                cold_time = world.Until(hunter.Rested, Rest),
                consume = new[] { new { type = 1, num = SongSilver }, new { type = 2, num = SongGold } },
                self_hurt = new[] { hunter.Hits, round.Damage.GetValueOrDefault(player.Id), round.PlaceOf(player.Id) },
                cold_consume = UnlockGold,
                auto_attack = hunter.IsAutomatic ? 1 : 0,
                last_win_name = new { kuid = round.Killer, kname = killer?.Name ?? "无人" },
                inspire_time = world.Until(hunter.Sung, SongRest),
                reset_proc = hunter.Revivals < MostRevivals ? PriceOfRevival(hunter) : 0,
                boss_id = hero,
                level = round.Level,
            },
        };
    }

    (BossRound Round, Hunter Hunter) Meet(Player player)
    {
        // Brought up to now first, since the boss may have fallen or left in the seconds not yet
        // lived through.
        var round = Live(player.World);
        return round.IsOver ? throw new Refusal("龙神已经离开") : (round, Of(player, round));
    }

    public BattleFightValue Attack(Player player)
    {
        var world = player.World;
        var (round, hunter) = Meet(player);
        if (world.Until(hunter.Rested, Rest) > 0)
            throw new Refusal("主人您已阵亡，请等候复活时间");
        var record = BossBlow.Fight(world, Citizen.Of(player), hunter.Courage, hero, round.Health);
        // Strike cuts the blow to the health that was left, and the record is overwritten to match
        // what was taken and paid.
        var (damage, silver) = Strike(player, round, hunter, record.kill_hp);
        (record.kill_hp, record.silver, record.get_prestige) = (damage, (int)silver, Prestige);
        return record;
    }

    /// <summary>Pays what the screen says.</summary>
    (long Damage, long Silver) Strike(Player player, BossRound round, Hunter hunter, long damage)
    {
        (hunter.Hits, hunter.Rested) = (hunter.Hits + 1, round.Now + Rest);
        // Silver goes by what the boss really lost: a blow of 900 against 400 left pays for 400.
        // When it kills, End hands out its rewards before this silver.
        damage = Strike(player.World, round, Citizen.Of(player), damage);
        var silver = BossSilver.Of(damage, player.User.level);
        player.Add(MajorType.Silver, silver);
        player.Add(MajorType.Prestige, Prestige);
        return (damage, silver);
    }

    void StrikeByThemselves(World world, BossRound round)
    {
        // One blow can end the round, hence the check for each player. Rest is measured in the
        // round's own time, because past seconds may be lived through late: a blow at second 100
        // allows the next at 550.
        foreach (var player in world.Online.ToList())
            if (!round.IsOver && player.Part<Hunters>().Of.GetValueOrDefault(module) is { IsAutomatic: true } hunter && hunter.Round == round.Begin && hunter.Rested <= round.Now)
                TellAutomatic(player, Strike(player, round, hunter, (long)(BossBlow.Damage(world, BossBlow.Usual(world, Citizen.Of(player))) * (100.0 + hunter.Courage) / 100)).Silver);
    }

    /// <summary>Gold always helps, silver every other time.</summary>
    public object Inspire(Player player, int proc_type)
    {
        var world = player.World;
        var (_, hunter) = Meet(player);
        if (hunter.Courage >= MostCourage)
            throw new Refusal("士气已经高涨到顶了");
        // Whatever isn't 2 counts as silver.
        var isSilver = proc_type != SungForGold;
        if (isSilver && world.Until(hunter.Sung, SongRest) > 0)
            throw new Refusal("鼓手还在喘气，请稍候");
        player.Pay(isSilver ? MajorType.Silver : MajorType.Gold, isSilver ? SongSilver : SongGold);
        // The pause begins whether or not the song is heard, and gold neither waits for it nor
        // starts it.
        if (isSilver)
            hunter.Sung = world.Now + SongRest;
        var isHeard = !isSilver || world.Random.Next(2) == 0;
        if (isHeard)
            hunter.Courage += Song;
        return new { suc_flag = isHeard ? 1 : 0, coldtime = world.Until(hunter.Sung, SongRest) };
    }

    public void EndInspireRest(Player player)
    {
        var (_, hunter) = Meet(player);
        player.Pay(MajorType.Gold, UnlockGold);
        hunter.Sung = 0;
    }

    public void Revive(Player player)
    {
        var (_, hunter) = Meet(player);
        if (player.World.Until(hunter.Rested, Rest) == 0)
            throw new Refusal("队伍状态良好，无需复活");
        if (hunter.Revivals >= MostRevivals)
            throw new Refusal("本轮复活次数已用完");
        player.Pay(MajorType.Silver, PriceOfRevival(hunter));
        (hunter.Revivals, hunter.Rested) = (hunter.Revivals + 1, 0);
    }

    /// <summary>
    /// The first costs 2000; a second would cost 4000, but MostRevivals stops at one.
    /// </summary>
    static int PriceOfRevival(Hunter hunter) => RevivalSilver * (hunter.Revivals + 1);

    /// <summary>
    /// Refused once the boss is gone, and good for this round only, as the next begins with a new
    /// Hunter.
    /// </summary>
    public void SetAutomatic(Player player, bool isOn) => Meet(player).Hunter.IsAutomatic = isOn;

    public object Best(Player player)
    {
        var round = Live(player.World);
        // Whoever the town doesn't know is dropped before the ten are taken, so they don't use up
        // a place.
        var town = Town.All(player.World).ToDictionary(citizen => citizen.Id);
        return new
        {
            listvo = round.Damage.Where(row => town.ContainsKey(row.Key)).OrderByDescending(row => row.Value).Take(Shown).Select(row => new
            {
                user_id = row.Key,
                nickname = town[row.Key].Name,
                level = town[row.Key].Level,
                family_name = town[row.Key].Guild,
                hurt_hp = row.Value,
            }),
        };
    }

    [EverySecond]
    static void GoOn(World world)
    {
        foreach (var boss in new[] { Guardian, Fallen })
            if (boss.IsTime(world))
                boss.Live(world);
    }

    /// <summary>Whoever has struck at it is paid now, and so it comes and goes where no player is.</summary>
    [At("12:15 20:15 21:15")]
    static void Leave(World world)
    {
        // In the second of leaving IsTime is already false and GoOn passes the boss by, so this
        // call is what ends the round on time. The hours above are the openings plus Lasts, 12:00
        // giving 12:15, and must change along with them.
        foreach (var boss in new[] { Guardian, Fallen })
            if (boss.IsLeaving(world))
                boss.Live(world);
    }
}
