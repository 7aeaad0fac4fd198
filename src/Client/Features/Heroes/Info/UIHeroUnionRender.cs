namespace Sixfold;

/// <summary>One bond: dark when it holds, grey when not, with what opens it.</summary>
[ForScripts]
public sealed class UIHeroUnionRender : Cell<UnionValue>
{
    const float width = 510;

    [Child("Title")] Label mTitle;
    [Child("Description")] Label mDescription;

    protected override void Show(UnionValue bond)
    {
        if (XmlModel.Get<XmlUnion>(bond.id) is not { } row)
            return;
        var isLocked = !bond.isActive && !string.IsNullOrEmpty(bond.msg);
        mTitle.Text = row.name;
        mTitle.Tint = bond.isActive ? ColorConfig.DarkGreen : ColorConfig.Gray;
        mDescription.Text = isLocked ? $"[ff0000]({bond.msg})[-][808080FF]{row.info}" : row.info;
        mDescription.Tint = bond.isActive ? ColorConfig.Minium : isLocked ? ColorConfig.White : ColorConfig.Gray;
        TitledText.Place(mTitle, mDescription, width, 15);
    }
}
