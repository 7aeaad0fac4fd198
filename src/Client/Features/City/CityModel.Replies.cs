namespace Sixfold;

public sealed partial class CityModel
{
    void RegisterReplies()
    {
        mSocketManager.RegisterCallback(23, 3, OnHeroShow, true);
        mSocketManager.RegisterCallback(38, 10, (reply, _) =>
        {
            if (ActionResult.Check(StatusOf(reply), alert: false, label: true))
                NotifyAnObserver(CityEventType.GET_INVITE_TIMES_SUCCEED, reply);
        }, true);
        mSocketManager.RegisterCallback(21, 9, (reply, _) =>
        {
            if (ActionResult.Check(StatusOf(reply), alert: false, label: true))
                NotifyAnObserver(CityEventType.OPEN_SERVER_LEADER_SUCCEED, ObjectHelper.Get<OpenDistrictLeaderValue>(reply));
        }, true);
    }

    static ActionResult? StatusOf(ASObject? reply) => reply?["actionResult"] is { } status ? ObjectHelper.Get<ActionResult>(status) : null;

    void OnHeroShow(ASObject? reply, ASObject? request)
    {
        if (ActionResult.Check(StatusOf(reply), false))
            NotifyAnObserver(CityEventType.HERO_SHOW_ACTIVITY, new HeroShowActivityRewardVO
            {
                heroShowOnlineVO = ObjectHelper.Get<HeroShowOnlineVO>(reply),
                listRes = GetHeroShowGifts(),
            });
    }

    /// <summary>What the running events put on the stage.</summary>
    static List<ResourceValue> GetHeroShowGifts()
    {
        var running = ModelManager.GetModel<GlobalModel>().ActivityCollect;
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
