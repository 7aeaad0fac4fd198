using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The popup in which worn gear grows, by taps.</summary>
public sealed class GearGrowthTests : IDisposable
{
    const string Popup = "EquipPromotePopup(Clone)/";

    readonly ClientHost host = new();
    readonly Player player;
    readonly List<EquipValue> worn;

    public GearGrowthTests()
    {
        host.Enter();
        player = host.See(static player => player);
        worn = [.. Store.GetEquipsByHPos(1).OrderBy(static piece => XmlModel.Get<XmlItemArm>(piece.item_id)!.minor_type)];
    }

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    public void Dispose() => host.Dispose();

    /// <summary>The price on show is paid for each level as long as there is silver, up to twice the player's level; all of it comes back at a sale. Tasks count each of them.</summary>
    [Theory]
    [InlineData(9, 50, 5)]
    [InlineData(2, 50, 2)]
    [InlineData(9, 3, 3)]
    [InlineData(0, 50, 0)]
    public void FiveLevelsAreTakenAsFarAsTheyGo(int affordable, int possible, int gained)
    {
        var level = player.User.level * 2 - possible;
        var before = worn[0].sellPrice;
        var price = new EquipCalculator(player.World.Tables).CostOfNextLevel(new EquipValue { item_id = worn[0].item_id, level = level })!.Value;
        host.Do(player =>
        {
            var piece = player.Own<EquipValue>(worn[0].etid);
            (piece.level, player.User.vip_lv, player.User.silver) = (level, 0, price * affordable);
            player.Tell(piece);
        });
        host.WaitFor(() => (worn[0].level, GlobalModel.GetUser().silver) == (level, price * affordable));
        Show(EquipPromoteType.Strengthen, worn[0]);
        host.Tap(Popup + "EquipStrengthenView/Bottom/More");
        host.Run(1);

        var paid = price * gained;
        Assert.Equal((level + gained, price * affordable - paid, before + paid), (worn[0].level, GlobalModel.GetUser().silver, worn[0].sellPrice));
        Assert.Equal(gained == 0, host.Root.Find("ItemAlert(Clone)") is not null);
        Assert.Equal(gained < possible, host.Find(Popup + "EquipStrengthenView/Bottom/Once").Get<Button>()!.Usable);
        Assert.Equal($"{level + gained}", Heads[1].Find<Label>("Level/Label")!.Text);
        host.Do(player => Assert.Equal(gained, Deeds.Today(player, "reinforce")));

        // The line-up may win a level on the road meanwhile.
        host.Do(static player => player.User.level++);
        host.RunUntil(() => host.Find(Popup + "EquipStrengthenView/Bottom/Once").Get<Button>()!.Usable);
    }

    /// <summary>Neither the tab nor a head leads to refining before the piece has its fifth level.</summary>
    [Fact]
    public void EveryRoadToRefiningAsksForTheLevel()
    {
        worn[0].level = 4;
        Show(EquipPromoteType.Strengthen, worn[0]);
        host.Tap(Popup + "TabPanel/Tab2");
        Assert.True(host.Find(Popup + "TabPanel/Tab1/SpriteSelect").IsShown);
        Assert.True(host.Find(Popup + "EquipStrengthenView").IsShown);

        host.Tap(Heads[2].Find("Item")!);
        host.Tap(Popup + "TabPanel/Tab2");
        host.Run(0.2f);
        Assert.True(host.Find(Popup + "EquipSuccinctView").IsShown);
        host.Tap(Heads[1].Find("Item")!);
        Assert.Equal([false, true], Heads.Skip(1).Take(2).Select(static head => head.Find("IsSelected")!.IsShown));
    }

    [Fact]
    public void ATabIsGreyOnlyUntilThePlayerHasItsLevel()
    {
        Show(EquipPromoteType.Strengthen, worn[0]);
        bool IsGrey() => host.Find(Popup + "TabPanel/Tab3/SpriteNormal").Get<Sprite>()!.Picture.EndsWith('9');
        Assert.True(IsGrey());
        host.Do(static player => player.User.level = 50);
        host.RunUntil(() => !IsGrey());
    }

    /// <summary>Whoever goes on tapping the hammer still sees what comes back for a piece that has turned into a better one.</summary>
    [Fact]
    public void AForgedPieceStaysUntilAllIsSeen()
    {
        ForgeEquipLevelUpEffectPopup.Show(worn[0], new() { item_evolve = new() { item_id = worn[0].item_id + 1, award = [new() { type = 6, id = 12061, num = 3 }] } }, null, null);
        var seen = 0f;
        host.RunUntil(() =>
        {
            if (host.Root.Find("ForgeEquipLevelUpEffectPopup(Clone)") is not { } popup)
                return true;
            seen = popup.Find("ReturnMaterial") is { IsShown: true } returned ? returned.Get<Widget>()!.Alpha : 0;
            host.TapAt(new Vector2(320, 90));
            return false;
        });
        Assert.Equal(1, seen);
    }

    /// <summary>It looks for them on the line-up, as long as the popup is there.</summary>
    [Fact]
    public void TheTutorialFindsTheButtons()
    {
        var lineup = host.OpenModule(ModuleName.Formation);
        Show(EquipPromoteType.Strengthen, worn[0]);
        Assert.Equal(["Once", "More"], lineup.Find("EquipStrengthenPopup(Clone)/buttonGroup")!.Children.Select(static button => button.Name));
        host.Tap(Popup + "HeadPanel/Back");
        host.Run(0.5f);
        Assert.Null(lineup.Find("EquipStrengthenPopup(Clone)"));
    }

    IReadOnlyList<SceneObject> Heads => host.Find(Popup + "HeadPanel/ScrollView/ListContent").Children;

    void Show(EquipPromoteType type, EquipValue piece)
    {
        EquipPromotePopup.Show(type, piece, null, null, 0);
        host.Run(1);
    }
}
