/*
 * Turns one arena report into a sentence told from the player's side: an iself of 1 takes the
 * attacker's wording, anything else the defender's.
 */
namespace Sixfold;

/// <summary>A line of the player's log.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankBattleReportItemRender")]
public sealed class UIHeroRankBattleReportItemRender : Cell<ArenaReportItemValue>
{
    [Child("Content")] Label mContent;

    protected override void Show(ArenaReportItemValue report) => mContent.Text = report.iself == 1 ? TellAttack(report) : TellDefence(report);

    static string Name(string name) => $"[ff9900]{Label.LiteralLine(name)}[-]";

    /// <summary>
    /// A winSide of 1 means that the attacker won. An order going from 12 to 9 reports the new rank
    /// 9, while equal orders report no change.
    /// </summary>
    static string TellAttack(ArenaReportItemValue report) => Name(report.dfNickname) is var name && report.winSide != 1 ? $"你在跨服竞技场中挑战玩家{name}，但被玩家{name}轻松击败了。"
        : report.akOrderOriginal == report.akOrderNow ? $"你在跨服竞技场中轻松击败了玩家{name}，你的跨服竞技场排名没有发生变化"
        : $"你在跨服竞技场中轻松击败了玩家{name}，你的跨服竞技场排名升至[00ff00]{report.akOrderNow}[-](最新排名)";

    /// <summary>
    /// Here the same winSide of 1 is the player's loss, so the rank shown is the defender's.
    /// </summary>
    static string TellDefence(ArenaReportItemValue report) => Name(report.akNickname) is var name && report.winSide != 1 ? $"玩家{name}在跨服竞技场中挑战你，但被你轻松击败了。"
        : report.dfOrderOriginal == report.dfOrderNow ? $"玩家{name}在跨服竞技场中轻松击败了你，你的跨服竞技场排名没有发生变化"
        : $"玩家{name}在跨服竞技场中轻松击败了你，你的跨服竞技场排名降至[ff0000]{report.dfOrderNow}[-](最新排名)";
}
