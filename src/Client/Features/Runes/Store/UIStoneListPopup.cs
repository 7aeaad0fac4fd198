namespace Sixfold;

/// <summary>Picks one of the stones that a view offers. Without any it tells where to get some.</summary>
[ForScripts]
[OnTemplate("Stone/StoneListPopup")]
public sealed class UIStoneListPopup : UIScriptBehaviour
{
    [Child("Top/Title")] Label mTitle;
    [Child("Top/Back")] Button mBack;
    [Child("Tips")] SceneObject mTips;
    [Child("Shop")] Button mShop;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    protected override void OnStart()
    {
        mTitle.Text = "选择符石";
        mListContent.ItemRenderer = AssetManager.Instace.LoadAtModule("StonePutOnRender", ModuleName.Stone);
        mListContent.eventHandler = onTrigger;
        mBack.Clicked.Add(() => onTrigger?.Invoke(StoneEventType.CLOSE_POPUP, null));
        mShop.Clicked.Add(OnClickShop);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not ListCollection stones)
            return;
        mListContent.DataProvider = stones;
        mTips.Active = mShop.Object.Active = stones.Count == 0;
    }

    /// <summary>The screen around it has the shop.</summary>
    void OnClickShop()
    {
        var screen = Object.GetAbove<StoneController>();
        onTrigger?.Invoke(StoneEventType.CLOSE_POPUP, null);
        screen?.OnClickShop();
    }
}
