namespace Sixfold;

/// <summary>What a fight ends on. It asks nobody for anything: the battle screen does what the player chooses, and closes with it.</summary>
[ForScripts]
public abstract class FinishScreen : UIItemRenderer
{
    const int patience = 10;
    const int linesAtOnce = 2;
    const float small = 0.78f;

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

    /// <summary>Nobody has to press the button; it says how long it waits.</summary>
    protected void CloseLater() => StartRoutine(Wait(Object.GetBelow<Button>(hidden: false).Find(static button => button.Object.Name == "Confirm")));

    /// <summary>The same sky after every victory, and after every defeat.</summary>
    protected void ShowBackground(bool isGood, int order = 1) => ShowBackground(isGood ? FinishSky.Gold : FinishSky.Ashes, order);

    protected void ShowBackground(FinishSky sky, int order = 1) => BackgroundAnimController.Show(Object, backgroundDepth, 0, order, (int)sky);

    /// <summary>Up to a line are large; of more than two lines, or a single one that is too long, the rest is scrolled.</summary>
    protected static void ShowGoods(Grid grid, List<ResourceValue>? goods)
    {
        RewardCells.Fill(grid, RewardCells.ByKind([.. (goods ?? []).OfType<ResourceValue>()]));
        var count = goods?.Count ?? 0;
        var lines = RewardCells.LinesOf(count);
        if (grid.PerLine > 0)
            grid.Object.Scale = new Vector2(lines > 1 ? small : 1);
        if (grid.Object.GetAbove<ScrollView>() is not { } scroll)
            return;
        if (grid.PerLine > 0 ? lines <= linesAtOnce : count * grid.Cell.X <= scroll.Window.Size.X)
        {
            // Touched, it would draw them up to its edge.
            scroll.Destroy();
            return;
        }

        scroll.MeasureAgain();
        scroll.Reset();
    }

    IEnumerator<Wait?> Wait(Button? confirm)
    {
        var caption = confirm?.Text;
        for (var left = patience; left > 0; left--)
        {
            confirm?.Text = $"{caption} ({left})";
            // Nobody sees the result while a new level is celebrated over it.
            do
                yield return Engine.Wait.Seconds(1);
            while (LevelupPopup.IsSeen);
        }

        OnConfirm();
    }
}
