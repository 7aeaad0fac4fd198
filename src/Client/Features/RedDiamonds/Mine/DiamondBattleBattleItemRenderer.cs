/*
 * Draws one mine at the place its record names and decides when it can be clicked. Show clears
 * what an earlier record left behind, sets pictures and contents, and starts one of two animations
 * on the description. A new mine unfolds its contents, folds them up again and only then becomes
 * clickable; in the other states the contents grow to a smaller size and the mine stays closed to
 * clicks. A click leaves through eventHandler with the record.
 */
namespace Sixfold;

/// <summary>A mine. For a moment it shows what it holds, and then it can be picked.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondbattleItemRenderer")]
public sealed class DiamondBattleBattleItemRenderer : Cell<DiamondBattleMineVal>
{
    public const string CLICK_BATTLE_ITEM = "click_battle_item";

    const float growTime = 0.3f;
    const float seenAfter = 0.8f;
    const float seenFor = 2.5f;
    const float afterChoice = 0.7f;
    const float aboveMine = 116;
    const float withinMine = 14;
    const float shakeTime = 0.1f;
    const float shakeWidth = 8;

    [Child("Bg")] Sprite mBg;
    [Child("Bg/Sprite")] Sprite mLine;
    [Child("Desc")] SceneObject mDesc;
    [Child("Desc/Item")] UIGoodsItemRenderer mItemRender;
    [Child("Desc/Number")] Label mNumber;
    [Child("Sprite")] SceneObject mGet;
    [Child("LabelDesc")] Countdown mLblDesc;
    [Child] TouchArea mBoxColl;

    public void OnPick() => eventHandler?.Invoke(CLICK_BATTLE_ITEM, Record);

    internal void Shake()
    {
        var shake = Move.Begin(mBg.Object, shakeTime, new Vector2(shakeWidth, 0), Vector2.Zero);
        (shake.Ease, shake.Repeat) = (Easing.InOut, Repeat.PingPong);
    }

    protected override void Show(DiamondBattleMineVal mine)
    {
        Object.Position = new Vector2(mine.xPos, mine.yPos);
        // The limited value goes back into the record: a qa of 1 becomes 2, one of 9 becomes 4, so
        // the picture names below are built from 2 to 4 only.
        mine.qa = Math.Clamp(mine.qa, DiamondBattleMineVal.Poorest, DiamondBattleMineVal.Richest);
        (mBg.Picture, mLine.Picture) = ($"diamond{mine.qa}", $"diamond{mine.qa}_s");
        // The shake has to end before the picture is put back in the middle, or it would go on
        // moving it.
        mBg.Object.Get<Move>()?.Stop();
        mBg.Object.Position = Vector2.Zero;
        mItemRender.Object.Active = mine.sw is not null;
        mItemRender.Data = mine.sw?.ToValueByBID();
        mNumber.Text = $"{mine.sw?.num}";
        var isDug = mine.getDiamond == DiamondBattleMineVal.Dug;
        // Off in every state; only the end of Reveal turns both on.
        mBoxColl.Enabled = mLine.Object.Active = false;
        mGet.Active = isDug;
        if (isDug)
            mLblDesc.Begin(mine.time, "挖矿中...({s}s)");
        else
            mLblDesc.Stop("");
        if (mine.getDiamond == DiamondBattleMineVal.New)
            Reveal();
        else
            Grow.Begin(mDesc, growTime, new Vector2(afterChoice)).Delay = 0;
        mDesc.Y = isDug ? aboveMine : withinMine;
    }

    /// <summary>
    /// The second step starts when the first has ended: 0.8 s of waiting, 0.3 to open, 2.5 to look,
    /// 0.3 to close, so a new mine can be picked after about 3.9 s.
    /// </summary>
    void Reveal() => Unfold(seenAfter, Vector2.Zero, Vector2.One, () => Unfold(seenFor, Vector2.One, Vector2.Zero, () => mBoxColl.Enabled = mLine.Object.Active = true));

    void Unfold(float after, Vector2 from, Vector2 to, Action then)
    {
        var motion = Grow.Begin(mDesc, growTime, to, from);
        motion.Delay = after;
        mDesc.Scale = from;
        // Emptied first, so that a step left from an earlier motion can't run along with this one.
        motion.Ended.Clear();
        motion.Ended.AddOnce(_ => then());
    }
}
