namespace Sixfold;

/// <summary>A part that can be chosen for the banner.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyPatternPartItemRenderer")]
public sealed class UIArmyPatternPartItemRenderer : Cell<ArmyPatternPartItemValue>
{
    [Child("Icon")] Sprite mIcon;
    [Child("Name")] Label mName;
    [Child("Selected")] SceneObject mSelected;

    protected override void Show(ArmyPatternPartItemValue part)
    {
        mIcon.Picture = part.pattern.pic;
        mSelected.Active = part.isSelected;
        mName.Text = ModelManager.GetModel<ArmyGroupModel>().MyFamilyData.familyInfo.level < part.pattern.part_lv ? $"[ff9a4a]需主楼{part.pattern.part_lv}级[-]" : part.pattern.name;
    }

    public void OnChoose() => eventHandler?.Invoke(ArmyGroupEventType.SELECT_ARMY_PATTERN_PART_ITEM, Record);
}
