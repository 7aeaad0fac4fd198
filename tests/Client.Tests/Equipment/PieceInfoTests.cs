/*
 * Opens two popups as a player would and checks what they hand back. Each test calls a popup's
 * static Show, lets the host run for a second, and then taps buttons or ticks found by their place
 * in the scene. Answers arrive only through the callback given to Show, so a list or a local
 * catches them. What the popups are fed comes from the client's own store, which host.Enter must
 * have filled first.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What is told about a piece, and what it can be strengthened with.</summary>
public sealed class PieceInfoTests : IDisposable
{
    readonly ClientHost host = new(new HostOptions { Player = "middle" });
    readonly List<string> answers = [];

    public PieceInfoTests() => host.Enter();

    public void Dispose() => host.Dispose();

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    /// <summary>Shown again for somebody else, it answers only him. In the bag there is nobody to change or take it off.</summary>
    [Fact]
    public void ThePopupAnswersWhoOpenedItLast()
    {
        var worn = Store.GetEquipsByHPos(1)[0];
        EquipPopup.Show(worn, EquipPopup.All, (type, _) => answers.Add("first " + type), EquipPopup.Type.Owner);
        host.Run(1);
        EquipPopup.Show(worn, EquipPopup.All, (type, _) => answers.Add("second " + type), EquipPopup.Type.Owner);
        host.Run(1);
        // The buttons are told apart by position alone: the third one here is the one that answers
        // EquipStrengthen. One entry in the list proves that the first callback was dropped and
        // not called as well.
        Press(2);
        Assert.Equal(["second EquipStrengthen"], answers);
        Assert.Null(host.Root.Find("EquipSuitPopup(Clone)"));

        // A piece made from nothing but its item_id is worn by nobody, so the first button is
        // already DropSearch although All was asked for too.
        EquipPopup.Show(new EquipValue { item_id = worn.item_id }, EquipPopup.All + "|DropSearch", (type, _) => answers.Add(type), EquipPopup.Type.Owner);
        host.Run(1);
        Press(0);
        Assert.Equal("DropSearch", answers[^1]);
    }

    void Press(int button) => host.Tap(host.Find("EquipSuitPopup(Clone)/Border/Bottom").Children[button].Find("Button")!);

    [Fact]
    public void ChosenFoodIsHandedOverOnlyWhenConfirmed()
    {
        var hero = Store.GetHeroByHPos(2)!;
        var candidates = Store.GetAllMaterialHeros(hero.htid).Order(HeroValueComparer.Instance).ToList();
        // A locked hero gets no row, so row 1 is candidates[2] and not candidates[1].
        candidates[1].isLock = 1;
        List<HeroValue> mine = [candidates[0]];
        object? got = null;
        StrengthenMaterialPopup.Show(hero, mine, chosen => got = chosen);
        host.Run(1);
        Tick(1);
        host.Tap("StrengthenMaterialPopup(Clone)/Top/Back");
        // Going back calls nobody, and the caller's list still holds its one hero: ticks must not
        // be written into the list that was passed in.
        Assert.Equal((1, null), (mine.Count, got));

        StrengthenMaterialPopup.Show(hero, mine, chosen => got = chosen);
        host.Run(1);
        Tick(1);
        host.Tap("StrengthenMaterialPopup(Clone)/Bottom/Confirm");
        Assert.Equal([candidates[0], candidates[2]], (IEnumerable<object>)got!);
    }

    /// <summary>With ten chosen already, one more is refused and its tick goes out again.</summary>
    [Fact]
    public void TenAreEnough()
    {
        var hero = Store.GetHeroByHPos(2)!;
        // The ten blank heroes only fill the count and match no row, so row 0 starts without a
        // tick.
        StrengthenMaterialPopup.Show(hero, Enumerable.Range(0, 10).Select(static _ => new HeroValue()).ToList(), null);
        host.Run(1);
        Tick(0);
        Assert.Equal("10/10", host.Find("StrengthenMaterialPopup(Clone)/Bottom/Select").Get<Label>()!.Text);
        Assert.False(Row(0).Find<Toggle>("HeroSellItemRenderer(Clone)/CheckBox")!.IsOn);
    }

    void Tick(int row) => host.Tap(Row(row).Find("HeroSellItemRenderer(Clone)/CheckBox")!);

    SceneObject Row(int row) => host.Find("StrengthenMaterialPopup(Clone)/Content/ListContent").Children[row];
}
