/*
 * Plays the talent screen by taps and compares the client's talent tree with the lord who would
 * fight on the server. The long test is one chain: points are spent, crystals bring more, a skill
 * is learnt, chosen and raised, and a reset takes it all back, so each step needs the state that
 * the one before has left. The helpers at the end look up talents, cells and the lord afresh on
 * each call.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The lord's talents, by taps: points become strength and a skill, and come back for gold.</summary>
public sealed class TalentScreenTests
{
    const string Screen = "Modules/SkillTree/";
    const string Tree = Screen + "SkillTreeTreeView(Clone)/";
    const string Skills = Screen + "SkillTreeSkillView(Clone)/";

    static SkillTreeModel Model => ModelManager.GetModel<SkillTreeModel>();

    /// <summary>On a slow line the talents that are known are there at once, and the player sees that he has to wait for newer ones.</summary>
    [Fact]
    public void TheTreeThatIsKnownIsShownWhileItIsAskedFor()
    {
        using var host = new ClientHost();
        host.Enter();
        // Nothing is run between opening and looking, so what is checked below can't have waited
        // for the delayed answer.
        host.Server.Switches.Delay = TimeSpan.FromSeconds(2);
        host.OpenModule(ModuleName.SkillTree);
        Assert.Equal(Talent(1).Row.name, Label.Strip(host.Find(Tree + "Bottom/SkillInfo/Name").Get<Label>()!.Text));
        // Exactly one of the three states may be active; none or two would fail.
        Assert.Single(new[] { "Learn", "Max", "Condition" }, state => host.Find(Tree + "Bottom/" + state).Active);
        Assert.True(host.Root.Find("ConnectAlert(Clone)")?.Active);
    }

    [Fact]
    public void PointsTeachASkillUntilTheyAreTakenBack()
    {
        using var host = new ClientHost();
        host.Enter();
        host.OpenModule(ModuleName.SkillTree);
        host.RunUntil(static () => Model.Tree is not null);
        host.Run(0.5f);
        var power = GlobalModel.GetUser().battle_num;
        for (var level = 4; level <= 5; level++)
        {
            host.Tap(Tree + "Bottom/Learn");
            // The talent starts at level 3, and each level is awaited before the next tap, so that
            // no tap meets an old state.
            host.RunUntil(() => Talent(1).nowLevel == level);
        }

        host.RunUntil(() => GlobalModel.GetUser().battle_num > power);
        // Six points are spent. Five-star crystals bring more.
        host.Do(static player => player.Add("16,16015,2"));
        // The crystals are added on the server; the client must know both before the popup can
        // list them.
        host.WaitFor(static () => ModelManager.GetModel<GlobalModel>().GetTreasureBackupByQuality(5).Count == 2);
        host.Run(1.5f);
        host.Tap(Tree + "Top/PointHas/Add");
        host.Run(0.5f);
        host.Tap(Screen + "SkillTreePointView(Clone)/Bottom/Grid/1");
        host.Run(0.5f);
        foreach (var row in host.Find("StrengthenMaterialPopup(Clone)/Content/ListContent").Children.Where(static row => row.IsShown))
            host.Tap(row.Find("CheckBox")!);
        host.Tap("StrengthenMaterialPopup(Clone)/Bottom/Confirm");
        host.Run(0.5f);
        host.Tap(Screen + "SkillTreePointView(Clone)/Bottom/Change");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        // Entry 0 counts the points spent and entry 1 the sum, spent ones included: six and the
        // two new ones make 8, and the reset below brings entry 0 to 0.
        host.RunUntil(static () => Model.Tree!.pointdata[1] == 8);
        Assert.Empty(ModelManager.GetModel<GlobalModel>().GetTreasureBackupByQuality(5));
        host.Run(1);
        host.Tap("RewardPopup(Clone)/Popup/Close");
        host.Run(0.5f);
        host.Tap(Screen + "Top/Tab/ToggleTab1");
        host.Run(0.5f);

        host.Tap(Cell(host, 4));
        host.Tap(Tree + "Bottom/Learn");
        host.RunUntil(static () => Talent(4).nowLevel == 1);
        host.Run(1.5f);
        host.Tap(Screen + "Top/Tab/ToggleTab2");
        host.Run(0.5f);
        host.Tap(Skills + "NowSkills/Bottom/NormalSkill/Change");
        host.Run(0.5f);
        // The row is found by the talent its data belongs to, so its place in the list doesn't
        // matter.
        host.Tap(host.Find(Skills + "BackupSkills/ScrollView/ListContent").Children.First(static row => row.Get<UISkillTreeSkillItemRenderer>()?.Data is SkillTreeSkillItemValue { skills.skill_type: 4 }).Find("Change")!);
        host.RunUntil(static () => Model.Tree!.normalskill_id[2] == 7041);
        // The client's user and the server's fighter must agree. The skill's number follows the
        // talent's level: 700411 at level 1, 700421 at level 2.
        Assert.Equal((700411, 700411), (GlobalModel.GetUser().normalskill_id, Lord(host).Plain.Id));

        // It grows with its talent.
        host.Run(1.5f);
        host.Tap(Screen + "Top/Tab/ToggleTab1");
        host.Run(0.5f);
        host.Tap(Tree + "Bottom/Learn");
        host.RunUntil(static () => Talent(4).nowLevel == 2);
        Assert.Equal(700421, Lord(host).Plain.Id);

        host.Run(1.5f);
        host.Tap(Tree + "Top/PointReset");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.RunUntil(static () => Model.Tree!.pointdata[0] == 0);
        // With the talent gone, the lord falls back on the normal skill that his hero's table row
        // names.
        Assert.Equal(XmlModel.Get<XmlHero>(GlobalModel.GetUser().hero_id)!.normalskill_id, Lord(host).Plain.Id);

        // A new level brings more of them while the player looks.
        host.Do(static player => player.User.level = 60);
        host.RunUntil(static () => Model.Tree!.pointdata[1] == 10);
    }

    [Fact]
    public void WhoComesBackFromHisCostumesFindsThePointsThatTheyHaveBrought()
    {
        using var host = new ClientHost();
        host.Enter();
        host.OpenModule(ModuleName.SkillTree);
        host.Run(1);
        host.Tap(Tree + "Top/PointHas/Add");
        host.Run(0.5f);
        host.Tap(Screen + "SkillTreePointView(Clone)/Center/DressUpgrade");
        host.Run(0.5f);
        // The costume grows on the server while another screen is in front, so the points view has
        // to show a new sum when the player comes back.
        host.Do(static player => player.Things.Dresses[0].level = 50);
        ModuleManager.Back(ModuleManager.Current!);
        host.Run(0.5f);
        // The text is polled, since the new sum may come later than the view.
        host.RunUntil(() => host.Find(Screen + "SkillTreePointView(Clone)/Top/SumPoint").Get<Label>()!.Text == "总天赋点: 20");
    }

    /// <summary>
    /// Needs a loaded tree. Waiting conditions call this again and again, so they see the present
    /// entry even if the list has been replaced; an unknown kind throws.
    /// </summary>
    static SkillTreeItemValue Talent(int kind) => Model.SkillTreeListCollection!.Cast<SkillTreeItemValue>().First(talent => talent.skill_type == kind);

    static SceneObject Cell(ClientHost host, int kind) =>
        host.Find(Tree + "Center/ScrollView/ListContent").Children.First(cell => cell.Get<UISkillTreeItemRenderer>()!.Data == Talent(kind));

    /// <summary>
    /// The side is built anew from the server's player on each call, and its first fighter is taken
    /// as the lord.
    /// </summary>
    static Fighter Lord(ClientHost host) => Sides.Of(host.See(static player => player)).Fighters[0];
}
