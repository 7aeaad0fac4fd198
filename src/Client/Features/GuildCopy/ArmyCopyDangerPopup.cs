/*
 * Asks the model for the damage ranking at the start and fills the list when the answer comes.
 * Show numbers the rows and writes the player's own line below.
 */
namespace Sixfold;

/// <summary>Which member has done how much to the guild's bosses.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyDangerPopup")]
public sealed class ArmyCopyDangerPopup : Component
{
    [Child("ScrollView/ListContent")] UIListContent mDangerContent;
    [Child("Mine")] Label mMine;

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<ArmyGroupModel>();
        this.Observe(model, ArmyGroupEventType.GET_FBOSS_TOP_SUCCESS, rows => Show((List<GetFamilyFubenListVO>)rows!));
        model.DoGetFBossTop();
    }

    void Show(List<GetFamilyFubenListVO> rows)
    {
        // Ranks follow the order in which the rows arrive; nothing is sorted here. They must be
        // set before the search below reads own.rank.
        foreach (var (index, row) in rows.Index())
            row.rank = index + 1;
        mDangerContent.DataProvider = new ListCollection(rows);
        mMine.Text = rows.Find(static row => row.uid == GlobalModel.GetUser().id) is { } own ? $"我的排名：[ffd36a]{own.rank}[-]　伤害 [ffd36a]{StringHelper.Short(own.hp)}[-]" : "本周还没有出手";
    }

    public void OnClose() => Object.Destroy();
}
