namespace Sixfold;

/// <summary>Tells what has opened. Its button leads home, where the tour of it begins.</summary>
[ForScripts]
public sealed class GuidePopup : UIAutoCommitBehaviour
{
    [Child("Icon")] Sprite mIcon;
    [Child("Icon/Sprite")] SceneObject mRing;
    [Child("Caption")] Label mCaption;
    [Child("Title")] Label mTitle;
    [Child("Description")] Label mDescription;

    /// <summary>How the names of tours end that announce nothing new.</summary>
    const string knownBefore = "Tour";

    static readonly Vector2 middle = new(0, 20);
    static readonly Vector2 belowIcon = new(0, -65);

    XmlOpenConditions? mData;

    /// <summary>Runs once it is closed and the player is home.</summary>
    public Action? onClose;

    public XmlOpenConditions? Data
    {
        get => mData;
        set
        {
            Object.Active = true;
            mData = value;
            InvalidNow();
        }
    }

    /// <summary>The same by the feature's name; one that nobody knows is passed over.</summary>
    public string NewData
    {
        set
        {
            if (XmlModel.Get<XmlOpenConditions>(value) is { } row)
                Data = row;
            else
                onClose?.Invoke();
        }
    }

    public void OnClose()
    {
        Object.Active = false;
        ModelManager.GetModel<GuideModel>().NotifyAnObserver(GuideEventType.GUIDE_HIDE_OPEN_POPUP);
        onClose?.Invoke();
    }

    protected override void CommitData()
    {
        if (mData is not { } row)
            return;
        var hasIcon = row.show_icon != 0;
        mCaption.Text = row.id.EndsWith(knownBefore, StringComparison.Ordinal) ? "老戏新看" : "新戏开场";
        mTitle.Text = row.name;
        mIcon.Object.Active = hasIcon;
        mIcon.Picture = row.id;
        mRing.Active = !row.id.Contains("ActivityDungeon", StringComparison.Ordinal);
        mDescription.Text = TableText.Lines(row.point_out_desc);
        mDescription.Object.Position = hasIcon ? belowIcon : middle;
    }

    public void OnGoto()
    {
        // What the next step opens shall stay.
        GuideController.GoHome();
        OnClose();
    }
}
