namespace Sixfold;

/// <summary>A floor of the tower.</summary>
[ForScripts]
public sealed class XmlTower : IXmlRecord
{
    public int tower_floor;
    public int cover_npc;
    public string use_bg;
    public string tower_name;
    public string victory_judge_desc;
    public string base_rewards;
    public int special;
    public string special_rewards;

    /// <summary>2 while the floor is still to be opened.</summary>
    public int special_1;
    public string bg_show;
    public long recommend;
    public int lv_limit;

    /// <summary>From 1 on, <see cref="display_reward"/> waits there, once.</summary>
    public int special_cli;
    public string display_reward;
    public string head_icon;
    public string body_icon;
    public string tower_army;
    public string army_level;
    public int level;
    public int image;
}
