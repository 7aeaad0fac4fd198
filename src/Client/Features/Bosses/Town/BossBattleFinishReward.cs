/*
 * Appears when Data is set to a result and hides when it is set to null. The result's type picks
 * the half that is seen: goods for 0, otherwise three sprites to wish with. A click on a sprite
 * sends a request, and the number of wishes left goes down when WISH_PROC_RESULT comes back.
 */
namespace Sixfold;

/// <summary>The boss is gone: who struck the last blow, and what the player has of it.</summary>
[ForScripts]
public sealed class BossBattleFinishReward : UIAutoCommitBehaviour
{
    [Child("Bg/Result/LabelResultPalyer/Label")] Label mLblName;
    [Child("Bg/Result/LabelResulRank/Label")] Label mLblRank;
    [Child("Bg/Result/LabelResulAttack/Label")] Label mLblAttack;
    [Child("Bg/RewardSpecial")] SceneObject mSpecial;
    [Child("Bg/RewardSpecial/SpecialReward/SpecialRewardE")] SceneObject mSpecialRewardE;
    [Child("Bg/RewardSpecial/SpecialReward/SpecialRewardH")] SceneObject mSpecialRewardH;
    [Child("Bg/RewardSpecial/SpecialReward/SpecialRewardM")] SceneObject mSpecialRewardM;
    [Child("Bg/RewardSpecial/LabelTimes")] Label mLblTimes;
    [Child("Bg/RewardNormal")] SceneObject mNormal;
    [Child("Bg/RewardNormal/RewardP/LabelRewardP/Label")] Label mLblP;
    [Child("Bg/RewardNormal/RewardS/LabelRewardS/Label")] Label mLblS;

    BossBattleNormalRewardVO? mData;
    int mMaxWish;

    public BossBattleNormalRewardVO? Data
    {
        get => mData;
        set
        {
            mData = value;
            Object.Active = value is not null;
            InvalidNow();
        }
    }

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<BossBattleModel>();
        this.Observe(model, BossBattleEventType.WISH_PROC_RESULT, OnWished);
        // Each turn of the loop has its own variables, so each handler sends the id paired with
        // its sprite.
        foreach (var (sprite, wish) in new[] { (mSpecialRewardE, 890003), (mSpecialRewardH, 890002), (mSpecialRewardM, 890004) })
            sprite.Clicked.Add(() => model.DoWishProcRequest(new ASObject { ["wish_id"] = wish }));
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not { } result)
            return;
        mLblName.Text = ColorConfig.PurpleString + Label.LiteralLine(result.kill_name);
        mLblRank.Text = $"{result.order_num}";
        mLblAttack.Text = StringHelper.FormatNumber(result.hurt_hp);
        mSpecial.Active = result.type != 0;
        mNormal.Active = result.type == 0;
        // Keeps the number at the start, because OnWished lowers wish_proc in the result itself:
        // 3/3 becomes 2/3 after one wish.
        mMaxWish = result.wish_proc;
        ShowWishes();
        mLblS.Text = Count(static reward => reward.ctype == ResourceType.Direct);
        mLblP.Text = Count(static reward => reward.ctype != ResourceType.Direct);
    }

    public void OnReturn() => Object.Active = false;

    /// <summary>
    /// Takes the amount of the last entry that fits, and 0 if none does, as with the empty list of
    /// a result of type 1.
    /// </summary>
    string Count(Func<ResourceValue, bool> isMeant) => StringHelper.FormatNumber(mData!.reward.LastOrDefault(isMeant)?.num ?? 0);

    void OnWished(object? data)
    {
        if (mData is null)
            return;
        // Stops at 0, so a further answer cannot make the number negative.
        mData.wish_proc = Math.Max(mData.wish_proc - 1, 0);
        ShowWishes();
    }

    void ShowWishes() => mLblTimes.Text = $"许愿次数：{mData!.wish_proc}/{mMaxWish}";
}
