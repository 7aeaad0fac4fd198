namespace Sixfold;

/// <summary>The window about the skill in one of a hero's places: what awakens there now, and what else could.</summary>
[ForScripts]
public abstract class AwakeSkillPool : UIScriptBehaviour
{
    [Child("Background/Canvas/Skill/Bg/Item")] UIGoodsItemRenderer mItem;
    [Child("Background/Canvas/Skill/Bg/Desc/Label")] Label mDescription;
    [Child("Background/Canvas/SkillRandom/Random")] protected Grid mPool;

    protected AwakenSkillVO? Skill => Data as AwakenSkillVO;

    protected XmlHeroAwakenSkillrandom? Place => Skill is { } skill ? XmlModel.Get<XmlHeroAwakenSkillrandom>(skill.place) : null;

    protected override void OnStart()
    {
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void CommitData()
    {
        mItem.Data = Skill;
        mDescription.Describe(Skill);
    }

    public void OnClose() => Object.Active = false;

    /// <summary>All skills that can awaken there; everything but what the last try has brought is marked with 1.</summary>
    protected List<ResourceValue> ReadPool() => [.. TableText.Rows(Place?.awaken_spend).Select(chance =>
        new ResourceValue { id = (int)chance[0], ctype = ResourceType.AwakenSkill, tid = (int)chance[0] == Skill?.wash ? 0 : 1 })];
}
