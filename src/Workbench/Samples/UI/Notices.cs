/*
 * Shows alerts, passing messages, tabs and moving backgrounds. None of the samples enters the game
 * or loads tables; nearly all are one static Show call with fixed text. Tabs and SmallTabs build a
 * row from the shared captions, and Answered also plays the user's part by pressing a button
 * later.
 */
namespace Sixfold.Workbench.Samples;

static class Notices
{
    /// <summary>
    /// Both tab samples loop to a fixed 3, so a shorter array would fail and a fourth caption would
    /// not appear.
    /// </summary>
    static readonly string[] tabs = ["装备", "宝物", "碎片"];

    [Sample("Common/Alert", "one button")]
    static void One(ClientHost host) => Alert.Show("服务器即将维护，请您稍后再来。");

    [Sample("Common/Alert", "two buttons")]
    static void Two(ClientHost host) => Alert.Show("确定要注销当前账号并返回登录界面吗？", flags: Alert.YES | Alert.NO);

    [Sample("Common/Alert", "long text")]
    static void Long(ClientHost host) => Alert.Show("您的账号在另一设备登录，密码或已泄漏。建议前往用户中心更改密码，如有疑问请联系[ff8040]客服[-]", "网络错误", Alert.YES | Alert.NO);

    /// <summary>
    /// OnClickYes is handed over, not called: it runs after half a second, so the alert is seen
    /// first and then answered without a tap.
    /// </summary>
    [Sample("Common/Alert", "answered")]
    static void Answered(ClientHost host) => UpdateManager.GetInstance().DelayCall(Alert.Show("确定要退出游戏吗？", flags: Alert.YES | Alert.NO)!.OnClickYes, 0.5f);

    [Sample("Common/LabelAlert")]
    static void Toast(ClientHost host) => LabelAlert.Show("背包已满，请先整理背包");

    /// <summary>
    /// Only the repeated lines are joined, so the text is a heading, a blank line and twelve lines,
    /// fourteen in all.
    /// </summary>
    [Sample("Common/LabelAlert", "many lines")]
    static void Gains(ClientHost host) => LabelAlert.Show("恭喜获得新的真气:\n\n" + string.Join('\n', Enumerable.Repeat("赤焰真气", 12)));

    [Sample("Common/ConnectAlert")]
    static void Connecting(ClientHost host) => ConnectAlert.Show(false);

    [Sample("Common/WaitAlert")]
    static void Waiting(ClientHost host) => WaitAlert.Show(90);

    [Sample("Controls/FloatText")]
    static void Floating(ClientHost host) => FloatText.show("战力提升 [ffd84a]+12,480[-]");

    /// <summary>
    /// One negative value stands among the gains, so both signs are seen.
    /// </summary>
    [Sample("Controls/LabelPopupRender")]
    static void Lines(ClientHost host) => LabelPopup.Show(new AttributeValue { hp = 1280, damage = 356, phyDefend = -20 });

    [Sample("Controls/LabelPopupRender", "several")]
    static void Gained(ClientHost host) => LabelPopup.Show(["生命+1280", "攻击+356", "物防+90", "法防+85"]);

    [Sample("Controls/ToggleTab")]
    static void Tabs(ClientHost host)
    {
        for (var i = 0; i < 3; i++)
        {
            var tab = ToggleTabController.Show(host.Root, tabs[i], i, 1, 160, 60)!;
            // Gives -170, 0 and 170, a row centred on the root.
            tab.Object.Position = new Vector2(i * 170 - 170, 0);
            tab.IsOn = i == 0;
            // The dot goes on the last tab and the selection on the first, so the middle one shows
            // the plain state.
            RedDot.Show(tab.Object, i == 2);
        }
    }

    [Sample("Controls/ToggleTabSmall")]
    static void SmallTabs(ClientHost host)
    {
        for (var i = 0; i < 3; i++)
        {
            var tab = ToggleTabControllerTwo.Show(host.Root, tabs[i], i, 1, 120, 50, 22)!;
            // The same centring with a narrower step: -126, 0 and 126.
            tab.Object.Position = new Vector2(i * 126 - 126, 0);
            tab.IsOn = i == 0;
            RedDot.Show(tab.Object, i == 2);
        }
    }

    /// <summary>
    /// The three backgrounds differ only in the last argument, 1 to 3.
    /// </summary>
    [Sample("Controls/BackgroundAnimRender", "night")]
    static void Drifting(ClientHost host) => BackgroundAnimController.Show(host.Root, 1, 0, 0, 1);

    [Sample("Controls/BackgroundAnimRender", "gold")]
    static void Golden(ClientHost host) => BackgroundAnimController.Show(host.Root, 1, 0, 0, 2);

    [Sample("Controls/BackgroundAnimRender", "ashes")]
    static void Ashen(ClientHost host) => BackgroundAnimController.Show(host.Root, 1, 0, 0, 3);
}
