/*
 * Links the panels of the red diamond screen with the model: OnStart ties events of the model to
 * panels, and the panels' wishes to requests. The info answer leads the rest, since it brings
 * is_cross and stat, and OnInfo decides by it whether a running dig is taken up or left. A round
 * goes from the start panel to the mines, from a picked mine to mGetCanvas, and back through
 * CloseDig. Whether a dig is running is read from User.diamond, which the model and
 * DiamondBattleBattleCanvas use as well.
 */
namespace Sixfold;

/// <summary>The mine of red diamonds: what its panels want is asked of the server, and what the server says is handed to them.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleModule")]
public sealed class DiamondBattleController : Controller
{
    const float flash = 1;

    [Child("Background")] DiamondBattleStartCanvas mStartCanvas;
    [Child("Background/RankCanvas")] DiamondBattleTopRankCanvas mRankTopCanvas;
    [Child("Background/DescCanvas")] DiamondBattleDescCanvas mDescCanvas;
    [Child("BattleCanvas")] DiamondBattleBattleCanvas mBattleCanvas;
    [Child("DiamondGetCanvas")] DiamondBattleGetCanvas mGetCanvas;
    [Child("Head/Black")] Sprite mBlack;
    [Child("RankPanle")] DiamondBattleRankCanvas mRankCanvas;
    [Child("Explain")] DiamondBattleExplain mExplain;
    [Child("DriveCanvas")] DiamondBattleDriveCanvas mDriveCanvas;
    [Child("RewardPopup")] DiamondBattleRewardPopup mRewardPopup;

    readonly IDiamondBattleModel mModel = ModelManager.GetModel<DiamondBattleModel>();
    /// <summary>
    /// Taken from the last info answer and 0 until then; requests carry it.
    /// </summary>
    int mCross;
    int mStart;

    static UserValue User => GlobalModel.GetUser();

    protected override void OnStart()
    {
        this.Observe(mModel, DiamondBattleEventType.GET_DIAMONDBATTLEINFO_RESULT, info => OnInfo((DiamondBattleInfoValue)info!));
        // One ranking fills both the list in the background and the panel of its own.
        this.Observe(mModel, DiamondBattleEventType.OPEN_RANK_RESULT, ranking => mRankTopCanvas.Data = mRankCanvas.Data = ranking);
        this.Observe(mModel, DiamondBattleEventType.OPEN_MINING_INFO_RESULT, news => OnNews((DiamondBattleMsgVO)news!));
        this.Observe(mModel, DiamondBattleEventType.SEND_DIAMOND_RESULT, mines => mBattleCanvas.Data = mines);
        this.Observe(mModel, DiamondBattleEventType.REFUSED, _ => CloseDig());
        this.Observe(mModel, DiamondBattleEventType.FIGHT_RESLUT, end => OnDigEnd((ASObject)end!));
        this.Observe(mModel, DiamondBattleEventType.DRIVER_REWARD_RESULT, _ => mDriveCanvas.Object.Active = false);
        this.Observe(mModel, DiamondBattleEventType.CURRENT_REWARD_RESULT, gains => Open(mRewardPopup, gains));
        mStartCanvas.onTrigger = OnStartPanel;
        mBattleCanvas.onTrigger = (_, mine) => Open(mGetCanvas, mine);
        mGetCanvas.onTrigger = OnDig;
        mDriveCanvas.onTrigger = (_, _) => mModel.DoDriverRewardRequest();
        mRewardPopup.onTrigger = (_, _) => mRewardPopup.Object.Active = false;
        this.KeepAsking(mModel.DoGetDiamondBattleInfoRequest, isDaily: true);
        // Not at once, because Arguments needs the mCross of the first info answer; OnInfo asks
        // for the evening itself as soon as that is set.
        this.KeepAsking(AskForEvening, atOnce: false);
    }

    public void OnExplain() => mStartCanvas.OnExplain();

    public void OnClose()
    {
        mGetCanvas.Report();
        ModuleManager.Back(Object, ModuleName.Activity);
    }

    static void Open(UIScriptBehaviour panel, object? data)
    {
        panel.Object.Active = true;
        panel.Data = data;
    }

    /// <summary>
    /// A new object for each call, so that OnDig can add "pos" without changing what another
    /// request sends. The server's number is 0 when there are no login parameters.
    /// </summary>
    ASObject Arguments() => new() { ["is_cross"] = mCross, ["server_id"] = ModelManager.GetModel<LoginModel>().Parameter?.server_id ?? 0 };

    void OnStartPanel(string type, object? data)
    {
        switch (type)
        {
            case DiamondBattleStartCanvas.Start:
                // Without data the canvas shows no mines; they follow with SEND_DIAMOND_RESULT.
                Open(mBattleCanvas, null);
                mModel.DoSendDiamondRequest(new ASObject { ["is_cross"] = mCross });
                break;
            case DiamondBattleStartCanvas.Rank:
                mRankCanvas.Object.Active = true;
                mModel.DoOpenRankRequest(Arguments());
                break;
            case DiamondBattleStartCanvas.Explain:
                mExplain.Object.Active = true;
                break;
            case DiamondBattleStartCanvas.Shop:
                ModuleManager.Show(ModuleName.DiamondBattleStore);
                break;
            case DiamondBattleStartCanvas.Gains:
                mModel.DoCurrentRewardRequest();
                break;
            case DiamondBattleStartCanvas.TimeClean:
                mModel.DoGetDiamondBattleInfoRequest();
                break;
        }
    }

    /// <summary>
    /// Over closes the dig; any other wish from mGetCanvas asks the server for the mine that comes
    /// with it.
    /// </summary>
    void OnDig(string type, object? mine)
    {
        if (type == DiamondBattleGetCanvas.Over)
        {
            CloseDig();
            return;
        }

        var arguments = Arguments();
        arguments["pos"] = ((DiamondBattleMineVal)mine!).pos;
        mModel.DoMatchBattleRequest(arguments);
    }

    /// <summary>Back to where the next one begins.</summary>
    void CloseDig()
    {
        LeaveMine();
        // Must be empty before the next info is handled: the model keeps the old dig when an
        // answer names none, and OnInfo would then take up the finished one again.
        User.diamond = null;
        mModel.DoGetDiamondBattleInfoRequest();
    }

    void LeaveMine()
    {
        mBattleCanvas.Object.Active = mGetCanvas.Object.Active = false;
        mStartCanvas.OnSetActive(true);
    }

    void OnInfo(DiamondBattleInfoValue info)
    {
        (mCross, mStart) = (info.is_cross, info.stat);
        var isDigging = User.diamond is { ctime: > 0 };
        // The scene is set up only if mGetCanvas isn't waiting yet, so a repeated info answer
        // doesn't start a running dig over.
        if (isDigging && !mGetCanvas.IsWaiting)
            TakeUp(User.diamond!.mine_id);
        else if (!isDigging && mGetCanvas.IsWaiting)
            // It has ended while nobody could say so. What it has brought lies in a letter.
            LeaveMine();
        mStartCanvas.Data = info;
        AskForEvening();
        mDriveCanvas.Object.Active = false;
        // Hidden first, then shown again only if a present is still open (driver is 1), somebody
        // is listed to give it, and no dig is in the way.
        if (!isDigging && info is { driver: 1, driver_list.Count: > 0 })
            Open(mDriveCanvas, info);
    }

    /// <summary>Who has dug most, and what has happened.</summary>
    void AskForEvening()
    {
        mModel.DoOpenRankRequest(Arguments());
        mModel.DoOpenMiningInfoRequest(Arguments());
    }

    void TakeUp(int dig)
    {
        mStartCanvas.OnSetActive(false);
        // The mine's id is enough here: with a dig in User.diamond, the canvas builds its single
        // mine from that, ignores the offer, and raises the event that opens mGetCanvas.
        Open(mBattleCanvas, new DiamondBattleSendVO { mine_id = dig });
    }

    void OnNews(DiamondBattleMsgVO news)
    {
        // The news takes its stat from the last info, because mDescCanvas shows its ground only
        // for 1.
        news.stat = mStart;
        mDescCanvas.Data = news;
    }

    void OnDigEnd(ASObject end)
    {
        mGetCanvas.OnStopTime(end);
        // A dig that went through needs no more than the stopped clock; any other end means an
        // opponent, told with a line and a black picture that fades out.
        if (end.Int("win") == DiamondBattleEndValue.DugOut)
            return;
        LabelAlert.Show("遭遇对手");
        Fade.Begin(mBlack.Object, flash, 0, from: 1);
    }
}
