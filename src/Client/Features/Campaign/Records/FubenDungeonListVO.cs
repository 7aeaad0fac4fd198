namespace Sixfold;

/// <summary>A chapter, as far as the player has come in it.</summary>
[ForScripts]
public sealed class FubenDungeonListVO
{
    public int dungeon_id;
    public int is_open;
    public DungeonNpcArmyInfoVO[] npc_info = [];
    public int cur_star;
    public int all_stars;

    /// <summary>For each box 0 closed, 1 to be opened, 2 empty.</summary>
    public int[] change = [];

    /// <summary>1 when a box can be opened.</summary>
    public int isRedPoint;

    [NotForScripts]
    public DungeonNpcArmyInfoVO? Find(int place) => Array.Find(npc_info, node => node.npc_id == place);

    [NotForScripts]
    public void CheckBoxes() => isRedPoint = change.Contains(1) ? 1 : 0;
}
