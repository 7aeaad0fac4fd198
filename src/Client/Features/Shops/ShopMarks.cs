namespace Sixfold;

/// <summary>The city marks the shop as soon as something can be had there for free, now or when its time has come.</summary>
sealed class ShopMarks : RemoteModel
{
    public ShopMarks() : base(22, ActionResult.Type.NONE)
    {
        Answer<ASObject>(1, OnDraws);
        Answer<ASObject>(2, OnVipGift, of: 25);
        ModelManager.GetModel<GlobalModel>().AddObserver(GlobalEventType.VIP_LEVELUP, _ => AskForVipGift());
    }

    static CityModel City => ModelManager.GetModel<CityModel>();

    [FirstQuestion]
    static void AskFirst()
    {
        var marks = ModelManager.GetModel<ShopMarks>();
        marks.AskForDraws(null);
        marks.AskForVipGift();
        ModelManager.GetModel<ShopModel>().DoGetItemList();
    }

    void AskForVipGift() => Ask(2, of: 25);

    void AskForDraws(object? sender) => Ask(1);

    void OnDraws(ASObject reply)
    {
        var draws = ObjectHelper.Get<List<ShopValue>>(reply["shopList"]);
        if (draws.Count == 0)
            return;
        var left = draws.Min(static draw => draw.downtime);
        var timers = UpdateManager.GetInstance();
        timers.RemoveDelayCall(AskForDraws);
        if (left < 1)
            City.UpdateFlag(ModuleName.Shop, true, 0);
        else
            timers.DelayCall(AskForDraws, left, null);
    }

    /// <summary>The shop asks the same for itself.</summary>
    static void OnVipGift(ASObject reply)
    {
        if (reply.Int("can_buy") != 1)
            return;
        ModelManager.GetModel<ShopModel>().NewVipGift = true;
        City.UpdateFlag(ModuleName.Shop, true, 0);
    }
}
