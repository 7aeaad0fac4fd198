/*
 * Prepares the list with its row template and handler at the start, and CommitData then fills it
 * with the tactics.
 */
namespace Sixfold;

/// <summary>A handbook of tactics. Scripts open it.</summary>
[ForScripts]
public sealed class UITacticsDescription : UIScriptBehaviour
{
    public TypeEventHandler? eventHandler;

    [Child("Handbook/ScrollView/Layout")] UIListLayoutTiled mLayout;
    [Child("Close")] Button mClose;

    protected override void OnStart()
    {
        mLayout.ItemRenderer = AssetManager.Instace.LoadAtModule("TacticsIconRender", ModuleName.Tactics);
        // Handed on once, so eventHandler must be set before the start.
        mLayout.EventHandler = eventHandler;
        mClose.Clicked.Add(Object.Destroy);
        base.OnStart();
    }

    protected override void CommitData()
    {
        // Data of another type leaves the list as it is.
        if (mData is ListCollection tactics)
            mLayout.DataProvider = tactics;
    }
}
