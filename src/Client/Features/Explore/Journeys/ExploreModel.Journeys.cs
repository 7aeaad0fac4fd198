/*
 * Sends the requests about long journeys and keeps the answers in Area, Total and Reports.
 * HearOfJourneys registers a handler for each request number, and the handlers change the state
 * before they notify observers, who can then read it from the model. Between answers Tick counts
 * the journey down by itself and asks for the state again when an event or the end is due.
 */
namespace Sixfold;

// Long journeys through an area.
public sealed partial class ExploreModel
{
    public ExploreAreaValue Area { get; private set; } = new();

    public ExploreTotalValue Total { get; private set; } = new();

    public List<ExploreReportValue> Reports { get; private set; } = [];

    public List<ExploreNodeValue> Nodes => Area.arealist;

    public List<ExploreAdvValue> Advs => Area.adventurelist;

    public ExploreNodeValue? GetNodeByID(int id) => Nodes.Find(node => node.area_id == id);

    /// <summary>
    /// An unknown idx removes nothing, but the count is still taken from the list.
    /// </summary>
    public void RemoveAdv(int idx)
    {
        if (Advs.Find(adventure => adventure.idx == idx) is { } adventure)
            Advs.Remove(adventure);
        Area.adv_cout = Advs.Count;
    }

    public void DoInitialize() => Ask(1, of: travels);

    /// <summary>How strong the team is now.</summary>
    public void DoRefresh() => Ask(3, of: travels);

    /// <param name="time">Key of <see cref="XmlExploreCost"/>.</param>
    public void DoStartExplore(int areaID, int time) => Send(2, new ASObject { ["area_id"] = areaID, ["cost_id"] = time }, travels);

    /// <param name="answer">1 or 2.</param>
    public void DoMeeting(int idx, int answer) => Send(5, new ASObject { ["idx"] = idx, ["answer_id"] = answer }, travels);

    public void DoInitTotal() => Ask(6, of: travels);

    public void DoInitReport() => Ask(7, of: travels);

    public void DoFinish() => Send(8, of: travels);

    /// <summary>Lets scripts hear each second of a journey. Those who have begun it twice count twice as fast.</summary>
    public void Start() => UpdateManager.GetInstance().AddTimerHandler(Tick, 1, -1);

    public void Clear() => UpdateManager.GetInstance().RemoveTimerHandler(Tick);

    void Tick()
    {
        // At 0 there is no journey to count, so the timer may keep running without effect.
        if (Area.ctime == 0)
            return;
        Area.ctime--;
        Area.nexttime--;
        NotifyAnObserver(ExploreEventType.TIMER);
        // With ctime 10 and nexttime 3, the third tick leaves 7 and 0 and asks. Nothing here sets
        // nexttime back, so later ticks come here again until an answer replaces Area.
        if (Area.nexttime < 1 || Area.ctime < 1)
            Questions.AskAgain(DoInitialize);
    }

    void HearOfJourneys()
    {
        Answer<ExploreAreaValue>(1, area => Take(area, ExploreEventType.INIT_SUCCEED), of: travels);
        Answer<ExploreAreaValue>(2, area => Take(area, ExploreEventType.EXPLORE_SUCCEED), of: travels);
        Answer<ASObject>(3, reply =>
        {
            // Changes the power in the present Area and leaves its events and times as they are.
            Area.battle_num = reply.Int("battle_num");
            LabelAlert.Show(ObjectHelper.Get<ActionResult>(reply["actionResult"]).msg);
            NotifyAnObserver(ExploreEventType.REFRESH_SUCCEED);
        }, of: travels);
        Answer<ASObject>(5, OnMeeting, of: travels);
        Answer<ExploreTotalValue>(6, total =>
        {
            Total = total;
            NotifyAnObserver(ExploreEventType.INIT_TOTAL_SUCCEED);
        }, of: travels);
        Answer<ASObject>(7, reply =>
        {
            Reports = ObjectHelper.Get<List<ExploreReportValue>>(reply["battlelist"]);
            NotifyAnObserver(ExploreEventType.INIT_REPORT_SUCCEED);
        }, of: travels);
        Answer<ASObject>(8, OnFinished, of: travels);
    }

    /// <summary>
    /// Area is replaced and its count set before observers hear of it. The count comes from the
    /// list and overrides whatever adv_cout the answer carried.
    /// </summary>
    void Take(ExploreAreaValue area, string happened)
    {
        Area = area;
        Area.adv_cout = area.adventurelist.Count;
        NotifyAnObserver(happened, area);
    }

    void OnMeeting(ASObject reply, ASObject request)
    {
        // Which adventure was decided is read from the request; the reply is read for the reward.
        RemoveAdv(request.Int("idx"));
        NotifyAnObserver(ExploreEventType.MEETING_SUCCEED, ObjectHelper.Get<List<ResourceValue>>(reply["reward"]));
    }

    /// <summary>
    /// Resets just these three fields, so the list of areas stays usable, and ctime 0 also silences
    /// Tick.
    /// </summary>
    void OnFinished(ASObject reply)
    {
        (Area.dstatus, Area.area_id, Area.ctime) = (0, 0, 0);
        NotifyAnObserver(ExploreEventType.FINISH_SUCCEED);
    }
}
