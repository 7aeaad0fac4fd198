namespace Sixfold;

/// <summary>A chapter, as far as the player has come in it.</summary>
[ForScripts]
public sealed class FubenDungeonListVO
{
    internal const int Closed = 0;
    internal const int Full = 1;
    internal const int Empty = 2;

    public int dungeon_id;
    public int is_open;
    public DungeonNpcArmyInfoVO[] npc_info = [];
    public int cur_star;
    public int all_stars;

    /// <summary>Each box is <see cref="Closed"/>, <see cref="Full"/> or <see cref="Empty"/>.</summary>
    public int[] change = [];

    /// <summary>1 when a box can be opened.</summary>
    public int isRedPoint;

    [NotForScripts]
    public DungeonNpcArmyInfoVO? Find(int place) => Array.Find(npc_info, node => node.npc_id == place);

    [NotForScripts]
    public void CheckBoxes() => isRedPoint = change.Contains(Full) ? 1 : 0;
}
