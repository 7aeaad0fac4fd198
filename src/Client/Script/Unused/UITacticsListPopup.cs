namespace Sixfold;

/// <summary>Lets the player pick a tactic. Scripts open it.</summary>
[ForScripts]
public sealed class UITacticsListPopup : UIScriptBehaviour
{
    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("Top/Title")] Label mTitle;
    [Child("Top/Back")] Button mBack;
    [Child("Tips")] SceneObject mTips;

    /// <summary>Hears the rows and the way back. To be set before it starts.</summary>
    public TypeEventHandler? handler;

    protected override void OnStart()
    {
        mList.ItemRenderer = AssetManager.Instace.LoadAtModule("TacticsItemRender", ModuleName.Tactics);
        mList.eventHandler = handler;
        mBack.Clicked.Add(() => handler?.Invoke(TacticsEventType.CLOSE_POPUP, null));
        base.OnStart();
    }

    protected override void CommitData()
    {
        mTitle.Text = "选择阵法";
        mTips.Active = false;
        mList.DataProvider = mData as ListCollection;
    }
}
