/*
 * Shows one bond as a star and a line of text; each setter stores its value and calls InvalidNow,
 * while CommitData paints from both fields, so the two properties can be set in either order.
 */
namespace Sixfold;

/// <summary>A bond's name and what it gives.</summary>
[ForScripts]
public sealed class UIFormationPartnerAttributeListItemRenderer : UIItemRenderer
{
    [Child("Status")] Sprite mSprStatus;
    [Child("Desc")] Label mLblDesc;

    string mDesc = "";
    bool mIsActive;

    public string Desc
    {
        get => mDesc;
        set
        {
            mDesc = value;
            InvalidNow();
        }
    }

    public bool IsActive
    {
        get => mIsActive;
        set
        {
            mIsActive = value;
            InvalidNow();
        }
    }

    protected override void CommitData()
    {
        mLblDesc.Text = mDesc;
        mSprStatus.Picture = mIsActive ? "star_on" : "star_off";
    }
}
