namespace Sixfold;

/// <summary>All tactics at a glance; a tap brings one to the middle.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsCatalog")]
public sealed class UITacticsCatalog : UIScriptBehaviour
{
    [Child("Content")] SceneObject mContent;
    [Child("Content/ScrollView/Layout")] UIListLayoutTiled mLayout;

    protected override void OnStart()
    {
        mLayout.EventHandler = OnClickRender;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is ListCollection tactics)
            mLayout.DataProvider = tactics;
    }

    /// <summary>Opens it, or closes the open one.</summary>
    public void Toggle() => Object.Fold(mContent);

    void OnClickRender(string type, object? data)
    {
        Toggle();
        ModelManager.GetModel<TacticsModel>().NotifyAnObserver(TacticsEventType.MOVE_TO_BODY, data);
    }
}
