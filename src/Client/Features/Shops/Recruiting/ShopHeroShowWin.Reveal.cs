namespace Sixfold;

public sealed partial class ShopHeroShowWin
{
    const int inRow = 5;
    const int bright = 6;
    const float quick = 0.3f;
    const float perStar = 0.2f;

    static readonly Vector2 cell = new(122, 176);

    /// <summary>Light gathers, and then breaks out.</summary>
    [Child("Animation1")] UIAnimation mGathering;
    [Child("Animation2")] UIAnimation mBurst;
    [Child("OnceHero")] SceneObject mOnceHero;
    [Child("OnceHero/Body")] Picture mBody;
    [Child("OnceHero/Name")] Label mName;
    [Child("OnceHero/Quality")] Grid mStars;
    [Child("MoreHero")] SceneObject mMoreHero;

    /// <summary>The template of a hero who comes with others.</summary>
    public Template? row;

    IEnumerator<Wait?> RevealOne(int id)
    {
        foreach (var wait in Gather())
            yield return wait;
        if (XmlModel.Get<XmlHero>(id) is not { } hero)
        {
            mInformation.Active = true;
            yield break;
        }

        mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        mName.WriteName(hero.name, hero.quality);
        mOnceHero.Active = true;
        mStars.Object.Active = false;
        mBurst.ShowAnew();
        Fade.Begin(mBody.Object, quick, 1, from: 0.5f).Ease = Easing.Out;
        Grow.Begin(mBody.Object, quick, Vector2.One, new Vector2(3)).Ease = Easing.Out;
        AudioManager.GetInstance().PlaySound("wujiangchuxian");
        yield return Wait.Seconds(quick);
        mInformation.Active = true;
        foreach (var wait in LightStars(hero.quality))
            yield return wait;
    }

    IEnumerable<Wait?> LightStars(int count)
    {
        var stars = mStars.Object.Children;
        for (var i = 0; i < stars.Count; i++)
        {
            stars[i].Active = i < count;
            stars[i].Scale = Vector2.Zero;
        }

        mStars.Object.Active = true;
        mStars.Place();
        foreach (var star in stars.Where(static star => star.Active).ToList())
        {
            Fade.Begin(star, perStar, 1, from: 0);
            Grow.Begin(star, quick, Vector2.One, new Vector2(4)).Ease = Easing.Out;
            AudioManager.GetInstance().PlaySound("zhaojiang_xingxing");
            yield return Wait.Seconds(perStar);
        }
    }

    /// <summary>From the middle to their places.</summary>
    IEnumerator<Wait?> RevealAll(List<int> heroes)
    {
        Util.ClearChild(mMoreHero);
        foreach (var wait in Gather())
            yield return wait;
        mBurst.ShowAnew();
        yield return Wait.Seconds((float)bright / mBurst.framerate);
        mMoreHero.Active = true;
        for (var i = 0; i < heroes.Count; i++)
        {
            if (row?.Make(mMoreHero).Get<UIShopHeroItemRender>() is not { } one)
                break;
            one.Data = XmlModel.Get<XmlHero>(heroes[i]);
            Move.Begin(one.Object, quick, new Vector2((i % inRow - inRow / 2) * cell.X, cell.Y / 2 - i / inRow * cell.Y), Vector2.Zero).Ease = Easing.Out;
        }

        yield return Wait.Seconds(quick);
        mInformation.Active = true;
    }

    /// <summary>At once, so that nobody sees who came before.</summary>
    void HideAll()
    {
        mInformation.Active = mOnceHero.Active = mMoreHero.Active = mBurst.Object.Active = false;
        mBurst.onFinished = () => mBurst.Object.Active = false;
    }

    IEnumerable<Wait?> Gather()
    {
        AudioManager.GetInstance().PlaySound("zhaojiang_yun");
        mGathering.ShowAnew();
        while (mGathering.isPlaying)
            yield return null;
        mGathering.Object.Active = false;
    }
}
