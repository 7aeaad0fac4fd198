namespace Sixfold;

/// <summary>A skill of a whole side as an icon.</summary>
[ForScripts]
public sealed class UILinkageIconRender : UIScriptBehaviour
{
    [Child] FramedIcon mIcon;

    protected override void CommitData()
    {
        if (mData is LinkageValue skill && XmlModel.Get<XmlLinkage>(skill.id) is { } row)
            mIcon.Show(row.icon, row.quality);
    }

    /// <summary>Grey until the skill is learnt.</summary>
    public bool IsDim
    {
        set => mIcon.Tint = value ? ColorConfig.Gray : Colour.White;
    }
}
