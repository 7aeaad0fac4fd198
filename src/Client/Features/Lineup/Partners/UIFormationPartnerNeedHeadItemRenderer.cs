/*
 * Draws one hero's head from either of two records: a hero with bonds, who counts as there, or a
 * hero that a bond asks for, who is faded while isOnLine is false. Other data, null included,
 * gives a null template, an empty name and no highlight. A touch hands the record to eventHandler.
 */
namespace Sixfold;

/// <summary>Somebody whose bonds can be looked at.</summary>
[ForScripts]
[OnTemplate("Formation/FormationPartnerNeedHeadItemRenderer")]
public sealed class UIFormationPartnerNeedHeadItemRenderer : UIItemRenderer
{
    const float absent = 0.6f;

    [Child("Highlight")] SceneObject mHighlight;
    [Child("Content")] Widget mContent;
    [Child("Content/Head")] HeroHead mHead;
    [Child("Content/HeadName")] Label mHeadName;

    protected override void CommitData()
    {
        var (template, isSelected, isThere) = mData switch
        {
            FormationPartnerItemValue bonds => (XmlModel.Get<XmlHero>(bonds.hero!.hero_id), bonds.isSelected, true),
            ParnerHeadItemValue member => (member.hero, member.isSelected, member.isOnLine),
            _ => (null, false, true),
        };
        mHead.Show(template);
        mHeadName.WriteName(template?.name ?? "", template?.quality ?? 0);
        mHighlight.Active = isSelected;
        mContent.Alpha = isThere ? 1 : absent;
    }

    protected override void OnClick() => eventHandler?.Invoke("OnClickPartnerHead", mData);
}
