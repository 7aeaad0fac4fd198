/*
 * Checks refining and washing from the client's side, each test with a host of its own. Pages and
 * windows work on a piece handed to them, while answers change the pieces in the client's store,
 * and the tests compare the two. Changes made on the server through host.Do reach the client only
 * while the host runs, hence the waits after them.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class RefinePageTests
{
    /// <summary>Another piece is shown before the answer comes: the first one has grown all the same, and the page stays with the second.</summary>
    [Fact]
    public void APieceGrowsThoughThePageShowsAnother()
    {
        using var host = new ClientHost();
        host.Enter();
        var player = ModelManager.GetModel<GlobalModel>();
        var (first, second) = (player.GetEquipsByHPos(1)[0], player.GetEquipsByHPos(1)[1]);
        var page = AssetManager.Instace.LoadAtModule("EquipSuccinctView", "Equip")!.Make().Get<EquipSuccinctController>()!;
        PopupManager.AddPopup(page.Object);
        var heard = new List<object?>();
        page.Handler = (type, data) => heard.Add((type, data));
        // The page gets a copy, so a change seen later in first can only have come through the
        // store.
        page.Data = ObjectHelper.Copy(first);
        host.Run(1);
        // A need of 300 is that of the third step, so the piece stands at step 2 with nothing
        // gathered.
        Assert.Equal("0/300", page.Object.Find("Bottom/Exp/Label")!.Get<Label>()!.Text);

        host.Tap(page.Object.Find("Bottom/Grid")!.Children[0].Find("GoodsItemRenderer(Clone)")!);
        // The host hasn't run since the tap, so the page already shows the second piece when the
        // answer is handled.
        page.Data = ObjectHelper.Copy(second);
        host.Run(1);
        // The first piece went from 2 to 3 and the second stayed at 2, which is also what the
        // page's label must still say.
        Assert.Equal((3, 2), (first.refine, second.refine));
        Assert.Equal([("UpdateEquipItemCell", (object?)first.etid)], heard);
        Assert.Equal("2阶", page.Object.Find("Bottom/Exp/Level")!.Get<Label>()!.Text);
    }

    /// <summary>Nor is it given up without a question.</summary>
    [Theory]
    [InlineData(9, "ReplaceBtn")]
    [InlineData(-9, "CancelBtn")]
    public void OnlyABetterWashIsOfferedInOrange(int change, string main)
    {
        using var host = new ClientHost();
        host.Enter();
        var piece = ObjectHelper.Copy(ModelManager.GetModel<GlobalModel>().GetEquipsByHPos(1)[0]);
        EquipSuccinctWin.Open(piece, null);
        host.Run(1);
        // No server takes part in this wash: the result is laid on the piece by hand and announced
        // as an answer would be.
        piece.wash_data = new AttributeAddValue { attack_area = change };
        ModelManager.GetModel<EquipModel>().NotifyAnObserver(EquipEventType.WASH, piece);
        // Assert.Single returns the one button whose picture ends in 5, and fails if both or
        // neither are orange.
        Assert.Equal(main, Assert.Single(host.Find("EquipSuccinctWin(Clone)/ReplaceGroup").Children, static button => button.Get<Button>()!.Normal.EndsWith('5')).Name);
        host.Tap("EquipSuccinctWin(Clone)/TitleBg/CloseButton");
        host.Run(1);
        // With +9 the window stays open after the tap on close, with -9 it is gone.
        Assert.Equal(change > 0, host.Root.Find("EquipSuccinctWin(Clone)") is not null);
    }

    [Fact]
    public void WhoLacksSilverToWashIsToldOnce()
    {
        using var host = new ClientHost();
        host.Enter();
        var player = ModelManager.GetModel<GlobalModel>();
        host.Do(static player => player.User.silver = 0);
        // The silver was taken on the server; tapping before the client knows of it would test a
        // player who can still pay.
        host.RunUntil(() => player.User.silver == 0);
        EquipSuccinctWin.Open(player.GetEquipsByHPos(1)[0], null);
        host.Run(1);
        host.Tap("EquipSuccinctWin(Clone)/SuccinctGroup/SuccinctOneBtn");
        host.Run(0.5f);
        Assert.Single(host.Root.GetBelow<LabelAlert>());
    }

    [Fact]
    public void PiecesAreMarkedForWashingOnlyWhileThereIsAStone()
    {
        using var host = new ClientHost();
        host.Enter();
        var player = ModelManager.GetModel<GlobalModel>();
        bool IsMarked() => player.Equips.Exists(static piece => piece.isWash == 1);
        Assert.True(IsMarked());
        var stones = player.GetDirectCountByID(EquipWash.Stone);
        // All stones are paid away at once, since a single one left keeps the mark, as the last
        // step shows.
        host.Do(player => player.Pay(ResourceType.DirectBid, EquipWash.Stone, stones));
        host.RunUntil(() => !IsMarked());
        host.Do(static player => player.Add(ResourceType.DirectBid, EquipWash.Stone, 1));
        host.RunUntil(IsMarked);
    }
}
