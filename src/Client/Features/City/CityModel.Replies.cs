/*
 * Ties the server's answers to the questions of CityModel. RegisterReplies runs in the
 * constructor, and each number with its group must match the Ask that requests it, such as 10 of
 * Teams for DoGetInviteTimes. Two answers go straight out as events, while OnHeroShow first adds
 * the gifts of the running events.
 */
namespace Sixfold;

public sealed partial class CityModel
{
    const int Surprises = 23;
    const int Teams = 38;

    void RegisterReplies()
    {
        Answer<HeroShowOnlineVO>(3, OnHeroShow, ActionResult.Type.NONE, of: Surprises);
        Answer<ASObject>(10, CityEventType.GET_INVITE_TIMES_SUCCEED, of: Teams);
        Answer<OpenDistrictLeaderValue>(9, CityEventType.OPEN_SERVER_LEADER_SUCCEED);
    }

    void OnHeroShow(HeroShowOnlineVO surprise) =>
        NotifyAnObserver(CityEventType.HERO_SHOW_ACTIVITY, new HeroShowActivityRewardVO { heroShowOnlineVO = surprise, listRes = GetHeroShowGifts() });

    /// <summary>What the running events put on the stage.</summary>
    static List<ResourceValue> GetHeroShowGifts()
    {
        var running = ModelManager.GetModel<GlobalModel>().ActivityCollect;
        // A row counts only when its realid and huodongid both match the same running event; with
        // none running the list is empty.
        return
        [
            .. from row in XmlModel.GetAll<XmlHuodongHeroShow>()
               from active in running
               where row.realid == active.id && row.huodongid == active.seri && !string.IsNullOrEmpty(row.gift)
               from gift in ResourceValue.ParseAll(row.gift.Replace(':', ','))
               select gift,
        ];
    }
}
