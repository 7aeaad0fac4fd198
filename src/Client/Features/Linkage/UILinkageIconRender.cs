namespace Sixfold;

/// <summary>A skill of a whole side as an icon.</summary>
[ForScripts]
public sealed class UILinkageIconRender : UIScriptBehaviour
{
    [Child("Border")] Sprite mBorder;
    [Child("Color")] Sprite mColor;
    [Child("Icon")] Sprite mIcon;

    protected override void CommitData()
    {
        if (mData is not LinkageValue skill || XmlModel.Get<XmlLinkage>(skill.id) is not { } row)
            return;
        mBorder.Picture = $"item_frame_{row.quality}";
        mColor.Picture = $"frame_color_{row.quality}";
        mIcon.Picture = row.icon;
    }

    /// <summary>Grey until the skill is learnt.</summary>
    public bool IsDim
    {
        set => mBorder.Tint = mColor.Tint = mIcon.Tint = value ? ColorConfig.Gray : Colour.White;
    }
}
