/*
 * Draws one achievement with stages. The data row supplies the texts, the stages and their
 * rewards, while the task value tells the present stage and how far the player is. Show brings
 * both together and passes the finished texts to the inherited Show; OnGo and OnReceive only raise
 * events for the handler.
 */
namespace Sixfold;

/// <summary>The present stage of an achievement.</summary>
[ForScripts]
[OnTemplate("BecomeStrong/AchievementItemRenderer")]
public sealed class UIAchievementItemRenderer : TaskRow
{
    const string places = "EliteDungeon";

    XmlAchievement? Row => XmlModel.Get<XmlAchievement>(Record?.id ?? 0);

    protected override void Show(List_taskValue task)
    {
        if (Row is not { } row)
            return;
        // A task text that matches no stage gives -1, which StageOf raises to 0, the first stage.
        var (stages, stage) = (row.achievement_limit.Split('|'), StageOf(row, task));
        var numbers = stages[stage].Split('_');
        var wanted = long.Parse(numbers[0]);
        // With three stages and the second one present (stage 1), Claimed gives 3, Ready 2 and the
        // rest 1.
        var reached = task.finish switch
        {
            List_taskValue.Claimed => stages.Length,
            List_taskValue.Ready => stage + 1,
            _ => stage,
        };
        // Here whole stages are counted; elsewhere the number is capped, so 120 of 100 counts as
        // 100.
        var progress = row.module_name == places
            ? $"{reached}/{stages.Length}"
            : $"{StringHelper.Short(Math.Min(task.num, wanted))}/{StringHelper.Short(wanted)}";
        Show(row.title, Fill(row.achievement_info, numbers), progress, row.level_limit, ResourceValue.ParseAll(row.reward).ElementAtOrDefault(stage));
    }

    /// <summary>The place of the present stage in its row.</summary>
    public static int StageOf(XmlAchievement row, List_taskValue task) => Math.Max(0, Array.IndexOf(row.achievement_limit.Split('|'), task.task));

    public override void OnGo()
    {
        if (Row?.module_name == places)
            eventHandler?.Invoke(BecomeStrongEventType.JUMP_DUNGEON_MODULE, Data);
        else
            eventHandler?.Invoke(BecomeStrongEventType.JUMP_MODULE, Row);
    }

    public override void OnReceive() => eventHandler?.Invoke(BecomeStrongEventType.RECEIVE_ACHIEVEMENT_AWARDS, Data);

    /// <summary>Puts the stage's numbers where an N stands, one after the other.</summary>
    static string Fill(string text, string[] numbers)
    {
        // "Win N of N" splits into three parts, and with 3_5 the 3 goes before the second and the
        // 5 before the third. A missing number becomes 0.
        var parts = text.Split('N');
        return parts[0] + string.Concat(parts.Skip(1).Select((part, index) => $"[ffd502]{StringHelper.Short(long.Parse(numbers.ElementAtOrDefault(index) ?? "0"))}[-]{part}"));
    }
}
