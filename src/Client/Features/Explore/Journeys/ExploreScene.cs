/*
 * Stages one event as a chain of callbacks. For a story Play goes straight to ShowChest; for a
 * fight it brings on the enemy, Clash repeats itself until no blows are left, and Fall fades out
 * the loser. Each way leads to End, which clears the stage and calls the handler given to Play.
 */
namespace Sixfold;

/// <summary>Plays on the strip what has just happened: a find, or a fight that ends with one of the two and, when it was won, with a chest.</summary>
public sealed class ExploreScene : Component
{
    const int blows = 3;
    const float step = 0.5f;
    const float strike = 0.2f;
    const float pause = 0.8f;
    const float fall = 1;
    const float rest = 2;

    static readonly Vector2 left = new(-150, 0);
    static readonly Vector2 right = new(150, 0);
    static readonly Vector2 chestPlace = new(150, -62);

    [Child("Owner")] SceneObject mOwner;
    [Child("Enemy")] Picture mEnemy;
    [Child("Chest")] SceneObject mChest;

    VoidEventHandler? mOver;

    public bool IsPlaying { get; private set; }

    public void Play(ExploreEventValue happened, VoidEventHandler over)
    {
        // A call during a running scene, or for an event without a table row, is dropped, and its
        // handler is not called.
        if (IsPlaying || XmlModel.Get<XmlExploreCase>(happened.event_id) is not { } row)
            return;
        (IsPlaying, mOver) = (true, over);
        if (row.type_id == XmlExploreCase.Story)
        {
            ShowChest();
            return;
        }

        // The hero's own picture comes first; a hero_id without a row falls back to the picture of
        // the case.
        mEnemy.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(XmlModel.Get<XmlHero>(happened.hero_id)?.body_img ?? row.boss_img));
        mEnemy.Object.Position = right;
        mEnemy.Object.Active = true;
        Fade.Begin(mEnemy.Object, step, 1, from: 0);
        Move.Begin(mOwner, step, left).Ended.AddOnce(() => Clash(blows, happened.win == 1));
    }

    /// <summary>
    /// Started with 3, it runs for 3, 2, 1 and 0: three blows, each after a pause, and one more
    /// pause before the fall.
    /// </summary>
    void Clash(int more, bool isWon) => UIDelayCall.Begin(Object, pause, () =>
    {
        if (more == 0)
        {
            Fall(isWon);
            return;
        }

        Move.Begin(mOwner, strike, left / 3);
        Move.Begin(mEnemy.Object, strike, right / 3).Ended.AddOnce(() =>
        {
            EffectManager.PlayOnce("Spirits", "burst_", Object, new Vector2(200), 12, 9);
            Move.Begin(mOwner, strike, left);
            // The way back takes 0.2 of the 0.8 seconds that the next pause lasts, so both stand
            // apart again before the next blow.
            Move.Begin(mEnemy.Object, strike, right);
            Clash(more - 1, isWon);
        });
    });

    void Fall(bool isWon)
    {
        var loser = isWon ? mEnemy.Object : mOwner;
        EffectManager.PlayOnce("TowerDead", "dead_", Object, new Vector2(300), 12, 9).Object.Position = loser.Position;
        // A defeat skips the chest and goes to End, which also fades the owner in again.
        Fade.Begin(loser, fall, 0, from: 1).Ended.AddOnce(isWon ? ShowChest : End);
    }

    void ShowChest()
    {
        mChest.Position = chestPlace;
        mChest.Active = true;
        Fade.Begin(mChest, fall, 1, from: 0);
        // The two seconds start together with the fade of one second, so the full chest is seen
        // for about one.
        UIDelayCall.Begin(Object, rest, End);
    }

    /// <summary>The team walks on, whoever has won.</summary>
    void End()
    {
        mChest.Active = mEnemy.Object.Active = false;
        Move.Begin(mOwner, step, Vector2.Zero);
        Fade.Begin(mOwner, step, 1);
        // Cleared before the handler is called, so that the handler can start the next scene with
        // Play.
        IsPlaying = false;
        mOver?.Invoke();
    }
}
