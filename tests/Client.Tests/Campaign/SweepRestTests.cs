/*
 * Gives a node cell 65 seconds of sweep rest, taps its button and checks that the sweep handler
 * stays silent while a prompt names the price for ending the rest.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class SweepRestTests
{
    /// <summary>While the server wants a rest, nothing is swept; the rest can be paid off.</summary>
    [Fact]
    public void ASweepWaitsForTheEndOfTheRest()
    {
        using var host = new ClientHost();
        host.LoadTables();
        var swept = 0;
        var model = ModelManager.GetModel<DungeonModel>();
        (model.mDungeonSweepNPCTime, model.mDungeonSweepNPCCleanCount) = (65, 1);
        var row = host.Put("Dungeon/DungeonNodeDifficulty");
        var cell = row.Get<DungeonNodeDifficulty>()!;
        cell.eventHandler = (_, _) => swept++;
        cell.Data = new NodeDifficultyData { difficultyId = 1, isOpen = true, isBeat = true, fightCount = 3 };
        cell.CommitData();
        host.Run(0.1f);
        // 65 seconds make no hours, 1 minute and 5 seconds, read after a mere tenth of a second of
        // play.
        Assert.Equal("00:01:05", row.Find<Button>("MopUp")!.Text);

        host.Tap(row.Find("MopUp")!);
        host.Run(0.5f);
        Assert.Equal(0, swept);
        // First throws when no label speaks of the rest, so a missing prompt fails here as well.
        Assert.Contains("花费20元宝", host.Root.GetBelow<Label>().Select(static label => label.Text).First(static text => text.Contains("冷却")));
    }
}
