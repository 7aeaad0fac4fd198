namespace Sixfold;

/// <summary>A list of stones, and all about the one that is chosen. It fills the picture and goes with the first thing that the player does.</summary>
[ForScripts]
public abstract class StoneChooser : UIScriptBehaviour
{
    [Child("StoneDescRender")] StoneDescRender mDesc;
    [Child("StoneListRender")] protected StoneListRender mList;

    protected StoneValue? mCurSelectItemData;

    protected abstract TypeEventHandler? Host { get; }

    protected override void OnStart()
    {
        mDesc.Object.Active = false;
        mList.eventHandler = EventHandler;
        base.OnStart();
    }

    public void OnClose() => Leave(null);

    /// <summary>Hears the list.</summary>
    public void EventHandler(string type, object? data)
    {
        if (type == StoneEventType.ON_FIRSTSELECT)
            Choose(data as StoneValue);
        else if (type == StoneEventType.ON_SELECTED && data is UIStoneItemRender { Stone: { isSelect: false } stone })
            Choose(stone);
    }

    /// <summary>Closes, and tells the host what the player wants.</summary>
    protected void Leave(string? wish)
    {
        Object.Destroy();
        Host?.Invoke(StoneEventType.CLOSE_STONE_SELECT, null);
        if (wish is not null)
            Host?.Invoke(wish, mCurSelectItemData);
    }

    /// <summary>With the chosen stone, or the reason why not.</summary>
    protected void LeaveWithStone(string wish, string withoutStone)
    {
        if (mCurSelectItemData is null)
            LabelAlert.Show(withoutStone);
        else if (wish == StoneEventType.SHOW_UPGRADE && mCurSelectItemData.level >= StoneRules.TopLevel)
            LabelAlert.Show("该符石已满级，无法进行强化");
        else
            Leave(wish);
    }

    void Choose(StoneValue? stone)
    {
        Mark(mCurSelectItemData, false);
        Mark(stone, true);
        mCurSelectItemData = stone;
        mDesc.Object.Active = stone is not null;
        mDesc.Data = stone;
    }

    void Mark(StoneValue? stone, bool isChosen)
    {
        stone?.isSelect = isChosen;
        mList.SelectStoneData(stone);
    }
}
