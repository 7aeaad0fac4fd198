/*
 * Walks through the linkage module as a player would: raise the first skill to level 10, put skill
 * 2 into the second place, let the two change places, and change them back while the answer is
 * lost. Each tap is followed by a wait for the model or the screen, because the change arrives
 * with the server's answer. The steps build on one another, so their order can't be altered. Chain
 * and Place read what the screen shows, Model what the client knows.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The skills that a side makes together, by taps, and what the next fight makes of them.</summary>
public sealed class LinkageScreenTests
{
    const string Screen = "Modules/Linkage/";

    static LinkageModel Model => (LinkageModel)ModelManager.GetModel(nameof(LinkageModel))!;

    [Fact]
    public void ASkillLearntToItsEndBringsTheNextOneIntoTheFight()
    {
        using var host = new ClientHost();
        host.Enter();
        host.OpenModule(ModuleName.Linkage);
        host.Run(1);
        // The second place opens under the player's eyes.
        host.Do(static player =>
        {
            player.User.level = 50;
            player.Add("6,12202,300");
        });
        // The server's change has to reach the client first: the level opens the second place, and
        // the 300 goods pay for the three steps below.
        host.WaitFor(static () => GlobalModel.GetUser().level == 50 && ModelManager.GetModel<GlobalModel>().GetDirectByID(12202)?.num == 300);
        host.Run(1);
        Assert.True(Place(host, 1).Find("Head")!.Active);

        host.Tap(Place(host, 0).Find("Strengthen")!);
        host.Run(0.5f);
        // The skill starts at level 7, so three taps bring it to 10. Waiting for the new level
        // before the next tap keeps one tap to one step.
        for (var level = 8; level <= 10; level++)
        {
            host.Tap(Screen + "LinkageStrengthenPopup(Clone)/Confirm");
            host.RunUntil(() => Model.GetLinkageByID(1)!.lv == level);
            host.Run(1);
        }

        // The three steps cost 66, 74 and 82, which leaves 78 of 300.
        Assert.Equal(300 - 66 - 74 - 82, ModelManager.GetModel<GlobalModel>().GetDirectByID(12202)!.num);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(0.5f);

        host.Tap(Place(host, 1).Find("Head")!);
        host.Run(0.5f);
        // The row is found by the skill it holds, so the test doesn't depend on the order of the
        // list.
        host.Tap(host.Find(Screen + "ScrollView/Layout").Children.First(static row => row.Get<UILinkageSelectorRender>()?.Data is LinkageValue { id: 2 }).Find("Button")!);
        host.RunUntil(static () => Model.GetLinkageByPos(2)?.id == 2);
        host.Run(0.5f);
        // The server's side for the next fight: "1|10" is skill 1 at the level just reached, and
        // skill 2 follows it.
        Assert.Equal("1|10_2|1_0", Sides.Of(host.See(static player => player)).Leader.skill_str);

        // The first leaves its place, which stays its own: both change places.
        host.Tap(Place(host, 1).Find("Replace")!);
        host.Run(0.5f);
        host.Tap(host.Find(Screen + "ScrollView/Layout").Children.First(static row => row.Get<UILinkageSelectorRender>()?.Data is LinkageValue { id: 1 }).Find("Button")!);
        host.RunUntil(static () => Model.GetLinkageByPos(2)?.id == 1);
        host.Run(0.5f);
        Assert.Equal([2, 1], Chain(host));

        // Without an answer the player sees what has become of his choice.
        host.Tap(Place(host, 0).Find("Replace")!);
        host.Run(0.5f);
        ClientHost.LogInAgain();
        // Set right before the tap, so that it is the answer to this choice that gets cut.
        host.Server.Switches.CutNext = true;
        host.Tap(host.Find(Screen + "ScrollView/Layout").Children.First(static row => row.Get<UILinkageSelectorRender>()?.Data is LinkageValue { id: 1 }).Find("Button")!);
        host.WaitFor(() => host.Find(Screen + "Setting").Active && Chain(host) is [1, 2]);
    }

    /// <summary>
    /// Read from the cells on the screen and not from the model. Both places must be filled, or
    /// this throws.
    /// </summary>
    static int[] Chain(ClientHost host) => [.. new[] { 0, 1 }.Select(place => ((LinkageCellValue)Place(host, place).Get<UILinkageSettingRender>()!.Data!).item!.id)];

    /// <summary>
    /// Counts from 0, while GetLinkageByPos counts from 1: Place 1 is position 2.
    /// </summary>
    static SceneObject Place(ClientHost host, int index) => host.Find(Screen + "Setting/ScrollView").Children[index];
}
