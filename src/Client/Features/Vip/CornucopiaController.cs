namespace Sixfold;

[ForScripts]
[OnTemplate("Cornucopia/CornucopiaModule")]
public sealed class CornucopiaController : Component
{
    [Child] EventPage mPage;
    [Child("Left")] Label mLeft;
    [Child("Least")] Label mLeast;
    [Child("Price")] PriceTag mPrice;
    [Child("Use")] Button mUse;
    [Child("Progress")] Bar mProgress;
    [Child("Points")] Label mPoints;
    [Child("Boxes")] SceneObject mBoxes;
    [Child("Light")] UIAnimation mLight;

    readonly CornucopiaModel mModel = ModelManager.GetModel<CornucopiaModel>();
    readonly List<XmlBuyCoinGift> mGifts = [.. XmlModel.GetAll<XmlBuyCoinGift>()];

    static int Silver => XmlModel.Get<XmlBuyCoin>(GlobalModel.GetUser().level)?.get_coin ?? 0;

    public void OnUse()
    {
        if (mModel.Used < CornucopiaModel.Uses.Most)
            mModel.DoBowlGold();
        else if (XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv + 1) is null)
            LabelAlert.Show("今日次数已用完");
        else
            Alert.Ask("今日次数已用完，提升VIP等级可以获得更多次数。\n前去充值？", static () => RechargePopup.Show(1));
    }

    protected override void OnStart()
    {
        mPage.Title = "聚宝盆";
        mPage.About = "放一锭进去，听听响声。换来的是铜币，有时还会翻几倍。";
        mLight.onFinished = () => mLight.Object.Active = false;
        foreach (var (box, gift) in Boxes())
            box.Object.Get<Button>()!.Clicked.Add(() => ShowBox(gift));
        this.Observe(mModel, CornucopiaModel.BOWL_OPEN, _ => Draw());
        this.Observe(mModel, CornucopiaModel.BOWL_GOLD, times => OnSilver((int)times!));
        this.Observe(mModel, CornucopiaModel.BOWL_AWARD, need => OnOpened((int)need!));
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => Draw());
        Draw();
        mModel.DoBowlOpen();
    }

    IEnumerable<(RewardBox Box, XmlBuyCoinGift Gift)> Boxes() => mBoxes.GetBelow<RewardBox>().Zip(mGifts);

    void Draw()
    {
        var (used, uses) = (mModel.Used, CornucopiaModel.Uses);
        var isLeft = used < uses.Most;
        mLeft.Text = $"今日还剩 [00ff00]{Math.Max(uses.Most - used, 0)}[-]/{uses.Most} 次";
        mLeast.Text = $"至少换来 [00ff00]{StringHelper.Short(Silver)}[-] 铜币";
        mPrice.Object.Active = isLeft;
        mPrice.Show(ResourceValue.Gold(uses.Price(used)));
        mUse.Text = isLeft ? "聚宝" : "更多次数";
        mPoints.Text = $"今日已聚宝 {used} 次";
        mProgress.Value = (float)used / Math.Max(mGifts.LastOrDefault()?.time ?? 0, 1);
        foreach (var (box, gift) in Boxes())
            box.Show(mModel.StateOf(gift), $"{gift.time}次");
    }

    void OnSilver(int times)
    {
        mLight.ShowAnew();
        var silver = new ResourceValue { bid = ResourceType.ResourceBid, id = MajorType.Silver, num = (long)Silver * times };
        RewardPopup.Show([silver], tittle: times > 1 ? $"盆里叮当一阵响，翻了[00ff00]{times}[-]倍！" : "");
        mModel.DoBowlOpen();
    }

    void ShowBox(XmlBuyCoinGift gift)
    {
        var canOpen = mModel.StateOf(gift) == 1;
        RewardPopup.Show(ResourceValue.ParseAll(gift.gift), answer =>
        {
            if (canOpen && answer is 1)
                mModel.DoBowlAward(gift.time);
        }, $"今日聚宝{gift.time}次可得", btnName: canOpen ? "领取" : "确定");
    }

    void OnOpened(int need)
    {
        RewardPopup.Show(ResourceValue.ParseAll(mGifts.Find(gift => gift.time == need)?.gift));
        mModel.DoBowlOpen();
    }
}
