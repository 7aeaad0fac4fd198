/*
 * Draws one choice as a goods item made from its res, with the frame visible while isSelected is
 * set. A click on the item leaves the cell as "OnClick" with its Record, so the choice itself is
 * made by whoever listens.
 */
namespace Sixfold;

/// <summary>A skill that can be chosen, framed when it is.</summary>
[ForScripts]
[OnTemplate("Awake/AwakeSkillChooseItemRenderer")]
public sealed class UIAwakeSkillChooseItemRenderer : Cell<AwakiSkillChooseItemValue>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Selected")] SceneObject mSelected;

    protected override void OnStart()
    {
        mItem.eventHandler = (_, _) => eventHandler?.Invoke("OnClick", Record);
        base.OnStart();
    }

    protected override void Show(AwakiSkillChooseItemValue choice)
    {
        mItem.Data = choice.res.ToValue();
        mSelected.Active = choice.isSelected;
    }
}
