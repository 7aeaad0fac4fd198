namespace Sixfold;

/// <summary>
/// A show that covers the whole picture while one of six heroes strikes: his name comes and goes, then he falls upon the victims.
/// Each show is a list of steps that wait for one another. It takes the same time at every speed of the fight.
/// </summary>
[ForScripts]
public abstract partial class GuideAction : UIScriptBehaviour
{
    /// <summary>Of all durations below.</summary>
    public const float TimeScale = 0.7f;

    const float fading = 0.5f;

    static readonly Colour red = new(255, 0, 0);

    [Child] BattleSceneShaker mShaker;
    [Child("Container")] protected SceneObject mContainer;
    [Child("Container/Light")] protected SceneObject mLight;
    [Child("Container/Image1")] protected SceneObject mImage1;
    [Child("Container/Names")] SceneObject mNames;
    [Child("Image2")] protected SceneObject mImage2;
    [Child("Monster")] protected SceneObject mMonster;
    [Children("Monster")] Picture[] mTextures;

    /// <summary>The thing that flies.</summary>
    [Child("Tracker", Optional = true)] protected SceneObject mTracker;
    [Child("Exploder", Optional = true)] protected SceneObject mExploder;
    [Child("Monster/Injurer", Optional = true)] protected SceneObject mInjurer;

    bool isExploding;

    /// <summary>Called once, when the show has faded.</summary>
    public Action? onFinished;

    public bool HasSound { private get; set; } = true;

    /// <summary>On a template that stands there by itself, some blows fall otherwise.</summary>
    protected bool IsAlone { get; private set; }

    /// <summary>What all durations are multiplied by.</summary>
    float Pace { get; set; } = TimeScale;

    protected abstract IEnumerable<Wait?> Strike();

    /// <summary>Shows the victims and begins.</summary>
    protected override void CommitData()
    {
        var victims = mData as IReadOnlyList<BattleActionValue> ?? [];
        for (var i = 0; i < mTextures.Length; i++)
        {
            var picture = i < victims.Count ? XmlModel.Get<XmlHero>(victims[i].hero_id)?.body_img : null;
            mTextures[i].Object.Active = picture is not null;
            if (picture is not null)
                mTextures[i].Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(picture));
        }

        GatherVictims();
        StartRoutine(Play());
    }

    /// <summary>Blows fall into the middle, so a boss alone stands there, not at the edge where the first of six would.</summary>
    void GatherVictims()
    {
        var shown = Array.FindAll(mTextures, static picture => picture.Object.Active);
        var shift = MiddleOf(mTextures) - MiddleOf(shown);
        foreach (var picture in shown)
            picture.Object.Position += shift;
    }

    static Vector2 MiddleOf(Picture[] pictures)
    {
        var places = Array.ConvertAll(pictures, static picture => picture.Object.Position);
        return places.Length == 0 ? Vector2.Zero : (places.Aggregate(Vector2.Min) + places.Aggregate(Vector2.Max)) / 2;
    }

    IEnumerator<Wait?> Play()
    {
        yield return FadeTo(Object, fading, 1, from: 0);
        foreach (var step in Introduce())
            yield return step;
        foreach (var step in Strike())
            yield return step;
        yield return FadeTo(Object, fading, 0);
        Object.Destroy();
        onFinished?.Invoke();
    }

    /// <summary>On a template that stands there by itself: with its own pictures, at full length, without a sound.</summary>
    internal void PlayAlone(bool isIntroduced, bool stays)
    {
        (Pace, HasSound, IsAlone) = (1, false, true);
        StartRoutine(Alone(isIntroduced, stays));
    }

    IEnumerator<Wait?> Alone(bool isIntroduced, bool stays)
    {
        if (isIntroduced)
            foreach (var step in Introduce())
                yield return step;
        foreach (var step in Strike())
            yield return step;
        if (!stays)
            Object.Destroy();
    }

    /// <summary>A light, the title, and the name stamped on it.</summary>
    IEnumerable<Wait?> Introduce()
    {
        yield return MoveTo(mLight, 0.3f, 0, 0, Easing.Out, from: new Vector2(-640, 0));
        yield return MoveTo(mImage1, 0.3f, 0, 0, Easing.Out, from: new Vector2(-640, 0));
        var delay = 0f;
        foreach (var letter in mNames.Children)
        {
            if (!letter.Active)
                break;
            GrowTo(letter, 0.3f, 1, 1, Easing.InOut, delay, from: 4);
            FadeTo(letter, 0.05f, 1, delay);
            delay += 0.2f;
        }

        yield return MoveTo(mImage1, 1, -80, 0);
        yield return FadeTo(mContainer, 0.5f, 0, 0.3f);
        mContainer.Destroy();
    }

    /// <summary>The hero comes up.</summary>
    protected Wait Appear(float x)
    {
        mImage2.Active = true;
        mImage2.Position = new Vector2(x, 0);
        return FadeTo(mImage2, 0.5f, 1, from: 0);
    }

    protected Wait BringMonster()
    {
        mMonster.Active = true;
        return MoveTo(mMonster, 0.3f, 0, 0, Easing.Out, from: new Vector2(640, 0));
    }

    /// <summary>All victims turn red, lean back and tremble.</summary>
    protected void Hit(float seconds)
    {
        foreach (var picture in Victims())
        {
            picture.Object.Turn = 35;
            picture.Tint = red;
            picture.Object.Get<GuideShaker>()?.Shake(0, seconds * Pace);
        }
    }

    protected void Recover(bool isUpright)
    {
        foreach (var picture in Victims())
        {
            picture.Tint = Colour.White;
            picture.Object.Turn = isUpright ? 0 : picture.Object.Turn;
        }
    }

    protected void Shake(float seconds) => mShaker.Shake(seconds * Pace, BattleSceneShaker.Type.Horizontal);

    protected void StartShake(BattleSceneShaker.Type type) => mShaker.StartShake(type, 1, 4);

    protected void EndShake() => mShaker.EndShake();

    protected void Sound(string name)
    {
        if (HasSound)
            AudioManager.GetInstance().PlaySound("Battle", name, 1);
    }

    /// <summary>Explosions here and there until they are stopped, or the show is gone.</summary>
    protected void Explode(SceneObject place, int x, int y)
    {
        isExploding = true;
        place.Active = true;
        foreach (var explosion in place.GetBelow<UIMovableSpriteAnimation>())
        {
            explosion.Object.Active = false;
            explosion.loop = false;
            explosion.onFinished = () =>
            {
                explosion.Object.Active = false;
                Again(explosion);
            };
            Again(explosion);
        }

        void Again(UIMovableSpriteAnimation explosion) => UpdateManager.GetInstance().DelayCall(() =>
        {
            if (!isExploding || IsDestroyed)
                return;
            explosion.Object.Position = new Vector2(Services.Random.Next(-x, x + 1), Services.Random.Next(-y, y + 1));
            explosion.ShowAnew();
        }, Services.Random.Next(10, 51) / 100f * Pace);
    }

    protected void StopExploding() => isExploding = false;

    IEnumerable<Picture> Victims() => mTextures.Where(static picture => picture.Object.IsShown);
}
