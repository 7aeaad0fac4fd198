/*
 * Holds the table of events and turns it into buttons. Make goes through the rows in their written
 * order and through the numbers of each, so a row with five numbers gives five buttons that share
 * page and name but not id. Events 79 and 80 are left out until ModuleGate says that their feature
 * is reached. Which events run isn't decided here: MoreActivityModel keeps the made buttons and
 * picks among them by the ids in the server's answer. It marks them and the hub chooses among
 * them, so each call makes new objects and InitModel can start over.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>All events that this client knows, with the page and the picture of each. Several may share a page, which tells them apart by their number.</summary>
static class EventButtons
{
    /// <summary>
    /// The order of rows counts: GetActivityData with id 0 takes the first button of a page, so
    /// GrowthProject gives 3 before 79 or 80. Keep each id in one row, or Fill would list two
    /// buttons for it while MarkAgain reached only the first. An id that is missing here gets no
    /// button, even if the server says it runs. The second number of Range is a count: (5401, 7)
    /// ends at 5407, and (5408, 8) goes on to 5415. An empty Icon names the picture after the id,
    /// such as "5401".
    /// </summary>
    static readonly (int[] Ids, string Module, string Name, string Icon)[] events =
    [
        ([1], ModuleName.EatFruit, "吃果果", "Eat_fruit_Icon"),
        ([2], ModuleName.FirstCharge, "首充", "FirstChargeIcon"),
        ([3], ModuleName.GrowthProject, "成长计划", "Growth_Plan_Icon"),
        ([4, 39, 40, 41, 42], ModuleName.AccPay, "充值反馈", "Acc_Pay_Icon"),
        ([64, 65, 66, 67, 68], ModuleName.AccPay, "累充有奖", "tiredCharge_icon"),
        ([5], ModuleName.AccConsume, "消费返利", "Acc_Consume_Icon"),
        ([6, 43, 44, 45, 46], ModuleName.RechargeRelax, "充值放送", "Recharge_Relax_Icon"),
        ([74, 75, 76, 77, 78], ModuleName.RechargeRelax, "日充豪礼", "dayCeremony_icon"),
        ([9, 59, 60, 61, 62, 6201], ModuleName.Wishing, "招财进宝", "Wishing_Icon"),
        ([8], ModuleName.LimitHero, "限时神将", "LimitHeroIcon"),
        ([18], ModuleName.MonthCard, "月卡", "MonthCard_Icon"),
        ([19], ModuleName.VipWelfare, "VIP福利", "VIP_Welfare_Icon"),
        ([10], ModuleName.WelfareActivity, "果园限时双倍奖励", "peach_x2"),
        ([11], ModuleName.WelfareActivity, "竞技场双倍奖励", "arena_x2"),
        ([12], ModuleName.WelfareActivity, "经验宝物双倍挑战次数", "treasure_exp_x2"),
        ([13], ModuleName.WelfareActivity, "最新活动", "new"),
        ([14], ModuleName.WelfareActivity, "镇妖塔通关奖励", "tower_x2"),
        ([20], ModuleName.WelfareActivity, "经验副本双倍挑战次数", "hero_exp_x2"),
        ([21], ModuleName.WelfareActivity, "财神挑战次数翻倍", "money_x2"),
        ([15], ModuleName.HeroPresents, "抽将有礼", "2_Icon"),
        ([16], ModuleName.BoxPresents, "开箱有礼", "1_Icon"),
        ([22, 47, 48, 49, 50], ModuleName.LuxuryDraw, "豪华抽奖", "LuxuryDraw_Icon"),
        ([25], ModuleName.ShareBliss, "有福同享", "share_bliss_Icon"),
        ([24, 51, 52, 53, 54], ModuleName.LuckyPlate, "幸运转盘", "zhuanpan_Icon"),
        ([30], ModuleName.Sign, "签到", "lianxu_Icon"),
        ([26], ModuleName.CommonActivity, "通用活动1", "lianxu_Icon"),
        ([27], ModuleName.CommonActivity, "通用活动2", "lianxu_Icon"),
        ([28], ModuleName.CommonActivity, "通用活动3", "lianxu_Icon"),
        ([29, 55, 56, 57, 58], ModuleName.SundriesShop, "杂货店", "zahuodian_Icon"),
        ([31], ModuleName.BoxActivity, "幸运开箱", "BoxActivity_Icon"),
        ([32, 33, 34, 35, 36], ModuleName.AccPayGift, "充值有礼", "AccPayGift_icon"),
        ([69, 70, 71, 72, 73], ModuleName.AccPayGift, "每日累充", "dailyTired charge_icon"),
        ([79], ModuleName.GrowthProject, "成长基金", "Growth_Plan_Icon_2"),
        ([80], ModuleName.GrowthProject, "成长豪礼", "Growth_Plan_Icon_3"),
        ([.. Enumerable.Range(5501, 5)], ModuleName.OptionalGift, "自选豪礼", "optionalGift_icon"),
        ([.. Enumerable.Range(5001, 5)], ModuleName.Cornucopia, "聚宝盆", "Cornucopia"),
        ([.. Enumerable.Range(5401, 7)], ModuleName.ItemChange, "超级置换", ""),
        ([.. Enumerable.Range(5408, 8)], ModuleName.ItemChange, "超级置换", "itemChange_icon"),
        ([5309], ModuleName.DayRedPacket, "积天红包", "DayRedPacket"),
        ([5101], ModuleName.SpecialMonthCard, "月卡", "SpecialMonthCard"),
        ([.. Enumerable.Range(5701, 5)], ModuleName.AccFightNum, "战力提升", "AccFightNum"),
        ([.. Enumerable.Range(5801, 5)], ModuleName.AccDayPerpay, "单笔充值", "AccDayPerpay"),
        ([88], ModuleName.GodWishing, "神社许愿", "godwish_icon"),
        ([5601], ModuleName.BadGoldEgg, "幸运开箱", "badgoldegg_icon"),
        ([89], ModuleName.WorldLevel, "世界等级", "world_level_icon"),
        ([5901], ModuleName.ServerSprint, "全服冲刺", "ServerSprint_Icon"),
        ([6001], ModuleName.VipServerGift, "VIP返利", "VipServerGift_Icon2"),
        ([6101], ModuleName.VipServerGift, "VIP放送", "VipServerGift_Icon"),
        ([7], ModuleName.GiftCode, "兑换码", "GiftCode_Icon"),
        ([6301], ModuleName.WelfareGift, "福利礼包", "WelfareGift_Icon"),
    ];

    /// <summary>The later savings plans open at levels of their own.</summary>
    static readonly Dictionary<int, string> opening = new() { [79] = "GrowthGold1", [80] = "GrowthGold2" };

    /// <summary>A fresh button for each event that is open to the player.</summary>
    public static List<MoreActivityBtnValue> Make() =>
    [
        .. from known in events
           from id in known.Ids
           where !opening.TryGetValue(id, out var feature) || ModuleGate.IsReached(feature)
           select new MoreActivityBtnValue
           {
               // The model matches this id against the server's entries, and the hub hands it to
               // the page as selectID. Fields not set here keep their defaults, so select and
               // status start at 0.
               id = id,
               moduleName = known.Module,
               activityName = known.Name,
               // Some have a picture for each number.
               activityIcon = known.Icon.Length > 0 ? known.Icon : id.ToString(CultureInfo.InvariantCulture),
           },
    ];
}
