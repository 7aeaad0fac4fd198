/*
 * Looks up the bond's row and lets Write lay out name and info side by side.
 * UIHeroAwakeSkillTextRenderer uses Write too, with its own colour for an active title.
 */
namespace Sixfold;

/// <summary>One bond as a line of text, for templates and scripts.</summary>
[ForScripts]
public sealed class UIHeroUnionTextRenderer : Cell<UnionValue>
{
    public Label title;
    public Label description;

    protected override void Show(UnionValue bond)
    {
        if (XmlModel.Get<XmlUnion>(bond.id) is { } row)
            Write(title, description, row.name, row.info, bond.isActive, ColorConfig.DarkGreen);
    }

    internal static void Write(Label title, Label description, string name, string info, bool isActive, Colour active)
    {
        (title.Text, description.Text) = (name, info);
        title.Tint = isActive ? active : Palette.Faint;
        description.Tint = isActive ? ColorConfig.Minium : Palette.Faint;
        // Needs the new title text, as its printed width counts: a title at 10 that is 60 wide
        // puts the description at 75.
        description.Object.X = title.Object.X + title.PrintedSize.X + 5;
    }
}
