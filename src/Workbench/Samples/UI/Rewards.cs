/*
 * Shows reward popups and drop lists with few, many or no items. Entries supplies the goods,
 * cycling through a fixed list to any count, and each path that uses it loads the tables first.
 * Show, Drop and Rise hold the steps shared by variants that differ only in a number. The
 * remaining samples pass literal texts and amounts to a popup, or put a template into the scene
 * and set its Data.
 */
namespace Sixfold.Workbench.Samples;

static class Rewards
{
    [Sample("Controls/RewardPopup", "1")]
    static void One(ClientHost host) => Show(host, 1);

    [Sample("Controls/RewardPopup", "4")]
    static void Four(ClientHost host) => Show(host, 4);

    [Sample("Controls/RewardPopup", "5")]
    static void Five(ClientHost host) => Show(host, 5);

    [Sample("Controls/RewardPopup", "40")]
    static void Forty(ClientHost host) => Show(host, 40);

    [Sample("Controls/RewardPopup", "none, long title")]
    static void None(ClientHost host)
    {
        host.LoadTables();
        // An empty collection, not null, stands for no rewards. The argument name tittle is
        // spelled as the parameter is.
        RewardPopup.Show(new ListCollection(), tittle: "本次挂机共四十八小时，因背包已满，以下奖励已经通过邮件发送：", btnName: "知道了");
    }

    [Sample("Controls/BoxActivityRewardPopup")]
    static void Embedded(ClientHost host)
    {
        host.LoadTables();
        // Placed in the scene and given its Data directly, because this one is embedded and not
        // opened by a Show call.
        host.Put("Controls/BoxActivityRewardPopup").Get<BoxActivityRewardPopup>()!.Data = Entries(6);
    }

    [Sample("RechargeRelax/RewardPreviewPopup", "claim")]
    static void Claim(ClientHost host)
    {
        host.LoadTables();
        RewardPreviewPopup.Show(Entries(3), "首日豪礼", "累计充值100元宝即可领取", btnColor: 1);
    }

    [Sample("RechargeRelax/RewardPreviewPopup", "not yet")]
    static void NotYet(ClientHost host)
    {
        host.LoadTables();
        // Passes btnType false with its own caption, where Claim leaves both at their defaults.
        RewardPreviewPopup.Show(Entries(9), btnColor: 1, btnType: false, btnStr: "未达成");
    }

    [Sample("RechargeRelax/RewardPreviewPopup", "number")]
    static void Number(ClientHost host)
    {
        host.LoadTables();
        // The title is left out, so the later arguments are named. CostText.Red opens a colour
        // that [-] closes, so only 12800 is red and the goal after it is not.
        RewardPreviewPopup.Show(Entries(4), info: "充值放送活动期间，充值达到[ffff00]50000[-]元宝\n活动结束后，即可获得[00ff00]豪华礼包[-]", numStr: $"已累计充值:{CostText.Red}12800[-]/50000", btnColor: 2);
    }

    /// <summary>
    /// Only day is set; the other fields keep their defaults.
    /// </summary>
    [Sample("RechargeRelax/RewardPreviewItemRenderer")]
    static void Day(ClientHost host) => host.Put("RechargeRelax/RewardPreviewItemRenderer").Get<UIRewardPreviewItemRenderer>()!.Data = new RechargeRelaxAccListValue { day = 12 };

    [Sample("ArmyGroup/RewardShowPopup", "3")]
    static void WithSilver(ClientHost host)
    {
        host.LoadTables();
        RewardShowPopup.Show(Entries(3), silver: 1234567);
    }

    [Sample("ArmyGroup/RewardShowPopup", "9")]
    static void NineWithSilver(ClientHost host)
    {
        host.LoadTables();
        RewardShowPopup.Show(Entries(9), "军团副本首通奖励", 2_000_000_000, btnLabel: "全部收下");
    }

    [Sample("Controls/DropForwardPopup", "silver")]
    static void Silver(ClientHost host) => DropForwardPopup.Show(DropForwardPopup.SLIVER);

    [Sample("Controls/DropForwardPopup", "soul")]
    static void Soul(ClientHost host) => DropForwardPopup.Show(DropForwardPopup.HEROGHOST);

    [Sample("Controls/DropForwardPopup", "stones")]
    static void Stones(ClientHost host) => DropForwardPopup.Show(DropForwardPopup.UPBALL);

    [Sample("Controls/DropForwardPopup", "crystals")]
    static void Crystals(ClientHost host) => DropForwardPopup.Show(DropForwardPopup.CRYSTAL);

    [Sample("Controls/LevelupPopup", "another place")]
    static void Twelve(ClientHost host) => Rise(12);

    [Sample("Controls/LevelupPopup", "120")]
    static void Hundreds(ClientHost host) => Rise(120);

    /// <summary>
    /// Five items at four per line need the second line, which then holds one.
    /// </summary>
    [Sample("Dungeon/ItemListSprite", "5")]
    static void FiveDrops(ClientHost host) => Drop(host, 5, 4, 2);

    [Sample("Dungeon/ItemListSprite", "3")]
    static void ThreeDrops(ClientHost host) => Drop(host, 3, 3, 1);

    /// <summary>
    /// Eleven items fill two lines of four and leave one place free in the third.
    /// </summary>
    [Sample("Dungeon/ItemListSprite", "11")]
    static void ManyDrops(ClientHost host) => Drop(host, 11, 4, 3);

    /// <summary>
    /// Keeps the four by three layout of the sample above, so the empty strip can be compared with
    /// it.
    /// </summary>
    [Sample("Dungeon/ItemListSprite", "none")]
    static void NoDrops(ClientHost host) => Drop(host, 0, 4, 3);

    /// <summary>
    /// The layout and the title are set before Data, so they are in place when the items arrive. A
    /// count of 0 gives an empty list.
    /// </summary>
    static void Drop(ClientHost host, int count, int perLine, int lines)
    {
        host.LoadTables();
        var strip = host.Put("Dungeon/ItemListSprite").Get<ItemListSprite>()!;
        strip.displayNum = perLine;
        strip.displayRow = lines;
        strip.title = "胜利概率掉落";
        strip.Data = [.. Entries(count).Select(ItemValue.Of)];
    }

    /// <summary>
    /// The popup takes no level, so the user's level is changed before it opens.
    /// </summary>
    static void Rise(int level)
    {
        GlobalModel.GetUser().level = level;
        LevelupPopup.Show();
    }

    static void Show(ClientHost host, int count)
    {
        host.LoadTables();
        RewardPopup.Show(Entries(count));
    }

    /// <summary>A mixed bag, the largest numbers first.</summary>
    static List<ResourceValue> Entries(int count)
    {
        var all = ResourceValue.ParseAll("9,99901,2000000000|7,11008,1|6,12304,3|1,21005,1|9,99902,8888|2,26006,12|8,82002,40|12,71114,1|14,14132,2|15,15014,99|16,16017,5");
        // Starts over when the parsed list runs out: its eleven entries serve Entries(40) three
        // times in full and then the first seven again. Small counts therefore show only the start
        // of the list, and Entries(1) is the first entry alone.
        return [.. Enumerable.Range(0, count).Select(i => all[i % all.Count])];
    }
}
