namespace Sixfold;

/// <summary>The badge that a guild has won in the wars, beside the name of one of its people.</summary>
[ForScripts]
[OnTemplate("Controls/FamilyWarLogo")]
public sealed class FamilyWarLogo : UIAutoCommitBehaviour
{
    [Child] Sprite mFamilyWarLogo;

    string? mData;
    int? mDepth;

    /// <summary>Row of the badge; none hides it.</summary>
    public string? Data
    {
        get => mData;
        set
        {
            mData = value;
            InvalidNow();
        }
    }

    /// <summary>From the next drawing on.</summary>
    public int Depth
    {
        set => mDepth = value;
    }

    /// <summary>A badge beside a label, in whose parent it hangs.</summary>
    [NotForScripts]
    public static FamilyWarLogo? Make(Label beside) => AssetManager.Instace.LoadAtControls("FamilyWarLogo")?.Make(beside.Object.Parent, "FamilyWarLogo").Get<FamilyWarLogo>();

    /// <summary>Behind the end of the label's text.</summary>
    [NotForScripts]
    public void Place(Label beside, Vector2 distance) => Object.Position = beside.Object.Position + distance + new Vector2(beside.Width, 0);

    protected override void OnStart()
    {
        mInvalidate = true;
        base.OnStart();
    }

    protected override void CommitData()
    {
        var row = string.IsNullOrEmpty(mData) ? null : XmlModel.Get<XmlGVGZuHui>(mData);
        Object.Active = row is not null;
        if (row is null)
            return;
        mFamilyWarLogo.Picture = row.logo_pic;
        mFamilyWarLogo.Depth = mDepth ?? mFamilyWarLogo.Depth;
    }
}
