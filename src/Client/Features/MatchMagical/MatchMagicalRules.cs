/*
 * Holds the contest's rules as titled chapters. MatchMagicalExplain puts Chapters into separate
 * labels, while All joins them into one text for ExplainPopup and adapts its colours and wording
 * by replacing strings.
 */
namespace Sixfold;

static class MatchMagicalRules
{
    /// <summary>
    /// The first chapter inserts this phrase and All cuts it out again, so both have to use the
    /// same constant.
    /// </summary>
    const string since = "比武竞技大会从开服第二周开始，";

    /// <summary>
    /// All looks for exact pieces of these texts, such as the colour code [00FF00]; if one is
    /// reworded here, its replacement silently stops working.
    /// </summary>
    public static readonly (string Title, string Text)[] Chapters =
    [
        ("1.比赛时间", $"""
            {since}每周举行1届，正式比赛日为周6全天（单轮淘汰）
            * 01:00 预选赛
            * 10:00 16进8
            * 12:00 8进4
            * 14:00 半决赛
            * 20:00 决赛
            """),
        ("2.报名规则", """
            * 免费报名。
            * 报名时间：每周日的00:00-次周五的24:00
            """),
        ("3.比武规则", """
            * 比赛过程中会即时选取玩家当前的阵容属性。
            * 报名玩家被分为16组进行预选赛，选出16名选手进入决赛，再经过4轮淘汰赛，最终决出总冠军。
            * 16强以后的比赛可以用铜币进行助威，助威成功后，可获得[00FF00]元宝[-]奖金分红。
            * 开服的第一周不举行比武大会。
            """),
        ("4.助威规则", """
            * 助威场次从16强比赛开始，共能助威4次，十六强助威1次，八强助威1次，半决赛助威1次，决赛助威1次。
            * 助威获得的奖金分红可在主界面的奖励中心领取。
            """),
        ("5.膜拜冠军", """
            * 每天可以膜拜一次上届冠军玩家，每次膜拜都可以获得[00FF00]耐力值[-]奖励。被膜拜的玩家可获得铜币和元宝奖励。
            """),
    ];

    /// <summary>For a sheet of paper, on which a bright green could hardly be read. It says a little less.</summary>
    public static string All => "[000000]" + string.Join("\n\n", Chapters.Select(static chapter => $"{chapter.Title}\n{chapter.Text}"))
        .Replace("[00FF00]", "[2AB300]").Replace(since, "").Replace("当前的阵容", "当前阵容");
}
