/*
 * Shows the hall's level, its log and the gifts on offer, and sends a tapped gift to the model,
 * which reports the answer and asks for the guild and the hall again.
 */
namespace Sixfold;

/// <summary>The hall: what the player can give the guild today, and what others have given.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyHallWin")]
public sealed class ArmyHallWin : GuildWindow
{
    [Child("Info")] Label armyInfoLabel;
    [Child("Log/Text")] Label donateInfoLabel;
    [Child("Gifts")] Grid mGifts;

    protected override void OnStart()
    {
        foreach (var gift in mGifts.Object.GetBelow<UIArmyBuildCanvasRenderer>(true))
            gift.eventHandler = OnGift;
        base.OnStart();
    }

    protected override void CommitData()
    {
        // Other data, or a hall without its building, leaves the window as it was.
        if (mData is not FamilyHallValue { teachInfo: { } building } hall)
            return;
        armyInfoLabel.Text = $"[ffc900]军团级别：[-]{building.lv}\n{Describe(building)}";
        donateInfoLabel.Text = hall.historyInfo.Length == 0 ? "[c9c2b4]还没有人添过一砖一瓦" : string.Join('\n', hall.historyInfo.OfType<ASObject>().Select(static line => Label.Literal(line["desc"] as string ?? "")));
        // Paired by position, ending with the shorter side. The one status marks all the gifts
        // alike.
        foreach (var (canvas, gift) in mGifts.Object.GetBelow<UIArmyBuildCanvasRenderer>(true).Zip(hall.buildInfo))
        {
            canvas.Data = gift;
            canvas.IsGiven = hall.status == 1;
        }
    }

    static void OnGift(string type, object? data)
    {
        // The price has to match the kind: gift 1 costs s_cost, which the model compares with the
        // player's silver on a refusal; others cost g_cost.
        if (data is BuildInfoValue gift)
            Model.OnFamilyDayDevote(gift.id, gift.id == 1 ? gift.s_cost : gift.g_cost);
    }
}
