namespace Sixfold;

/// <summary>Leads from the carnival's last day to the gift of the second login, which is as good.</summary>
[OnTemplate("SevenDay/SevenDayModule", "AwardCanvas/Popup/Canvas2")]
public sealed class SecondLoginGift : Component
{
    const int login = 2;
    const int box = 12088;

    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("GoSign")] Button mBtnGoSign;

    protected override void OnShown()
    {
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        mItem.Data = new ResourceValue { bid = ResourceType.DirectBid, id = box, num = 1 }.ToValueByBID();
        if (ModelManager.GetModel<ServiceGiftModel>().ServiceGifts.Exists(static gift => gift is { day: login, flag: LevelGiftController.Taken }))
            mBtnGoSign.Refuse("已领");
        else
            mBtnGoSign.Offer("前往");
    }

    public void OnClickGoSign() => ModuleGate.Open(ModuleName.ServiceGift);
}
