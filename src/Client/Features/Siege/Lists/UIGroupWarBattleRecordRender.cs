/*
 * Fills its rows with a page of duels and passes on whatever a row raises. Show raises LAST
 * through the same eventHandler, so a listener has to tell them apart by type.
 */
namespace Sixfold;

/// <summary>A page of duels.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarBattleRecordRender")]
public sealed class UIGroupWarBattleRecordRender : Cell<List<GroupWarReportValue>>
{
    /// <summary>The last page that has been loaded comes into sight.</summary>
    internal const string LAST = "last";

    List<UIGroupWarRecordRender> mRenders;

    protected override void OnStart()
    {
        mRenders = Object.GetBelow<UIGroupWarRecordRender>(true);
        // The lambda reads eventHandler only when a row raises something, so a handler set after
        // the start is reached, too.
        foreach (var row in mRenders)
            row.eventHandler = (type, duel) => eventHandler?.Invoke(type, duel);
        base.OnStart();
    }

    protected override void Show(List<GroupWarReportValue> duels)
    {
        mRenders.ShowEach(duels);
        if (ModelManager.GetModel<GroupWarModel>().IsLast(duels))
            eventHandler?.Invoke(LAST, null);
    }
}
