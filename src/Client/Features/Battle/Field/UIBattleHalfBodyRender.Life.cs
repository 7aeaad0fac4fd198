/*
 * Keeps a card's rage and health and takes it through death and rebirth. ChangeHP lowers the
 * health and, if asked, goes on to CheckDie, which plays the fall and then calls Leave to hide the
 * figure and throw the drops. Rebirth undoes this through Rise. Delayed steps check the state
 * again when they run, since the card may have changed by then.
 */
namespace Sixfold;

public partial class UIBattleHalfBodyRender
{
    /// <summary>From here on the next blow is the rage skill.</summary>
    const int fullRage = 5;

    long mCurrentRage;
    long mCurrentHP;
    long mRemainHP;
    long mMaxHP;
    bool mIsDied;
    /// <summary>
    /// Goes up with each death and isn't lowered by Rebirth, so it tells one death from the next.
    /// </summary>
    int deaths;
    List<BattleDropoutValue>? mDropoutItem;
    BattleRewardController? mRewardCtrl;

    public long CurrentHP => mCurrentHP;

    /// <summary>What it has when the fight is over.</summary>
    public long RemainHP => mRemainHP;

    public bool Dead => mIsDied;

    public void SetRage(long value)
    {
        mCurrentRage = value;
        // 12.5 a point, so 4 gives 50; from 5 on it stays at 60, and below 0 counts as 0.
        var height = value >= fullRage ? 60 : Math.Max(0, value) * 12.5f;
        ragePanel.ClipHeight(height, height / 2);
        rageOver.Active = value >= fullRage;
    }

    public void ChangeRage(int delta) => SetRage(mCurrentRage + delta);

    public void SetMaxHP(long value)
    {
        mMaxHP = value;
        ShowHP();
    }

    public void SetHP(long value)
    {
        mCurrentHP = value;
        ShowHP();
    }

    /// <summary>
    /// Only stored: the bar doesn't change.
    /// </summary>
    public void SetHPRemain(long value) => mRemainHP = value;

    public void SetHPActive(bool active) => hpProgressBar.Object.Active = active;

    /// <param name="amount">Lost; healing is below 0.</param>
    /// <param name="speed">Of the fight.</param>
    /// <param name="check">It may die of it.</param>
    public void ChangeHP(long amount, float speed, bool check)
    {
        // A dead card keeps its health, so late blows or healing don't alter it.
        if (!mIsDied)
            SetHP(mCurrentHP - amount);
        if (check)
            CheckDie(speed);
    }

    public void SetDropoutItem(List<BattleDropoutValue> items) => mDropoutItem = items;

    public void SetDropoutCtrl(BattleRewardController? controller) => mRewardCtrl = controller;

    public void CheckDie(float speed)
    {
        if (mCurrentHP >= 1 || mIsDied)
            return;
        mIsDied = true;
        // Each delayed step remembers its own number. If the card falls, rises and falls again
        // before the first step runs, that step holds 1 while deaths is 2, and only the second one
        // calls Leave.
        var death = ++deaths;
        rootAnimation.Speed = speed;
        rootAnimation.Start("CardDie");
        After(rootAnimation.LengthOf("CardDie"), () =>
        {
            // It may have risen meanwhile, and even fallen again.
            if (mIsDied && death == deaths)
                Leave(speed);
        });
    }

    /// <summary>Throws one thing to its counter.</summary>
    public void Dropout(BattleDropoutValue item, float speed)
    {
        if (root == null || mRewardCtrl.Live() is not { } counters || AssetManager.Instace.LoadAtModule("BattleDropout", "Battle") is not { } template)
            return;
        var drop = template.Make(Object);
        // Made under Object and not under root, which Leave has switched off by the time things
        // drop.
        drop.Position = root.Position;
        if (drop.Get<BattleDropout>() is not { } flying)
            return;
        flying.Data = item.type;
        // The counters are looked up again on landing, as they may be gone after the flight.
        flying.StartDrop(Object.FromWorld(counters.PositionOf(item.type)), speed, () => counters.Live()?.Add(item));
    }

    public void Rebirth(float speed)
    {
        if (!mIsDied)
            return;
        mIsDied = false;
        // The mark that Leave puts on the own side's place; the name must match the one given
        // there.
        Object.Find("130122(Clone)")?.Destroy();
        // An effect that is missing or has fewer than two pictures can't time the return, so the
        // card rises at once.
        if (BattleEffects.Make("130136", Object) is not { SpriteNames.Count: > 1 } effect)
        {
            Rise();
            return;
        }

        effect.Object.Position = root.Position;
        effect.framerate = Math.Max(1, (int)(speed * 10));
        effect.loop = false;
        effect.destroyOnFinish = true;
        // The figure returns during the effect, at frame 7 or at the last one of a shorter effect:
        // with 5 frames that is 4.
        effect.AddEvent(Math.Min(7, effect.SpriteNames.Count - 1), () =>
        {
            if (!IsDestroyed)
                Rise();
        });
        effect.Play();
    }

    /// <summary>
    /// Turn and scale are put back before root is shown, so that the figure doesn't appear as the
    /// fall left it.
    /// </summary>
    void Rise()
    {
        Rest();
        image.Object.Turn = 0;
        root.Scale = Vector2.One;
        root.Active = true;
        Fade.Begin(root, 0.5f, 1, from: 0);
    }

    /// <summary>The figure is off the stage: what it leaves behind.</summary>
    void Leave(float speed)
    {
        if (mDirection == BattleDirection.Owner && BattleEffects.Make("130122", Object) is { } mark)
        {
            mark.Object.Name = "130122(Clone)";
            mark.Object.Position = new Vector2(-10, 100);
            mark.Play();
        }

        RemoveAllBuff();
        root.Active = false;
        // Only foes with a list of drops go on from here.
        if (mDirection != BattleDirection.Enemy || mDropoutItem is null)
            return;
        for (var i = 0; i < mDropoutItem.Count; i++)
        {
            var item = mDropoutItem[i];
            // They start 0.05 s apart, the third after 0.1 s.
            After(i * 0.05f, () => Dropout(item, speed));
        }
    }

    void ShowHP()
    {
        // Divided as double, since whole numbers would give 0 below full health; a maximum of 0
        // gives an empty bar.
        var share = mMaxHP > 0 ? (float)((double)mCurrentHP / mMaxHP) : 0;
        hpProgressBar.Value = share;
        progressSprite.Picture = share < 0.2f ? "hpline" : "hpline2";
    }
}
