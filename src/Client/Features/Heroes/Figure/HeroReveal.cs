/*
 * Plays a recruit's entrance in steps. Hide clears the stage, then Gather, Land and LightStars
 * follow as iterators: their code runs only while somebody enumerates them and honours the waits
 * that they yield. The public parts must be set before any of these is called.
 */
namespace Sixfold;

/// <summary>How a recruit appears: light gathers, he falls in from near with an echo of himself behind, and his stars land one by one.</summary>
public sealed class HeroReveal : Component
{
    const float landing = 0.3f;
    const float behind = 0.1f;
    const float perStar = 0.2f;

    static readonly Vector2 near = new(3);
    static readonly Vector2 nearStar = new(4);

    /// <summary>Light gathers, and then breaks out.</summary>
    public UIAnimation gathering;
    public UIAnimation burst;
    public Picture body;
    public Grid stars;

    /// <summary>At once, so that nobody sees who came before.</summary>
    public void Hide()
    {
        gathering.Object.Active = burst.Object.Active = body.Object.Active = stars.Object.Active = false;
        // The burst switches itself off when it ends. Land relies on this, as it starts the burst
        // and does not wait for it.
        burst.onFinished = () => burst.Object.Active = false;
    }

    public IEnumerable<Wait?> Gather()
    {
        AudioManager.GetInstance().PlaySound("zhaojiang_yun");
        gathering.ShowAnew();
        while (gathering.isPlaying)
            yield return null;
        gathering.Object.Active = false;
    }

    public IEnumerable<Wait?> Land(XmlHero hero)
    {
        body.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        body.Object.Active = true;
        body.Object.Scale = near;
        body.Alpha = 0.5f;
        // The echo is copied once the body has its new image and large size, but before the body's
        // own motions begin.
        LeaveEcho();
        Fade.Begin(body.Object, landing, 1);
        Grow.Begin(body.Object, landing, Vector2.One).Ease = Easing.Out;
        // The wait is as long as the fall, so the burst starts as the body lands.
        yield return Wait.Seconds(landing);
        burst.ShowAnew();
    }

    public IEnumerable<Wait?> LightStars(int count)
    {
        var all = stars.Object.Children;
        for (var i = 0; i < all.Count; i++)
        {
            // A count of 3 among five children leaves the first three active. Scale zero keeps
            // them unseen until their turn.
            all[i].Active = i < count;
            all[i].Scale = Vector2.Zero;
        }

        stars.Object.Active = true;
        stars.Place();
        foreach (var star in all.Where(static star => star.Active).ToList())
        {
            Fade.Begin(star, perStar, 1, from: 0);
            Grow.Begin(star, landing, Vector2.One, nearStar).Ease = Easing.Out;
            AudioManager.GetInstance().PlaySound("zhaojiang_xingxing");
            // The next star starts after 0.2 seconds while this one still shrinks for 0.3, so the
            // two overlap by 0.1.
            yield return Wait.Seconds(perStar);
        }
    }

    void LeaveEcho()
    {
        var echo = body.Object.CopyImage(body.Object.Parent!);
        Fade.Begin(echo, landing, 0.8f, from: 0.3f).Delay = behind;
        var fall = Grow.Begin(echo, landing, Vector2.One);
        (fall.Delay, fall.Ease) = (behind, Easing.Out);
        // The echo starts 0.1 seconds late and falls for 0.3, so it sounds and vanishes shortly
        // after the body has landed.
        fall.Ended.AddOnce(_ =>
        {
            AudioManager.GetInstance().PlaySound("wujiangchuxian");
            echo.Destroy();
        });
    }
}
