/*
 * Draws one talent as a cell from its record, including the flags that the tree controller writes
 * before it redraws. A click hands the record back through eventHandler, and the controller then
 * selects it.
 */
namespace Sixfold;

/// <summary>A talent in its place of the tree.</summary>
[ForScripts]
[OnTemplate("SkillTree/SkillTreeItemRenderer")]
public sealed class UISkillTreeItemRenderer : Cell<SkillTreeItemValue>
{
    [Child("Label")] Label mLevel;
    [Child("Name")] Label mName;
    [Child("Arrow")] SceneObject mArrow;
    [Child("HighLight")] SceneObject mHighLight;
    [Child("Icon")] Sprite mIcon;
    [Child("Disable")] SceneObject mDisable;
    [Child("Effect")] UIAnimation mEffect;

    protected override void OnStart()
    {
        // The effect switches its own object off at the end; Show switches it on for the next
        // level.
        mEffect.onFinished = () => mEffect.Object.Active = false;
        base.OnStart();
    }

    protected override void Show(SkillTreeItemValue talent)
    {
        mArrow.Active = talent.isPre && !talent.IsEndless;
        mHighLight.Active = talent.isSelected;
        mLevel.Object.Active = talent.nowLevel > 0;
        mLevel.Text = talent.IsEndless ? $"{talent.nowLevel}" : $"{talent.nowLevel}/{talent.MostLevel}";
        mIcon.Picture = talent.skills[0].icon;
        mName.WriteName(talent.skills[0].name, talent.skills[0].skill_quality);
        mDisable.Active = !talent.isActive;
        mEffect.Object.Active = talent.isLevelUp;
        if (talent.isLevelUp)
            mEffect.ResetToBeginning();
        // The flag lasts for one drawing. Left set, it would start the effect again at each
        // redraw.
        talent.isLevelUp = false;
    }

    protected override void OnClick() => eventHandler?.Invoke("OnClickItem", Record);
}
