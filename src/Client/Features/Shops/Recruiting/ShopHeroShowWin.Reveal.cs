/*
 * Plays the arrival of heroes as routines, which CommitData starts after HideAll has cleared the
 * stage. RevealOne lands a single hero and lights his stars; RevealAll spreads several over a
 * grid. Both end up showing mInformation, which holds the buttons for going on.
 */
namespace Sixfold;

public sealed partial class ShopHeroShowWin
{
    const int inRow = 5;
    const int bright = 6;
    const float quick = 0.3f;

    static readonly Vector2 cell = new(122, 176);

    [Child] HeroReveal mReveal;
    [Child("OnceHero")] SceneObject mOnceHero;
    [Child("OnceHero/Name")] Label mName;
    [Child("MoreHero")] SceneObject mMoreHero;

    /// <summary>The template of a hero who comes with others.</summary>
    public Template? row;

    IEnumerator<Wait?> RevealOne(int id)
    {
        foreach (var wait in mReveal.Gather())
            yield return wait;
        if (XmlModel.Get<XmlHero>(id) is not { } hero)
        {
            // Without a row there is nobody to show, but the panel must still appear or its
            // buttons would stay hidden.
            mInformation.Active = true;
            yield break;
        }

        mName.WriteName(hero.name, hero.quality);
        mOnceHero.Active = true;
        foreach (var wait in mReveal.Land(hero))
            yield return wait;
        // Shown before the stars, so the player needn't wait for the last of them.
        mInformation.Active = true;
        foreach (var wait in mReveal.LightStars(hero.quality))
            yield return wait;
    }

    /// <summary>From the middle to their places.</summary>
    IEnumerator<Wait?> RevealAll(List<int> heroes)
    {
        Util.ClearChild(mMoreHero);
        foreach (var wait in mReveal.Gather())
            yield return wait;
        mReveal.burst.ShowAnew();
        // Waits for six frames of the burst: at a framerate of 30 that is 0.2 seconds.
        yield return Wait.Seconds((float)bright / mReveal.burst.framerate);
        mMoreHero.Active = true;
        for (var i = 0; i < heroes.Count; i++)
        {
            if (row?.Make(mMoreHero).Get<UIShopHeroItemRender>() is not { } one)
                break;
            one.Data = XmlModel.Get<XmlHero>(heroes[i]);
            // Integer division gives the row and centres the columns: hero 0 goes to (-244, 88),
            // hero 7 to (0, -88).
            Move.Begin(one.Object, quick, new Vector2((i % inRow - inRow / 2) * cell.X, cell.Y / 2 - i / inRow * cell.Y), Vector2.Zero).Ease = Easing.Out;
        }

        yield return Wait.Seconds(quick);
        mInformation.Active = true;
    }

    void HideAll()
    {
        mInformation.Active = mOnceHero.Active = mMoreHero.Active = ShareMa.Object.Active = false;
        mReveal.Hide();
    }
}
