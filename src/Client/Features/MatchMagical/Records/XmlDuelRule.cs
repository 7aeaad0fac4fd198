/*
 * Describes one contest round as read from its row, and turns the three stake texts into
 * MagicBattleSupport records whenever Bets is read.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>A round of the Saturday contest, and what winning it brings.</summary>
[ForScripts]
public sealed class XmlDuelRule : IXmlRecord
{
    public const int Groups = 777701;
    public const int Last16 = 777702;
    public const int Last8 = 777703;
    public const int Last4 = 777704;
    public const int Final = 777705;

    public int id;
    public string duel_round = "";
    public string duel_begin_time = "";
    public string duel_reward = "";
    public int can_bet;

    /// <summary>Silver that is staked, and the gold that it may bring.</summary>
    public string bet_level1 = "";
    public string bet_level2 = "";
    public string bet_level3 = "";

    /// <summary>
    /// Numbers are given before empty levels are dropped, so a stake keeps its level: with
    /// bet_level2 empty, the other two get bet_id 1 and 3, not 1 and 2.
    /// </summary>
    public List<MagicBattleSupport> Bets => can_bet == 0 ? [] : [.. new[] { bet_level1, bet_level2, bet_level3 }.Index().Where(static bet => bet.Item.Length > 0).Select(static bet => Read(bet.Index + 1, bet.Item.Split(',')))];

    /// <summary>
    /// Needs "silver,gold" as two whole numbers; a missing or unreadable part throws.
    /// </summary>
    static MagicBattleSupport Read(int number, string[] bet) => new()
    {
        bid = ResourceType.ResourceBid,
        ctype = "resource",
        id = MajorType.Silver,
        bet_id = number,
        num = int.Parse(bet[0], CultureInfo.InvariantCulture),
        bonus = int.Parse(bet[1], CultureInfo.InvariantCulture),
    };
}
