namespace Sixfold;

/// <summary>The figure that stands for somebody in a duel of the siege. It stands on its own place; whatever moves it is told how long that takes.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarHeroRender")]
public sealed class UIGroupWarHeroRender : Cell<GroupWarFightValue>
{
    const string joy = "Jumping";
    const float hopSpeed = 800;
    const float afterJoy = 0.2f;
    const float flight = 1;
    const int away = 500;
    const int somersaults = 3;
    const int masks = 10;

    /// <summary>As a ball flies.</summary>
    static readonly Curve hop = new(new(0, 0, 0, 4), new(0.5f, 1), new(1, 0, -4));

    /// <summary>Slow at first, then down with a bang.</summary>
    static readonly Curve stamp = new(new(0, 0), new(1, 1, 4));

    /// <summary>How high it hops.</summary>
    public float height = 150;

    [Child("Puppet")] SceneObject mPuppet;
    [Child("Puppet/Body")] Picture mBody;
    [Child("Puppet/Body")] BattleSceneShaker mShaker;
    [Child("HP")] Bar mHP;
    [Child("WinFlag")] Sprite mWinFlag;
    [Child("Emoji")] Sprite mEmoji;
    [Child] Clips mAnimation;

    /// <summary>It has been thrown out.</summary>
    public bool IsDead { get; private set; }

    /// <summary>Hops to a place, on its feet again whatever happened to it before.</summary>
    public float Jump(Vector2 target)
    {
        IsDead = false;
        Fade.Begin(Object, 0, 1);
        Turn.Begin(mBody.Object, 0, 0);
        var time = Vector2.Distance(Object.Position, target) / hopSpeed;
        Glide(target, time, Easing.Linear);
        Engine.Move.Begin(mPuppet, time, new Vector2(0, height), Vector2.Zero).Curve = hop;
        return time;
    }

    public float Move(Vector2 position, float duration)
    {
        Glide(position, duration, Easing.Out);
        return duration;
    }

    public void Shake(float duration) => mShaker.Shake(duration, BattleSceneShaker.Type.Horizontal);

    /// <summary>Whirls out of the arena.</summary>
    /// <param name="dir">1 to the left, -1 to the right.</param>
    public void Dead(int dir)
    {
        IsDead = true;
        mHP.Value = 0;
        Turn.Begin(mBody.Object, flight, dir * somersaults * 360, 0);
        Glide(Object.Position with { X = -dir * away }, flight, Easing.Out);
    }

    public float PlayWin(bool isStreak)
    {
        mWinFlag.Picture = isStreak ? "win_streak" : "win";
        mWinFlag.UseNaturalSize();
        mWinFlag.Object.Active = true;
        Grow.Begin(mWinFlag.Object, 0.4f, Vector2.One, new Vector2(6)).Curve = stamp;
        Fade.Begin(mWinFlag.Object, 0.15f, 1, 0);
        mEmoji.Picture = $"emoji_{(isStreak ? masks : Services.Random.Next(masks))}";
        mEmoji.Object.Active = true;
        mAnimation.Start(joy);
        return mAnimation.LengthOf(joy) + afterJoy;
    }

    protected override void Show(GroupWarFightValue fighter)
    {
        mWinFlag.Object.Active = false;
        mEmoji.Object.Active = false;
        if (XmlModel.Get<XmlHero>(fighter.hero_id) is { } hero)
            mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        mHP.Value = (float)fighter.curhp / fighter.maxhp;
    }

    void Glide(Vector2 target, float time, Easing ease) => Engine.Move.Begin(Object, time, target).Ease = ease;
}
