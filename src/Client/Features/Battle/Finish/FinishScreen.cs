namespace Sixfold;

/// <summary>What a fight ends on. It asks nobody for anything: the battle screen does what the player chooses, and closes with it.</summary>
[ForScripts]
public abstract class FinishScreen : UIItemRenderer
{
    const float patience = 10;

    /// <summary>Below everything that the screen shows, above the stage.</summary>
    const int backgroundDepth = 107;

    bool isChosen;

    /// <summary>None when the fight left no summary.</summary>
    protected BattleRewardValue? Reward => mData as BattleRewardValue;

    protected virtual BattleResult Result => Reward?.result ?? BattleResult.Error;

    protected bool IsWon => Result == BattleResult.Victory;

    public virtual void OnConfirm() => Choose(BattleEventType.FINISH_CONFIRM);

    public void OnReplay() => Choose(BattleEventType.FINISH_REPLAY);

    protected void ShowWays(GrowthWays ways)
    {
        ways.Chosen = module => Choose(BattleEventType.FINISH_NAVIGATION, module);
        ways.Show();
    }

    /// <summary>It is heard how the fight ended.</summary>
    protected override void OnStart()
    {
        base.OnStart();
        if (Result == BattleResult.Error)
            return;
        AudioManager.GetInstance().StopMusic();
        AudioManager.GetInstance().PlaySound(IsWon ? "gamewon" : "gameover");
    }

    /// <summary>One choice ends the fight, however fast the player taps.</summary>
    protected void Choose(string choice, object? data = null)
    {
        if (isChosen)
            return;
        isChosen = true;
        eventHandler?.Invoke(choice, data ?? mData);
    }

    /// <summary>Nobody has to press the button.</summary>
    protected void CloseLater() => UIDelayCall.Begin(Object, patience, OnConfirm);

    protected void ShowBackground(FinishSky sky, int order = 1) => BackgroundAnimController.Show(Object, backgroundDepth, 0, order, (int)sky);

    protected static void ShowGoods(Grid grid, List<ResourceValue>? goods) => RewardCells.Fill(grid, RewardCells.ByKind([.. (goods ?? []).OfType<ResourceValue>()]));
}
