/*
 * Opens the cup game for scripts, asks the model for the prizes, hands them to the canvas and
 * turns a touched cup into a request for the pick. A won prize is shown in a popup, and closing
 * that popup closes the game. mPrizes keeps the last known prizes until a win is shown, so that a
 * win can also be found by comparing two answers.
 */
namespace Sixfold;

/// <summary>Under which cup is the prize? One pick a day.</summary>
[ForScripts]
[OnTemplate("CupPlay/CupPlayModule")]
public sealed class CupPlayController : Controller
{
    const int rewardDepth = 779;

    [Child("Background/Canvas")] CupPlayCanvas mCupCanvas;

    ICupPlayModel mModel;
    EventHandler? mCloseHandler;

    /// <summary>As they lay before the pick.</summary>
    CupPlayInfoVO? mPrizes;

    [NotForScripts]
    public static bool IsOpen => PopupManager.Root?.Find("CupPlayModule(Clone)") is not null;

    public EventHandler? CloseHandler
    {
        set => mCloseHandler = value;
    }

    public static void Show(EventHandler? closeHandler = null)
    {
        if (AssetManager.Instace.LoadAtModule("CupPlayModule", "CupPlay")?.Make().Get<CupPlayController>() is not { } game)
            return;
        game.CloseHandler = closeHandler;
        game.Open();
    }

    public void Open() => PopupManager.AddScreen(Object);

    public void Close()
    {
        mCloseHandler?.Invoke(null);
        AudioManager.GetInstance().PlayMusicBack();
        PopupManager.RemovePopup(Object);
    }

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<CupPlayModel>();
        mModel = model;
        this.Observe(model, CupPlayEventType.OPEN_CUP_INFO_RESULT, prizes => OnPrizes((CupPlayInfoVO)prizes!));
        this.Observe(model, CupPlayEventType.GET_CUP_REWARD_RESULT, won => OnWon((ResourceValue)won!));
        // After a lost answer the prizes are asked for again, and OnPrizes finds out whether the
        // pick went through.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => Questions.AskAgain(mModel.DoOpenCupInfoRequest));
        mCupCanvas.onTrigger = (type, _) =>
        {
            if (type == CupPlayEventType.ON_CLICK_ITEM)
                mModel.DoGetCupRewardRequest();
        };
        mModel.DoOpenCupInfoRequest();
    }

    /// <summary>One that is missing now was won by a pick whose answer was lost.</summary>
    void OnPrizes(CupPlayInfoVO prizes)
    {
        // Pairs old and new prizes by place, so both answers must list them in the same order. A
        // get that rose from 0 to 1 is the win; on the first answer mPrizes is null and nothing is
        // found.
        var won = mPrizes?.reward.Zip(prizes.reward).FirstOrDefault(static prize => prize.First.get < prize.Second.get).Second;
        mCupCanvas.Data = mPrizes = prizes;
        if (won is not null)
            OnWon(won.Prize);
    }

    void OnWon(ResourceValue prize)
    {
        // Forgotten so that a later answer can't show the same win twice.
        mPrizes = null;
        RewardPopup.Show([prize], _ => Close(), depth: rewardDepth);
    }
}
