namespace Sixfold;

/// <summary>Plays a fight of the road within the home screen.</summary>
[ForScripts]
public sealed class HandUpBattleController : Component
{
    /// <summary>Hears "Dorpout" with each <see cref="BattleDropoutValue"/> that has landed.</summary>
    public TypeEventHandler? Handler;

    public void BattleStart()
    {
    }
}
