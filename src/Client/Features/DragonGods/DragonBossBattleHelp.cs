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

    /// <summary>The guild's screen leads there by itself.</summary>
    public void OnClickRigth()
    {
        OnClickClose();
        if (!ModuleGate.IsOpen(ModuleName.GrabPearl))
            return;
        (ArmyGroupModel.ShowType, ArmyGroupModel.activity_type) = (activities, ModuleName.GrabPearl);
        ModelManager.GetModel<ArmyGroupModel>().OnOpenSelfFamily();
    }

    public void OnClickClose() => Object.Active = false;
}
