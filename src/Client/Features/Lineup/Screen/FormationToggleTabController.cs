namespace Sixfold;

/// <summary>A tab for one of the views of a hero.</summary>
[ForScripts]
public sealed class FormationToggleTabController : UIScriptBehaviour
{
    /// <summary>The view it opens, a <see cref="FormationPromoteType"/>.</summary>
    public int index;

    [Child("LabelNormal")] Label mLblNormal;
    [Child("LabelSelect")] Label mLblSelect;
    [Child("SpriteNormal")] Sprite mSprNormal;
    [Child("SpriteSelect")] Sprite mSprSelect;
    [Child("RedDot")] Sprite mSprRedDot;

    Toggle mToggle;

    /// <summary>Looks usable. Whether the view opens is decided when it is asked for.</summary>
    public bool Active
    {
        set
        {
            mSprNormal.Picture = value ? "botton6" : "botton9";
            mSprSelect.Picture = value ? "botton5" : "botton9";
        }
    }

    public bool RedDot
    {
        set => mSprRedDot.Object.Active = value;
    }

    internal Toggle Toggle => mToggle;

    /// <summary>Lights it or puts it out without anybody hearing of it.</summary>
    internal void Set(bool on) => mToggle.SetSilently(on);

    protected override void OnCreated() => mToggle = Object.Get<Toggle>()!;

    protected override void CommitData()
    {
        if (mData is string caption)
            mLblNormal.Text = mLblSelect.Text = caption;
    }
}
