namespace Sixfold;

/// <summary>The bag of consumables and treasures: selling, widening, using, and how treasures grow.</summary>
[ForScripts]
public sealed partial class BagModel : RemoteModel
{
    const int Maps = 38;

    /// <summary>From here on the player sees how far it is.</summary>
    const int longBatch = 20;

    /// <summary>The tab that the bag opens on: 0 consumables, anything else treasures.</summary>
    public static int DefaultOpen;

    /// <summary>With 1 the next list of consumables begins with a treasure map. For scripts.</summary>
    public static int SortType;

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    /// <summary>Of each stack how many are being used. An impatient player asks for the last one twice.</summary>
    readonly Dictionary<int, long> mInUse = [];

    public BagModel() : base(3, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(5, OnSold, isOwn: IsOwnBag);
        Answer<ASObject>(8, OnBagGrown, isOwn: IsOwnBag);
        Answer<ASObject>(13, OnUsed, refused: Settle, isOwn: IsUse);
        Answer<ASObject>(15, reply => NotifyAnObserver(BagEventType.STRENGTHEN_SUCCEED, Merge(reply)));
        Answer<ASObject>(16, reply => NotifyAnObserver(BagEventType.REFINE_SUCCEED, Merge(reply)), ActionResult.Type.LABEL);
        Answer<GetItemTreasureListValue>(54, OnUpgraded);
        Answer<ASObject>(1, OnMap, ActionResult.Type.LABEL, of: Maps);
    }

    /// <param name="majorType">The kind of things.</param>
    /// <param name="istr">For each stack its number and count, "101:3|205:1|".</param>
    public void DoSellItem(int majorType, string istr) => Send(5, new ASObject { ["bid"] = majorType, ["istr"] = istr });

    public void DoExpandBag(int majorType) => Send(8, new ASObject { ["bid"] = majorType });

    /// <summary>Uses so many of a stack; inkey is the choice from a gift.</summary>
    public void DoUseDirect(int tid, long num, int inkey)
    {
        var asked = mInUse.GetValueOrDefault(tid);
        if (asked > 0 && !(mGlobalModel.GetDirectByTID(tid)?.num >= asked + num))
            return;
        mInUse[tid] = asked + num;
        Send(13, new ASObject { ["etid"] = tid, ["num"] = num, ["inkey"] = inkey });
        if (num > longBatch)
            WaitAlert.Show((int)num);
    }

    /// <param name="istr">Numbers of the treasures that it is fed, with "," between them.</param>
    public void DoStrengthen(int tid, string istr) => Send(15, new ASObject { ["etid"] = tid, ["istr"] = istr });

    public void DoRefine(int tid) => Send(16, new ASObject { ["etid"] = tid });

    public void DoStartTreasureUpgrade(int etid, int etid1) => Send(54, new ASObject { ["etid"] = etid, ["etid1"] = etid1 });

    /// <param name="itemID">Of the map's table row.</param>
    public void DoUseTreasureMap(int itemID) => Send(1, new ASObject { ["item_id"] = itemID }, Maps);
}
