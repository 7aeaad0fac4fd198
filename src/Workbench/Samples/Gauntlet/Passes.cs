/*
 * Shows the gauntlet in states that are written on the server. Open changes the player's
 * Gauntlet.State before the module opens and then waits for one of its five views, so the state
 * decides what is seen. Begin writes a run in progress, which the samples adjust afterwards.
 * Others tap on from an open view: ShowSkipped and Skip go through skipped passes, FightFrom
 * starts the automatic fights, and Entrance leads to the ranking, the gift and the exchange.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>The gauntlet before, during and after a run.</summary>
static class Passes
{
    const string Place = "Modules/HellBattle/";
    const string Run = Place + "HellBattleCopyPanel/";

    /// <param name="prepare">What the server knows already.</param>
    static void Open(ClientHost host, Action<LocalServer.Player, Gauntlet.State>? prepare = null)
    {
        host.Enter();
        host.Do(player =>
        {
            prepare?.Invoke(player, player.Part<Gauntlet.State>());
        });
        host.OpenModule(ModuleName.HellBattle);
        // Which view appears depends on the state, so any of the five will do. The "or" belongs to
        // the pattern for the name, so Active must hold for each of them and not just for the
        // first.
        host.RunUntil(() => host.Find("Modules/HellBattle").Children.Any(static view => view.Active && view.Name is "HellBattleNormal" or "HellBattleCopyPanel" or "HellBattleWinBuff" or "HellBattleBuffPanel" or "HellBattleStart"));
        host.Run(1);
    }

    /// <summary>
    /// The purse follows from the stars by whole division: 31 stars give 10 and 19 give 6. The
    /// bonuses and the 12 for HighestWithAllStars are the same for every floor, so a sample that
    /// wants others must change them after this call.
    /// </summary>
    static void Begin(Gauntlet.State state, int floor, int stars)
    {
        (state.IsRunning, state.Revives, state.Floor, state.Stars, state.Purse, state.Attempts) = (true, 3, floor, stars, stars / 3, 1);
        (state.Started, state.HighestWithAllStars, state.MostStars) = (new DateTime(2026, 5, 20, 4, 0, 0), 12, 41);
        (state.Bonuses[AttributeId.HpRate], state.Bonuses[AttributeId.AttackRate]) = (5, 8);
    }

    [Sample("HellBattle/HellBattleModule")]
    static void Entrance(ClientHost host) => Open(host, static (player, state) =>
    {
        // Begin marks the run as going on with one attempt made. Both are taken back after it, as
        // the other order would let Begin overwrite them.
        Begin(state, 11, 31);
        (state.IsRunning, state.Attempts) = (false, 0);
        state.StarsByDay[player.World.Today] = 31;
    });

    [Sample("HellBattle/HellBattleCopyPanel")]
    static void Pass(ClientHost host) => Open(host, static (_, state) => Begin(state, 7, 19));

    [Sample("HellBattle/HellBattleWinBuff")]
    static void Bonuses(ClientHost host) => Open(host, static (player, state) =>
    {
        Begin(state, 6, 18);
        // The offer is drawn with the server's own world, so the choices come from its rules and
        // not from a fixed list.
        state.Offer = PassBonuses.Draw(player.World);
    });

    [Sample("HellBattle/HellBattleBuffPanel")]
    static void Yesterday(ClientHost host) => Open(host, static (player, state) =>
    {
        Begin(state, 0, 0);
        // Clears what Begin has put in, so the run stands at floor 0 with neither stars nor
        // bonuses. Yesterday is 1 here and 2 in AmongTheFirst, which is meant for the start view
        // instead.
        state.Bonuses.Clear();
        state.Yesterday = 1;
        state.StarsByDay[player.World.Today.AddDays(-1)] = 64;
    });

    [Sample("HellBattle/HellBattleStart")]
    static void AmongTheFirst(ClientHost host) => Open(host, static (player, state) =>
    {
        Begin(state, 0, 0);
        state.Bonuses.Clear();
        state.Yesterday = 2;
    });

    [Sample("HellBattle/HellBattleOneClickWinBuff")]
    static void Skipped(ClientHost host) => Skip(host, 12);

    [Sample("HellBattle/HellBattleOneClickWinBuff", "few")]
    static void SkippedFew(ClientHost host) => Skip(host, 4);

    static void Skip(ClientHost host, int passes)
    {
        // This ends on the popup with the rewards, and the tap on its return button leads on to
        // the bonuses.
        ShowSkipped(host, passes);
        host.Tap(Place + "HellBattleOneClickReward(Clone)/BtnReturn");
        host.Run(2);
    }

    [Sample("HellBattle/HellBattleOneClickReward")]
    static void SkippedRewards(ClientHost host) => ShowSkipped(host, 12);

    static void ShowSkipped(ClientHost host, int passes)
    {
        Open(host, (_, state) =>
        {
            Begin(state, 0, 0);
            // Has to come after Begin, which would set it back to 12. It is the one value in which
            // the short skip of 4 differs from the long one.
            state.HighestWithAllStars = passes;
            state.Bonuses.Clear();
        });
        host.Tap(Run + "Border/BtnOneClick");
        host.Run(2);
    }

    /// <summary>After the fifth pass.</summary>
    [Sample("HellBattle/HellBattleReward")]
    static void PassRewards(ClientHost host)
    {
        Open(host, static (_, state) =>
        {
            // Four floors with three stars each make 12, so the fight started below is the fifth
            // pass.
            Begin(state, 4, 12);
            state.SectionStars = 12;
        });
        host.Tap(Run + "CopyCanvas/Hard/BtnStart");
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        host.Run(0.5f);
        // The controller ends the fight at once instead of playing it out. That works only after
        // the wait above has seen the Battle object.
        host.Find("Battle").Get<BattleController>()!.FinishBattle(false);
        host.Run(2);
        // A popup with rewards comes up after the fight and has to be confirmed before the sample
        // is done.
        host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        host.Run(1);
    }

    [Sample("HellBattle/HellBattleAuto")]
    static void Several(ClientHost host) => FightFrom(host, 3);

    [Sample("HellBattle/HellBattleAuto", "one")]
    static void One(ClientHost host) => FightFrom(host, 5);

    [Sample("HellBattle/HellBattleAuto", "lost")]
    static void Lost(ClientHost host) => FightFrom(host, 90);

    static void FightFrom(ClientHost host, int floor)
    {
        // Gives three stars for each floor behind, as in a run without a lost star: floor 5 has 15
        // and floor 90 has 270.
        Open(host, (_, state) => Begin(state, floor, floor * 3));
        host.Tap(Run + "Border/BtnAuto");
        host.Run(2);
    }

    [Sample("HellBattle/HellBattleRankPanle")]
    static void Ranking(ClientHost host)
    {
        Entrance(host);
        host.Tap(Place + "HellBattleNormal/Border/BtnRank");
        host.Run(2);
    }

    [Sample("HellBattle/HellBattleMysteryGiftPopup")]
    static void Gift(ClientHost host)
    {
        Entrance(host);
        host.Tap(Place + "HellBattleNormal/Bg/BtnMysteryShop");
        host.Run(1);
    }

    [Sample("HellStore/HellStoreModule")]
    static void Merchant(ClientHost host)
    {
        // Opens this store by itself, without a state for the gauntlet. Exchange reaches the other
        // store through the button at the entrance.
        host.OpenModule(ModuleName.HellStore);
        host.Run(2);
    }

    [Sample("HellStoreNew/HellStoreNewModule")]
    static void Exchange(ClientHost host)
    {
        Entrance(host);
        host.Tap(Place + "HellBattleNormal/Border/HellStore");
        host.Run(2);
    }

    [Sample("HellStoreNew/HellStoreNewModule", "rewards")]
    static void Rewards(ClientHost host)
    {
        Exchange(host);
        host.Tap("Modules/HellStoreNew/TabBackground/Grid/ToggleTab4");
        host.Run(1);
    }
}
