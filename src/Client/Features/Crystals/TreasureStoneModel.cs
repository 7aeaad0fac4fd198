namespace Sixfold;

/// <summary>Crystals: setting them into treasures, the wheel, and the store for shards.</summary>
[ForScripts]
public sealed partial class TreasureStoneModel : RemoteModel, ITreasureStoneModel
{
    /// <summary>From here on the player sees how far it is.</summary>
    const int longBatch = 20;

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    readonly BagModel mBagModel = ModelManager.GetModel<BagModel>();

    public TreasureStoneModel() : base(3)
    {
        Answer<ASObject>(42, OnInserted);
        Answer<ASObject>(43, OnWheel);
        Answer<TreasureGambleValue>(44, OnWon, refused: () => IsGambling = false);
        Answer<ASObject>(45, OnExchanged);
        Answer<GemGlabelBatchResultValue>(53, OnBatchWon, refused: () =>
        {
            WaitAlert.Hide();
            IsGambling = false;
        }, isAwaited: false);
    }

    /// <summary>The treasure in whose sockets crystals are set.</summary>
    public TreasureValue? SelectedTreasure { get; set; }

    /// <summary>The screen opens with that treasure.</summary>
    public bool IsSelectedTreasure { get; set; }

    /// <summary>Shards of crystals.</summary>
    public int CuilianZhi { get; set; }

    /// <summary>The wheel turns.</summary>
    public bool IsGambling { get; set; }

    /// <summary>1 lets the screen open with the wheel.</summary>
    public int OpenType { get; set; }

    /// <summary>From the screen the player goes back to the hero on this slot; 0 for the city.</summary>
    public int SelectHeroHPos { get; set; }

    public List<XmlGemExchange> StoreStones => XmlModel.GetAll<XmlGemExchange>();

    /// <summary>Treasures that crystals can be set into.</summary>
    public ListCollection TreasureListCollection => new(mGlobalModel.Treasures
        .Where(static treasure => XmlModel.Get<XmlItemTreasure>(treasure.item_id) is { quality: > 3, minor_type: 5 or 6 })
        .Order(TreasureValueComparer.Instance).ToArray());

    /// <summary>Crystals that the wheel takes.</summary>
    public ListCollection GambleStoneList => new(Loose.Where(static crystal => XmlModel.Get<XmlItemTreasureGem>(crystal.item_id)?.quality <= 5).ToArray());

    IEnumerable<TreasureStoneValue> Loose => mGlobalModel.TreasureStones.Where(static crystal => crystal.position == 0).Order(TreasureStoneValueComparer.Instance);

    /// <summary>All loose crystals, and before them the one that they could replace.</summary>
    /// <param name="id">Its number; 0 for an empty socket.</param>
    public ListCollection TreasureStoneListCollection(int id) =>
        new((mGlobalModel.GetTreasureStoneByTID(id) is { } set ? Loose.Except([set]).Prepend(set) : Loose).ToArray());

    public void UpdateSelectedTreasure(TreasureValue treasure)
    {
        SelectedTreasure = treasure;
        var levels = XmlModel.Get<XmlItemTreasure>(treasure.item_id) is { } row ? TreasureCalculator.SocketLevels(row) : [];
        NotifyAnObserver(TreasureStoneEventType.UPDATE_SELECTED_TREASURE, levels.Select((level, i) => new TreasureStoneInsertValue
        {
            pos = i + 1,
            openLevel = level,
            isLock = treasure.refine < level,
            treasureStone = mGlobalModel.TreasureStones.Find(crystal => crystal.hpos == treasure.etid && crystal.position == i + 1),
        }).ToList());
    }

    /// <param name="args">etid of the treasure, gtid of the crystal, and the socket's pos.</param>
    public void DoTreasureInsert(ASObject args) => Send(42, args);

    public void DoGambleInit() => Ask(43);

    /// <param name="args">etid of the crystal.</param>
    public void DoGambleStone(ASObject args) => Send(44, args);

    /// <param name="args">id of the store's row.</param>
    public void DoStoneExchange(ASObject args) => Send(45, args);

    /// <param name="args">The star that all have, and istr, the numbers of the crystals with "|" between them.</param>
    public void DoGambleGemBatch(ASObject args)
    {
        Send(53, args);
        if (args["istr"]?.ToString()?.Split('|').Length is > longBatch and var count)
            WaitAlert.Show(count);
    }
}
