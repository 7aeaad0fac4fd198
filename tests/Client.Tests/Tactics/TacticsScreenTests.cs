/*
 * Plays the tactics screen by taps and drags, with a server behind the client, and reads the
 * outcome from the client's models. Changes made on the server or asked of it arrive later, so
 * each step waits for the model or the screen before the next one relies on it. One test goes the
 * whole way from scrolls to a tactic in use; the other cuts the exchange in which a tactic is
 * composed.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Tactics grow, the next one is composed and used, by taps.</summary>
public sealed class TacticsScreenTests
{
    const string Screen = "Modules/Tactics/";

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    static TacticsModel Model => ModelManager.GetModel<TacticsModel>();

    [Fact]
    public void TheNextTacticIsLearntAndUsed()
    {
        using var host = new ClientHost();
        host.Enter();
        // For the last six levels of the second tactic 457 experience is missing, 13 in each scroll.
        host.Do(static player => player.Add("13,13001,40|13,13003,9"));
        host.WaitFor(static () => Player.GetTacticsFragmentByID(13003)?.num == 30);
        // The scrolls have arrived, but the second tactic is still below level 20, and the screen
        // isn't flagged yet.
        Assert.False(NavigationHelper.HasFlag(ModuleName.Tactics));
        host.OpenModule(ModuleName.Tactics);
        host.Run(1);
        Assert.Equal(2, Model.SelectTactics!.fid);

        host.Tap(Screen + "Menu/Tab/TabStrengthen");
        host.Run(1);
        host.Tap(Screen + "Strengthen/Bottom/Fragment/Confirm");
        host.Run(0.5f);
        const string count = Screen + "Strengthen/Center/TacticsUseFragmentPopup(Clone)/";
        for (var i = 0; i < 4; i++)
            host.Tap(count + "Form/Increase10");
        host.Tap(count + "Confirm");
        host.RunUntil(static () => Model.SelectTactics!.level == 20);
        // 35 scrolls bring 455, just short of 457, so 36 are used up and 4 of the 40 stay, though
        // the taps asked for more.
        Assert.Equal(4, Player.GetTacticsFragmentByID(13001)!.num);
        // The 36 scrolls bring 468, but the 11 beyond the last level don't stay as experience.
        Assert.All(Player.Tactics, static tactics => Assert.Equal((20, 0), (tactics.level, tactics.exp)));
        host.Run(2);

        host.Tap(Screen + "Menu/Tab/TabCheck");
        host.Run(1);
        // Beside the disc, too, a finger draws the row.
        host.Drag(Screen + "Check/Surface", -300, 0);
        host.Run(1);
        host.Tap(Screen + "Check/Bottom/Compose/Confirm");
        host.RunUntil(static () => Player.GetTacticsByID(3)!.combine == 1);
        host.Run(3);
        // Taken before the tap, because the change of power is the sign that the new tactic has
        // taken effect.
        var power = Player.User.battle_num;
        host.Tap(Screen + "Check/Top/Active");
        host.RunUntil(() => Player.User.battle_num != power);
        // Putting one tactic to use takes the former one out, so a single entry is left.
        Assert.Equal([3], Player.Tactics.Where(static tactics => tactics.is_on == 1).Select(static tactics => tactics.fid));

        // Gold teaches, too.
        host.Run(1);
        var gold = Player.User.gold;
        host.Tap(Screen + "Menu/Tab/TabStrengthen");
        host.Run(1);
        host.Tap(Screen + "Strengthen/Bottom/Fragment/GoldToggle");
        host.Tap(Screen + "Strengthen/Bottom/Fragment/GoldStrengthen");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.RunUntil(static () => Player.GetTacticsByID(3)!.level == 21);
        Assert.Equal(gold - 300, Player.User.gold);

        // The row follows the finger, and the one before is put to use from here.
        host.Run(2);
        var row = host.Find(Screen + "Strengthen/Top/Body/ScrollView");
        var before = row.Position.X;
        host.Stage.Input.MoveTo(new Vector2(200, 848));
        host.Stage.Input.Press();
        host.Stage.Input.MoveTo(new Vector2(400, 848));
        // One tick with the finger still down: the row has to move by the same 200 as the finger,
        // before a release lets it settle.
        host.Tick();
        Assert.Equal(before + 200, row.Position.X, 0.1f);
        host.Stage.Input.Release();
        host.Run(1);
        host.Tap(Screen + "Strengthen/Top/Body/Active");
        host.RunUntil(static () => Player.GetTacticsByID(2)!.is_on == 1);

        // The first tab still shows the third, which can be put to use again.
        host.Run(1);
        host.Tap(Screen + "Menu/Tab/TabCheck");
        host.Run(1);
        host.Tap(Screen + "Check/Top/Active");
        host.RunUntil(static () => Player.GetTacticsByID(3)!.is_on == 1);
    }

    [Fact]
    public void ATacticThatWasLearntUnseenLeadsOnToTheNext()
    {
        using var host = new ClientHost();
        host.Enter();
        host.Do(static player =>
        {
            player.Things.Tactics.ForEach(static tactics => tactics.level = 20);
            player.Add("13,13003,9");
        });
        // The server's levels were set directly, so the client's own list is set to match by hand.
        Player.Tactics.ForEach(static tactics => tactics.level = 20);
        host.WaitFor(static () => Player.GetTacticsFragmentByID(13003)?.num == 30);
        host.OpenModule(ModuleName.Tactics);
        host.Run(1);
        host.Drag(Screen + "Check/Surface", -300, 0);
        host.Run(1);
        ClientHost.LogInAgain();
        // The tap's exchange is cut, so the client has to learn by another way that the third
        // tactic is composed.
        host.Server.Switches.CutNext = true;
        host.Tap(Screen + "Check/Bottom/Compose/Confirm");
        host.WaitFor(() => host.Find(Screen + "Check/Top/Active").Active);
        host.Drag(Screen + "Check/Surface", -300, 0);
        host.Run(1);
        // Dragging on reaches the fourth tactic, which offers to be composed.
        Assert.Equal((4, true), (Model.SelectTactics!.fid, host.Find(Screen + "Check/Bottom/Compose").Active));
    }
}
