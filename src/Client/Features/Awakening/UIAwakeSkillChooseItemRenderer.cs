namespace Sixfold;

/// <summary>A skill that can be chosen, framed when it is.</summary>
[ForScripts]
[OnTemplate("Awake/AwakeSkillChooseItemRenderer")]
public sealed class UIAwakeSkillChooseItemRenderer : UIItemRenderer
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Selected")] SceneObject mSelected;

    protected override void OnStart()
    {
        mItem.eventHandler = (_, _) => eventHandler?.Invoke("OnClick", Data);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is not AwakiSkillChooseItemValue choice)
            return;
        mItem.Data = choice.res.ToValue();
        mSelected.Active = choice.isSelected;
    }
}
