/*
 * Draws the bonuses of one group and keeps a single one of them marked. A tap moves the mark,
 * redraws the group and then reports the whole group, not the bonus, to the listener.
 */
namespace Sixfold;

/// <summary>The bonuses of three passes that were skipped, one of which is chosen.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleWinBuffOneClickGrid")]
public sealed class HellBattleWinBuffOneClickGrid : Cell<QuickViewProVO>
{
    public const string Select = "ClickBuffSelect";

    [Child("Title")] Label mLblTittle;
    [Child("Grid")] SceneObject mGrid;

    protected override void Show(QuickViewProVO group)
    {
        // hell_id is the group's last pass, counted here from 1: First + 5 gives 6, and the title
        // names passes 4 to 6.
        var last = group.hell_id - XmlHellArmy.First + 1;
        mLblTittle.Text = $"第{last - 2}-{last}关";
        mGrid.ShowEach<HellBattleWinBuffOneClickItemRenderer>(group.tmp_property);
        foreach (var cell in mGrid.GetBelow<HellBattleWinBuffOneClickItemRenderer>())
            cell.eventHandler = OnSelect;
    }

    void OnSelect(string type, object? data)
    {
        // A tap on the bonus that is already chosen changes nothing.
        if (type != Select || data is not HellBattleWinBuffVO { isSelect: false } chosen || Record is not { } group)
            return;
        foreach (var bonus in group.tmp_property)
            bonus.isSelect = bonus == chosen;
        CommitData();
        eventHandler?.Invoke(Select, group);
    }
}
