/*
 * Draws one goal as a sentence around its number, with progress, rewards and a button that only
 * tells the state.
 */
namespace Sixfold;

/// <summary>One <see cref="CommonActivityValue"/>.</summary>
[ForScripts]
[OnTemplate("CommonActivity/CommonActivityItemRenderer")]
public sealed class CommonActivityItemRenderer : RewardRow<CommonActivityValue>
{
    protected override void Show(CommonActivityValue goal)
    {
        // Needs two parts: "Win,fights" with a neednum of 3 puts the 3 between them.
        if (XmlModel.Get<XmlFuliNew>(goal.chtype)?.mission_target.Split(',') is not [var before, var after, ..])
            return;
        Show($"{before}[00ff00]{goal.neednum}[-]{after} {CostText.Progress(goal.cpro, goal.neednum)}", RewardCells.ByKind(goal.list), 0);
        mGet.Refuse(goal.rget > 0 ? "已发放" : ButtonState.NotReached);
    }
}
