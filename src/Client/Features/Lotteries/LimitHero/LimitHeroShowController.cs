namespace Sixfold;

/// <summary>Who has come: he falls in from near, then his name stands below him. Its data is his number.</summary>
[ForScripts]
public sealed class LimitHeroShowController : UIScriptBehaviour
{
    const float landing = 0.3f;
    const float near = 3;

    [Child("Hero")] Picture mHero;
    [Child("Infomation")] SceneObject mInfomation;
    [Child("Infomation/Quality")] HeroStars mStars;
    [Child("Infomation/Name")] Label mName;
    [Child("Infomation/Times")] Label mTimes;
    [Child("Infomation/Rank")] Label mRank;
    [Child("Infomation/Price")] PriceTag mPrice;

    protected override void CommitData()
    {
        if (Data is not int id || XmlModel.Get<XmlHero>(id) is not { } hero || ModelManager.GetModel<LimitHeroModel>().Data is not { } state)
            return;
        mHero.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        mStars.Show(new HeroValue { hero_id = id });
        mName.WriteName(hero.name, hero.quality);
        mTimes.Text = state.Promise;
        mRank.Text = state.Standing;
        mPrice.Show(new ResourceValue { bid = ResourceType.ResourceBid, id = MajorType.Gold, num = state.gold_cost });
        mInfomation.Active = false;
        AudioManager.GetInstance().PlaySound("zhaojiang_yun");
        Grow.Begin(mHero.Object, landing, Vector2.One, new Vector2(near)).Ended.AddOnce(_ =>
        {
            AudioManager.GetInstance().PlaySound("wujiangchuxian");
            mInfomation.Active = true;
        });
    }

    public void OnCheck()
    {
        if (Data is int id)
            HeroPopup.Show(XmlModel.Get<XmlHero>(id), HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
    }

    public void OnBuy() => ModelManager.GetModel<LimitHeroModel>().DoBuy(2);

    public void OnClose() => Object.Active = false;
}
