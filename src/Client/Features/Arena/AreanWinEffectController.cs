/*
 * Plays the overtaking scene as a chain of timed steps: Show waits and calls Charge, the end of
 * its move calls Strike, a delay leads to KnockOut, and another to Finish. CommitData only draws
 * the two figures and the rank, and starts nothing. Finish destroys the object and then reports
 * through onTrigger, so whoever opens the effect sets that handler and the data before calling
 * Show.
 */
namespace Sixfold;

/// <summary>The player's figure runs into the one whose rank he has won, and stands there.</summary>
[ForScripts]
[OnTemplate("Arena/ArenaEffect")]
public sealed class AreanWinEffectController : UIScriptBehaviour
{
    const float pause = 0.5f;
    const float charge = 0.15f;
    const float reach = 154;
    const float fall = 0.5f;
    const float farAway = -540;
    const float untilOver = 2;

    static readonly Vector2 burstSize = new(420);

    [Child("Animation/EnemyBody")] Picture mEnemy;
    [Child("Animation/MyBody")] Picture mOwn;
    [Child("Animation/EnemyBody/Label")] Label mEnemyName;
    [Child("Animation/MyBody/Label")] Label mOwnName;
    [Child("Animation/Level")] Label mLevel;
    [Child("Animation/Burst")] SceneObject mBurst;

    protected override void CommitData()
    {
        if (mData is not AreanEffectValue victory)
            return;
        Draw(mEnemy, mEnemyName, victory.enemyValue);
        Draw(mOwn, mOwnName, victory.myValue);
        // The rank shown is the beaten player's, which is the place just won.
        mLevel.Text = $"[ffff00]排名:[-][00ff00]{victory.enemyValue.order_num}";
    }

    static void Draw(Picture body, Label name, ArenaDefianterInfoValue somebody)
    {
        // The first hero in the list stands for the player; an empty list leaves the figure
        // without a picture.
        body.Image = somebody.Heroes is [var lord, ..] ? AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(XmlModel.Get<XmlHero>(lord)!.body_img)) : null;
        name.Text = Label.LiteralLine(somebody.nickname);
    }

    /// <summary>Waits as long as it is hidden behind the fight's end.</summary>
    public void Show()
    {
        Object.Active = true;
        UIDelayCall.Begin(Object, pause, Charge);
    }

    void Charge()
    {
        // Stops 154 beside the other figure on the X axis, so the two don't cover each other
        // before the blow.
        var move = Move.Begin(mOwn.Object, charge, mEnemy.Object.Position + new Vector2(reach, 0));
        move.Ease = Easing.In;
        move.Ended.AddOnce(Strike);
    }

    void Strike()
    {
        mEnemy.Object.GetOrAdd<ArenaShaker>().Shake(0, charge);
        EffectManager.PlayOnce("Spirits", "burst_", mBurst, burstSize, 12, 9);
        UIDelayCall.Begin(mBurst, charge * 2, KnockOut);
    }

    void KnockOut()
    {
        // Read before the enemy starts to move, because the player's figure ends on this very spot
        // while the enemy slides out at the same height.
        var place = mEnemy.Object.Position;
        Turn.Begin(mEnemy.Object, 1, -720);
        Move.Begin(mEnemy.Object, fall, place with { X = farAway });
        Move.Begin(mOwn.Object, fall, place);
        // Swells to double size and shrinks back in 0.2 + 0.5 = 0.7 seconds, well before Finish
        // comes after 2.
        Grow.Begin(mLevel.Object, 0.2f, new Vector2(2)).Ended.AddOnce(() => Grow.Begin(mLevel.Object, fall, Vector2.One));
        UIDelayCall.Begin(Object, untilOver, Finish);
    }

    void Finish()
    {
        Object.Destroy();
        onTrigger?.Invoke(ArenaEventType.WIN_EFFECT_FINISH, null);
    }
}
