/*
 * Runs the row of buttons that narrow a list of stones, each with its own popup of entries. The
 * choices live in StoneModel, and a value of 0 means that a menu does not narrow anything. Choose
 * writes a new value there, renews the caption and calls Changed. As other lists write to the same
 * model, OnShown compares its values with those last written here and calls Changed if any
 * differs.
 */
namespace Sixfold;

/// <summary>The menus that narrow a list of stones. All lists share what was chosen, and so do the captions.</summary>
public sealed class StoneFilters : Component
{
    sealed record Filter(string Caption, string Popup, Func<StoneModel, int> Get, Action<StoneModel, int> Set, Func<int, string> Say);

    /// <summary>
    /// The place of the socket menu in filters and among the buttons.
    /// </summary>
    const int sockets = 2;

    /// <summary>
    /// The order has to match the buttons, because one index serves the filters, the buttons, the
    /// popups and mWritten. Open and Choose also rely on the suit being first.
    /// </summary>
    static readonly Filter[] filters =
    [
        new("套装", "StoneSuitPopup", static model => model.SelectSuit, static (model, value) => model.SelectSuit = value, static suit => XmlModel.Get<XmlFushiSet>(suit)?.name ?? ""),
        new("品质", "StoneQualityPopup", static model => model.SelectQuality, static (model, value) => model.SelectQuality = value, static quality => StoneText.Numeral(quality) + "品"),
        new("孔位", "StoneTypePopup", static model => model.SelectType, static (model, value) => model.SelectType = value, static socket => $"{"天地玄黄宇宙"[(socket - 1) % StoneRules.Sockets]}孔"),
        new("等级", "StoneLevelPopup", static model => model.SelectLevel, static (model, value) => model.SelectLevel = value, static level => $"{level}级"),
        new("星级", "StoneStarPopup", static model => model.SelectStar, static (model, value) => model.SelectStar = value, static star => StoneText.Numeral(star) + "星"),
    ];

    [Children] Button[] mButtons = [];
    [Child] Grid mGrid;

    readonly UIStoneFilterPopup?[] mPopups = new UIStoneFilterPopup?[filters.Length];
    /// <summary>
    /// The value each caption was last written with, by which OnShown notices a change made
    /// elsewhere.
    /// </summary>
    readonly int[] mWritten = new int[filters.Length];
    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();

    /// <summary>Told after another choice.</summary>
    public Action? Changed { private get; set; }

    /// <summary>Lists for one socket have no menu for them.</summary>
    public bool HasSockets
    {
        set
        {
            mButtons[sockets].Object.Active = value;
            // Places the buttons anew after one has gone or come back.
            mGrid.Place();
        }
    }

    protected override void OnStart()
    {
        for (var i = 0; i < mButtons.Length; i++)
        {
            // A copy for each pass, as the handlers would otherwise all see the last value of i.
            var index = i;
            mButtons[i].Clicked.Add(() => Open(index));
        }
    }

    /// <summary>Another list may have changed them since.</summary>
    protected override void OnShown()
    {
        var isOther = false;
        for (var i = 0; i < mButtons.Length; i++)
        {
            // Compared before Write, which stores the present value in mWritten and would hide the
            // difference.
            isOther |= mWritten[i] != filters[i].Get(mModel);
            Write(i);
        }

        // Told once after all captions are written, however many of them differ.
        if (isOther)
            Changed?.Invoke();
    }

    void Write(int index)
    {
        var filter = filters[index];
        var value = filter.Get(mModel);
        mWritten[index] = value;
        mButtons[index].Text = (value == 0 ? filter.Caption : filter.Say(value)) + "▼";
    }

    void Open(int index)
    {
        // Beside the grid, which would make room for it between the buttons.
        mPopups[index] ??= UIStoneFilterPopup.Make(filters[index].Popup, Object.Parent!, (_, entry) => Choose(index, entry as int? ?? 0));
        var value = filters[index].Get(mModel);
        // Takes back what Choose does to a suit: 31 / 10 gives entry 3, and 0 stays 0. The other
        // menus use the value as it is.
        mPopups[index]?.Open(index == 0 ? value / 10 : value);
    }

    /// <summary>The third suit has the id 31.</summary>
    void Choose(int index, int entry)
    {
        // 0 has to stay 0, or clearing the menu would choose a suit with the id 1.
        filters[index].Set(mModel, index == 0 && entry > 0 ? entry * 10 + 1 : entry);
        Write(index);
        Changed?.Invoke();
    }
}
