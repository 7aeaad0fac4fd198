namespace Sixfold;

/// <summary>What the cells of the contest have in common.</summary>
static class MatchPlayers
{
    public const string Touched = "checkHero";

    /// <summary>Somebody's line-up, from any cell that shows him.</summary>
    public static void Look(string type, object? player)
    {
        if (type == Touched && player is MatchPlayer { userid: not 0 and var id })
            CheckFormationPopup.Show(id, "", "", null);
    }
}
