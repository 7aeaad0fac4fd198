namespace Sixfold.LocalServer.Features;

/// <summary>Gifts for days on which a player recharges, which nobody can do here.</summary>
static class LuxuryGifts
{
    const int RechargeFirst = 3;
    const int NotYet = 4;

    [Answers(24, 27)]
    static object List() => new
    {
        dayAwardList = Enumerable.Range(1, 7).Select(day => new Gift
        {
            day = day,
            flag = day == 1 ? RechargeFirst : NotYet,
            award = [.. Goods.Read($"9,99902,{day * 100}|9,99901,{day * 50_000}")],
        }),
    };

    [Answers(24, 28)]
    static void Take() => throw new Refusal("今日尚未充值");
}
