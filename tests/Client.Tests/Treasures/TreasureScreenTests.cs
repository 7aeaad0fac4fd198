/*
 * Grows one worn treasure through the real popups, starting from the line-up. The constructor
 * finds it in the client's store, changes the server's record of it, tells the client and opens
 * the formation screen once the change has arrived. The tests then tap their way in with Open or
 * through the equipment popup, and Grows wraps a step that must raise the battle power. The mount
 * field is the client's record, so it shows what the answers have brought.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A worn mount grows, by taps from the line-up on.</summary>
public sealed class TreasureScreenTests : IDisposable
{
    const string Popup = "EquipPromotePopup(Clone)/";
    const string Crystals = "Modules/TreasureStone/";

    readonly ClientHost host = new();
    readonly TreasureValue mount;

    public TreasureScreenTests()
    {
        host.Enter();
        // The client's own record is kept for the whole test. The waits on its fields work because
        // an update from the server changes this object.
        mount = Store.GetTreasuresByHPos(1).First(static treasure => XmlModel.Get<XmlItemTreasure>(treasure.item_id)!.minor_type == 5);
        host.Do(player =>
        {
            player.User.level = 60;
            player.Add("6,12072,100|6,12074,100|3,31005,2|9,99901,10000000");
            // Ten points are a full tier, so the first sublimation raises the tier at once. The
            // two 31005 given above serve as material for two sublimations.
            var owned = player.Own<TreasureValue>(mount.etid);
            (owned.item_id, owned.evolve_exp) = (31005, 10);
            player.Tell(owned);
        });
        // The screen may open only after this, so that it is built from the new treasure and
        // level.
        host.WaitFor(() => mount.item_id == 31005 && GlobalModel.GetUser().level == 60);
        ModelManager.GetModel<FormationModel>().FormationOpenType = (int)FormationPromoteType.Equip;
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
    }

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    public void Dispose() => host.Dispose();

    [Fact]
    public void ItIsFedRefinedAndSublimated()
    {
        Open(2);
        host.Tap(Popup + "TreasureStrengthenView/Border/Bottom/AutoAdd");
        // The preview has to be read before strengthening. Afterwards it must equal the level that
        // the server really gave.
        var promised = host.Find(Popup + "TreasureStrengthenView/Content/TreasureInfo/Attribute/Level").Get<Label>()!.Text;
        Grows(() => host.Tap(Popup + "TreasureStrengthenView/Border/Bottom/Strengthen"));
        Assert.Equal($"等级: {mount.level}", promised);
        Assert.Equal($"{mount.level}", host.Find(Popup + "HeadPanel/ScrollView/ListContent").Children[1].Find<Label>("Level/Label")!.Text);

        host.Tap(Popup + "TabPanel/Tab2");
        host.Run(0.5f);
        Grows(() => host.Tap(Popup + "TreasureRefineView/Border/Bottom/Refine"));
        Assert.Equal(1, mount.refine);
        host.Tap("TreasureRefineSuccPopup(Clone)/Overlay");

        host.Tap(Popup + "TabPanel/Tab3");
        host.Run(0.5f);
        Sublimate();
        host.Run(5);
        // The ten points are spent on the new tier, so the count begins again at zero, and the
        // second sublimation below makes it 1.
        Assert.Equal((1, 0), (mount.evolve_lv, mount.evolve_exp));
        host.Tap(Popup + "TreasureUpgradeView/TreasureUpgradeEffectPopup");
        // The effect must be gone from the tree, not just hidden, before the next sublimation is
        // tapped.
        Assert.Null(host.Root.Find(Popup + "TreasureUpgradeView/TreasureUpgradeEffectPopup"));
        // Growth counts points, and a new tier begins where the last one has ended.
        Grows(Sublimate);
        Assert.Equal((1, 1), (mount.evolve_lv, mount.evolve_exp));
    }

    /// <summary>Nothing of it is paid for in vain.</summary>
    [Theory]
    [InlineData(10, 300_000, 2)]
    [InlineData(89, 10_000_000, 4)]
    public void OfAStackOnlyWhatHelpsIsTaken(int level, int silver, int pieces)
    {
        host.Do(player =>
        {
            // Loose treasures are used up so that the ten pieces added next are the only food to
            // choose from. The array is a copy, because Use changes the list being walked.
            foreach (var other in player.Things.Treasures.Where(static treasure => treasure.hpos == 0).ToArray())
                player.Use(other, other.num);
            player.Add("3,33005,10");
            player.User.silver = silver;
            var owned = player.Own<TreasureValue>(mount.etid);
            (owned.level, owned.exp) = (level, 0);
            player.Tell(owned);
        });
        host.WaitFor(() => mount.level == level && GlobalModel.GetUser().silver == silver);
        Open(2);
        host.Tap(Popup + "TreasureStrengthenView/Border/Bottom/AutoAdd");
        // Of ten pieces only two or four are laid in. At 15 silver a point, the 300,000 of the
        // first case pay for 20,000 points.
        Assert.Equal(pieces, host.Root.GetBelow<TreasureStrengthenMaterial>(false).Count(static place => place.IsFilled));
        // Empties the places so that choosing by hand starts from nothing. Ticking the stack must
        // then arrive at the same number as the automatic choice.
        host.Root.GetBelow<TreasureStrengthenPopup>(false).Single().CleanMaterial();
        host.Tap(Popup + "TreasureStrengthenView/Content/Material/Material1");
        host.Run(0.5f);
        host.Tap(host.Find("StrengthenMaterialPopup(Clone)/Content/ListContent").Children[0].Find("BagTreasureSellRenderer(Clone)/CheckBox")!);
        Assert.Equal($"{pieces}/10", host.Find("StrengthenMaterialPopup(Clone)/Bottom/Select").Get<Label>()!.Text);
    }

    /// <summary>Nobody raises it to the fifth level first.</summary>
    [Fact]
    public void WhatCannotBeRefinedSaysSo()
    {
        (mount.item_id, mount.level) = (31003, 1);
        // Only the client's record was changed, which is enough, because the popup shows what that
        // record says and no request is sent.
        Open(3);
        Assert.Contains(host.Root.GetBelow<Label>(), static label => label.Text.Contains("该宝物不能进行精炼"));
    }

    [Theory]
    [InlineData(33003, true)]
    [InlineData(35003, false)]
    public void OnlyFoodSaysWhatItFeeds(int id, bool isFood)
    {
        TreasurePopup.Show(new TreasureValue { item_id = id, num = 1 }, TreasurePopup.Confirm, null);
        host.Run(0.5f);
        // The label may be in the popup without being visible, so its text alone proves nothing
        // and IsShown is asked, too.
        Assert.Equal(isFood, host.Find("TreasureBasePopup(Clone)").GetBelow<Label>().Any(static label => label.Text == "作为材料的经验" && label.Object.IsShown));
    }

    /// <summary>Each popup by its own name, whatever the treasure.</summary>
    [Fact]
    public void ScriptsOpenItAndHearTheAnswer()
    {
        using var scripts = new ScriptState();
        foreach (var way in new[] { "Show", "LuaShow" })
        {
            // The answer is cleared in each round, so the second way can't pass on what the first
            // has left. Both are called on TreasureBasePopup, yet the popup that opens must be the
            // TreasureUnionPopup.
            scripts.DoString($"""
                answer = nil
                local mount = ModelManager.GetModel("GlobalModel"):GetTreasureByTID({mount.etid})
                TreasureBasePopup.{way}(mount, TreasureUnionPopup.Normal, function(button) answer = button end)
                """);
            host.Run(0.5f);
            host.Tap(host.Find("TreasureUnionPopup(Clone)/Border/Bottom").Children[0].Find("Button")!);
            Assert.Equal("TreasureStrengthen", scripts.DoString("return answer"));
        }
    }

    /// <summary>
    /// Picks the first material on offer and confirms twice, once in the list and once for the
    /// sublimation. It doesn't wait for the answer, so the caller has to.
    /// </summary>
    void Sublimate()
    {
        host.Tap(Popup + "TreasureUpgradeView/Bottom/Material/UpgradeMaterial/Add");
        host.Run(0.5f);
        host.Tap(host.Find("StrengthenMaterialPopup(Clone)/Content/ListContent").Children[0].Find("BagTreasureSellRenderer(Clone)/CheckBox")!);
        host.Tap("StrengthenMaterialPopup(Clone)/Bottom/Confirm");
        host.Run(0.5f);
        host.Tap(Popup + "TreasureUpgradeView/Bottom/Confirm");
    }

    /// <summary>From its popup to the stand, and back to the same hero.</summary>
    [Fact]
    public void CrystalsAreSetIntoIt()
    {
        host.Do(player =>
        {
            var owned = player.Own<TreasureValue>(mount.etid);
            owned.refine = 3;
            player.Tell(owned);
        });
        // Sockets depend on refining, so the stand may be opened only when the client knows of it.
        host.WaitFor(() => mount.refine == 3);
        host.Tap("Modules/Formation/Lineup/FormationOthersViewPopup/HeroEquip/Center/HeroEquip/Equip5");
        host.Run(0.5f);
        host.Tap("TreasureUnionPopup(Clone)/Content/TreasureStone");
        host.Run(1);
        Grows(() => Choose(0, 1));
        Assert.Equal((1, 1), (mount.listStone.Count, mount.listStone[0].position));

        // Kept so that the replaced crystal can be checked later: its hpos must return to zero
        // while the treasure still holds just one crystal.
        var before = mount.listStone[0];
        host.Tap(Socket(0));
        host.Run(0.5f);
        host.Tap("TreasureStonePopup(Clone)/Replace");
        host.Run(0.5f);
        // The first row can't be inserted here, so the replacement is taken from another row.
        Assert.False(Row(0).Find("Insert")!.IsShown);
        host.Tap(Row(4).Find("Insert")!);
        host.Run(1);
        Assert.Equal((1, 0), (mount.listStone.Count, before.hpos));
        Assert.NotEqual(before, mount.listStone[0]);

        host.Tap(Crystals + "Top/Close");
        host.Run(1);
        Assert.True(host.Find("Modules/Formation/Lineup/FormationOthersViewPopup/HeroEquip").IsShown);
        // The chosen hero must be forgotten on closing, or the next visit to the stand would begin
        // with an old choice.
        Assert.Equal(0, ModelManager.GetModel<TreasureStoneModel>().SelectHeroHPos);
    }

    void Choose(int socket, int row)
    {
        host.Tap(Socket(socket));
        host.Run(0.5f);
        host.Tap(Row(row).Find("Insert")!);
    }

    /// <summary>
    /// Found anew at each call, as the children may change whenever the grid or list is filled
    /// again.
    /// </summary>
    SceneObject Socket(int index) => host.Find(Crystals + "Bottom/Grid").Children[index];

    SceneObject Row(int index) => host.Find(Crystals + "CommonListPopup/ScrollPanel/ListContent").Children[index];

    /// <summary>Touches it and one of its popup's buttons.</summary>
    void Open(int button)
    {
        host.Tap("Modules/Formation/Lineup/FormationOthersViewPopup/HeroEquip/Center/HeroEquip/Equip5");
        host.Run(0.5f);
        host.Tap(host.Find("TreasureUnionPopup(Clone)/Border/Bottom").Children[button].Find("Button")!);
        host.Run(0.5f);
    }

    /// <summary>The battle power rises, too.</summary>
    void Grows(Action grow)
    {
        // The power is read before the step and must rise strictly, so a step that leaves it equal
        // never ends the wait. The three seconds after it give effects and popups time to appear
        // before the next tap.
        var power = GlobalModel.GetUser().battle_num;
        grow();
        host.RunUntil(() => GlobalModel.GetUser().battle_num > power);
        host.Run(3);
    }
}
