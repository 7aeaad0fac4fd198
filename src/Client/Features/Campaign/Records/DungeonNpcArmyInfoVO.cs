namespace Sixfold;

/// <summary>A place on a chapter's map.</summary>
[ForScripts]
public sealed class DungeonNpcArmyInfoVO
{
    public int npc_id;
    public int is_beat;

    /// <summary>The hardest difficulty that was beaten, which is also its stars.</summary>
    public int degree;

    /// <summary>Today.</summary>
    public int fight;
    public int show;

    /// <summary>It has just been found, and drops onto the map when that is drawn next.</summary>
    public bool isPlay;
}
