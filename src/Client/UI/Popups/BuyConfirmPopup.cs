namespace Sixfold;

/// <summary>Asks whether to pay for something. Only the confirm button hands the caller's record back.</summary>
[OnTemplate("Controls/BuyConfirmPopup")]
public sealed class BuyConfirmPopup : SinglePopup<BuyConfirmPopup>
{
    [Child("Description")] Label mLblDesc;
    [Child("Description")] UIAddSpriteAtLabel mAddSprite;
    [Child("Confirm")] Button mBtnConfirm;
    [Child("Cancel")] Button mBtnCancel;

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
        if (OpenOne() is not { } popup)
            return;
        popup.mCloseHandler = closeHandler;
        popup.mDesc = desc;
        popup.mData = data;
        popup.InvalidNow();
    }

    /// <summary>The handler comes last, since it may ask the next question.</summary>
    public void OnClickConfirm()
    {
        Close();
        mCloseHandler?.Invoke(mData);
    }

    public void OnClickCancel() => Close();

    protected override void OnStart()
    {
        mBtnConfirm.Text = "确定";
        mBtnCancel.Text = "取消";
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        mLblDesc.Text = mDesc;
        mAddSprite.Refresh();
    }
}
