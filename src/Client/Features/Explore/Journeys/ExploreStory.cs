namespace Sixfold;

/// <summary>Tells what has happened on the way.</summary>
static class ExploreStory
{
    const string won = "[ffba00]你获得了以下奖励：[-]\n[48ff00]";

    public static string Tell(ExploreAreaValue area)
    {
        var beginning = area.ctime > 0 ? "游历中...\n\n" : "[ff6a52]游历结束，请收下一路所得！[-]\n\n";
        // What has just happened is read first.
        return beginning + string.Join("\n\n", area.eventlist.AsEnumerable().Reverse().Select(Tell));
    }

    static string Tell(ExploreEventValue happened)
    {
        if (XmlModel.Get<XmlExploreCase>(happened.event_id) is not { } row)
            return "";
        var name = $"[ff6a52]{row.name}[-]";
        return row.type_id switch
        {
            XmlExploreCase.Story => $"{row.case_dec}\n{won}{happened.reward}[-]",
            XmlExploreCase.Monster => $"你遇到了{name}(战力[ff6a52]{StringHelper.Short(row.mon_power)}[-])的袭击，开始交战！\n{End(happened, name)}",
            XmlExploreCase.Boss => $"一股强大的妖力汹涌而至！你遭遇到了BOSS级怪物{name}(战力[ff6a52]{StringHelper.Short(row.mon_power)}[-])立即迎敌！\n{End(happened, name)}",
            _ => TellRaid(happened),
        };
    }

    static string End(ExploreEventValue fight, string name) => fight.win == 1 ? $"{name}死亡，战斗胜利！\n{won}{fight.reward}[-]" : "你的部队已全部阵亡，战斗失败了...";

    static string TellRaid(ExploreEventValue raid)
    {
        var robber = $"[ff6a52]{Label.LiteralLine(raid.uname)}[-]";
        var guild = raid.fn.Length > 0 ? $"[ff6a52]{Label.LiteralLine(raid.fn)}[-]军团的成员" : "";
        return $"你遭受到了{guild}{robber}(战力[ff6a52]{StringHelper.Short(raid.battle_num)}[-])的袭击抢夺！展开比武！\n" + (raid.win == 1
            ? $"{robber}被你打的满地找牙，仓惶逃跑，比武胜利了！\n[ffba00]你从对方身上夺得了以下战利品：[-]\n[48ff00]{raid.reward}[-]"
            : $"你的部队伤亡惨重，只能狼狈逃离，比武失败...\n[ffba00]对方从你身上夺走了以下物品：[-]\n[48ff00]{raid.reward}[-]");
    }
}
