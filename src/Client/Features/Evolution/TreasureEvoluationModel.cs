namespace Sixfold;

/// <summary>Purple treasures become orange ones on a pedestal, by luck; each failure makes the next attempt cheaper and likelier.</summary>
[ForScripts]
public sealed partial class TreasureEvoluationModel : RemoteModel, ITreasureEvoluationModel
{
    /// <summary>What the store takes, and the skill that fills the box.</summary>
    [NotForScripts] public const int PartsItem = 12118;
    [NotForScripts] public const int SkillItem = 12119;

    const int mount = 5;
    const int book = 6;

    public TreasureValue selectedTreasure = new();

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    ListCollection? mStoreItemCollection;
    ListCollection? mMaterialCollection;
    TreasureEvoluationStoreItemValue? mSelectedItem;

    public TreasureEvoluationModel() : base(3)
    {
        Answer<TreasureEvoluationStoreValue>(37, OnStore);
        Answer<ASObject>(38, OnBought);
        Answer<ASObject>(39, OnStoreRefreshed);
        Answer<TreasureEvoluationListValue>(40, OnEvolved, refused: () => NotifyAnObserver(TreasureEvoluationEventType.TREASURE_EVOLUATION_TRUE_FAILED));
        Answer<ASObject>(46, OnPedestal);
        Answer<ASObject>(47, OnBox);
    }

    public TreasureEvoluationStoreValue? StoreValue { get; private set; }

    /// <summary>0 before the server has told it.</summary>
    public int PeiTaiLevel { get; private set; }

    /// <summary>What came of the last attempt.</summary>
    public TreasureEvoluationListValue? EvolutionRewardValue { get; private set; }

    public TreasureValue SelectedTreasure
    {
        get => selectedTreasure;
        set => selectedTreasure = value;
    }

    /// <summary>Purple mounts and books that nothing has been done to.</summary>
    public ListCollection TreasureEvoluationListCollection => new(mGlobalModel.Treasures.Where(IsUntouched).Order(TreasureValueComparer.Instance).ToArray());

    /// <summary>What an evolution can bring.</summary>
    public ListCollection EvoluationTargetListCollection => new(ThingsOf(XmlModel.Get<XmlTreasureEvolved>(1)?.random).OfType<TreasureValue>()
        .Select(static treasure => new TreasureEvoluationSelectItemValue { treasureValue = treasure }).ToArray());

    /// <summary>The offer as a new list; none before the server has told it.</summary>
    public ListCollection? StoreItemCollection
    {
        get
        {
            if (StoreValue is null)
                return null;
            mStoreItemCollection?.Clear();
            return mStoreItemCollection = new ListCollection(StoreValue.shopList);
        }
    }

    public void DoOpenTreasureEvoluation() => Ask(46);

    /// <param name="args">"idstr": the numbers of the treasures, with ":" between them.</param>
    public void DoTreasureEvoluation(ASObject args) => Send(40, args);

    public void DoOpenStore() => Ask(37);

    public void DoBuyStoreItem(int sid, int id) => Send(38, new ASObject { ["sid"] = sid, ["id"] = id });

    public void DoRefreshStore(int from) => Send(39);

    /// <summary>For scripts: a new offer of the merchant behind the passes.</summary>
    public void DoRefreshlStore(int from) => Send(12, new ASObject { ["from"] = from }, of: 33);

    public void DoChangeTechnologyBox() => Send(47, new ASObject { ["id"] = 1, ["num"] = 1 });

    /// <summary>What the player is about to buy.</summary>
    public void UpdateSelected(TreasureEvoluationStoreItemValue value) => mSelectedItem = value;

    public ListCollection EvoluationFailedList(int EvoluationType) => new(ThingsOf(XmlModel.Get<XmlTreasureEvolved>(EvoluationType)?.fail_gain).ToArray());

    /// <summary>The places of a pedestal: its costs, and then those for treasures.</summary>
    public ListCollection EvoluationMaterialList(int level)
    {
        mMaterialCollection?.Clear();
        var row = XmlModel.Get<XmlTreasureBlank>(level);
        var places = ResourceValue.ParseAll(row?.spend).ConvertAll(static cost => new TreasureEvoluationMaterialValue { resourceValue = cost });
        for (var i = 0; i < row?.purple_spend; i++)
            places.Add(new TreasureEvoluationMaterialValue { isTreasure = true });
        for (var i = 0; i < places.Count; i++)
            places[i].pos = i + 1;
        return mMaterialCollection = new ListCollection(places);
    }

    public void UpdateMaterial(int pos, TreasureValue? treasure)
    {
        foreach (var place in mMaterialCollection?.OfType<TreasureEvoluationMaterialValue>().Where(place => place.pos == pos).ToArray() ?? [])
        {
            place.treasure = treasure;
            mMaterialCollection!.UpdateItem(place);
        }
    }

    static bool IsUntouched(TreasureValue treasure) => treasure is { hpos: 0, level: 0, refine: 0 }
        && XmlModel.Get<XmlItemTreasure>(treasure.item_id) is { quality: Quality.Purple, minor_type: mount or book };

    static IEnumerable<object> ThingsOf(string? text) => ResourceValue.ParseAll(text).Select(static thing => thing.ToValueByBID());
}
