namespace Sixfold;

/// <summary>Asks whether to pay for something. Only the confirm button hands the caller's record back.</summary>
[OnTemplate("Controls/BuyConfirmPopup")]
public sealed class BuyConfirmPopup : UIAutoCommitBehaviour
{
    static BuyConfirmPopup? mInstance;

    [Child("Description")] Label? mLblDesc;
    [Child("Description")] UIAddSpriteAtLabel? mAddSprite;
    [Child("Confirm")] Button? mBtnConfirm;
    [Child("Cancel")] Button? mBtnCancel;
    [Child("Close")] Button? mBtnClose;

    object? mData;
    string mDesc = "";
    EventHandler? mCloseHandler;

    public EventHandler? CloseHandler
    {
        set => mCloseHandler = value;
    }

    /// <summary>Codes such as {daoju_05} in the text become pictures.</summary>
    public static void Show(object? data, string desc = "", EventHandler? closeHandler = null)
    {
        if (mInstance == null)
        {
            if (AssetManager.Instace.LoadAtControls("BuyConfirmPopup")?.Make() is not { } made)
                return;
            mInstance = made.Get<BuyConfirmPopup>()!;
            mInstance.Open();
        }

        mInstance!.mCloseHandler = closeHandler;
        mInstance.mDesc = desc;
        mInstance.mData = data;
        mInstance.InvalidNow();
    }

    public void Open() => PopupManager.AddPopup(Object, true, true);

    /// <summary>The handler comes last, since it may ask the next question.</summary>
    public void OnClickConfirm()
    {
        var (confirmed, data) = (mCloseHandler, mData);
        AudioManager.PlayButtonSound();
        Close();
        confirmed?.Invoke(data);
    }

    public void OnClickCancel()
    {
        AudioManager.PlayButtonSound();
        Close();
    }

    public void Close()
    {
        mData = null;
        mCloseHandler = null;
        mInstance = null;
        PopupManager.RemovePopup(Object);
    }

    protected override void OnStart()
    {
        mBtnConfirm?.Text = "确定";
        mBtnCancel?.Text = "取消";
        mBtnConfirm?.Clicked.Add(_ => OnClickConfirm());
        mBtnCancel?.Clicked.Add(_ => OnClickCancel());
        mBtnClose?.Clicked.Add(_ => OnClickCancel());
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        mLblDesc?.Text = mDesc;
        mAddSprite?.Refresh();
    }
}
