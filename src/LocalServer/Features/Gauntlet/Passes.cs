/*
 * Runs a player's way through the passes: Attack fights one, AttackSeveral goes on until a loss, a
 * bonus floor or the last pass, and Skip clears without fighting. Each starts with Next, which
 * refuses or names the pass at the current floor. Meet plays a fight, and Clear books a win in
 * Gauntlet.State and hands out its rewards, with Settle closing a section. After a bonus floor,
 * the bonuses drawn must be dealt with before Next lets the player go on.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The fights at the passes, one by one or several at once, and what they bring.</summary>
[Needs("HellBattle")]
static class Passes
{
    const int AllStars = 3;

    /// <summary>Each so many stars of a section bring another find.</summary>
    const int StarsOfFind = 5;

    /// <summary>They are seen again as soon as they have ended.</summary>
    const int MostKept = 10;

    /// <summary>Armies of that number and the pass's own stand here.</summary>
    const int FirstArmy = 100001;

    [Answers(33, 6)]
    static BattleFightValue Attack(Player player, int type_level)
    {
        var (state, pass) = (player.Part<Gauntlet.State>(), Next(player));
        if (type_level is < 1 or > AllStars)
            throw new Refusal("没有这个难度");
        var fight = Meet(player, state, pass, type_level);
        Replays.Keep(player.World, fight.Record, "passes", MostKept);
        if (!fight.IsWon)
        {
            // A loss costs a revive and leaves the floor as it is, so the same pass comes next.
            state.Revives--;
            return fight.Record;
        }

        var won = Clear(player, state, pass, type_level);
        // Only the section's silver is reported here, although Clear has paid the pass's own as
        // well.
        fight.Record.silver = (int)won.Silver;
        fight.Record.hellreward = won.Section;
        if (pass.IsBonusFloor)
            state.Offer = PassBonuses.Draw(player.World);
        return fight.Record;
    }

    /// <summary>For three stars each, up to the next pass with bonuses.</summary>
    [Answers(33, 13)]
    static object AttackSeveral(Player player)
    {
        var (state, pass) = (player.Part<Gauntlet.State>(), Next(player));
        var fights = new List<object>();
        var (silver, things) = (0L, new List<ResourceValue>());
        var (stars, finds) = (0, new List<BattleHellRewardInfoValue>());
        // Next is asked only once, before the loop. What it checks stays true inside, since a loss
        // or a new offer ends the loop.
        while (true)
        {
            var isWon = Meet(player, state, pass, AllStars).IsWon;
            fights.Add(new { hell_id = pass.id, win = isWon ? 1 : 0 });
            if (!isWon)
            {
                state.Revives--;
                break;
            }

            var won = Clear(player, state, pass, AllStars);
            // On a pass that ends a section worth_coin counts twice, as it is paid twice: with
            // 500, Clear pays 500 and Settle another 500, so 1000 is shown.
            silver += won.Silver + pass.worth_coin;
            things.AddRange(won.Things);
            if (won.Section is { } section)
            {
                // Finds of several sections add up, but the stars shown are those of the last
                // section that ended.
                stars = section.section_star;
                finds.AddRange(section.reward!);
            }

            if (pass.IsBonusFloor)
                state.Offer = PassBonuses.Draw(player.World);
            if (pass.IsBonusFloor || player.World.Tables.Find<XmlHellArmy>(pass.id + 1) is not { } next)
                break;
            pass = next;
        }

        if (things.Count > 0)
            finds.Insert(0, new BattleHellRewardInfoValue { star = AllStars, reward = [.. ResourceValue.Merge(things)] });
        return new { listvo = fights, silver, hellreward = new { section_star = stars, reward = finds } };
    }

    /// <summary>Nobody has to fight again for what he has won with all stars before.</summary>
    [Answers(33, 17)]
    static object Skip(Player player)
    {
        var (state, pass) = (player.Part<Gauntlet.State>(), Next(player));
        var missing = state.HighestWithAllStars - state.Floor;
        // At least two passes must be missing, and the present stars must not exceed three for
        // each missing pass but one. With a best of 10 and floor 5, five are missing, so 12 stars
        // still pass and 13 are refused.
        if (missing < 2 || state.Stars > AllStars * (missing - 1))
            throw new Refusal("已超过历史最高3星关卡，不能使用一键闯关");
        if (player.User.vip_lv < pass.need_vip)
            throw new Refusal($"一键闯关需要VIP{pass.need_vip}或以上");
        var things = new List<ResourceValue>();
        for (; missing > 0; missing--)
        {
            // Clear raises Floor, so each round reads the row after the one before.
            pass = player.World.Tables.Get<XmlHellArmy>(XmlHellArmy.First + state.Floor);
            var won = Clear(player, state, pass, AllStars);
            things.AddRange([ResourceValue.Silver(won.Silver + pass.worth_coin), .. won.Things, .. won.Section?.reward!.SelectMany(static tier => tier.reward!) ?? []]);
            // One run can cross several bonus floors, so each draw is kept under its floor instead
            // of in the single Offer.
            if (pass.IsBonusFloor)
                state.Skipped[pass.Floor] = PassBonuses.Draw(player.World);
        }

        return new { rewardinfo = ResourceValue.Merge(things) };
    }

    /// <summary>Whom the player can fight now.</summary>
    static XmlHellArmy Next(Player player)
    {
        var state = player.Part<Gauntlet.State>();
        if (!state.IsRunning)
            throw new Refusal("请先开始闯关");
        if (state.Revives < 1)
            throw new Refusal("复活次数已用完");
        if (state.Yesterday > 0 || state.Offer.Count > 0 || state.Skipped.Count > 0)
            throw new Refusal("请先选择属性加成");
        return player.World.Tables.Find<XmlHellArmy>(XmlHellArmy.First + state.Floor) ?? throw new Refusal("已经通过所有关卡");
    }

    static Fight Meet(Player player, Gauntlet.State state, XmlHellArmy pass, int difficulty)
    {
        var side = Sides.Of(player, change: PassBonuses.Of(state));
        // Floor 1 meets army 100001, floor 2 army 100002.
        var army = player.World.Tables.Get<XmlArmy>(FirstArmy - 1 + pass.Floor);
        return Fight.Play(player.World, side, Sides.Of(player.World, army, pass.PowerOf(difficulty), side.Fighters.Count));
    }

    /// <param name="Silver">Of the section, if it ends here; the pass's own stands in the table.</param>
    sealed record Spoil(long Silver, List<ResourceValue> Things, BattleHellRewardValue? Section);

    /// <summary>The player has it at once, whatever screens show when.</summary>
    static Spoil Clear(Player player, Gauntlet.State state, XmlHellArmy pass, int difficulty)
    {
        var stars = pass.StarsOf(difficulty);
        // Floor counts passes already won, so it goes up before HighestWithAllStars is compared
        // with it.
        state.Floor++;
        (state.Stars, state.Purse, state.SectionStars) = (state.Stars + stars, state.Purse + stars, state.SectionStars + stars);
        state.MostStars = Math.Max(state.MostStars, state.Stars);
        if (stars == AllStars)
            state.HighestWithAllStars = Math.Max(state.HighestWithAllStars, state.Floor);
        // Must follow the new star count, which it stores for the ranking.
        Note(state);
        player.Add(MajorType.Silver, pass.worth_coin);
        var things = player.Add(pass.RewardOf(difficulty));
        Deeds.Count(player, "passes");
        return pass.IsRewardFloor ? Settle(player, state, pass, things) : new Spoil(0, things, null);
    }

    static void Note(Gauntlet.State state)
    {
        const int Days = 2;
        // A run belongs to the day on which it started, even if it goes on past midnight.
        var day = DateOnly.FromDateTime(state.Started);
        // Of several runs on one day the best one counts.
        state.StarsByDay[day] = Math.Max(state.StarsOf(day), state.Stars);
        while (state.StarsByDay.Count > Days)
            state.StarsByDay.Remove(state.StarsByDay.Keys.First());
    }

    /// <summary>Silver for the section, and one find for every five of its stars.</summary>
    static Spoil Settle(Player player, Gauntlet.State state, XmlHellArmy pass, List<ResourceValue> things)
    {
        var stars = state.SectionStars;
        // Stars that don't fill another five are not carried into the next section.
        state.SectionStars = 0;
        player.Add(MajorType.Silver, pass.worth_coin);
        // 17 stars give 17 / 5 = 3 finds, at 5, 10 and 15; fewer than 5 give none. The query is
        // lazy and adds the finds to the player while it runs, so it must be enumerated exactly
        // once, as the return below does.
        var tiers = Enumerable.Range(1, stars / StarsOfFind)
            .Select(tier => new BattleHellRewardInfoValue { star = tier * StarsOfFind, reward = [.. player.Add(Spoils.Of(player.World, "passes", player.User.level))] });
        return new Spoil(pass.worth_coin, things, new BattleHellRewardValue { section_star = stars, reward = [.. tiers] });
    }
}
