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
        this.Observe(model, CupPlayEventType.OPEN_CUP_INFO_RESULT, prizes => mCupCanvas.Data = prizes);
        this.Observe(model, CupPlayEventType.GET_CUP_REWARD_RESULT, won => RewardPopup.Show([(ResourceValue)won!], _ => Close(), "", rewardDepth, 0, "确 定"));
        mCupCanvas.onTrigger = (type, _) =>
        {
            if (type == CupPlayEventType.ON_CLICK_ITEM)
                mModel.DoGetCupRewardRequest();
        };
        mModel.DoOpenCupInfoRequest();
    }
}
