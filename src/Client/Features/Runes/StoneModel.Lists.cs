namespace Sixfold;

// What players choose from. All lists share their filters, in which 0 lets everything pass.
public sealed partial class StoneModel
{
    ListCollection? mSellStones;

    public int SelectSuit { get; set; }

    public int SelectQuality { get; set; }

    public int SelectType { get; set; }

    public int SelectLevel { get; set; }

    public int SelectStar { get; set; }

    /// <summary>The stone that the page for identifying is to open with.</summary>
    public StoneValue? SelectStone { get; set; }

    /// <summary>Stones have changed since the package was listed.</summary>
    public bool IsInvalid { get; set; } = true;

    public int IdentifyQuality1 { get; set; } = 1;

    public int ForgeQuality { get; set; } = 1;

    public ListCollection GetStoneByFilter(int suit, int quality, int type, int level, int star, bool ignoreSuit) => List((stone, row) =>
        Passes(quality, stone.color) && Passes(type, row.minor_type) && Passes(suit, row.suit) && Passes(level, stone.level) && Passes(star, row.star) && (!ignoreSuit || stone.suit == 0));

    /// <summary>Those without washed lines, from a level on.</summary>
    public ListCollection GetStoneByFilterRange(int suit, int quality, int type, int level, int star, bool ignoreSuit, int ignoreTid) => List((stone, row) =>
        Passes(quality, stone.color) && Passes(type, row.minor_type) && Passes(suit, row.suit) && stone.level >= level && Passes(star, row.star) && (!ignoreSuit || stone.suit == 0)
        && stone.etid != ignoreTid && !CheckHasPropery(stone));

    /// <param name="stars">None for all of them.</param>
    public ListCollection GetStoneByStar(int[]? stars, bool ignoreSuit, bool ignorePropery) => List((stone, row) =>
        (stars is null || stars.Contains(row.star)) && (!ignoreSuit || stone.suit == 0) && (!ignorePropery || !CheckHasPropery(stone)));

    public ListCollection GetStoneByType(int type) => List((_, row) => row.minor_type == type);

    public ListCollection GetStoneByTypeFilter(int suit, int quality, int type, int level, int star, bool ignoreSuit) => List((stone, row) =>
        Passes(quality, row.quality) && row.minor_type == type && Passes(suit, row.suit) && Passes(level, stone.level) && Passes(star, row.star) && (!ignoreSuit || stone.suit == 0));

    public int GetStoneByTypeWithoutOnEquip(int type) => mGlobalModel.Stones.Count(stone => stone.suit == 0 && XmlModel.Get<XmlFushi>(stone.item_id)?.minor_type == type);

    /// <summary>The plainest first. The store is in the opposite order from then on.</summary>
    public ListCollection GetSellStones()
    {
        if (mSellStones is not null)
            return mSellStones;
        var sorted = mGlobalModel.Stones.OrderBy(StoneValueComparer.Rank).ToArray();
        mGlobalModel.Stones.Clear();
        mGlobalModel.Stones.AddRange(sorted);
        return mSellStones = new ListCollection(sorted.Reverse().Where(static stone => stone.suit == 0 && XmlModel.Get<XmlFushi>(stone.item_id)?.sell_able == 1)
            .Select(static stone => new StoneCheckValue { stone = stone }).ToArray());
    }

    public ListCollection GetIdentifyStones(int quality, int excludeTID, int sort = 0) =>
        ListByAttributes((stone, row) => stone.is_can != 0 && row.quality == quality && stone.etid != excludeTID);

    public ListCollection GetSmeltStones(List<int> usedTids, int quality, int sort = 0) =>
        ListByAttributes((stone, row) => stone is { suit: 0, wash_add.Length: > 0 } && row.quality == quality && !usedTids.Contains(stone.etid));

    /// <summary>Whether a line of it was washed.</summary>
    public bool CheckHasPropery(StoneValue stone) => StoneRules.IsWashed(stone);

    /// <summary>Takes the marks of chosen stones away.</summary>
    public void SetStoneNoSelect() => mGlobalModel.Stones.ForEach(static stone => stone.isSelect = false);

    /// <summary>The screen is gone: the next one begins without filters.</summary>
    public void Clear()
    {
        SelectStone = null;
        mSellStones = null;
        SelectSuit = SelectQuality = SelectType = SelectLevel = SelectStar = 0;
        IsInvalid = true;
    }

    /// <summary>Those with more attributes come first.</summary>
    public static int Compare(object? a, object? b) => Attributes(b).CompareTo(Attributes(a));

    static int Attributes(object? stone) => (stone as StoneValue)?.wash_add?.Length ?? 0;

    static bool Passes(int filter, int value) => filter == 0 || filter == value;

    ListCollection List(Func<StoneValue, XmlFushi, bool> fits) => new(Find(fits).OrderBy(StoneValueComparer.Rank).ToArray());

    ListCollection ListByAttributes(Func<StoneValue, XmlFushi, bool> fits) => new(Find(fits).OrderByDescending(Attributes).ToArray());

    IEnumerable<StoneValue> Find(Func<StoneValue, XmlFushi, bool> fits) => mGlobalModel.Stones.Where(stone => XmlModel.Get<XmlFushi>(stone.item_id) is { } row && fits(stone, row));

    /// <summary>Whoever shows a list asks for it anew when an answer has come: there may be hundreds of changes before it.</summary>
    [Hears]
    static void OnStone(Change<StoneValue> change) => ModelManager.GetModel<StoneModel>().ForgetLists();

    /// <summary>After a lost answer, some may be gone.</summary>
    [Hears]
    static void OnListed(Listed listed)
    {
        var model = ModelManager.GetModel<StoneModel>();
        if (listed.List == model.mGlobalModel.Stones)
            model.ForgetLists();
    }

    void ForgetLists() => (IsInvalid, mSellStones) = (true, null);
}
