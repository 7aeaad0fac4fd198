/*
 * Draws one banner part with its name, or with the hall level it still needs. Parts above layer 1
 * lie on the cloth that is chosen in the model, so a cell drawn before another cloth is chosen
 * must be shown again.
 */
namespace Sixfold;

/// <summary>A part that can be chosen for the banner, on the cloth that is chosen.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyPatternPartItemRenderer")]
public sealed class UIArmyPatternPartItemRenderer : Cell<ArmyPatternPartItemValue>
{
    [Child("Cloth")] Sprite mCloth;
    [Child("Icon")] Sprite mIcon;
    [Child("Name")] Label mName;
    [Child("Selected")] SceneObject mSelected;

    protected override void Show(ArmyPatternPartItemValue part)
    {
        var model = ModelManager.GetModel<ArmyGroupModel>();
        mIcon.Picture = part.pattern.pic;
        mCloth.Object.Active = part.pattern.part_id > 1;
        mCloth.Picture = model.PartsOf(1).Cast<ArmyPatternPartItemValue>().FirstOrDefault(static cloth => cloth.isSelected)?.pattern.pic ?? "";
        mSelected.Active = part.isSelected;
        // Reaching the level is enough: a part of level 5 shows its demand at hall level 4 and its
        // name at 5.
        mName.Text = model.MyFamilyData.familyInfo.level < part.pattern.part_lv ? $"[ff9a4a]需主楼{part.pattern.part_lv}级[-]" : part.pattern.name;
    }

    public void OnChoose() => eventHandler?.Invoke(ArmyGroupEventType.SELECT_ARMY_PATTERN_PART_ITEM, Record);
}
