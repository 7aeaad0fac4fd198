/*
 * Draws one owned awakening skill from its table row: coloured name, text, icon and a frame that
 * follows the quality.
 */
namespace Sixfold;

/// <summary>One awakening skill as a line: picture, name and text.</summary>
[ForScripts]
[OnTemplate("Awake/AwakeHeroSkillDescItemRenderer")]
public sealed class AwakeHeroSkillDescItemRenderer : Cell<AwakenSkillVO>
{
    const float width = 490;

    [Child("Title")] Label mTitle;
    [Child("Description")] Label mDescription;
    [Child("Flag")] Sprite mFlag;
    [Child("Flag/frame")] Sprite mFrame;
    [Child("Flag/frame/Sprite")] Sprite mBorder;

    protected override void Show(AwakenSkillVO owned)
    {
        // An id without a row leaves the line as it was.
        if (XmlModel.Get<XmlHeroAwakenSkill>(owned.id) is not { } skill)
            return;
        mTitle.Text = ColorConfig.GetColorStr(skill.quality) + skill.name;
        mDescription.Text = skill.awaken_skill_info;
        // Both texts are set by now, so the two labels are placed with their new content.
        TitledText.Place(mTitle, mDescription, width, 5);
        mFlag.Atlas = AssetManager.Instace.LoadCommonAtlas("AwakenSkillIcon");
        mFlag.Picture = skill.awaken_skill_icon;
        // Quality 4 gives "frame_color_4" here and "item_frame_4" for the border.
        mFrame.Picture = $"frame_color_{skill.quality}";
        mBorder.Picture = $"item_frame_{skill.quality}";
    }
}
