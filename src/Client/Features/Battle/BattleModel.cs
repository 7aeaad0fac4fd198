namespace Sixfold;

/// <summary>Starts battles and knows whether one is running.</summary>
[ForScripts]
public sealed class BattleModel : Model
{
    /// <summary>From the request that starts a battle until its screen has ended it.</summary>
    public bool IsBattle;

    /// <summary>Ends the battle without a result.</summary>
    public void ErrorBattle(object? detail) => NotifyAnObserver("BattleError", 0);
}
