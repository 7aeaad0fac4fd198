/*
 * Shows what one or ten draws cost and promise. It sends nothing itself: a choice goes to
 * eventHandler as HERO_TEAR with shopid and count, for the owner to carry out.
 */
namespace Sixfold;

/// <summary>One hero for gold, or ten.</summary>
[ForScripts]
public sealed class GoldHeroTearWin : DataView<ShopValue>
{
    public TypeEventHandler? eventHandler;

    [Child("InfoLabel")] Label mPromise;
    [Child("Owned")] Label mOwned;
    [Child("OnePrice")] RecruitCost mOne;
    [Child("TenPrice")] RecruitCost mTen;

    public void OnOne() => Recruit(1);

    public void OnTen() => Recruit(10);

    public void OnClose() => Object.Active = false;

    protected override void CommitData()
    {
        if (mData is not { } way)
            return;
        mPromise.Text = way.Promise("本次招募", "招募");
        mOwned.Text = way.Owned > 0 ? $"当前拥有: {way.Owned}" : "";
        mOne.Show(way, 1);
        mTen.Show(way, 10);
    }

    /// <summary>
    /// Without a handler the arguments aren't evaluated either, so mData is needed only once a
    /// handler is set.
    /// </summary>
    void Recruit(int count) => eventHandler?.Invoke(ShopEventType.HERO_TEAR, new ASObject { ["shopid"] = mData!.shopid, ["buy_proc"] = count });
}
