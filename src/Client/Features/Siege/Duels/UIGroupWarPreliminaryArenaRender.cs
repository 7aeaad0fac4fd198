namespace Sixfold;

/// <summary>One of the arenas in which the preliminaries are fought at the same time.</summary>
[ForScripts]
public sealed class UIGroupWarPreliminaryArenaRender : GroupWarDuel
{
    [Child("FinishFlag")] SceneObject mFinish;

    /// <summary>Nobody is left to fight here.</summary>
    public void Finish()
    {
        Clear();
        mFinish.Active = true;
    }

    public override void SetCountTime(int seconds)
    {
        mFinish.Active = false;
        base.SetCountTime(seconds);
    }

    protected override void Show(GroupWarReportValue duel)
    {
        mFinish.Active = false;
        base.Show(duel);
    }
}
