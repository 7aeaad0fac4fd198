namespace Sixfold;

/// <summary>A god has fallen: what the guild has done to it, and what the player gets.</summary>
[ForScripts]
public sealed class DragonBossBattleFinish : DataView<BossBattleNormalRewardVO>
{
    [Child("Title/Text")] FinishTitle mTitle;
    [Child("Damage/Value")] Label mDamageValue;
    [Child("Reward/Grid")] Grid mRewardGrid;

    public override void InvalidNow()
    {
        Object.Active = mData is not null;
        base.InvalidNow();
    }

    protected override void CommitData()
    {
        if (mData is not { } result)
            return;
        mTitle.Show(BattleResult.Victory);
        mDamageValue.Text = StringHelper.Short(result.hurt_hp);
        RewardCells.Fill(mRewardGrid, RewardCells.ByNumber(result.reward));
    }

    public void OnClickConfirm() => Object.Active = false;
}
