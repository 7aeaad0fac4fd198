namespace Sixfold;

public sealed partial class ShopModel
{
    /// <summary>The shop's row with the pack of VIP level 0; the others follow it.</summary>
    internal const int FirstPack = 3301;

    /// <summary>So many VIP levels above the player's own are shown.</summary>
    const int packsAhead = 7;

    void TearPackageHeroCallback(ASObject reply)
    {
        mData = ObjectHelper.Get<List<ShopValue>>(reply["shopList"]);
        AskAgainInTime();
        // Those who show them count them down.
        NotifyAnObserver(ShopEventType.TEAR_PACKAGE_HERO, new ListCollection(ObjectHelper.Get<List<ShopValue>>(reply["shopList"])));
    }

    void HeroTearCallback(ASObject reply, ASObject request)
    {
        mShopID = request.Int("shopid");
        NotifyAnObserver(ShopEventType.SHOW_HERO, ObjectHelper.Get<List<int>>(reply["heroinfo"]));
        DoTearPackageHero();
    }

    void GetItemListCallback(ASObject reply)
    {
        var level = GlobalModel.GetUser().level;
        var open = ObjectHelper.Get<List<ShopGoodsValue>>(reply["shopList"]).FindAll(goods => goods.Row?.open_lv <= level);
        NewDayVipGift = open.Exists(static goods => goods.IsReadyParcel);
        open.RemoveAll(static goods => !Config.IsShowVip && goods.Row!.limit_vip > 0);
        open.Sort(ShopComparer.Instance);
        NotifyAnObserver(ShopEventType.GET_ITEM_LIST_SUCC, new ListCollection(open));
    }

    /// <summary>Requests with a type are those of others who buy through the same pair.</summary>
    static bool IsPurchase(ASObject request) => !request.ContainsKey("type");

    void BuyItemCallback(ASObject reply, ASObject request)
    {
        LabelAlert.Show($"购买成功,获得{request["num"]}个{XmlModel.Get<XmlItemShop>(request.Int("shopid"))?.name}");
        NotifyAnObserver(ShopEventType.BOUGHT, request);
    }

    void GetVipInfoCallback(ASObject reply) => NotifyAnObserver(ShopEventType.OPEN_RECHARGE_SHOW, ObjectHelper.Get<VipInfoValue>(reply["vipInfo"]));

    void GetVipLimitShopCallback(ASObject reply)
    {
        var bought = ObjectHelper.Get<List<int>>(reply["buyed"]);
        var last = Math.Min(XmlModel.GetAll<XmlVip>().Count - 1, reply.Int("curVip") + packsAhead);
        ListVipLimitShop = new ListCollection();
        for (var level = 0; level <= last; level++)
            if (XmlModel.Get<XmlItemShop>(FirstPack + level) is { } row)
                ListVipLimitShop.Add(new ShopPacksValue { item = row, isBuy = bought.Contains(level) ? 1 : 0 });
        NewVipGift = reply.Int("can_buy") == 1;
        NotifyAnObserver(ShopEventType.GET_VIP_LIMIT_SHOP, ListVipLimitShop);
    }

    void ButVipLimitShopCallback(ASObject reply, ASObject request)
    {
        var pack = XmlModel.Get<XmlItemShop>(FirstPack + request.Int("buyVipLv"));
        Alert.Show(reply["msg"] as string ?? "", "提示", Alert.YES, closeHandler: _ => RewardPopup.Show(ResourceValue.ParseAll(pack?.vip_show)));
        DoGetVipLimitShop();
    }

    /// <summary>The server says that a payment went through. Gold and VIP level it tells by themselves.</summary>
    void RechargePromptCallback(RechargePromptValue payment)
    {
        if (payment.msg.Length == 0)
            return;
        Alert.Show(payment.msg, "提示", Alert.YES);
        DoGetVipInfo();
        var user = GlobalModel.GetUser();
        if (payment.ret != 0)
        {
            user.pay_money = [.. user.pay_money ?? [], payment.ret];
            NotifyAnObserver(ShopEventType.REFRESH_RECHARGE);
        }

        TellChannel(payment.payvalue);
        if (payment.payvalue < 1)
            return;
        user.money += payment.payvalue;
        NotifyAnObserver(ShopEventType.RECHARGE_SUCCESS, payment.payvalue);
        // Who has paid before stays one who has: the server tells nothing of that.
        ModelManager.GetModel<GlobalModel>().NotifyAnObserver(GlobalEventType.UPDATE_HASPAY);
    }

    /// <param name="paid">In money; channels count hundredths of it.</param>
    static void TellChannel(int paid)
    {
        if (Edition.HasChargeMission)
            UpdateManager.GetInstance().DelayCall(ChargeMission, 1, null);
        if (Edition.TellsPayments)
            PlatformManager.GetInstance().ExtraFunction($"1004,{paid * 100}");
    }

    static void ChargeMission(object? sender) => PlatformManager.GetInstance().ExtraFunction("ChargeMission");
}
