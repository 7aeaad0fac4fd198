/*
 * Lists and sells the places of partners, which follow the XmlLittleFriend rows in order: the row
 * at index i is place 7 + i. Whether a place is open is worked out anew at each call from the
 * player's level and his Bought set, so only purchases are stored. Buy refuses unknown, open and
 * unearned places before it pays and records one. Places asks IsOpen before it lets a hero help.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The places of partners: some open with the player's level, all others for gold.</summary>
static class PartnerPlaces
{
    const int First = 7;

    /// <summary>Up to this place level or VIP are enough to buy it, from then on both are asked for.</summary>
    const int LastEasy = 9;

    public sealed class State
    {
        public SortedSet<int> Bought = [];
    }

    [Answers(2, 4)]
    static object All(Player player) => new
    {
        parnerpos = player.World.Tables.All<XmlLittleFriend>().Select((row, i) => new { pos = First + i, value = IsOpen(player, row, First + i) ? 1 : 0 }),
    };

    public static bool IsOpen(Player player, int pos) => Find(player, pos) is { } row && IsOpen(player, row, pos);

    static bool IsOpen(Player player, XmlLittleFriend row, int pos) =>
        player.Part<State>().Bought.Contains(pos) || (row.vip == 0 && player.User.level >= row.type);

    [Answers(2, 20)]
    static object Buy(Player player, int pos)
    {
        var row = Find(player, pos) ?? throw new Refusal("没有这个位置");
        if (IsOpen(player, row, pos))
            throw new Refusal("该位置已开放");
        if (row.buyOrnot != 1 && !IsForSale(player.User, row))
            throw new Refusal($"需达到vip{row.vip}{(row.id <= LastEasy ? "或者" : "并且")}达到{row.type}级");
        player.Pay(row.spend);
        player.Part<State>().Bought.Add(pos);
        return new { msg = "助阵位置已开放" };
    }

    /// <summary>
    /// Null below 7 and past the last row, which IsOpen takes as closed and Buy refuses.
    /// </summary>
    static XmlLittleFriend? Find(Player player, int pos) => pos < First ? null : player.World.Tables.All<XmlLittleFriend>().ElementAtOrDefault(pos - First);

    static bool IsForSale(UserValue user, XmlLittleFriend row)
    {
        var (isVip, isGrown) = (user.vip_lv >= row.vip, user.level >= row.type);
        // With vip 3 and type 50, a row of id 9 asks for VIP 3 or level 50, one of id 10 for both.
        // A row with vip 0 never passes here.
        return row.vip > 0 && (row.id <= LastEasy ? isVip || isGrown : isVip && isGrown);
    }
}
