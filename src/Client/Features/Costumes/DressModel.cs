/*
 * Sends the requests to wear, take off, strengthen and raise costumes, and tells the screens how
 * they went. Costumes in a reply go through Store into GlobalModel first; the worn costume and the
 * sorted wardrobe held here are only caches of what lies there. Clear empties both and the next
 * getter call reads them anew, so a handler has to clear or patch them before it notifies.
 */
namespace Sixfold;

/// <summary>The costume of the player's own hero, and the wardrobe it comes from.</summary>
[ForScripts]
public sealed class DressModel : RemoteModel
{
    /// <summary>With the fields of the request, as the refusal.</summary>
    public const string RAISED = "GetUpItemResult";
    public const string NOT_RAISED = "GetUpItemResultFalse";
    public const string ARRIVED = "DressArrived";

    const int collections = 36;

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    EquipDressValue? mSetupDress;
    ListCollection? mBackupDresses;

    public DressModel() : base(3)
    {
        Answer<ASObject>(10, reply => OnWorn(reply, DressEventType.SETUP_SUCCEED));
        Answer<ASObject>(11, reply => OnWorn(reply, DressEventType.SETDOWN_SUCCEED));
        Answer<ASObject>(22, OnStrengthened);
        // The reply is not read: OnRaised works from the request, and observers get that same
        // request whether it was granted or refused.
        Answer<ASObject>(12, (_, request) => OnRaised(request), refused: request => NotifyAnObserver(NOT_RAISED, request), of: collections);
    }

    public void DoSetup(int etid) => Send(10, new ASObject { ["etid"] = etid });

    public void DoSetdown(int etid) => Send(11, new ASObject { ["etid"] = etid });

    public void DoStrengthen(int etid) => Send(22, new ASObject { ["etid"] = etid });

    /// <param name="args">The costume's template as "itemid".</param>
    public void DoGetUpItemRequest(ASObject args) => Send(12, args, collections);

    public EquipDressValue? GetSetupDress() => mSetupDress ??= mGlobalModel.GetSetupDress();

    public ListCollection GetBackupDresses() =>
        mBackupDresses ??= new ListCollection(mGlobalModel.GetBackupDresses().Order(EquipDressValueComparer.Instance).ToArray());

    public void Clear() => (mSetupDress, mBackupDresses) = (null, null);

    [Hears]
    static void OnDress(Change<EquipDressValue> change)
    {
        if (change.IsNew)
            ModelManager.GetModel<DressModel>().ShowAnew();
    }

    /// <summary>After a lost answer, others may be worn or stronger.</summary>
    [Hears]
    static void OnListed(Listed listed)
    {
        var model = ModelManager.GetModel<DressModel>();
        if (listed.List == model.mGlobalModel.EquipDresses)
            model.ShowAnew();
    }

    /// <summary>The wardrobe may be open.</summary>
    void ShowAnew()
    {
        Clear();
        NotifyAnObserver(ARRIVED);
    }

    void OnWorn(ASObject reply, string happened)
    {
        var dresses = Store(reply);
        AudioManager.GetInstance().PlaySound("equip");
        // Has to come before the notification, or an observer that asks at once gets the costume
        // worn before.
        Clear();
        NotifyAnObserver(happened, dresses);
    }

    void OnStrengthened(ASObject reply)
    {
        // Takes the last costume of the reply as GlobalModel now holds it. With an empty list this
        // is null, and observers still hear of the success, but without a costume.
        var stored = Store(reply) is [.., var last] ? mGlobalModel.GetEquipDressByTID(last.etid) : null;
        // Patches the one entry and keeps the list; a wardrobe that was not asked for yet needs
        // nothing, as it is built from GlobalModel later.
        if (stored is not null)
            mBackupDresses?.UpdateItem(stored);
        NotifyAnObserver(DressEventType.STRENGTHEN_SUCCEED, stored);
    }

    List<EquipDressValue> Store(ASObject reply)
    {
        var dresses = ObjectHelper.Get<List<EquipDressValue>>(reply["dressList"]) ?? [];
        foreach (var dress in dresses)
            mGlobalModel.UpdateEquipDress(dress);
        return dresses;
    }

    void OnRaised(ASObject request)
    {
        // The new level is counted here, not taken from the server, so a request must come here
        // once only.
        mGlobalModel.DressEntry(request.Int("itemid")).level++;
        HeroHelper.InvalidateLineupHeroAttrbuteCache();
        NotifyAnObserver(RAISED, request);
    }
}
