/*
 * Shows the ranking by power with the player's own line below. The observer is set up before the
 * model is asked, so the answer finds it; Show then reads list and place from the model.
 */
namespace Sixfold;

/// <summary>The strongest in town, and below them the player.</summary>
[ForScripts]
[OnTemplate("AbilityRank/AbilityRankModule")]
public sealed class AbilityRankController : Controller
{
    [Child("ScrollView/ListContent")] UIListContent mContent;
    [Child("Mine")] UIRankItemRenderer mMine;

    readonly AbilityRankModel mModel = ModelManager.GetModel<AbilityRankModel>();

    protected override void OnStart()
    {
        this.Observe(mModel, AbilityRankEventType.INIT_SUCCEED, _ => Show());
        mModel.DoInitialize();
    }

    void Show()
    {
        mContent.DataProvider = mModel.DataProvider;
        var user = GlobalModel.GetUser();
        // The player's line is built from his own user record, with only the place from the reply.
        mMine.Data = new AbilityRankValue
        {
            order = mModel.OrderNumber,
            name = user.nickname,
            family_name = user.family_name ?? "",
            hero_id = user.hero_id,
            cuser_id = user.id,
            level = user.level,
            battle_num = user.battle_num,
        };
    }

    public void OnClose() => ModuleManager.Back(Object);
}
