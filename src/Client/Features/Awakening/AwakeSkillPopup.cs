/*
 * Shows an awakening skill as a cell with its description, and hides itself on OK.
 */
namespace Sixfold;

/// <summary>The skill that a hero has got.</summary>
[ForScripts]
[OnTemplate("Awake/HeroAwake", "AwakeSkillPopup")]
public sealed class AwakeSkillPopup : UIScriptBehaviour
{
    [Child("Background/Canvas/Skill/Item")] UIGoodsItemRenderer mItem;
    [Child("Background/Canvas/Skill/Desc/Label")] Label mDescription;

    protected override void OnStart()
    {
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void CommitData()
    {
        mItem.Data = Data;
        // Data that is no AwakenSkillVO gives an empty description in the colour of quality 1.
        mDescription.Describe(Data as AwakenSkillVO);
    }

    public void OnOK() => Object.Active = false;
}
