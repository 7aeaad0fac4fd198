/*
 * Sends the requests about copper places and turns each answer into an event of CopperTypeEvent,
 * by which the panels learn of it. A request and its answer share a number, bound once in the
 * constructor. Taking a place goes through BattleModel instead, and its outcome comes in as
 * message 2. CHANGED brings no data, so whoever hears it has to ask for what it needs. The region
 * and page answered last are kept, so that AskAgain can repeat that question.
 */
namespace Sixfold;

/// <summary>Places that make copper for whoever holds them: older than the orchard, and opened by scripts only.</summary>
[ForScripts]
public sealed class CopperModel : RemoteModel, INoticed
{
    /// <summary>
    /// Region 1, page 1 is what AskAgain asks for until a page has been answered.
    /// </summary>
    int mRegion = 1;
    int mPage = 1;

    public CopperModel() : base(30, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(1, OnGetCopper);
        Message<BattleFightValue>(2, OnOccupPeentoPos);
        Answer<ASObject>(3, reply =>
        {
            LabelAlert.Show(ObjectHelper.Get<ActionResult>(reply["actionResult"]).msg);
            NotifyAnObserver(CopperTypeEvent.FOUND, new ASObject { ["page_id"] = reply.Int("page_id"), ["region_id"] = reply.Int("region_id") });
        }, ActionResult.Type.LABEL);
        Answer<OpenPeentoMailValue>(4, reports => NotifyAnObserver(CopperTypeEvent.REPORTS, reports.mailinfo));
        Answer<ASObject>(5, reply => NotifyAnObserver(CopperTypeEvent.LOG, ObjectHelper.Get<List<CopperMsgVO>>(reply["mailinfo"])));
        Answer<ASObject>(6, _ => NotifyAnObserver(CopperTypeEvent.CHANGED, null));
        Answer<ASObject>(7, _ =>
        {
            LabelAlert.Show("成功延长占领时间8小时");
            NotifyAnObserver(CopperTypeEvent.CHANGED, null);
        });
    }

    /// <param name="args">"region_id" and "page_id".</param>
    public void DoGetCopperRequest(ASObject args) => Ask(1, args);

    /// <summary>Fights whoever holds the place.</summary>
    /// <param name="args">"region_id", "page_id" and "page_pos", as for the others.</param>
    public void DoOccupPeentoPosRequest(ASObject args) => ModelManager.GetModel<BattleModel>().StartBattle(ObjectHelper.Get<BattlePeentoValue>(args));

    /// <param name="args">A kind as "tree_id", and "region_id".</param>
    public void DoFindpeentoRequest(ASObject args) => Ask(3, args);

    /// <param name="args">"page", from 1.</param>
    public void DoOpenPeentoMailRequest(ASObject args) => Ask(4, args);

    public void DoOpenServerOccupRequest() => Ask(5);

    public void DoDropPeentoTreeRequest(ASObject args) => Send(6, args);

    public void DoOverPeentoTimeRequest(ASObject args) => Send(7, args);

    /// <summary>For the page that was looked at last.</summary>
    public void AskAgain() => Questions.AskAgain(() => DoGetCopperRequest(new ASObject { ["region_id"] = mRegion, ["page_id"] = mPage }));

    /// <summary>
    /// Region and page are taken from the request that belongs to this answer, so AskAgain repeats
    /// a page that did arrive, not one that is still awaited.
    /// </summary>
    void OnGetCopper(ASObject reply, ASObject request)
    {
        (mRegion, mPage) = (request.Int("region_id"), request.Int("page_id"));
        NotifyAnObserver(CopperTypeEvent.PAGE, new ASObject
        {
            ["UserInfo"] = ObjectHelper.Get<List<CopperUserInfoVO>>(reply["selfinfo"]),
            ["PageInfo"] = ObjectHelper.Get<List<CopperPageInfoVO>>(reply["pageinfo"]),
        });
    }

    void OnOccupPeentoPos(BattleFightValue fight)
    {
        // A fight that wasn't won, or an answer without a result, tells the observers nothing.
        if (fight.actionResult?.result == ActionResult.OK)
            NotifyAnObserver(CopperTypeEvent.CHANGED, null);
    }

    void INoticed.OnNotice(string type)
    {
        if (type == "new_peento")
            AskAgain();
    }
}
