/*
 * Fills a task row from the day's task data and the player's count, and turns its two actions into
 * events.
 */
namespace Sixfold;

/// <summary>A task of the day.</summary>
[ForScripts]
[OnTemplate("BecomeStrong/DailyTasksItemRenderer")]
public sealed class UIDailyTasksItemRenderer : TaskRow
{
    XmlEveryday? Row => XmlModel.Get<XmlEveryday>(Record?.id ?? 0);

    protected override void Show(List_taskValue task)
    {
        // The second reward is passed on only if show_minor is 1, and then just its first entry;
        // otherwise it is null.
        if (Row is { } row)
            Show(row.mission_info, $"{row.main_reward}点活跃度", $"{task.num}/{row.mission_limit}", row.level_limit, row.show_minor == 1 ? ResourceValue.ParseAll(row.minor_reward).FirstOrDefault() : null);
    }

    public override void OnGo() => eventHandler?.Invoke(BecomeStrongEventType.JUMP_MODULE, Row);

    public override void OnReceive() => eventHandler?.Invoke(BecomeStrongEventType.RECEIVE_AWARDS, Data);
}
