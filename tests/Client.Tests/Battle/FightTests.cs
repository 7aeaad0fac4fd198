/*
 * Plays fights against one opponent from the first step to the closed screen. The constructor
 * enters, listens for the end, starts the fight and waits for its screen; each test then lets it
 * run or skips it. Both ways finish with CheckCards, which compares the cards with the record, and
 * Close, which confirms the result.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Whole fights of the server, played back on the screen.</summary>
public sealed class FightTests : IDisposable
{
    const string opponent = "900034";

    readonly ClientHost host = new();
    readonly BattleModel model;
    /// <summary>
    /// Stays null until the model tells of the end; Close compares it with the result.
    /// </summary>
    object? ending;

    public FightTests()
    {
        host.Enter();
        model = ModelManager.GetModel<BattleModel>();
        model.AddObserver(BattleEventType.BATTLE_FINISH, result => ending = result);
        model.StartFriendBattle(opponent);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
    }

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(1, 60)]
    [InlineData(2, 40)]
    [InlineData(3, 30)]
    public void EveryoneEndsAsTheRecordSays(int speed, int longest)
    {
        // Steps through the speeds until the wanted one is reached, and would never end for a
        // speed that isn't among them.
        while (model.TimeStep != speed)
            model.NextSpeed(3);
        host.RunUntil(() => Finish is not null, longest);
        CheckCards();
        Close();
    }

    /// <summary>In the middle of a rush, a splash, a flight: nothing of the skipped part may come back later.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void ASkipEndsItOnceAndForAll(int seed)
    {
        host.RunUntil(() => model.ActionIndex > 0);
        // The seed makes the moment of the skip, up to 12 seconds in, the same at each run.
        host.Run(new Random(seed).NextSingle() * 12);
        Controller.OnSkip();
        // A second skip must change nothing.
        Controller.OnSkip();
        host.RunUntil(() => Finish is not null, 2);
        CheckCards();
        host.Run(3);
        CheckCards();
        Assert.Single(host.Find("Battle").Children, child => child.Get<FinishScreen>() is not null);
        Close();
    }

    BattleController Controller => host.Find("Battle").Get<BattleController>()!;

    FinishScreen? Finish => host.Root.Find("Battle")?.GetBelow<FinishScreen>().FirstOrDefault();

    void CheckCards()
    {
        foreach (var card in host.Find("Battle").GetBelow<UIBattleHalfBodyRender>())
            Assert.Equal(card.RemainHP == 0, card.Dead);
    }

    void Close()
    {
        // Read before the confirmation, which ends the battle.
        var won = model.Result;
        Finish!.OnConfirm();
        host.Run(0.5f);
        Assert.Equal(won, ending);
        Assert.False(model.IsBattle);
        Assert.Null(host.Root.Find("Battle"));
    }
}
