/*
 * Shows a person on the ladder: the player's own row offers other opponents, the others offer a
 * fight. Taps leave as events through eventHandler, and both ways to fight pass the endurance test
 * in Fight first.
 */
namespace Sixfold;

/// <summary>An opponent, or the player himself among them.</summary>
[ForScripts]
[OnTemplate("Arena/ArenaItemRenderer")]
public sealed class UIArenaItemRenderer : ArenaPersonRow
{
    const int costOfFight = 2;
    const int ticksOfLeap = 22;

    [Child("dareBtn")] Button mDare;
    [Child("mutiDareBtn")] Button mSeveral;
    [Child("refreshBtn")] Button mRefresh;
    [Child("consumeLabel")] Label mCost;

    protected override void Show(ArenaDefianterInfoValue row)
    {
        base.Show(row);
        var price = ModelManager.GetModel<ArenaModel>().athleticsVal?.refeash_gold ?? 0;
        // A price of -1 hides both, while 0 still shows them.
        mRefresh.Object.Active = mCost.Object.Active = IsOwn && price >= 0;
        mDare.Object.Active = !IsOwn;
        // A larger order_num is a worse rank, so this is for those behind the player. While his
        // own rank is unknown, int.MaxValue keeps it hidden.
        mSeveral.Object.Active = !IsOwn && row.order_num > (ModelManager.GetModel<ArenaModel>().athleticsVal?.order_num ?? int.MaxValue);
        mCost.Text = $"{price}";
        if (IsOwn)
            eventHandler?.Invoke(ArenaEventType.MARK_MY_RANK, this);
    }

    /// <summary>The player's figure leaps into its place, from the right and ever faster.</summary>
    public void PlayEntry() => StartRoutine(Leap(Body.Object, Body.Object.Position));

    static IEnumerator<Wait?> Leap(SceneObject body, Vector2 home)
    {
        for (var tick = 0; tick <= ticksOfLeap; tick++)
        {
            // X closes evenly and Y with the square of the tick: the offset is (176, 193.6) at
            // tick 0, (88, 145.2) at 11, and zero at 22, exactly home.
            body.Position = home + new Vector2(8 * (ticksOfLeap - tick), 0.4f * (ticksOfLeap * ticksOfLeap - tick * tick));
            yield return null;
        }
    }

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
