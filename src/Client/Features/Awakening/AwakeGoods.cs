namespace Sixfold;

/// <summary>Awakening items and skills that were tapped among other goods.</summary>
static class AwakeGoods
{
    [TellsAbout]
    static void Tell(AwakenSkillVO skill) => AwakeHeroSkillPopup.Show(skill);

    [TellsAbout]
    static void Tell(AwakeBagValue item)
    {
        item = ObjectHelper.Copy(item);
        item.isShow = 1;
        AwakeEquipPopup.Show(item, null);
    }
}
