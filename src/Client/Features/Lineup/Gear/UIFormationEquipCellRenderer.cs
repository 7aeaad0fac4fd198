namespace Sixfold;

/// <summary>A worn piece of equipment. It glows when others of its suit are worn, too.</summary>
[ForScripts]
[OnTemplate("Formation/FormationEquipCell")]
public sealed class UIFormationEquipCellRenderer : UIFormationBaseCellRenderer
{
    [Child("SuitEffect")] public UIAnimation suitEffect;

    protected override void CommitData()
    {
        var equip = Data as EquipValue;
        suitEffect.Object.Active = equip?.onSuit_Count > 1;
        if (equip is null)
            Clear();
        else
            Draw(equip, equip.level, equip.refine > 0 ? $"+{equip.refine}" : "", equip.evolve_lv);
        redDot.Active = !IsCheckOthers && ModuleManager.Current.Live()?.Name == ModuleName.Formation
            && (equip?.isWash == 1 || Player.GetHigherQuality(equip?.item_id ?? 0, MinorType));
    }
}
