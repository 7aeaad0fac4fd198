namespace Sixfold;

/// <summary>Where pearls come from.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/DragonBossHelp")]
public sealed class DragonBossBattleHelp : Component
{
    const int activities = 5;

    public void OnClickLeft()
    {
        OnClickClose();
        ModuleGate.Open(ModuleName.Explore);
    }

    /// <summary>The guild's screen leads there by itself, also when it opens only now.</summary>
    public void OnClickRigth()
    {
        OnClickClose();
        if (!ModuleGate.IsOpen(ModuleName.GrabPearl))
            return;
        (ArmyGroupModel.ShowType, ArmyGroupModel.activity_type) = (activities, ModuleName.GrabPearl);
        if (Object.GetAbove<ArmyGroupController>() is null)
            ModuleGate.Open(ModuleName.ArmyGroup);
        else
            ModelManager.GetModel<ArmyGroupModel>().OnOpenSelfFamily();
    }

    public void OnClickClose() => Object.Active = false;
}
