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
    const int preliminaries = 3;
    const int palace = 3;

    /// <summary>Those that did best need no encouragement.</summary>
    const int bestPlaces = 4;

    const string rules = """
        [000000]1、攻城战是军团之间的战争，以一周为一轮，本城与邻城的军团都会参加。

        2、一周共有六个比赛日：周一至周三预选赛，周四城市争夺战，周五附属争夺战，周六皇城争夺战。周日休息。

        3、每周一的00：00至18：00可以报名，由团长或副团长进行。

        4、每天的比赛20：00开始。已报名的军团里，达到60级的成员自动参战，系统会为大家安排实力相近的对手。

        5、每天22：00结算并发放奖励，即使胜负早已分出。

        6、每天18：00确定当晚的出战名单和阵容。之后换了阵容，请在20：00前点“刷新阵容”。

        7、各比赛日的玩法：

        ◆预选赛——所有选手逐一抽签对战。胜者个人与军团各积3分，带着伤等下一次抽签；负者当晚出局。直到场上只剩同一军团的人。三天后积分最高的16支军团进入城市争夺战，积分相同时，先达到的在前。

        ◆城市争夺战——16支军团分到4座城市，两两对阵。双方逐一派人出战，胜者积5分，不回血，留在场上，直到一方没有人了。每座城市最后的胜者就是城主，并进入周六的皇城争夺战。

        ◆附属争夺战——每座城市有一处据点。没有当上城主的军团，周五18：00前可以选一处报名。玩法和预选赛一样，胜者积1分。据点的领主会派出最强的5位成员，周六去帮那座城市的城主。

        ◆皇城争夺战——4位城主两两对阵，胜者积8分。最后的胜者占领皇城，成为本周的总冠军。

        8、城市、据点和皇城，每晚24：00都会给占领军团的每位成员送去供奉。

        9、皇城易主之后举办庆功宴，到周一00：00为止。加入了军团的玩家每天都可以赴宴一次。

        10、周六22：00，个人总积分前30名，和军团总积分前10名的全体成员，会得到排名奖励。

        11、所有奖励都随信送到。

        12、已报名的军团，在这一周的攻城战结束前不能解散。
        """;

    static readonly string[] events = ["", "预选赛", "预选赛", "预选赛", "城市争夺战", "附属争夺战", "皇城争夺战"];
    static readonly string[] evenings = ["Preliminary1", "Preliminary2", "Preliminary3", "Final1", "Final2", "Final3"];

    [Child("Center")] SceneObject mCenter;
    [Child("Bottom/StartTime")] Countdown mStartTime;
    [Child("Bottom/GroupInfo")] Label mGroupInfo;
    [Child("Bottom/Register")] Button mRegister;
    [Child("Bottom/RegisterStatus")] Label mRegisterStatus;

    List<Button> mEventButtons;
    List<string> mWeekdays;
    int mCanSign = GlobalModel.GetUser().fsign;

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    protected override void OnStart()
    {
        mEventButtons = [.. evenings.Select(name => mCenter.Find<Button>(name)!)];
        mWeekdays = mEventButtons.ConvertAll(static button => LabelOf(button).Text);
        foreach (var (index, button) in mEventButtons.Index())
            button.Clicked.Add(() => OpenEvening(index + 1));
        this.Observe(Model, GroupWarEventType.INIT_SUCCEED, week => OnWeek((GroupWarValue)week!));
        this.Observe(Model, GroupWarEventType.SIGN_SUCCEED, _ => Model.DoInitiliaze());
        this.Observe(Model, GroupWarEventType.GET_SIGN_LIST_SUCCEED, guilds => Open<GroupWarSignList>("GroupWarSignList")?.Data = new ListCollection((List<GroupWarSignValue>)guilds!));
        this.Observe(Model, GroupWarEventType.GET_ADDITION_SUCCEED, bonus => OnAddition((GroupWarAdditionValue)bonus!));
        this.KeepAsking(Model.DoInitiliaze);
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => OnUser());
        AudioManager.GetInstance().PlayMusic("dungeon_bg3", true);
        if (GroupWarModel.OPEN_TYPE != 1)
            return;
        GroupWarModel.OPEN_TYPE = 0;
        OpenEvening(preliminaries + palace);
    }

    /// <summary>Somebody else has signed the guild up.</summary>
    void OnUser()
    {
        if (mCanSign == GlobalModel.GetUser().fsign)
            return;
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
        mGroupInfo.Text = $"军团出战人数：[00ff00]{week.join_num}[-]\n达到{week.nlv}级，且最近{week.nday}天\n上过线的成员自动参战";
        var canSign = week.passhow == open && week.sign_flag != signed;
        if (week.sign_flag == signed)
            mRegister.Refuse("已报名");
        else if (canSign)
            mRegister.Offer("报名");
        else
            mRegister.Refuse("报名");
        RedDot.Show(mRegister.Object, canSign);
        mRegisterStatus.Text = week.passhow switch
        {
            over => "攻城战已结束",
            running => week.sign_flag == signed ? "[ff0000]攻城战进行中[-]" : "本周没有报名",
            _ => week.sign_flag == signed ? "今晚20点开战" : "[00ff00]接受报名中[-]",
        };
        ShowTime(week);
        foreach (var (index, status) in week.round.Take(mEventButtons.Count).Index())
        {
            ShowEvening(mEventButtons[index], status, week.showinfo.flag == 1);
            LabelOf(mEventButtons[index]).Text = status == 2 ? "[c9c2b4]已\n结\n束[-]" : mWeekdays[index];
        }
    }

    static Label LabelOf(Button evening) => evening.Object.Find<Label>("Label")!;

    /// <summary>The screen asks anew when what it tells has come.</summary>
    void ShowTime(GroupWarValue week)
    {
        var text = week.passhow == over || week.showinfo.cfight == 0 ? "本周攻城战已结束，下周一重新接受报名"
            : week.sign_flag == open ? "距离报名截止还剩  {0}"
            : week.showinfo.flag == 1 ? $"{events.ElementAtOrDefault(week.showinfo.sid)}正在进行中"
            : $"距离{events.ElementAtOrDefault(week.showinfo.sid)}开始还剩  {{0}}";
        mStartTime.Begin(week.showinfo.ctime, text, () =>
        {
            Model.NotifyAnObserver(GroupWarEventType.TIME_FINISH);
            Questions.AskAgain(Model.DoInitiliaze);
        });
    }

    /// <param name="status">0 not open yet, 1 the present one, 2 over.</param>
    static void ShowEvening(Button evening, int status, bool isFought)
    {
        evening.Usable = status != 0;
        var now = evening.Object.Find<Sprite>("Now")!;
        now.Object.Active = status == 1;
        now.Picture = isFought ? "status_open" : "status_soon";
    }

    void OnAddition(GroupWarAdditionValue bonus)
    {
        if (bonus.order_num < 1)
            LabelAlert.Show("暂未产生上周排名，没有任何属性加成鼓励");
        else if (bonus.order_num <= bestPlaces)
            LabelAlert.Show("你的军团在上周攻城战中名列前茅，未能获得任何鼓励哦");
        else
            Open<GroupWarAddition>("GroupWarAddition")?.Data = bonus;
    }
}
