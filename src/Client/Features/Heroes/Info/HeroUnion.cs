/*
 * Draws a row for each bond and shows the tips object only when the list, which must not be null,
 * is empty.
 */
namespace Sixfold;

/// <summary>A hero's bonds.</summary>
[ForScripts]
public sealed class HeroUnion : Component
{
    [Child("Form")] UILayoutBox mForm;
    [Child("Form/Tips")] SceneObject mTips;

    public List<UnionValue> DataProvider
    {
        set
        {
            mForm.Object.ShowEach<UIHeroUnionRender>(value);
            mTips.Active = value.Count == 0;
            mForm.layoutNow = true;
        }
    }
}
