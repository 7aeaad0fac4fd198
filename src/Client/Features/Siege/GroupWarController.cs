/*
 * Runs the main screen of the siege: signing up, the countdown, and the six evenings with their
 * buttons. OnStart sets up the observers and keeps asking the model for the week; OnWeek draws
 * each answer. Signing up, a changed user and the end of the countdown lead to the same question,
 * so the state on screen comes from the answer and isn't worked out here. An evening's button
 * leads to OpenEvening, which covers the screen with the preliminaries or the map.
 */
namespace Sixfold;

/// <summary>The week of the siege: who takes part, what comes next, and its six evenings.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarModule")]
public sealed class GroupWarController : Controller
{
    const int open = 1;
    const int running = 2;
    const int over = 3;
    const int signed = 2;

    /// <summary>Nothing is fought for any more this week.</summary>
    const int finished = 2;

    /// <summary>
    /// Days up to this one are preliminaries; what is beyond it becomes the type of the map, so day
    /// 5 is type 2.
    /// </summary>
    const int preliminaries = 3;
    const int palace = 3;

    /// <summary>Those that did best need no encouragement.</summary>
    const int bestPlaces = 4;

    const string rules = """
        [000000]1、军团攻城战是以军团为单位、以一周为循环的跨服性大型PVP活动。

        2、一周的攻城战环节共包含：周一至周三的预选赛、周四的城市争夺战、周五的附属争夺战、周六的皇城争夺战（周日为休息日，无任何赛事）。

        3、攻城战开放后，在每周一的00：00至18：00可以报名，报名需由团长或副团长进行。

        4、每天的赛事均在20：00正式举行，已报名的军团，军团内达60级且最近30天内有上线的成员，均会自动参战，比赛中系统也会按一定规则为所有选手自动匹配进行战斗，免去每晚的报名和手动战斗操作的烦琐。

        5、每天的赛事均在22：00正式结束，宣布赛果和发放奖励（即使赛事提前已决出胜负，也会统一在22：00公布和发奖）。

        6、需要注意的是，在每天赛事开始的两小时前，即18：00，系统将对所有出战当晚赛事的选手进行统计和确定其出战阵容，玩家所在的军团必须已报名攻城战且自身达60级以上才会被纳入出战名单中，若玩家在18：00后阵容有所变动，需要手动刷新为最新阵容。

        7、各赛事玩法简介：

        ◆周一至周三预选赛——持续3天的抢分淘汰赛。所有选手将逐一抽选出场对战，胜者个人积分+3，所属的军团积分+3，下场，等待下一次的抽选出场，且在本场中所损失的生命不会恢复；负者则直接淘汰，失去当晚比赛资格，直到最后剩下的选手均属同一军团或只剩1人时，比赛结束。经过3天的预选赛后积分最高的前16强军团晋级，入围周四晚的城市争夺战（积分相同的情况下，以最先达到该积分的军团为优先晋级）。

        ◆周四城市争夺战——争夺4个城市的占有权。入围的16强军团被随机平均分配到4个城市战场中，并且形成两两对阵关系。比赛开始后，对阵双方军团会逐一派出成员对战，胜者个人积分+5，所属军团积分+5，并且不恢复满血量，留在场上迎战对方军团派出的下一位挑战者，直至战死，我方军团再派出下一人出战，直至任一方所有成员战死，另一方则胜出。每个城市战场的最终优胜军团成为该城市的共主，入围4强，并获得周六晚皇城争夺战的出战资格。每个城市在每晚的24：00会产生一份丰厚的城市奖励发送到共主军团的每位成员。

        ◆周五附属争夺战——败者逆袭，据点占有权的争夺。4个城市均设有一个城市据点，这些据点初始都为空置，未能入围4强的落败军团，在周五00：00起可以对任一据点进行报名参战（已入围4强的军团无法参加），在当晚，报名同一据点的军团将进行争夺，其出战成员将被随机逐一抽选出场对战，胜者个人+1积分，所属军团+1积分，下场，等待下一次的抽选出场，且在本场中所损失的生命不会恢复；负者则直接淘汰，失去当晚出战资格，直到最后剩下的选手均属同一军团或只剩1人时，比赛结束。每个据点战场的最终优胜军团成为该据点的领主，并在周六晚将派出军团中战力最高的5位成员助战据点所属城市的城主军团，参加皇城争夺战。每个据点在每晚的24：00会产生一份据点奖励发送到领主军团的每位成员。

        ◆周六皇城争夺战——谁是最强军团？攻城战的终极对决。入围4强的4个共主军团，将随机匹配，成立两两对阵关系。比赛开始后，对阵双方军团会逐一派出成员对战，胜者个人积分+8，所属军团积分+8，并且不恢复满血量，留在场上迎战对方军团派出的下一位挑战者，直至战死，我方军团再派出下一人出战，直至任一方所有成员战死，另一方则胜出。最终获胜军团将成为本周攻城战的总冠军，皇城的占有者。皇城在每晚的24：00会产生一份豪华的皇城奖励发送到占有者军团的每位成员。

        8、在周六晚决出最强军团后，皇城内将举办庆祝派对，持续到下周一00：00结束。已加入军团的玩家，在庆祝派对期间，每天均可使用“派对”功能1次，前往祝贺冠军军团，并获得派对奖励。

        9、同时在周六晚22：00结束皇城争夺战后，将对本周攻城战内，个人总积分排行前30的玩家，以及军团总积分排行前10的军团全体成员，发送排名对应的丰厚奖励。

        10、攻城战的所有奖励均通过邮件发放。

        11、已报名攻城战的军团，在这一周的攻城战期间内不可解散。
        """;

    /// <summary>
    /// Looked up by sid, which counts from 1, hence the empty first entry.
    /// </summary>
    static readonly string[] events = ["", "预选赛", "预选赛", "预选赛", "城市争夺战", "附属争夺战", "皇城争夺战"];
    /// <summary>
    /// In the order of the days: the position plus one is the day that OpenEvening gets.
    /// </summary>
    static readonly string[] evenings = ["Preliminary1", "Preliminary2", "Preliminary3", "Final1", "Final2", "Final3"];

    [Child("Center")] SceneObject mCenter;
    [Child("Bottom/StartTime")] Countdown mStartTime;
    [Child("Bottom/GroupInfo")] Label mGroupInfo;
    [Child("Bottom/Register")] Button mRegister;
    [Child("Bottom/RegisterStatus")] Label mRegisterStatus;

    List<Button> mEventButtons;
    List<string> mWeekdays;
    /// <summary>
    /// The last known sign-up state of the user, kept so that OnUser can tell a change from other
    /// updates.
    /// </summary>
    int mCanSign = GlobalModel.GetUser().fsign;

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    protected override void OnStart()
    {
        mEventButtons = [.. evenings.Select(name => mCenter.Find<Button>(name)!)];
        // Read before the first answer, because OnWeek writes over the labels of evenings that are
        // finished and needs the weekdays to put them back.
        mWeekdays = mEventButtons.ConvertAll(static button => LabelOf(button).Text);
        foreach (var (index, button) in mEventButtons.Index())
            button.Clicked.Add(() => OpenEvening(index + 1));
        this.Observe(Model, GroupWarEventType.INIT_SUCCEED, week => OnWeek((GroupWarValue)week!));
        // The answer to signing up isn't drawn itself; the week is fetched again, and OnWeek then
        // refuses the button.
        this.Observe(Model, GroupWarEventType.SIGN_SUCCEED, _ => Model.DoInitiliaze());
        this.Observe(Model, GroupWarEventType.GET_SIGN_LIST_SUCCEED, guilds => Open<GroupWarSignList>("GroupWarSignList")?.Data = new ListCollection((List<GroupWarSignValue>)guilds!));
        this.Observe(Model, GroupWarEventType.GET_ADDITION_SUCCEED, bonus => OnAddition((GroupWarAdditionValue)bonus!));
        this.KeepAsking(Model.DoInitiliaze);
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => OnUser());
        AudioManager.GetInstance().PlayMusic("dungeon_bg3", true);
        // Whoever opens this screen can set OPEN_TYPE to 1 to land on the palace map at once. It
        // is reset first, so the next opening starts on the week as usual.
        if (GroupWarModel.OPEN_TYPE != 1)
            return;
        GroupWarModel.OPEN_TYPE = 0;
        // Day 3 + 3 = 6, the last evening.
        OpenEvening(preliminaries + palace);
    }

    /// <summary>Somebody else has signed the guild up.</summary>
    void OnUser()
    {
        if (mCanSign == GlobalModel.GetUser().fsign)
            return;
        // Remembered before asking, so that further user updates with the same state don't ask
        // again.
        mCanSign = GlobalModel.GetUser().fsign;
        Questions.AskAgain(Model.DoInitiliaze);
    }

    protected override void OnDestroyed() => AudioManager.GetInstance().PlayMusic("main_bg", true);

    public void OnClose() => ArmyGroupController.Close(Object);

    public void OnRegister() => Model.DoSign();

    public void OnRefresh() => Model.DoRefresh();

    public void OnAddition() => Model.DoGetAddition();

    public void OnSignList() => Model.DoGetSignList();

    public void OnDescription() => ExplainPopup.Show(rules);

    public void OnStore() => Cover<GroupWarStore>("GroupWarStore");

    T? Open<T>(string template) where T : Component => this.Host<T>(template, ModuleName.GroupWar);

    /// <param name="day">1 to 6. The last three share a map.</param>
    void OpenEvening(int day)
    {
        // Type and day are set right after the view is made, because it reads them when it starts.
        if (day > preliminaries)
            Cover<GroupWarFinal>("GroupWarFinal")?.type = day - preliminaries;
        else
            Cover<GroupWarPreliminary>("GroupWarPreliminary")?.day = day;
    }

    /// <summary>Opens what fills the screen.</summary>
    T? Cover<T>(string template) where T : Component
    {
        var view = Open<T>(template);
        view?.Object.Position = Vector2.Zero;
        return view;
    }

    void OnWeek(GroupWarValue week)
    {
        mGroupInfo.Text = $"军团出战人数：[00ff00]{week.join_num}\n玩家达到{week.nlv}级，且最近{week.nday}天\n内有上线才可为军团出战[-]";
        // Signing up takes both an open week and a guild that hasn't signed yet.
        var canSign = week.passhow == open && week.sign_flag != signed;
        // Signed comes first, so the button tells it even while the week is still open. A guild
        // that can't sign for another reason sees the usual text on a refused button.
        if (week.sign_flag == signed)
            mRegister.Refuse("已报名");
        else if (canSign)
            mRegister.Offer("报名");
        else
            mRegister.Refuse("报名");
        RedDot.Show(mRegister.Object, canSign);
        // A guild that has signed needs no status, as the button says it already.
        mRegisterStatus.Text = week.sign_flag == signed ? "" : week.passhow switch
        {
            over => "攻城战已结束",
            running => "[ff0000]攻城战进行中[-]",
            _ => "[00ff00]接受报名中[-]",
        };
        ShowTime(week);
        // Take guards against more rounds than there are buttons; buttons without a round stay as
        // they are.
        foreach (var (index, status) in week.round.Take(mEventButtons.Count).Index())
        {
            ShowEvening(mEventButtons[index], status, week.showinfo.flag == 1);
            // Status 2 replaces the weekday, and any other brings it back, which matters when a
            // new week begins on an open screen.
            LabelOf(mEventButtons[index]).Text = status == 2 ? "[c9c2b4]已\n结\n束[-]" : mWeekdays[index];
        }
    }

    static Label LabelOf(Button evening) => evening.Object.Find<Label>("Label")!;

    /// <summary>The screen asks anew when what it tells has come.</summary>
    void ShowTime(GroupWarValue week)
    {
        // The first case that fits wins. The end of the week comes before everything else, then
        // the time left to sign up, then a fight going on, and the next fight is what remains. A
        // sid outside the list leaves the event's name empty.
        var text = week.passhow == over || week.showinfo.cfight == 0 ? "本周攻城战已结束，下周一重新接受报名"
            : week.sign_flag == open ? "距离报名截至还剩余：{hours}"
            : week.showinfo.flag == 1 ? $"当前{events.ElementAtOrDefault(week.showinfo.sid)}正在进行中"
            : week.showinfo.flag == finished ? "本周攻城战已经结束"
            : "距离下一场比赛举行剩余：{hours}";
        // Besides asking for the week, the end of the time is told to observers of the model; an
        // open map listens for it and asks for its buildings.
        mStartTime.Begin(week.showinfo.ctime, text, () =>
        {
            Model.NotifyAnObserver(GroupWarEventType.TIME_FINISH);
            Questions.AskAgain(Model.DoInitiliaze);
        });
    }

    /// <param name="status">0 not open yet, 1 the present one, 2 over.</param>
    static void ShowEvening(Button evening, int status, bool isFought)
    {
        // Finished evenings can still be opened; those with status 0 can't.
        evening.Usable = status != 0;
        var now = evening.Object.Find<Sprite>("Now")!;
        now.Object.Active = status == 1;
        // The picture is set for every evening but seen on the present one: open while it is
        // fought, soon before that.
        now.Picture = isFought ? "status_open" : "status_soon";
    }

    void OnAddition(GroupWarAdditionValue bonus)
    {
        // Below 1 there is no ranking from last week. Places 1 to 4 get a message, and from place
        // 5 on the bonus is shown in its own window.
        if (bonus.order_num < 1)
            LabelAlert.Show("暂未产生上周排名，没有任何属性加成鼓励");
        else if (bonus.order_num <= bestPlaces)
            LabelAlert.Show("你的军团在上周攻城战中名列前茅，未能获得任何鼓励哦");
        else
            Open<GroupWarAddition>("GroupWarAddition")?.Data = bonus;
    }
}
