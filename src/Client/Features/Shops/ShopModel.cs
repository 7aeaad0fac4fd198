using System.Globalization;

namespace Sixfold;

/// <summary>Recruiting, goods and packs of the shop, and the payments that the server confirms.</summary>
[ForScripts]
public sealed partial class ShopModel : RemoteModel
{
    const int vipModule = 25;
    const int otherPayments = 29;

    string mShowType = "";
    int mShopID;
    List<ShopValue> mData = [];

    /// <summary>A gift for the player's VIP level can be bought.</summary>
    public bool NewVipGift;

    /// <summary>One of the day's goods for VIP levels can still be bought.</summary>
    public bool NewDayVipGift;

    public ShopModel() : base(22, ActionResult.Type.NONE)
    {
        const ActionResult.Type said = ActionResult.Type.LABEL;
        Answer<ASObject>(1, TearPackageHeroCallback);
        Answer<ASObject>(2, HeroTearCallback, said);
        Answer<ASObject>(3, GetItemListCallback);
        Answer<ASObject>(4, BuyItemCallback, said, isOwn: IsPurchase);
        Answer<ASObject>(1, GetVipInfoCallback, of: vipModule);
        Answer<ASObject>(2, GetVipLimitShopCallback, of: vipModule);
        Answer<ASObject>(3, ButVipLimitShopCallback, said, of: vipModule);
        foreach (var command in (ReadOnlySpan<int>)[1, 2, 3])
            Answer<ASObject>(command, static _ => Alert.Show("充值成功", "提示", Alert.YES), of: otherPayments);
        Hear<RechargePromptValue>(113, RechargePromptCallback, of: 100);
        ModelManager.GetModel<GlobalModel>().AddObserver(GlobalEventType.VIP_LEVELUP, _ => Questions.AskAgain(() =>
        {
            DoGetVipLimitShop();
            DoGetItemList();
        }));
    }

    /// <summary>The tab that the shop opens with: 1 goods, 2 packs, anything else recruiting. An open shop turns to it at once.</summary>
    public object? ShowType
    {
        get => mShowType;
        set
        {
            mShowType = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
            if (mShowType.Length > 0)
                NotifyAnObserver(ShopEventType.SHOP_WIN_CHANGE);
        }
    }

    /// <summary>One pack for each VIP level, up to some above the player's own.</summary>
    public ListCollection ListVipLimitShop { get; set; } = new();

    public void DoTearPackageHero() => Ask(1);

    /// <summary>Takes "shopid" and "buy_proc", which is 1 or 10.</summary>
    public void DoHeroTear(ASObject args) => Send(2, args);

    public void DoGetItemList() => Ask(3);

    /// <summary>Takes "shopid" and "num".</summary>
    public void DoBuyItem(ASObject args) => Send(4, args);

    public void DoGetVipInfo() => Ask(1, of: vipModule);

    public void DoGetVipLimitShop() => Ask(2, of: vipModule);

    /// <summary>Takes "buyVipLv".</summary>
    public void DoButVipLimitShop(ASObject args) => Send(3, args, vipModule);

    public void DoPhoneRecharge(ASObject args) => Send(1, args, otherPayments);

    public void DoChatRecharge(ASObject args) => Send(2, args, otherPayments);

    public void DoAPPRecharge(ASObject args) => Send(3, args, otherPayments);

    /// <summary>The way to recruit that was used last, as the server last told it.</summary>
    public ShopValue? GetCurrent() => mData.Find(way => way.shopid == mShopID);

    /// <summary>What this build sells at a price.</summary>
    public XmlCharge? GetRechargeXmlByPrice(int price) => XmlModel.GetAll<XmlCharge>().Find(row => row.charge_type == Config.ChargeType && row.price == price);
}
