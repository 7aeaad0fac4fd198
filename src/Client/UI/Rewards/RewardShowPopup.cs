using System.Collections;

namespace Sixfold;

/// <summary>Says what was received, silver apart from the rest.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/RewardShowPopup")]
public sealed class RewardShowPopup : UIAutoCommitBehaviour
{
    static RewardShowPopup? mInstance;

    [Child("Popup/Background")] Sprite? mBackground;
    [Child("Popup/Background")] UIAutoSize? mAutoSize;
    [Child("Popup/Background/Close")] Button? mClose;
    [Child("Popup/Background/Title")] SceneObject? mTitle;
    [Child("Popup/Background/Title")] UIAutoSize? mTitleAutoSize;
    [Child("Popup/Background/Title/TitleLabel")] Label? mTitleLabel;
    [Child("Popup/Confirm")] Button? mConfirm;
    [Child("Popup/SilverLabel")] SceneObject? mSilver;
    [Child("Popup/SilverLabel/SilverLabel")] Label? mSilverLabel;
    [Child("Popup/RewardInfo/RewardPanel")] Grid? mItemGrid;

    public IList? Data { get; set; }

    public string titleStr = "";
    public string btnStr = "";
    public int silver;
    public EventHandler? handler;

    public static void Show(List<ResourceValue>? data, string title = "", int silver = 0, EventHandler? handler = null, string btnLabel = "")
    {
        if (data is not null)
            Show(RewardCells.ByKind(data), title, silver, handler, btnLabel);
    }

    public static void Show(IList? data, string title = "", int silver = 0, EventHandler? handler = null, string btnLabel = "")
    {
        if (mInstance == null)
        {
            if (AssetManager.Instace.LoadAtModule("RewardShowPopup", "ArmyGroup")?.Make() is not { } made)
                return;
            mInstance = made.Get<RewardShowPopup>()!;
            mInstance.Open();
        }

        var popup = mInstance!;
        popup.Data = data;
        popup.titleStr = title;
        popup.silver = silver;
        popup.handler = handler;
        popup.btnStr = btnLabel;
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
        var (confirmed, rewards) = (handler, Data);
        AudioManager.PlayButtonSound();
        Close();
        confirmed?.Invoke(rewards);
    }

    public void OnClose()
    {
        AudioManager.PlayButtonSound();
        Close();
    }

    protected override void OnStart()
    {
        mClose?.Clicked.Add(_ => OnClose());
        mConfirm?.Clicked.Add(_ => OnConfirm());
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is null)
            return;
        if (titleStr.Length > 0)
            mTitleLabel?.Text = titleStr;
        if (btnStr.Length > 0)
            mConfirm?.Text = btnStr;
        mSilverLabel?.Text = $"{silver}";
        RewardCells.Fill(mItemGrid!, Data);
        Layout();
    }

    /// <summary>The window is as high as the rewards need, and everything on its rim follows.</summary>
    void Layout()
    {
        mTitleAutoSize?.Resize();
        mAutoSize?.Resize();
        var half = (mBackground?.Size.Y ?? 0) * 0.5f;
        mClose?.Object.Position = new Vector2(250, half - 58);
        mTitle?.Position = new Vector2(0, half - 4);
        mSilver?.Position = new Vector2(0, half - 80);
        mConfirm?.Object.Position = new Vector2(0, 58 - half);
    }
}
