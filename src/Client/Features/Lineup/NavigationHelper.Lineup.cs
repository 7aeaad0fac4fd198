namespace Sixfold;

// The button of the line-up.
public static partial class NavigationHelper
{
    public static void CheckLineup() => Waiting.AskAgain();

    /// <summary>Somebody could join the line-up, or those in it could wear something better.</summary>
    [Waits(ModuleName.Formation)]
    static bool IsLineupWaiting()
    {
        var heroes = Player.GetLineupHeroes();
        if (heroes.Count == 0)
            return false;
        var lineup = ModelManager.GetModel<FormationModel>();
        return lineup.isNewPartner
            || (heroes.Count < Player.User.GetLineupHeroCount(-1) && Player.GetBackupHeroes().Count > 0)
            || (ModuleGate.IsReached("HeroEquip") && lineup.HasBetterThings(heroes))
            || Player.Equips.Exists(static piece => piece.isWash == 1);
    }

    /// <summary>New places have been seen, whether there is somebody for them or not.</summary>
    [Hears]
    static void OnClosed(ModuleClosed module)
    {
        if (module.Name == ModuleName.Formation)
            RemoveFlag(ModuleName.Formation);
        // What happens to the line-up on the screen itself tells nobody.
        CheckLineup();
    }
}
