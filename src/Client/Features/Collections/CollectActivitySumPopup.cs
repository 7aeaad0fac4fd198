/*
 * Opens one window for the sums, stores a list for each collection and hands them to the panels.
 */
namespace Sixfold;

/// <summary>What each collection gives to everybody in the line-up.</summary>
[ForScripts]
[OnTemplate("CollectActivity/CollectActivitySumCanvas")]
public sealed class CollectActivitySumPopup : SinglePopup<CollectActivitySumPopup>
{
    [Child("Grid")] SceneObject mPanels;

    List<List<CollectActivitySumValue>> mData = [];

    /// <param name="data">A list for each collection.</param>
    public static CollectActivitySumPopup? Show(object data)
    {
        if (OpenOne() is not { } popup)
            return null;
        // The lists must be stored before the redraw, which reads them. Data of another type makes
        // the cast throw.
        popup.mData = (List<List<CollectActivitySumValue>>)data;
        popup.InvalidNow();
        return popup;
    }

    protected override void CommitData()
    {
        // Pairs by position and stops at the shorter side, so a surplus panel keeps its former
        // data.
        foreach (var (panel, values) in mPanels.GetBelow<CollectActivitySumCanvas>().Zip(mData))
            panel.Data = values;
    }
}
