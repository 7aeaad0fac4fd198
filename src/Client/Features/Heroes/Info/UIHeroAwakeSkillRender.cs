/*
 * Fills a cell with a talent's name and text, coloured by whether the talent is active.
 */
namespace Sixfold;

/// <summary>One talent, or the life that opens it.</summary>
[ForScripts]
public sealed class UIHeroAwakeSkillRender : Cell<AwakeSkillValue>
{
    const float width = 480;

    [Child("Title")] Label mTitle;
    [Child("Description")] Label mDescription;

    protected override void Show(AwakeSkillValue talent)
    {
        // For an unknown id the cell keeps its former text.
        if (XmlModel.Get<XmlAwakeSkill>(talent.id) is not { } row)
            return;
        mTitle.Text = row.name;
        mTitle.Tint = talent.isActive ? ColorConfig.Red : Palette.Faint;
        mDescription.Text = talent.isActive ? row.info : $"[a02a1c](进阶+{talent.open_lv}解锁)[-][7a5a48]{row.info}";
        // The locked text brings its own colour tags, so its tint is white.
        mDescription.Tint = talent.isActive ? ColorConfig.Minium : ColorConfig.White;
        TitledText.Place(mTitle, mDescription, width, 15);
    }
}
