namespace Sixfold;

/// <summary>Lists records of any kind, as high as the screen, and lets the player choose one.</summary>
[OnTemplate("Controls/CommonListPopup")]
public sealed class CommonListPopup : UIAutoCommitBehaviour
{
    public const string CloseClick = "OnClickClose";

    /// <summary>What bars, title and margins take of the screen's height.</summary>
    const int taken = 261;

    /// <summary>Between two rows, which are as high as their template.</summary>
    const int gap = 6;

    static CommonListPopup? mInstance;

    [Child("ScrollPanel")] Panel mListPanel;
    [Child("ScrollPanel/ListContent")] UIListContent mListContent;
    [Child("Top/TitleBg/Title")] Label mTitleLabel;
    [Child("TipsPopup")] SceneObject mTipsPopup;
    [Child("TipsPopup/Label")] Label mTipsLabel;

    ListCollection? mData;
    string mListItemName = "";
    string mListModuleName = "";
    string mTitle = "";

    /// <summary>Hears the event of the chosen cell with its record, and then "OnClickClose".</summary>
    public TypeEventHandler? CloseHandler { get; set; }

    /// <summary>While one is open it keeps its own list. The cells come from a template of any module.</summary>
    public static void Show(ListCollection? data, TypeEventHandler? closeHandler = null, SceneObject? parent = null, string listItemName = "", string listModuleName = "", string title = "")
    {
        if (mInstance == null)
        {
            if (AssetManager.Instace.LoadAtControls("CommonListPopup")?.Make(parent.Live() ?? ModuleManager.Parent.Live() ?? PopupManager.Root, "CommonListPopup") is not { } made)
                return;
            made.Scale = Vector2.One;
            made.Position = Vector2.Zero;
            mInstance = made.Get<CommonListPopup>()!;
            mInstance.mData = data;
            mInstance.mListItemName = listItemName;
            mInstance.mListModuleName = listModuleName;
            mInstance.mTitle = title;
            mInstance.CloseHandler = closeHandler;
        }

        mInstance!.InvalidNow();
    }

    public static void Hide() => mInstance.Live()?.Close();

    public void Close() => Leave()?.Invoke(CloseClick, null);

    public void OnClickBack() => Close();

    public void OnChooseTreasureItemEventHandler(string type, object? data)
    {
        // The handler may open the next list.
        var handler = Leave();
        handler?.Invoke(type, data);
        handler?.Invoke(CloseClick, null);
    }

    protected override void OnStart()
    {
        var row = AssetManager.Instace.LoadAtModule(mListItemName, mListModuleName);
        mListContent.ItemRenderer = row;
        if (row?.Tree.Get<Widget>() is { } size)
        {
            mListContent.itemSize = (int)size.Height + gap;
            mListContent.Object.Y = -size.Area.High.Y - gap / 2;
        }

        mListContent.eventHandler = OnChooseTreasureItemEventHandler;
        mTitleLabel.Text = mTitle;
        var height = Config.RealHeight - taken;
        mListPanel.ClipHeight(height, -height / 2);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        mListContent.DataProvider = mData;
        mTipsPopup.Active = mData.Count == 0;
        // "选择宝物" has none of "宝物" to choose. There may be others.
        mTipsLabel.Text = $"当前还未有可选的{(mTitle.Length > 2 ? mTitle[2..] : "")}！";
    }

    /// <summary>Gone for the game; the handler is the caller's to call.</summary>
    TypeEventHandler? Leave()
    {
        if (IsDestroyed)
            return null;
        var handler = CloseHandler;
        CloseHandler = null;
        mInstance = null;
        Object.Destroy();
        return handler;
    }
}
