namespace Sixfold;

/// <summary>What each of the guild's bosses brings when he has fallen.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyRewardWin")]
public sealed class ArmyCopyRewardWin : Component
{
    [Child("ScrollView/ListContent")] UIListContent listContent;

    protected override void OnStart() => listContent.DataProvider = ModelManager.GetModel<ArmyGroupModel>().FamilyBpRewardList;

    public void OnClose() => Object.Destroy();
}
