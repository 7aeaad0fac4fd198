/*
 * Plays the energy orbs through their windows: practice, feeding, refining, wearing and buying.
 * Most tests act by taps and then compare the server's player with the client's Store, since both
 * must own the same orbs. The constructor logs in, keeps the server's player and gives silver
 * enough for the costs. Press, OpenHub, OpenSmart and Give each wait for their effect, so a test
 * can read either side right after them.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Orbs of energy by taps, from the first breath to the suit of a hero.</summary>
public sealed class OrbTests : IDisposable
{
    const string Practice = "Modules/Genuine/GenuineGet/GenuineCtrl/";
    const string Growth = "GenuineStreng(Clone)/";
    const string Smart = Growth + "GenuineSmartView/Bottom/";
    /// <summary>
    /// The thing that pays for a call, of kind 6; Give watches its number as well as the silver.
    /// </summary>
    const int Bell = 12085;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });
    /// <summary>
    /// The server's own player, kept for the whole test: reading it shows the server's side, while
    /// Store and Model show the client's.
    /// </summary>
    readonly Player player;

    public OrbTests()
    {
        host.Enter();
        // Read for the sake of reading; the value itself isn't needed.
        _ = host.ModulePlace;
        player = host.See(static player => player);
        Give("9,99901,100000000");
    }

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    static GenuineModel Model => ModelManager.GetModel<GenuineModel>();

    public void Dispose() => host.Dispose();

    /// <summary>Whatever comes of it, both sides own the same afterwards, and the buttons are there again.</summary>
    [Fact]
    public void PracticeBringsOrbsAndPieces()
    {
        OpenHub();
        var (silver, things) = (player.User.silver, Things);
        var girl = host.Find(Practice + "Bg/Bg").Get<Sprite>()!;
        // The figure may move during practice, but has to show this picture again once the buttons
        // are back.
        var standing = girl.Picture;
        Press("BtnGenuine");
        Assert.Equal(standing, girl.Picture);
        Assert.Equal((silver - 2000, things + 1), (player.User.silver, Things));
        Press("BtnGenuine10");
        // One thing from the single practice and thirty from the tenfold one make 31 since the
        // start.
        Assert.Equal(things + 31, Things);
        host.Picture("energy/practised");
    }

    /// <summary>What the very first practice brings is meant for the cheapest one.</summary>
    [Fact]
    public void WhoStoodHigherBeforeGetsWhatHePaysFor()
    {
        var id = 0;
        // Stands the player on a higher rung before his first draw, which then has to give what
        // that rung offers.
        host.Do(static player => player.Part<LocalServer.Features.Practice.State>().Rung = 5);
        host.Do(player => id = LocalServer.Features.Practice.Draw(player));
        Assert.True(XmlModel.Get<XmlZhenqi>(id) is { quality: 5 } or { upgrade_able: 0 });
    }

    /// <summary>A call costs a bell, or gold after a question: its cross spends nothing, its second answer also ends all questions.</summary>
    [Fact]
    public void CallsAskBeforeTheySpendGold()
    {
        Give($"6,{Bell},1");
        OpenHub();
        var gold = player.User.gold;
        Press("BtnCall");
        // The bell is used up first, without a question and without gold.
        Assert.Equal((gold, 0), (player.User.gold, player.Count(6, Bell)));

        // Tapped directly and not through Press, because a question comes up here instead of a
        // finished call.
        host.Tap(Practice + "BtnCall");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/Close");
        host.Run(0.5f);
        Assert.Equal(gold, player.User.gold);
        host.Tap(Practice + "BtnCall");
        host.Run(0.5f);
        // "No" still makes the call; it declines further questions, so the next Press goes through
        // without one.
        host.Tap("Alert(Clone)/ButtonGrid/No");
        WaitForButtons();
        Press("BtnCall");
        // Two calls were paid with gold, 50 each; the one closed by the cross cost nothing.
        Assert.Equal(gold - 100, player.User.gold);
        // The last three orbs are the call for the bell and the two for gold.
        Assert.All(player.Things.Genuines.TakeLast(3), static orb => Assert.Equal(5, XmlModel.Get<XmlZhenqi>(orb.item_id)!.quality));
    }

    /// <summary>The orb comes to exactly what was promised, its wearer is stronger, and what was eaten is gone on both sides.</summary>
    [Fact]
    public void AnOrbGrowsAsThePreviewSays()
    {
        var worn = Worn;
        var (level, count) = (worn.level, Things);
        var power = Power;
        GenuineStrengController.Show(worn, null, 1);
        host.Run(0.5f);
        // Nothing has been chosen yet, so this tap raises a question, which has to be answered
        // before the cells are tapped.
        host.Tap(Growth + "Page/Button/BtnOk");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        // Leaves out hidden cells and those that show no orb. ToArray settles the two before the
        // first tap can change the list.
        foreach (var cell in host.Find(Growth + "Page/GenuineList/Content").Children.Where(static cell => cell.IsShown && cell.Get<GenuineItemRenderer>() is not null).TakeLast(2).ToArray())
            host.Tap(cell);
        // Has to be read before the feeding, as the label promises levels still to come, such as
        // +3.
        var promised = host.Find(Growth + "GenuineContent/GenuineLevel/LabelLevel/Label").Get<Label>()!.Text;
        host.Tap(Growth + "Page/Button/BtnOk");
        host.RunUntil(() => worn.level > level);
        host.Run(1);

        var kept = player.Own<GenuineValue>(worn.etid);
        Assert.Equal(($"+{worn.level - level}", worn.level, worn.exp), (promised, kept.level, kept.exp));
        // Both eaten orbs are gone; Things also checks that client and server agree on it.
        Assert.Equal(count - 2, Things);
        Assert.True(Power > power);
        host.Picture("energy/fed");

        host.Tap(Growth + "Top/Back");
        host.Run(1);
        Assert.True(host.Find("Modules/Genuine/GenuineBag").IsShown);
    }

    /// <summary>One touch ticks everything that is good for nothing else.</summary>
    [Fact]
    public void PlainFoodIsTickedByItsStars()
    {
        GenuineStrengController.Show(Worn, null, 1);
        host.Run(0.5f);
        host.Tap(Growth + "Page/Button/BtnAuto");
        host.Run(0.5f);
        host.Tap(host.Find("StarToSellWin(Clone)/ScrollView/ListContent").Children[0]);
        host.Tap("StarToSellWin(Clone)/YesBtn");
        // Checked both ways: each orb below quality 3 is ticked, and no other.
        Assert.All(Store.GetBackupGenuines(), static orb => Assert.Equal(XmlModel.Get<XmlZhenqi>(orb.item_id)!.quality < 3, orb.check));
    }

    /// <summary>It keeps its level and its wearer.</summary>
    [Fact]
    public void AnOrbBecomesABetterOne()
    {
        var (worn, template) = (Worn, Worn.item_id);
        GenuineStrengController.Show(worn, null, 2);
        host.Run(0.5f);
        Give("9,99901,5");
        // The price of 90,000 still stands there after the silver has changed under the open
        // window.
        Assert.Equal("9万", host.Find(Growth + "GenuineSuccinctView/Bottom/Price/Label").Get<Label>()!.Text);
        host.Tap(Growth + "GenuineSuccinctView/Bottom/Confirm");
        host.Run(1);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        // Agreeing isn't enough while the orb's level is too low: it stays what it was.
        Assert.Equal(template, worn.item_id);

        host.Do(player => player.Own<GenuineValue>(worn.etid).level = 45);
        var stones = player.Count(6, 12133);
        host.Tap(Growth + "GenuineSuccinctView/Bottom/Confirm");
        host.RunUntil(() => worn.item_id != template);
        host.Run(0.5f);
        // The next template, with level 45 and place 1 kept, for 30 stones.
        Assert.Equal((template + 1, 45, 1, stones - 30), (worn.item_id, worn.level, worn.hpos, player.Count(6, 12133)));
        // The client changes the orb it has instead of replacing it, so references held by open
        // windows stay good; it only moves to the end of the store.
        Assert.Same(worn, Store.Genuines[^1]);
        host.Tap(host.Find("GenuineAlert(Clone)/Grid").Children[0].Find("Button")!);
        host.Run(1);
        // Closing the result closes the growth window too. The slash is trimmed because the
        // constant serves as the start of longer paths.
        Assert.Null(host.Root.Find(Growth.TrimEnd('/')));
    }

    [Fact]
    public void TheBestOrbIsNotOfferedABetterOneWhenTheAnswerWasLost()
    {
        ClientHost.LogInAgain();
        var worn = Worn;
        host.Do(player =>
        {
            var orb = player.Own<GenuineValue>(worn.etid);
            (orb.item_id, orb.level) = (71115, 70);
            // The orb was changed directly, so the client has to be told before the window is
            // opened on it.
            player.Tell(orb);
            player.Add("6,12133,50");
        });
        host.WaitFor(() => worn.level == 70);
        GenuineStrengController.Show(worn, null, 2);
        host.Run(0.5f);
        // Set right before the tap, so that the refining is the request whose answer gets lost.
        host.Server.Switches.CutNext = true;
        host.Tap(Growth + "GenuineSuccinctView/Bottom/Confirm");
        host.WaitFor(() => worn.item_id == 71116);
        host.Run(0.5f);
        // The client finds out by itself that the orb is now 71116, the best one, and has to leave
        // the refining view for the plain one.
        Assert.False(host.Find(Growth + "GenuineSuccinctView").IsShown);
        Assert.True(host.Find(Growth + "GenuineContent").IsShown);
    }

    [Fact]
    public void AChosenOrbIsSeenInItsPlaceAtOnce()
    {
        // Decides which side of the formation is opened, so it has to be set before the module.
        ModelManager.GetModel<FormationModel>().FormationOpenType = (int)FormationPromoteType.Genuine;
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
        // Looks for a place that is free and not locked; the cell is kept, to see whether it shows
        // the orb later.
        var cell = host.Find("Modules/Formation").GetBelow<UIItemRenderer>().First(static cell => cell.Data is FormationGenuineItemValue { isEmpty: true, isLock: false });
        host.Tap(cell.Object);
        host.Run(0.5f);
        var choice = host.Find("Modules/Formation/Backup/ScrollPanel/ListContent").GetBelow<UIFormationBackupGenuineRenderer>()[0];
        var orb = (GenuineValue)choice.Data!;
        host.Tap(choice.Object.Find("Setup")!);
        host.RunUntil(() => orb.hpos == 1);
        host.Run(0.5f);
        // Data is read anew from the same cell. If it has no orb, the comparison gets null and
        // fails instead of throwing.
        Assert.Equal(orb.etid, (cell.Data as FormationGenuineItemValue)?.genuine?.etid);
    }

    /// <summary>Ten levels or a part of the silver, and it stops; what is kept lies in the store.</summary>
    [Fact]
    public void PracticeGoesOnByItself()
    {
        var (worn, level, silver) = (Worn, Worn.level, player.User.silver);
        OpenSmart();
        host.Tap(Smart + "Controls/Type1/Choice1");
        host.Tap(Smart + "Controls/Type2/Choice2");
        host.Tap(Smart + "Strength");
        host.RunUntil(() => worn.level > level);
        host.Run(1);
        // Ten levels at least, with some silver spent but more than 60% left: of 100,000,000, over
        // 60,000,000 has to remain.
        Assert.True(worn.level >= level + 10 && player.User.silver < silver && player.User.silver > silver * 0.6);
        // Sorted on both sides, because the two stores may keep their orbs in different orders.
        Assert.Equal(player.Things.Genuines.Select(static orb => (orb.etid, orb.item_id)).Order(), Store.Genuines.Select(static orb => (orb.etid, orb.item_id)).Order());
        Assert.Equal(player.Resource(GenuineModel.PieceResource), Model.Piece);
        host.Picture("energy/smart");
    }

    [Fact]
    public void WhatPracticeHasGivenUnseenIsShown()
    {
        ClientHost.LogInAgain();
        var (worn, level) = (Worn, Worn.level);
        OpenSmart();
        host.Server.Switches.CutNext = true;
        host.Tap(Smart + "Strength");
        host.WaitFor(() => worn.level > level);
        host.Run(0.5f);
        // The answer never came, yet the open window has to show the level that the server has
        // given.
        Assert.Equal($"Lv.{worn.level}", host.Find(Growth + "GenuineSmartView/GenuineContent/GenuineLevel/LabelLevel").Get<Label>()!.Text);
    }

    [Fact]
    public void TheButtonIsGreyUntilThereIsEnoughSilver()
    {
        // One short of 20,000,000, so that a single silver more makes the difference.
        host.Do(static player => player.User.silver = 19_999_999);
        host.WaitFor(static () => GlobalModel.GetUser().silver == 19_999_999);
        OpenSmart();
        var button = host.Find(Smart + "Strength").Get<Button>()!;
        Assert.True(button.IsDim);
        Give("9,99901,1");
        Assert.False(button.IsDim);
    }

    [Fact]
    public void ScriptsFindTheStarsOfAnOrb()
    {
        using var scripts = new ScriptState();
        // The script looks the orb up by its etid and gives back the number of stars and the name
        // of the grid, which shows that both can be reached from Lua.
        Assert.Equal("6 Panel", scripts.DoString($"""
            local orb = ModelManager.GetModel("GlobalModel"):GetGenuineByTID({Worn.etid})
            local popup = GenuineAlert.Show(orb, nil, "", "关闭", false, "")
            return #popup.star .. " " .. popup.pnlGrid.Object.Name
            """));
    }

    /// <summary>Five stars stay as well, and none is fed because the store is full.</summary>
    [Fact]
    public void WhoKeepsFourStarsLosesNothingFine()
    {
        // Counts orbs of quality 5 that nobody wears, on the server's side.
        static int Fine(Player player) => player.Things.Genuines.Count(static orb => orb.hpos == 0 && XmlModel.Get<XmlZhenqi>(orb.item_id)!.quality == 5);
        void Grow() => host.Ask(6, 13, new ASObject { ["etid"] = Worn.etid, ["type1"] = "2", ["type2"] = 3, ["type3"] = 3 });
        var before = host.See(Fine);
        // Leaves room for one more orb: the first run still goes through and the second is refused
        // for want of space.
        host.Do(static player => player.User.max_genuine = player.Things.Genuines.Count + 1);
        Grow();
        Assert.Throws<InvalidOperationException>(Grow);
        // With 0 the store no longer counts as full, so the third run is let through.
        host.Do(static player => player.User.max_genuine = 0);
        Grow();
        Assert.True(host.See(Fine) > before);
    }

    /// <summary>The window about a hero's suits counts as his strength does: two of a kind, and the levels of whatever else he wears.</summary>
    [Fact]
    public void ASuitSaysWhatItGives()
    {
        // Two alike make the pair, and the third lends its level only. The orbs are made up here
        // and never enter a store.
        int[] worn = [71115, 71115, 71123];
        FormationGenuineMasterPopup.Show([.. worn.Select(static id => new GenuineValue { item_id = id, level = 30, hpos = 1 })]);
        host.Run(0.5f);
        const string now = "FormationGenuineMasterPopup(Clone)/Bottom/NowSuitRender/";
        Assert.Equal("真气大师2级", host.Find(now + "Name").Get<Label>()!.Text);
        Assert.StartsWith("[3CFD00]攻击加成+3%", host.Find(now + "Suit").Get<Label>()!.Text);
    }

    /// <summary>Sixty pieces for an orb, which then can be worn.</summary>
    [Fact]
    public void PiecesBuyAnOrb()
    {
        // Has to be set before the hub opens, which then shows the shop.
        Model.OpenType = 1;
        OpenHub();
        var pieces = Model.Piece;
        var row = host.Find("Modules/Genuine/GenuineShop/ScrollView/ListContent").Children[0];
        host.Tap(row.Find("ButtonRefine")!);
        host.RunUntil(() => Model.Piece < pieces);
        // The same button again, after the purchase: it must not buy a second orb, so 60 pieces
        // are gone and not 120.
        host.Tap(row.Find("ButtonRefine")!);
        host.Run(1);
        Assert.Equal((pieces - 60, pieces - 60), (Model.Piece, player.Count(9, 99912)));
        var bought = Store.Genuines[^1];
        // The bag's own list has to know the new orb as well as the store does.
        Assert.Contains(bought, Model.GenuineVO.listvo);
        host.Ask(6, 8, new ASObject { ["hpos"] = 3, ["etid"] = bought.etid, ["position"] = 1 });
        Assert.Equal(3, player.Own<GenuineValue>(bought.etid).hpos);
    }

    /// <summary>
    /// Looked up anew each time and not fixed to one orb, so tests that follow an orb through a
    /// change keep it in a variable. At least one orb has to be worn in place 1.
    /// </summary>
    static GenuineValue Worn => Store.GetGenuinesByHPos(1)[0];

    static float Power => HeroHelper.CalculateAttribute(Store.GetMainHero()!).damage;

    /// <summary>Orbs, and the pieces among them; the same on both sides.</summary>
    int Things
    {
        get
        {
            // Each reading is also a check: it fails as soon as the two sides differ in their
            // number of orbs.
            Assert.Equal(player.Things.Genuines.Count, Store.Genuines.Count);
            return Store.Genuines.Count + (int)player.Count(9, 99912);
        }
    }

    void Give(string things)
    {
        host.Do(player => player.Add(things));
        // Waits for silver and bells alone, a missing bell counting as 0; other things given here
        // would need a wait of their own.
        host.WaitFor(() => GlobalModel.GetUser().silver == player.User.silver && (Store.GetDirectByID(Bell)?.num ?? 0) == player.Count(6, Bell));
    }

    void OpenSmart()
    {
        GenuineStrengController.Show(Worn, null, 1);
        host.Run(0.5f);
        host.Tap(Growth + "Top/ToggleSmart");
        host.Run(0.5f);
    }

    void OpenHub()
    {
        host.OpenModule(ModuleName.Genuine);
        // Needs a player who owns pieces, or the wait is never fulfilled.
        host.RunUntil(() => Model.Invalidate && Model.Piece > 0);
        host.Run(1.5f);
    }

    void Press(string button)
    {
        host.Tap(Practice + button);
        WaitForButtons();
    }

    /// <summary>
    /// The call button stands for all of them: once it can be used, the practice or call before it
    /// has ended.
    /// </summary>
    void WaitForButtons() => host.RunUntil(() => host.Find(Practice + "BtnCall").Get<Button>()!.Usable);
}
