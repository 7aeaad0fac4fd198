/*
 * Fills a cell with a bond's name and text in one of three looks: active, locked with a reason, or
 * plainly inactive.
 */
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
        // An inactive bond without a msg does not count as locked: it shows only its info, in the
        // faint colour.
        var isLocked = !bond.isActive && !string.IsNullOrEmpty(bond.msg);
        mTitle.Text = row.name;
        mTitle.Tint = bond.isActive ? ColorConfig.DarkGreen : Palette.Faint;
        mDescription.Text = isLocked ? $"[a02a1c]({bond.msg})[-][7a5a48]{row.info}" : row.info;
        mDescription.Tint = bond.isActive ? ColorConfig.Minium : isLocked ? ColorConfig.White : Palette.Faint;
        TitledText.Place(mTitle, mDescription, width, 15);
    }
}
