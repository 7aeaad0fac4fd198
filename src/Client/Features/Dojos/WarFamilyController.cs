/*
 * Runs the main screen of the dojos: the list, the countdown to the rewards, the side buttons and
 * the view for choosing an opponent. Ask sends the questions, and the answers come back as
 * WarFamilyModel events to the observers set in OnStart. OnDojos fills the list and starts the
 * countdown from Model.EndTime; from then on OnFrame writes the remaining time back into the
 * model, where WarFamilyModel.IsDecided reads it. A tap on a cell goes through OnCell and either
 * sets the flag or asks for the dojo's opponents, while OnControl opens the other views.
 */
namespace Sixfold;

/// <summary>The dojos in which guilds compete this week.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyModule")]
public sealed class WarFamilyController : Controller
{
    const string hint = "点击道场图标可[FFFF00]挑战[-]其他军团成员赚取[FFFF00]道场积分[-]\n奖励结算倒计时\n";

    const string rules = """
        [000000]1.每周一00：00开启至周日23：00结束
        2.只有加入军团的玩家才可参与，若中途退出军团，则积分将会清空
        3.活动开启后，选择一个道场，攻打道场中的其他军团玩家，战胜对手可获得5点道场积分，并使该目标扣除1点道场积分；若战斗失败，您将获得1点道场积分。
        4.每日胜场达到指定数量，可在右下角领取每日胜场奖励。
        5.每天有6次免费刷新次数和12次免费挑战次数，免费刷新次数用完后可使用元宝刷新对手。
        6.挑战对手次数也可以元宝购买，每日24点将重置挑战次数，VIP越高可购买次数越多。
        7.活动结束时，各个道场中道场积分总和排名前三的军团，可获得该道场对应的排名奖励。另外前三名外的军团在对应道场获得600积分时，有机会获得幸运奖励。同一个军团可以获得多个道场的奖励。
        8.活动结束时所有据点总道场积分达到1000分以上的军团，若未获得任意道场排名奖励或幸运奖励，则将获得参与奖。参与奖包括升阶石*2，军团币*1
        9.团长和副团长可在道场上插上“集火旗”，其他成员可根据集火标记，合理争夺奖励
        10.VIP15开启一键挑战功能，可以对本轮所有未被击败的玩家各发起一次挑战。
        11.友情提示：不要只盯着最好奖励的道场，抢点冷门的道场可能得到更多
        """;

    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("Description")] Countdown mDescription;
    [Child("Control")] SceneObject mControl;
    [Child("Control/WinReward/RedDot")] SceneObject mRedDot;
    [Child("Select")] WarFamilyBattleSelectController mSelect;

    /// <summary>
    /// The same collection the list shows, so OnFlag can change single rows without a new answer
    /// from the server.
    /// </summary>
    ListCollection mDojos = new();

    static WarFamilyModel Model => ModelManager.GetModel<WarFamilyModel>();

    protected override void OnStart()
    {
        mListContent.eventHandler = OnCell;
        // One handler serves the buttons; the object's name tells OnControl which was tapped, so
        // renaming one in the template breaks its branch.
        foreach (var button in mControl.GetBelow<Button>(true))
            button.Clicked.Add(() => OnControl(button.Object.Name));
        this.Observe(Model, WarFamilyEventType.OPEN_WAR_FAMILY_INFO, dojos => OnDojos((List<WarFamilyListValue>)dojos!));
        this.Observe(Model, WarFamilyEventType.SET_WAR_FAMILY_FIRE, request => OnFlag(((ASObject)request!).Int("dojo")));
        this.Observe(Model, WarFamilyEventType.CHECK_WAR_FAMILY_WIN_AWARD_RED_DOT, isReady => mRedDot.Active = (bool)isReady!);
        this.Observe(Model, WarFamilyEventType.OPEN_WAR_FAMILY_BATTLE_INFO, dojo =>
        {
            // Can open the view but never closes it. A closed view stays closed when
            // SocketManager.IsUnasked is true; its data is renewed either way.
            mSelect.Object.Active |= !SocketManager.IsUnasked;
            mSelect.Data = dojo;
        });
        this.KeepAsking(Ask);
    }

    /// <summary>Scripts read how long the week still takes, as long as it is looked at.</summary>
    protected override void OnFrame(float elapsed) => Model.EndTime = mDescription.Left;

    /// <summary>
    /// With 0 left, IsDecided is true until the next answer brings a new time.
    /// </summary>
    protected override void OnDestroyed() => Model.EndTime = 0;

    void Ask()
    {
        Model.DoOpenWarFamilyInfo(1);
        Model.DoOpenWarFamilyWinAward();
        // The opponents are asked for only while they are on view, for the dojo that was entered
        // last.
        if (mSelect.Object.Active)
            Model.DoOpenWarFamilyBattleInfo(Model.WarJodo);
    }

    public void OnClose() => ModuleManager.Back(Object);

    void OnDojos(List<WarFamilyListValue> dojos)
    {
        // Dojos without an XmlAllTeamFight entry are left out.
        mListContent.DataProvider = mDojos = new ListCollection(dojos.FindAll(static dojo => XmlModel.Get<XmlAllTeamFight>(dojo.id) is not null));
        // The model sets EndTime before it tells its observers, so this is the value of the same
        // answer.
        if (Model.EndTime > 0)
            mDescription.Begin(Model.EndTime, hint + "{minutes}", () => mDescription.Stop(hint + "奖励结算中..."));
        else
            mDescription.Stop(hint + "奖励结算中...");
    }

    /// <summary>There is only one flag.</summary>
    void OnFlag(int chosen)
    {
        // Walks over a copy, since UpdateItem works on the collection itself.
        foreach (var dojo in mDojos.Cast<WarFamilyListValue>().ToList())
        {
            // If 3 is chosen, dojo 3 gets 1 and the others 0, which also clears the flag set
            // before.
            dojo.open = dojo.id == chosen ? 1 : 0;
            mDojos.UpdateItem(dojo);
        }
    }

    /// <summary>
    /// Anything but FLAG counts as entering the dojo. The view then opens when the answer arrives,
    /// not on the tap.
    /// </summary>
    static void OnCell(string type, object? data)
    {
        var dojo = ((WarFamilyListValue)data!).id;
        if (type == UIWarFamilyBattleItemRenderer.FLAG)
            Model.DoSetWarFamilyFire(dojo);
        else
            Model.DoOpenWarFamilyBattleInfo(dojo);
    }

    void OnControl(string button)
    {
        // Both names belong to one pattern, so the guild check covers either of them. Without a
        // guild the other buttons still work.
        if (GlobalModel.GetUser().family_id == 0 && button is "SelfRank" or "BattleRecord")
            LabelAlert.Show("请先加入军团");
        else if (button == "Description")
            ExplainPopup.Show(rules);
        else if (button == "FamilyRank")
            this.Host<WarFamilyRankController>("WarFamilyRankView", ModuleName.WarFamily);
        else if (button == "SelfRank")
            this.Host<WarFamilySelfRankController>("WarFamilySelfRankView", ModuleName.WarFamily);
        else if (button == "BattleRecord")
            this.Host<WarFamilyBattleRecordController>("WarFamilyBattleRecordView", ModuleName.WarFamily);
        else if (button == "WinReward")
            this.Host<WarFamilyWinRewardController>("WarFamilyWinRewardView", ModuleName.WarFamily);
    }
}
