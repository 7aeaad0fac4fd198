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
            Alert.Ask("聚财次数已达上限，提升VIP等级可以获得更多的使用次数", static () => RechargePopup.Show(1), "提示");
    }

    protected override void OnStart()
    {
        mPage.Title = "聚宝盆";
        mPage.About = "放一锭进去，听听响声。换来的是铜币，有时还会翻几倍。";
        foreach (var (box, gift) in Boxes())
            box.Object.Get<Button>()!.Clicked.Add(() => ShowBox(gift));
        this.Observe(mModel, CornucopiaEventType.BOWL_OPEN, _ => Draw());
        this.Observe(mModel, CornucopiaEventType.BOWL_GOLD, times => OnSilver((int)times!));
        this.Observe(mModel, CornucopiaEventType.BOWL_AWARD, need => OnOpened((int)need!));
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => Draw());
        Draw();
        this.KeepAsking(mModel.DoBowlOpen);
    }

    IEnumerable<(RewardBox Box, XmlBuyCoinGift Gift)> Boxes() => mBoxes.GetBelow<RewardBox>().Zip(mGifts);

    void Draw()
    {
        var (used, uses) = (mModel.Used, CornucopiaModel.Uses);
        var isLeft = used < uses.Most;
        mLeft.Text = $"今日还剩[00ff00]{Math.Max(uses.Most - used, 0)}[-]/{uses.Most}次";
        mLeast.Text = $"本次聚宝至少获得[00ff00]{StringHelper.Short(Silver)}[-]铜币";
        mPrice.Object.Active = isLeft;
        mPrice.Show(ResourceValue.Gold(uses.Price(used)));
        mUse.Text = isLeft ? "聚宝" : "更多次数";
        mPoints.Text = $"当前点数：{used}";
        mProgress.Value = (float)used / Math.Max(mGifts.LastOrDefault()?.time ?? 0, 1);
        foreach (var (box, gift) in Boxes())
        {
            var state = mModel.StateOf(gift);
            box.Show(state, $"{gift.time}点");
            box.Object.Get<TouchArea>()!.Enabled = state < 2;
        }
    }

    /// <summary>Light breaks out of the bowl before it is told that there was more in it than usual.</summary>
    void OnSilver(int times)
    {
        var silver = ResourceValue.Silver((long)Silver * times);
        mModel.DoBowlOpen();
        if (times < 2)
        {
            RewardPopup.Show([silver]);
            return;
        }

        LabelAlert.Show($"[00ff00]{times}倍暴击[-]");
        mLight.onFinished = () =>
        {
            mLight.Object.Active = false;
            RewardPopup.Show([silver], tittle: $"恭喜您聚宝暴击，获得[00ff00]{times}倍奖励[-]：");
        };
        mLight.ShowAnew();
    }

    void ShowBox(XmlBuyCoinGift gift)
    {
        var canOpen = mModel.StateOf(gift) == 1;
        RewardPreviewPopup.Show(ResourceValue.ParseAll(gift.gift), "宝箱", canOpen ? "" : $"点数不足{gift.time}，无法领取",
            handler: canOpen ? _ => mModel.DoBowlAward(gift.time) : null, btnColor: canOpen ? 1 : 0);
    }

    void OnOpened(int need)
    {
        RewardPopup.Show(ResourceValue.ParseAll(mGifts.Find(gift => gift.time == need)?.gift));
        mModel.DoBowlOpen();
    }
}
