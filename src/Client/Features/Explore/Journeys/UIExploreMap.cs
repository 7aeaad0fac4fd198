/*
 * Animates a journey against the time of the next event. Walk and Stand clear the stage through
 * Return, while Story and Battle hand a routine to Play, which stops the one before, notes the end
 * time in mNext and starts it. The routines read Left to finish close to the next event. mIsPause
 * is true while the team stands and from the start of a scene until Return clears it for walking.
 */
namespace Sixfold;

/// <summary>The strip of a journey: the team walks on, comes upon something, or fights until the next event is near.</summary>
[ForScripts]
public sealed class UIExploreMap : Component
{
    /// <summary>Seconds before the next event: a fight is too late, it ends, and a find lies there.</summary>
    const int tooLate = 5;
    const int lastBlow = 4;
    const int find = 3;

    const float second = 1;
    const float approach = 0.5f;
    const float strike = 0.2f;
    const float recoil = 0.25f;
    const float burst = 0.6f;

    static readonly Vector2 left = new(-150, 0);
    static readonly Vector2 right = new(150, 0);
    static readonly Vector2 ground = new(0, -62);

    [Child] ExploreTrack mTrack;
    [Child("Owner")] UIExploreHeroRender mOwner;
    [Child("Enemy")] UIExploreHeroRender mEnemy;
    [Child("Chest")] SceneObject mChest;

    /// <summary>
    /// True at first, so that the first Walk takes effect.
    /// </summary>
    bool mIsPause = true;
    int mNext;

    /// <summary>
    /// Worked out from the clock at each reading, so delays between frames do not add up.
    /// </summary>
    int Left => mNext - TimeHelper.ServerTime;

    public void Enter(int area) => mTrack.Land = $"landscape_{area}";

    public void Walk()
    {
        // A team that already walks is left alone. During a scene the flag is set, so Walk cuts
        // the scene short; it has to come before Story or Battle, not after.
        if (mIsPause)
            Return(isWalking: true);
    }

    public void Stand() => Return(isWalking: false);

    public void Story(ExploreAreaValue area)
    {
        if (area.nexttime > find)
            Play(area, Find());
    }

    public void Battle(ExploreAreaValue area, ExploreEventValue happened)
    {
        // Five seconds still allow a fight, four do not.
        if (area.nexttime < tooLate || XmlModel.Get<XmlExploreCase>(happened.event_id) is not { } row)
            return;
        mEnemy.Body.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(XmlModel.Get<XmlHero>(happened.hero_id)?.body_img ?? row.boss_img));
        Play(area, Fight(happened.win == 1));
    }

    void Return(bool isWalking)
    {
        StopRoutines();
        mIsPause = !isWalking;
        mChest.Active = mEnemy.Object.Active = false;
        // Only an owner whom a scene has moved or faded is faded in. This has to be tested before
        // the move below sends him back to 0.
        if (mOwner.Object.X != 0 || mOwner.Body.Alpha < 1)
            mOwner.FadeIn(second);
        Move.Begin(mOwner.Object, 0, Vector2.Zero);
        mTrack.IsWalking = isWalking;
    }

    void Play(ExploreAreaValue area, IEnumerator<Wait?> scene)
    {
        StopRoutines();
        // At server time 1000 with nexttime 60 this is 1060, so Find stops the team at 1057, when
        // Left is 3.
        mNext = TimeHelper.ServerTime + area.nexttime;
        mIsPause = true;
        StartRoutine(scene);
    }

    IEnumerator<Wait?> Find()
    {
        while (Left > find)
            yield return null;
        mTrack.IsWalking = false;
        mOwner.FadeOut(second);
        ShowChest(ground, 2 * second);
    }

    IEnumerator<Wait?> Fight(bool isWon)
    {
        mTrack.IsWalking = false;
        mEnemy.Object.Position = right;
        mEnemy.Object.Active = true;
        mEnemy.FadeIn(approach);
        Move.Begin(mOwner.Object, approach, left);
        yield return Wait.Seconds(approach);
        // A round lasts 1 + 0.2 + 0.6 + 0.2 = 2 seconds, and Left is read only between rounds. One
        // that begins at 5 therefore ends at about 3, which leaves time for the fall and the
        // chest.
        while (Left > lastBlow)
        {
            yield return Wait.Seconds(second);
            Step(left / 3, right / 3);
            yield return Wait.Seconds(strike);
            EffectManager.PlayOnce("Spirits", "burst_", Object, new Vector2(200), 12, 9);
            mOwner.Shake(0, recoil);
            mEnemy.Shake(0, recoil);
            yield return Wait.Seconds(burst);
            Step(left, right);
            yield return Wait.Seconds(strike);
        }

        var loser = isWon ? mEnemy : mOwner;
        EffectManager.PlayOnce("TowerDead", "dead_", Object, new Vector2(300), 12, 9).Object.Position = loser.Object.Position;
        // A beaten owner stays faded and off centre until Return brings him back.
        loser.FadeOut(second);
        yield return Wait.Seconds(second);
        if (isWon)
            ShowChest(right + ground, second);
    }

    void Step(Vector2 own, Vector2 other)
    {
        Move.Begin(mOwner.Object, strike, own);
        Move.Begin(mEnemy.Object, strike, other);
    }

    void ShowChest(Vector2 place, float duration)
    {
        mChest.Position = place;
        mChest.Active = true;
        Fade.Begin(mChest, duration, 1, from: 0);
    }
}
