/*
 * Plays the splash of one skill: a main effect, a second effect, and the hero's picture and the
 * skill's name crossing in opposite directions. Setting the data runs CommitData, which reads
 * Direction, TimeScale and HasSound, so these must be set before it. Durations are divided by
 * mTimeScale, which must therefore be above zero. The end comes through Finish, from the main
 * effect, a timer or a missing effect, whichever is first.
 */
namespace Sixfold;

/// <summary>A rage skill takes the sheet: the hero crosses it one way, the skill's name the other.</summary>
[ForScripts]
[OnTemplate("Battle/BattleSplashInk")]
public sealed class UIBattleSplashInk : DataView<XmlBaseSkill>
{
    const float longest = 2.5f;

    [Child("HeroBody")] Picture mHeroBody;
    [Child("Name")] Label mName;

    BattleDirection mDirection;
    float mTimeScale = 1;
    /// <summary>
    /// Set by the first Finish and not cleared again, so an instance reports one end, however many
    /// callers reach it.
    /// </summary>
    bool isFinished;

    /// <summary>Called once, when the main effect ends.</summary>
    public Action? onFinished;

    public BattleDirection Direction
    {
        set => mDirection = value;
    }

    public float TimeScale
    {
        set => mTimeScale = value;
    }

    public bool HasSound { private get; set; } = true;

    public UIMovableSpriteAnimation? LoadAnimation(string id)
    {
        if (BattleEffects.Make(id, Object) is not { } effect)
            return null;
        // At double speed this is 16 frames a second; the cast drops a fraction.
        effect.framerate = (int)(mTimeScale * 8);
        effect.loop = false;
        return effect;
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        var fields = SkillText.Fields(mData.skill_effect_id);
        if (fields.Length >= 3 && HasSound)
            AudioManager.GetInstance().PlaySound("Battle", fields[1], mTimeScale);
        if (LoadAnimation(fields.Word(0)) is not { } main)
        {
            // Without a main effect neither hero nor name is shown, and the end is reported at
            // once.
            Finish();
            return;
        }

        var way = mDirection == BattleDirection.Owner ? 1 : -1;
        main.Object.Scale = new Vector2(way, 1);
        main.onFinished = Finish;
        main.Play();
        // The fight goes on even when the effect has no pictures.
        UIDelayCall.Begin(Object, longest / mTimeScale, Finish);
        if (LoadAnimation("130155") is { } ink)
        {
            ink.Object.Scale = new Vector2(way, 1);
            ink.depth = 10;
            ink.Play();
        }

        if (!string.IsNullOrEmpty(mData.head_effect_id))
            ShowHero(mData.head_effect_id, way);
        ShowName(mData.name, way);
    }

    void ShowHero(string picture, int way)
    {
        mHeroBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(picture));
        mHeroBody.IsFlipped = way < 0;
        Cross(mHeroBody.Object, [-490 * way, 100 * way, 155 * way, 490 * way], 0, 0.3f);
    }

    void ShowName(string name, int way)
    {
        mName.Text = name;
        mName.Alpha = 0.5f;
        Cross(mName.Object, [470 * way, -120 * way, -160 * way, -470 * way], 40, 0.5f);
        Fade.Begin(mName.Object, 0.5f / mTimeScale, 1).Delay = 0.2f / mTimeScale;
    }

    /// <summary>In at once, on slowly, out at once.</summary>
    void Cross(SceneObject what, float[] stops, float height, float lastAlpha)
    {
        what.Position = new Vector2(stops[0], height);
        var move = Move.Begin(what, 0.2f / mTimeScale, new Vector2(stops[1], height));
        move.Ease = Easing.Out;
        // The later legs hang on this same move: the inner AddOnce relies on Move.Begin giving an
        // object its one tween again. The legs take 0.2, 1.7 and 0.1 seconds, 2 in all at normal
        // speed, which fits within longest.
        move.Ended.AddOnce(() =>
        {
            Move.Begin(what, 1.7f / mTimeScale, new Vector2(stops[2], height)).Ease = Easing.Linear;
            move.Ended.AddOnce(() =>
            {
                var fade = Fade.Begin(what, 0.1f / mTimeScale, lastAlpha);
                // ShowName gave the name's fade a delay, which a reused tween would keep.
                fade.Delay = 0;
                Move.Begin(what, 0.1f / mTimeScale, new Vector2(stops[3], height));
            });
        });
    }

    void Finish()
    {
        if (isFinished)
            return;
        isFinished = true;
        onFinished?.Invoke();
    }
}
