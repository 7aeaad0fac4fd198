namespace Sixfold;

/// <summary>A tab with the same caption on both of its sides, and a red dot. Scripts make it.</summary>
[ForScripts]
public sealed class RankToggleTabController : UIScriptBehaviour
{
    [Child("LabelNormal")] Label mLblNormal;
    [Child("LabelSelect")] Label mLblSelect;
    [Child("RedDot")] SceneObject mSprRedDot;

    /// <summary>Only kept, for who made it.</summary>
    public bool Active { get; set; } = true;

    public bool RedDot
    {
        get => mSprRedDot.Active;
        set => mSprRedDot.Active = value;
    }

    protected override void CommitData() => mLblNormal.Text = mLblSelect.Text = Data as string ?? "";
}
