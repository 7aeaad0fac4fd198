namespace Sixfold;

/// <summary>The hub of all timed events: which of them run, and which one is shown.</summary>
[ForScripts]
public sealed class MoreActivityModel : RemoteModel, INoticed
{
    const int Module = 24;
    const int ActiveEvents = 12;

    const int HasReward = 1;
    const int MonthCard = 18;

    /// <summary>In a request: the buttons and the page that is open stay.</summary>
    const string OnlyMarks = "marks";

    /// <summary>The event that the hub shows, which pages send with their requests; -1 before it has shown any.</summary>
    public int selectID = -1;

    /// <summary>The page that the hub opens on.</summary>
    public string? defaultModule;

    /// <summary>The event that the hub opens on, where several share a page; 0 for the first.</summary>
    public int defaultId;

    List<MoreActivityBtnValue> mActivitylist = [];

    /// <summary>Events that had something to claim when the server last said so.</summary>
    HashSet<int> mRewarding = [];
    bool mIsKnown;

    public MoreActivityModel() : base(Module, ActionResult.Type.ALERT)
    {
        InitModel();
        Answer<ASObject>(ActiveEvents, OnActiveEvents);
    }

    /// <summary>Opens the hub on one event, or tells the player when that opens.</summary>
    public static bool Open(string module, int id = 0)
    {
        if (!ModuleGate.IsOpen(module))
            return false;
        var model = ModelManager.GetModel<MoreActivityModel>();
        (model.defaultModule, model.defaultId) = (module, id);
        return ModuleGate.Open(ModuleName.MoreActivity);
    }

    [Waits(ModuleName.MonthCard)]
    static bool IsCardWaiting() => ModelManager.GetModel<GlobalModel>().ActivityCollect.Exists(static active => active is { id: MonthCard, active: HasReward });

    /// <summary>Other events run, and the card's gold waits again.</summary>
    [Hears]
    static void OnDay(DayBegan day) => Questions.AskAgain(static () => ModelManager.GetModel<MoreActivityModel>().DoAwesomeActivityActive(new ASObject()));

    /// <summary>Whether something can be claimed in a stage's events, as the server has last said.</summary>
    internal static bool IsWaiting(string stage) => ModelManager.GetModel<GlobalModel>().ActivityCollect.Exists(active => active.active == HasReward && IsOn(stage, active));

    /// <summary>The sprite of an event in another dress.</summary>
    public static string BtnValueName(int ctype) => $"{ctype}_Icon";

    /// <summary>Fresh buttons, none of them chosen or marked.</summary>
    public void InitModel() => mActivitylist = EventButtons.Make();

    /// <param name="args">"show" names the stage whose events are wanted; the hub's own has no name.</param>
    public void DoAwesomeActivityActive(ASObject args) => Ask(ActiveEvents, args);

    /// <summary>Asks where something waits by now. The player doesn't wait for it.</summary>
    public void DoMark(string stage) =>
        Questions.AskAgain(() => DoAwesomeActivityActive(new ASObject { ["show"] = stage, [OnlyMarks] = 1 }));

    /// <summary>The button of an event, whether it runs or not.</summary>
    /// <param name="realid">0 for the first event with that page.</param>
    public MoreActivityBtnValue? GetActivityData(string module, int realid) =>
        mActivitylist.Find(button => button.moduleName == module && (realid < 1 || button.id == realid));

    void INoticed.OnNotice(string type)
    {
        if (type == "awesome_activity")
            ModelManager.GetModel<CityModel>().UpdateVisible(ModuleName.MoreActivity, true);
    }

    void OnActiveEvents(ASObject reply, ASObject request)
    {
        var running = ObjectHelper.Get<List<MoreActivityActiveValue>>(reply["active"]);
        ModelManager.GetModel<GlobalModel>().ActivityCollect = running;
        // At the login only the list itself is asked for.
        if (request.GetValueOrDefault("show") is not string stage)
            return;
        var shown = running.FindAll(active => IsOn(stage, active));
        var city = ModelManager.GetModel<CityModel>();
        city.UpdateFlag(stage.Length == 0 ? ModuleName.MoreActivity : ModuleName.HeroShowActivity, IsWaiting(stage), 0);
        if (request.ContainsKey(OnlyMarks))
            MarkAgain(shown);
        else
            Fill(shown);
        mRewarding = [.. shown.Where(static active => active.active == HasReward).Select(static active => active.id)];
    }

    void Fill(List<MoreActivityActiveValue> shown)
    {
        var buttons = new ListCollection();
        foreach (var active in shown)
            foreach (var button in mActivitylist.FindAll(button => button.id == active.id))
            {
                Mark(button, active);
                if (active.active != 0)
                    buttons.Add(button);
            }

        mIsKnown = true;
        NotifyAnObserver(MoreActivityEventType.INIT_MORE_ACTIVITY_SUCC, buttons);
    }

    /// <summary>What was claimed waits no longer. What still waits lights up, also where a tap has put it out.</summary>
    void MarkAgain(List<MoreActivityActiveValue> shown)
    {
        foreach (var active in shown)
        {
            var status = active.active == HasReward ? 1 : 0;
            if (mActivitylist.Find(button => button.id == active.id) is not { } button || button.status == status)
                continue;
            // What is new to the player stays lit until he looks at it.
            if (status == 0 && active.id != selectID && !mRewarding.Contains(active.id))
                continue;
            button.status = status;
            NotifyAnObserver(MoreActivityEventType.MARKED, button);
        }
    }

    static bool IsOn(string stage, MoreActivityActiveValue active) =>
        XmlModel.GetAll<XmlHuodongHeroShow>().Exists(row => row.huodongid == active.seri && row.realid == active.id && (row.show ?? "") == stage);

    void Mark(MoreActivityBtnValue button, MoreActivityActiveValue active)
    {
        if (!mIsKnown)
            button.status = 1;
        if (XmlModel.Get<XmlRedpoint>(active.id) is { login_red: 0 })
            button.status = active.active;
        if (active.active == HasReward)
            button.status = 1;
        if (active.ctype > 0)
            button.activityIcon = BtnValueName(active.ctype);
    }
}
