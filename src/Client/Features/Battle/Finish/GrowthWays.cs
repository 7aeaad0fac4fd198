namespace Sixfold;

/// <summary>What helps after a defeat: buttons with the names of modules, those that the player can use by now.</summary>
[ForScripts]
public sealed class GrowthWays : Component
{
    /// <summary>Told which module the player has chosen.</summary>
    public Action<string>? Chosen { get; set; }

    [Child("Formation")] Button mRelive;
    [Child("Equip")] Button mEquip;
    [Child("FirstCharge")] Button mFirstCharge;
    [Child("Genuine")] Button mGenuine;
    [Child] Grid grid;

    protected override void OnCreated()
    {
        foreach (var way in Object.Children)
            way.Get<Button>()?.Clicked.Add(() => Chosen?.Invoke(ModuleOf(way.Name)));
    }

    public void Show()
    {
        mRelive.Object.Active = ModuleGate.IsReached("HeroRelive");
        mEquip.Object.Active = ModuleGate.IsReached(ModuleName.Equip);
        mFirstCharge.Object.Active = GlobalModel.GetUser().haspay != 1 && ModuleGate.IsReached(ModuleName.FirstCharge) && ModuleGate.Stands(ModuleName.FirstCharge);
        mGenuine.Object.Active = !mFirstCharge.Object.Active && ModuleGate.IsReached(ModuleName.Genuine) && ModuleGate.Stands(ModuleName.Genuine);
        grid.Place();
    }

    /// <summary>Opens the module on the page that the button means.</summary>
    static string ModuleOf(string way)
    {
        var lineup = ModelManager.GetModel<FormationModel>();
        switch (way)
        {
            case ModuleName.FirstCharge:
                ModelManager.GetModel<MoreActivityModel>().defaultModule = way;
                return ModuleName.MoreActivity;
            case ModuleName.Formation:
                lineup.FormationOpenType = (int)FormationPromoteType.Relive;
                return way;
            case ModuleName.Hero:
                lineup.FormationOpenType = (int)FormationPromoteType.Strengthen;
                lineup.OpenOnWeakest();
                return ModuleName.Formation;
            default:
                return way;
        }
    }
}
