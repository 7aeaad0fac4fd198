namespace Sixfold;

/// <summary>What waits on which floor.</summary>
[ForScripts]
[OnTemplate("LockDemonTower/TowerAllSpecialReward")]
public sealed class TowerAllSpecialReward : Component
{
    const float pause = 0.5f;
    const float strength = 6;

    [Child("ScrollView")] ScrollView scrollView;
    [Child("ScrollView/ListContent")] UIListContent listContent;

    /// <summary>Hears of a reward that is wanted, and of the closing.</summary>
    public TypeEventHandler? eventHandler;

    ListCollection? mData;

    /// <summary>Of <see cref="TowerSpecialRewardData"/>.</summary>
    public ListCollection? Data
    {
        get => mData;
        set
        {
            mData = value;
            listContent.DataProvider = value;
            UIDelayCall.Begin(Object, pause, ShowCurrentFloor);
        }
    }

    public void UpdateItem(TowerSpecialRewardData row) => mData?.UpdateItem(row);

    protected override void OnCreated() => listContent.eventHandler = OnCell;

    public void OnClose() => eventHandler?.Invoke("close", null);

    void OnCell(string type, object? data)
    {
        if (type == LockDemonTowerEventType.TOWER_GET_FLOOR_REWARD)
            eventHandler?.Invoke(type, data);
    }

    /// <summary>The first one that still waits, or else the next one to be reached.</summary>
    void ShowCurrentFloor()
    {
        if (mData is not { Count: > 0 } rows)
            return;
        var wanted = rows.Cast<TowerSpecialRewardData>().TakeWhile(static row => row.status == TowerSpecialRewardData.Taken).Count();
        var end = Math.Max(0, (rows.Count * listContent.Step) - scrollView.Window.Size.Y);
        Spring.Begin(scrollView.Object, scrollView.Object.Position + new Vector2(0, Math.Min(wanted * listContent.Step, end)), strength);
    }
}
