namespace Sixfold;

/// <summary>Ends fights of orchard and gauntlet, where the opponent's line-up is worth a look.</summary>
[ForScripts]
[OnTemplate("Battle/BattlePeentoFinish")]
public sealed class BattlePeentoFinishController : FinishScreen
{
    [Child("Background/Title/Text")] FinishTitle mTitle;
    [Child("Button/Formation")] Button mFormation;
    [Child("Button/Replay")] SceneObject mReplay;

    protected override void CommitData()
    {
        if (Reward is { } reward)
            mTitle.Show(reward.result);
        // Guards of the passes are nobody's line-up.
        mFormation.Object.Active = int.TryParse(Reward?.enemyID, out var enemy) && enemy > 0;
        if (!mFormation.Object.Active)
            mReplay.X = 0;
        CloseLater();
    }

    public void OnFormation() => Choose(BattleEventType.FINISH_CHECK_FORMATION);
}
