namespace Sixfold;

/// <summary>Where a fight takes place.</summary>
[ForScripts]
public sealed class BattleSceneValue
{
    /// <summary>How the scene scrolls as waves come.</summary>
    public enum Action
    {
        MOVE_ONE,
        MOVE_THREE,
        MOVE_FOUR,
        MOVE_NONE,
        MOVE_GUIDE,
    }

    public string name;
    public string music;
    public Action action;
}
