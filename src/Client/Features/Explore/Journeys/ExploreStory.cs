/*
 * Builds one coloured text from the events of an area. The public Tell puts a fixed notice first,
 * joins the events in list order and adds a closing line; the private one takes the start of an
 * event from Begin and its outcome from End. The type in the event's table row picks the wording,
 * and only a win of 1 counts as won.
 */
namespace Sixfold;

/// <summary>Tells what has happened on the way, from the first event to the last.</summary>
static class ExploreStory
{
    const string pearls = "[ff8ad0]游历中所得的灵珠可用作举办军团活动，将自动存入到军团中。[-]\n\n";
    const string travelling = "游历中...";
    const string won = "[ffba00]你获得了以下奖励：[-]\n[48ff00]";

    /// <param name="isOpen">The last event is still going on.</param>
    public static string Tell(ExploreAreaValue area, bool isOpen = false)
    {
        // With three events and isOpen set, only the one at index 2 is told without its outcome.
        var events = area.eventlist.Select((happened, index) => travelling + Tell(happened, isOpen && index == area.eventlist.Count - 1));
        // The end of the journey outranks an open event; otherwise an open event stays the last
        // thing told.
        var end = area.ctime <= 0 ? "[ff6a52]游历结束，请到奖励中心领奖！[-]" : isOpen ? "" : travelling;
        return pearls + string.Concat(events) + end;
    }

    static string Tell(ExploreEventValue happened, bool isOpen)
    {
        // An event without a row still gets a line break, so the next one starts on a new line.
        if (XmlModel.Get<XmlExploreCase>(happened.event_id) is not { } row)
            return "\n";
        var name = $"[ff6a52]{(row.type_id == XmlExploreCase.Raid ? Label.LiteralLine(happened.uname) : row.name)}[-]";
        return Begin(happened, row, name) + (isOpen ? "" : $"\n{End(happened, row, name)}\n\n");
    }

    /// <summary>
    /// The last arm takes raids and any unlisted type. Its power comes from the event, not from the
    /// table, and an empty fn leaves out the guild.
    /// </summary>
    static string Begin(ExploreEventValue happened, XmlExploreCase row, string name) => row.type_id switch
    {
        XmlExploreCase.Story => "",
        XmlExploreCase.Monster => $"\n你遇到了{name}(战力[ff6a52]{StringHelper.Short(row.mon_power)}[-])的袭击，开始交战！\n战斗中...",
        XmlExploreCase.Boss => $"\n一股强大的妖力汹涌而至！你遭遇到了BOSS级怪物{name}(战力[ff6a52]{StringHelper.Short(row.mon_power)}[-])立即迎敌！\n战斗中...",
        _ => $"\n你遭受到了{(happened.fn.Length > 0 ? $"[ff6a52]{Label.LiteralLine(happened.fn)}[-]军团的成员" : "")}{name}(战力[ff6a52]{StringHelper.Short(happened.battle_num)}[-])的袭击抢夺！展开比武！\n比武中...",
    };

    /// <summary>
    /// A story ignores win. A lost raid lists reward as what was taken, while other defeats, which
    /// reach the last arm, mention no goods.
    /// </summary>
    static string End(ExploreEventValue happened, XmlExploreCase row, string name) => (row.type_id, happened.win == 1) switch
    {
        (XmlExploreCase.Story, _) => $"{row.case_dec}\n{won}{happened.reward}[-]",
        (XmlExploreCase.Raid, true) => $"{name}被你打的满地找牙，仓惶逃跑，比武胜利了！\n[ffba00]你从对方身上夺得了以下战利品：[-]\n[48ff00]{happened.reward}[-]",
        (XmlExploreCase.Raid, false) => $"你的部队伤亡惨重，只能狼狈逃离，比武失败...\n[ffba00]对方从你身上夺走了以下物品：[-]\n[48ff00]{happened.reward}[-]",
        (_, true) => $"{name}死亡，战斗胜利！\n{won}{happened.reward}[-]",
        _ => "你的部队已全部阵亡，战斗失败了...",
    };
}
