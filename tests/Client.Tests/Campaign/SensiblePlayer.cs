/*
 * Simulates a player who sends requests through TestClient and decides by reading the server's
 * state directly. The caller starts each day with BeginDay, then calls Play for each session, the
 * last one with true. A session opens bags, strengthens the heroes, spends orders on fights or
 * sweeps, eats to get more orders, and then turns to the other modes. Do and Wins reduce an answer
 * to yes or no, and nearly every loop relies on a refusal to end.
 */
using System.Globalization;
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;

namespace Sixfold.Tests;

/// <summary>
/// Plays without haste and without money: grows what has fallen behind, fights where he can win, sweeps with what strength is left, and takes part in whatever opens.
/// </summary>
sealed partial class SensiblePlayer(Server server, TestClient client)
{
    const int RecruitCoin = 12082;
    const int Bun = 12020;
    const int BunOffer = 3209;
    const int BunsEachDay = 3;
    const int FirstChapter = 66001;

    static readonly int[] recruiting = [3101, 3102];

    /// <summary>Places of the campaign, each at its three difficulties.</summary>
    int stepsWon;
    /// <summary>
    /// Read once in a session, after growing, so it stays the same for all the fights of that
    /// session.
    /// </summary>
    long power;
    /// <summary>
    /// This and the next two hold the power at the last failure of the campaign, the road and the
    /// night. A fight is tried again only with more than that, or on a new day.
    /// </summary>
    long powerAtLoss;
    long powerAtRoadLoss;
    long powerAtNightLoss;
    /// <summary>
    /// Meals for which the shop may still be asked today; it goes below zero when he eats more.
    /// </summary>
    int buns;
    int day;
    /// <summary>
    /// Level gifts taken so far, one for every ten levels.
    /// </summary>
    int gifts;

    /// <summary>Places without fights left today.</summary>
    readonly HashSet<int> swept = [];

    UserValue User => Look(player => player.User);

    public int Level => User.level;

    /// <summary>How much stronger he is than foes of his level suppose.</summary>
    public double Lead => Look(player => player.User.battle_num / player.World.Tables.Curve("power", player.User.level));

    /// <summary>What a reader needs when the pace is wrong.</summary>
    public string Report => Look(player => string.Create(CultureInfo.InvariantCulture,
        $"level {player.User.level}, power {player.User.battle_num} (usual {player.World.Tables.Curve("power", player.User.level):0}), step {stepsWon} of the campaign, {Road.StagesOf(player)} stages of the road, silver {player.User.silver}, gold {player.User.gold}, heroes {string.Join(' ', Fighters(player).Select(hero => $"{hero.hero_id}:{hero.hero_level}+{hero.relive_level}"))}"));

    /// <summary>Between two requests nothing changes.</summary>
    T Look<T>(Func<Player, T> read) => read(server.World.Players.Single());

    /// <summary>
    /// Anything but the number 1 counts as a refusal. That is an ordinary outcome here, and many
    /// callers ignore it.
    /// </summary>
    bool Do(int module, int command, object? content = null) => Equals(client.Ask(module, command, content)["result"], 1);

    /// <summary>
    /// An answer without battleInfo counts as a defeat, so a refused fight and a lost one look the
    /// same.
    /// </summary>
    bool Wins(int module, int command, object? content = null) =>
        client.Ask<BattleFightValue>(module, command, content).battleInfo?.btResult == "ATTACKER";

    static IEnumerable<HeroValue> Fighters(Player player) => player.Things.Heroes.Where(hero => hero.is_on is 1 or 2).OrderBy(hero => hero.hpos);

    public void BeginDay()
    {
        buns = BunsEachDay;
        powerAtLoss = powerAtRoadLoss = powerAtNightLoss = 0;
        swept.Clear();
        day++;
        // Runs from 1 to 7 and starts over: day 7 sends 7, day 8 sends 1. The request after it
        // sends the day unwrapped.
        Do(24, 4, new { day = (day - 1) % 7 + 1 });
        Do(24, 6, new { day });
        BeginDayOfModes();
    }

    public void Play(bool isLastOfDay)
    {
        // The order matters: what the bags hold can be used for growing, and the power is asked
        // for only once growing is done.
        OpenBags();
        Grow();
        power = long.Parse((string)client.Ask(2, 12)["power"]!, CultureInfo.InvariantCulture);
        do
        {
            // Sweeping is the fallback when no fight is won. Eats returns true only after a bun
            // was eaten, and then fights and sweeps are tried again.
            while (User.orders >= 5 && (Advances() || Sweeps()))
            {
            }
        }
        while (Eats());
        PlayModes();
        if (isLastOfDay)
            EndDay();
    }

    /// <summary>Whatever buns he has found; when these are too few, also some from the shop.</summary>
    bool Eats()
    {
        if (User.orders >= 50)
            return false;
        // Counts found buns as well as bought ones. From 3, the first three meals leave 2, 1 and 0
        // and may use the shop; from the fourth on, only a found bun will do.
        buns--;
        if (Look(player => player.Count(ResourceType.DirectBid, Bun)) == 0 && (buns < 0 || !Do(22, 4, new { shopid = BunOffer, num = 1 })))
            return false;
        return Do(3, 13, new { etid = Look(player => player.Things.Directs.Find(stack => stack.item_id == Bun)!.etid), num = 1 });
    }

    /// <summary>
    /// Tries campaign, night and road in this order and returns at the first win, which leaves the
    /// marks alone, so the same fight type can go on at once. A refused start is marked like a
    /// defeat: after failing at 5000 he waits for more than 5000.
    /// </summary>
    bool Advances()
    {
        if (power > powerAtLoss)
        {
            if (WinsNextStep())
                return true;
            powerAtLoss = power;
        }

        if (power > powerAtNightLoss)
        {
            if (WinsNight())
                return true;
            powerAtNightLoss = power;
        }

        if (power > powerAtRoadLoss)
        {
            if (Wins(42, 2))
                return true;
            powerAtRoadLoss = power;
        }

        return false;
    }

    bool WinsNextStep()
    {
        // A chapter has 30 steps, its ten places once for each difficulty. With 47 steps won, the
        // chapter is 66002, the place 7 counted from 0 and the difficulty 2; the stage is then
        // 662008.
        var (chapter, place, difficulty) = (FirstChapter + stepsWon / 30, stepsWon % 30 % 10, stepsWon % 30 / 10 + 1);
        var stage = 661001 + (chapter - FirstChapter) * 1000 + place;
        if (!Do(4, 7, new { dungeon_id = chapter, npc_id = stage, type_army = difficulty }))
            return false;
        // The table lists the armies separated by commas, one for each wave. The step counts only
        // when all waves are won.
        var waves = server.World.Tables.Get<XmlStronghold>(stage).army_ids_simple.Split(',').Length;
        for (var wave = 1; wave <= waves; wave++)
            if (!Wins(4, 2, new { dungeon_id = chapter, npc_id = stage, type_army = difficulty, wave, token = "" }))
                return false;
        stepsWon++;
        // After every tenth step, that is, one difficulty of a chapter. At 30 it sends 30 and not
        // 0, and chapter still names the one just completed because it was worked out before the
        // increase.
        if (stepsWon % 10 == 0)
            Do(4, 10, new { dungeon_id = chapter, cstar = (stepsWon - 1) % 30 + 1 });
        return true;
    }

    bool WinsNight()
    {
        var open = ((object?[])client.Ask(4, 4)["listvo"]!).Cast<ASObject>().LastOrDefault(stage => stage.Int("is_open") == 1)?.Int("elite_id");
        if (open is null || !Do(4, 8, new { elite_id = open }))
            return false;
        var waves = server.World.Tables.Get<XmlEliteDungeon>(open.Value).army_ids_simple.Split(',').Length;
        // All stops at the first lost wave, so no later wave is asked for.
        return Enumerable.Range(1, waves).All(wave => Wins(4, 5, new { elite_id = open, wave }));
    }

    /// <summary>The furthest place that still has fights today.</summary>
    bool Sweeps()
    {
        // Starts at the last place of the current chapter and goes back to the very first: 47
        // steps won give 19, which is stage 662010.
        for (var step = stepsWon / 30 * 10 + 9; step >= 0; step--)
        {
            var stage = 661001 + step / 10 * 1000 + step % 10;
            // An accepted place isn't marked, so the next call tries it again. A refusal for
            // whatever reason marks it until the next day.
            if (!swept.Contains(stage) && Do(4, 3, new { dungeon_id = FirstChapter + step / 10, npc_id = stage, type_army = 1 }))
                return true;
            swept.Add(stage);
        }

        return false;
    }

    void Grow()
    {
        // One gift for each call: at level 25 with one taken, 2 is more than 1 and the gift of
        // level 20 is asked for.
        if (Level / 10 > gifts && Do(24, 10, new { level = (gifts + 1) * 10 }))
            gifts++;
        // The rows are copied into an array first, because the requests in the loop can change the
        // list they come from.
        foreach (var pieces in Look(player => player.Things.HeroDebris.Where(pieces => pieces.num >= player.World.Tables.Get<XmlHerosDebris>(pieces.id).compose_num).ToArray()))
            Do(2, 3, new { pieces.etid });
        foreach (var pieces in Look(player => player.Things.EquipFragments.Where(pieces => pieces.num >= player.World.Tables.Get<XmlItemFragment>(pieces.item_id).need_part).ToArray()))
            Do(3, 7, new { pieces.etid });
        foreach (var shopid in recruiting)
            Do(22, 2, new { shopid, buy_proc = 1 });
        // After one try at each offer, the coins go to the first offer until none is left or it
        // refuses.
        while (Look(player => player.Count(ResourceType.DirectBid, RecruitCoin)) > 0 && Do(22, 2, new { shopid = recruiting[0], buy_proc = 1 }))
        {
        }

        LineUp();
        Raise();
    }

    void LineUp()
    {
        var places = User.GetLineupHeroCount(-1);
        // Starts at 2, so the hero in the first place is never exchanged; the loop after this one
        // does include him.
        for (var pos = 2; pos <= places; pos++)
        {
            var (now, best) = Look(player =>
            {
                var standing = player.Things.Heroes.Find(hero => hero.hpos == pos);
                // Only heroes with is_on 8 are free, and none whose hero_id already stands in some
                // place, so the same hero can't be lined up twice.
                var free = player.Things.Heroes.Where(hero => hero.is_on == 8 && !player.Things.Heroes.Exists(other => other.hpos > 0 && other.hero_id == hero.hero_id));
                return (Quality(player, standing), free.MaxBy(hero => Quality(player, hero)) is { } one ? (one.htid, Quality: Quality(player, one)) : default);
            });
            // Strictly better, so equals aren't swapped back and forth. Without a free hero, best
            // has quality 0, which doesn't beat even an empty place.
            if (best.Quality > now)
                Do(2, 5, new { pos, htid = best.htid });
        }

        for (var pos = 1; pos <= places; pos++)
            Do(3, 19, new { pos });
        foreach (var hero in Look(player => Fighters(player).Select(hero => hero.htid).ToArray()))
            Do(2, 9, new { htid = hero });
    }

    /// <summary>
    /// An empty place, a hero missing from the table and one whose go_out isn't 0 all count as 0.
    /// </summary>
    static int Quality(Player player, HeroValue? hero) => hero is null || player.World.Tables.Get<XmlHero>(hero.hero_id) is not { go_out: 0 } row ? 0 : row.quality;

    void Raise()
    {
        foreach (var fighter in Look(player => Fighters(player).ToArray()))
        {
            // Heroes with is_on 1 are left out of this, and nobody is raised beyond the player's
            // own level. The request below is made for all fighters.
            while (fighter.is_on == 2 && fighter.hero_level < Level && Do(2, 10, new { fighter.htid, num = 5 }))
            {
            }

            Do(3, 23, new { pos = fighter.hpos });
        }
    }
}
