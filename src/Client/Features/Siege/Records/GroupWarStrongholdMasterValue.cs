namespace Sixfold;

/// <summary>A stronghold with those who guard it.</summary>
[ForScripts]
public sealed class GroupWarStrongholdMasterValue
{
    public List<GroupWarStrongholdHeroValue> five_hero = [];
    public GroupWarBuildingInfoValue? building_info;
}
