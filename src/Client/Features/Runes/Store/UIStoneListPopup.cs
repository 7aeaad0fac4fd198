namespace Sixfold;

/// <summary>Picks one of the stones that a view offers. Without any it tells where to get some.</summary>
[ForScripts]
[OnTemplate("Stone/StoneListPopup")]
public sealed class UIStoneListPopup : UIScriptBehaviour
{
    /// <summary>What a row's button does with its stone.</summary>
    public enum Type
    {
        /// <summary>Sets it in.</summary>
        Stone1 = 0,

        /// <summary>Lays it into a place of the view that asks.</summary>
        Stone2 = 1,
    }

    [Child("Top/Title")] Label mTitle;
    [Child("Tips")] SceneObject mTips;
    [Child("Shop")] Button mShop;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    public Type type = Type.Stone2;

    /// <summary>Lies over its parent until one is picked or the player goes back.</summary>
    public static void Pick(SceneObject parent, ListCollection stones, Action<StoneValue> picked)
    {
        if (AssetManager.Instace.LoadAtModule("StoneListPopup", ModuleName.Stone)?.Make(parent).Get<UIStoneListPopup>() is not { } list)
            return;
        list.onTrigger = (type, data) =>
        {
            list.Object.Destroy();
            if (type == StoneEventType.PUT_ON_STONE && data is StoneValue stone)
                picked(stone);
        };
        list.Data = stones;
    }

    protected override void OnStart()
    {
        mTitle.Text = "选择符石";
        mListContent.ItemRenderer = AssetManager.Instace.LoadAtModule(type == Type.Stone1 ? "StoneInsertRender" : "StonePutOnRender", ModuleName.Stone);
        mListContent.eventHandler = onTrigger;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not ListCollection stones)
            return;
        mListContent.DataProvider = stones;
        mTips.Active = mShop.Object.Active = stones.Count == 0;
    }

    public void OnBack() => onTrigger?.Invoke(StoneEventType.CLOSE_POPUP, null);

    /// <summary>The screen around it has the shop.</summary>
    public void OnClickShop()
    {
        var screen = Object.GetAbove<StoneController>();
        onTrigger?.Invoke(StoneEventType.CLOSE_POPUP, null);
        screen?.OnClickShop();
    }
}
