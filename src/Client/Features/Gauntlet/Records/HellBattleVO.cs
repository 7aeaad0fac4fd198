namespace Sixfold;

/// <summary>How the player stands at the passes.</summary>
[ForScripts]
public sealed class HellBattleVO
{
    /// <summary>The pass to fight at next, a row of <see cref="XmlHellArmy"/>.</summary>
    public int hell_id;

    /// <summary>Attempts left today.</summary>
    public int reset_num;

    /// <summary>How often the run can still be lost.</summary>
    public int relive;

    /// <summary>Not 0 while a run is under way.</summary>
    public int is_break;
    public string break_start_time = "";

    /// <summary>Passes cleared.</summary>
    public int floor;
    public int total_star;

    /// <summary>Stars that can still be spent.</summary>
    public int consume_star;

    /// <summary>1 when yesterday's stars bring a bonus that is to be chosen, 2 when yesterday's place brings none.</summary>
    public int last_day_add;
    public List<HellBattleProperty> property = [];

    /// <summary>Bonuses of which one is to be bought now.</summary>
    public List<HellBattleWinBuffVO> tmp_property = [];
    public HellBattleLastProperty? last_property;

    /// <summary>Most stars of any run.</summary>
    public int top_star;
    public List<HellBattleAutoVO> battleAuto = [];
    public HellRecordItemVO? record_item;

    /// <summary>The highest pass that was won with all stars.</summary>
    public int top_hell_id;

    /// <summary>Bonuses to be bought for passes that were skipped.</summary>
    public List<QuickViewProVO> quick_view = [];
    public int pass_three;

    [NotForScripts] public bool IsRunning => is_break != 0;
}
