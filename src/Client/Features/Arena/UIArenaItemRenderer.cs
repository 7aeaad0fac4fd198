namespace Sixfold;

/// <summary>An opponent, or the player himself among them.</summary>
[ForScripts]
[OnTemplate("Arena/ArenaItemRenderer")]
public sealed class UIArenaItemRenderer : ArenaPersonRow
{
    const int costOfFight = 2;
    const float entryTime = 0.35f;
    const float entryDistance = 170;

    [Child("dareBtn")] Button mDare;
    [Child("mutiDareBtn")] Button mSeveral;
    [Child("refreshBtn")] Button mRefresh;
    [Child("consumeLabel")] Label mCost;

    protected override void Show(ArenaDefianterInfoValue row)
    {
        base.Show(row);
        mRefresh.Object.Active = mCost.Object.Active = IsOwn;
        mDare.Object.Active = !IsOwn;
        mSeveral.Object.Active = !IsOwn && row.order_num > (ModelManager.GetModel<ArenaModel>().athleticsVal?.order_num ?? int.MaxValue);
        mCost.Text = $"{ModelManager.GetModel<ArenaModel>().athleticsVal?.refeash_gold}";
        if (IsOwn)
            eventHandler?.Invoke(ArenaEventType.MARK_MY_RANK, this);
    }

    /// <summary>The player's figure walks in.</summary>
    public void PlayEntry() => Move.Begin(Body.Object, entryTime, Body.Object.Position, Body.Object.Position + new Vector2(entryDistance, 0));

    public void OnDare() => Fight(ArenaEventType.RANKING_FIGHT);

    public void OnSeveral() => Fight(ArenaEventType.RANKING_MORE_FIGHT);

    public void OnRefresh() => eventHandler?.Invoke(ArenaEventType.REFRESH_CHALLENGE_LIST, null);

    void Fight(string way)
    {
        if (GlobalModel.GetUser().endurace < costOfFight)
            ItemAlert.Show(ItemAlert.ENDURACE, 0);
        else
            eventHandler?.Invoke(way, Data);
    }
}
