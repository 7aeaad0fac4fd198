/*
 * Gives the talents to their renderers and shows the tips only for an empty list, then has the box
 * laid out.
 */
namespace Sixfold;

/// <summary>A hero's talents.</summary>
[ForScripts]
public sealed class HeroAwakeSkill : Component
{
    [Child("Form")] UILayoutBox mForm;
    [Child("Form/Tips")] SceneObject mTips;

    public List<AwakeSkillValue> DataProvider
    {
        set
        {
            mForm.Object.ShowEach<UIHeroAwakeSkillRender>(value);
            mTips.Active = value.Count == 0;
            mForm.layoutNow = true;
        }
    }
}
