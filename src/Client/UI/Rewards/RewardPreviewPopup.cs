using System.Collections;

namespace Sixfold;

/// <summary>Shows what can be won, with a button that may claim it.</summary>
[ForScripts]
[OnTemplate("RechargeRelax/RewardPreviewPopup")]
public sealed class RewardPreviewPopup : UIAutoCommitBehaviour
{
    static RewardPreviewPopup? mInstance;

    [Child("Popup/Background/Close")] Button? mClose;
    [Child("Popup/Background/Title/TitleLabel")] Label? mTitleLabel;
    [Child("Popup/Confirm")] Button? mConfirm;
    [Child("Popup/RewardInfo/RewardPanel/ListContent")] UIListContent? mItemGrid;
    [Child("Popup/InfoLabel")] Label? mInfoLabel;
    [Child("Popup/NumTips")] SceneObject? mNumTips;
    [Child("Popup/NumTips/NumLabel")] Label? mNumLabel;

    public IList? Data { get; set; }

    public string titleStr = "";
    public string infoStr = "";
    public string numStr = "";
    public string btnStr = "";

    /// <summary>0 to confirm, 1 to claim; otherwise the number stands in the button's place.</summary>
    public int btnColor;

    /// <summary>Whether the button can be pressed.</summary>
    public bool btnType = true;
    public EventHandler? handler;

    public static void Show(List<ResourceValue>? data, string title = "", string info = "", string numStr = "", EventHandler? handler = null, int btnColor = 0, bool btnType = true, string btnStr = "")
    {
        if (data is not null)
            Show(RewardCells.ByKind(data), title, info, numStr, handler, btnColor, btnType, btnStr);
    }

    public static void Show(IList? data, string title = "", string info = "", string numStr = "", EventHandler? handler = null, int btnColor = 0, bool btnType = true, string btnStr = "")
    {
        if (mInstance == null)
        {
            if (AssetManager.Instace.LoadAtModule("RewardPreviewPopup", "RechargeRelax")?.Make() is not { } made)
                return;
            mInstance = made.Get<RewardPreviewPopup>()!;
            mInstance.Open();
        }

        var popup = mInstance!;
        popup.Data = data;
        popup.titleStr = title;
        popup.infoStr = info;
        popup.numStr = numStr;
        popup.handler = handler;
        popup.btnColor = btnColor;
        popup.btnType = btnType;
        popup.btnStr = btnStr;
        popup.InvalidNow();
    }

    public static void Hide() => mInstance.Live()?.Close();

    public void Open() => PopupManager.AddPopup(Object, true, true);

    public void Close()
    {
        Data = null;
        handler = null;
        mInstance = null;
        PopupManager.RemovePopup(Object);
    }

    /// <summary>The handler comes last, since it may open the next one.</summary>
    public void OnConfirm()
    {
        var (claimed, rewards) = (handler, Data);
        AudioManager.PlayButtonSound();
        Close();
        claimed?.Invoke(rewards);
    }

    public void OnClose()
    {
        AudioManager.PlayButtonSound();
        Close();
    }

    public void OnShowItem(string type, object? data)
    {
        if (type == UIGoodsItemRenderer.ITEM_CLICK)
            UIGoodsItemRenderer.ShowItem(data);
    }

    protected override void OnStart()
    {
        mItemGrid?.ItemRenderer = AssetManager.Instace.LoadAtControls("GoodsItemRenderer");
        mItemGrid?.eventHandler = OnShowItem;
        mClose?.Clicked.Add(_ => OnClose());
        mConfirm?.Clicked.Add(_ => OnConfirm());
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is null)
            return;
        mItemGrid?.DataProvider = new ListCollection(Data);
        Write(mTitleLabel, titleStr);
        Write(mInfoLabel, infoStr);
        if (numStr.Length > 0)
            mNumLabel?.Text += numStr;
        var hasButton = btnColor is 0 or 1;
        mNumTips?.Active = !hasButton;
        mConfirm?.Object.Active = hasButton;
        mConfirm?.Usable = btnType;
        mConfirm?.Text = btnStr.Length > 0 ? btnStr : btnColor == 1 ? "领取" : "确定";
    }

    static void Write(Label? label, string text)
    {
        if (text.Length > 0)
            label?.Text = text;
    }
}
