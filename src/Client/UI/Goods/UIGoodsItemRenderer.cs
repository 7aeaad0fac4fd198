/*
 * Draws one thing from `Data` and passes clicks to `eventHandler`. `OnStart` first remembers the
 * icon's size and makes the crystal slots, on which later drawing relies. `CommitData` then clears
 * the extras of the last thing and takes one of two ways: a `StoneValue` goes to `DrawStone`, all
 * else through `GoodsLook.Of` to `Draw`. Derived cells change only the frames, through
 * `EmptyBorder`, `TakeBorderAtlas` and `BorderOf`.
 */
namespace Sixfold;

/// <summary>
/// The cell that shows any single thing a player can own, win or pay. It tells a click to its host,
/// who mostly answers with <see cref="ShowItem"/>.
/// </summary>
[ForScripts]
public partial class UIGoodsItemRenderer : UIItemRenderer
{
    public const string ITEM_CLICK = "clickGoodsItem";

    const int nameLength = 5;
    const int countWidth = 82;
    const int slotCount = 4;
    /// <summary>
    /// The template's stars are found by name, from Sprite1 to Sprite6.
    /// </summary>
    const int starCount = 6;

    [Child("Color")] Sprite mFrameColor;
    [Child("Border")] Sprite mFrameBorder;
    [Child("Icon")] Sprite mIcon;
    [Child("Number")] Label mNumber;
    [Child("Name")] Label mName;
    [Child("Flag", Optional = true)] Sprite? mFlag;
    [Child("God", Optional = true)] Sprite? mGod;
    [Child("ForgeFlag", Optional = true)] Sprite? mForgeQuality;
    [Child("StoneGrid", Optional = true)] Grid? mStoneGrid;
    [Child("Quality", Optional = true)] Grid? mStars;

    /// <summary>
    /// Stays empty where the template has no stone grid, so the loops over it do nothing there.
    /// </summary>
    UITreasureStoneSmallRenderer[] mStones = [];
    /// <summary>
    /// The icon's size in the template, needed to undo `UseNaturalSize` when the cell goes on to
    /// show another thing.
    /// </summary>
    Vector2 mIconSize;
    bool mShowAllName;

    public Label GoodName
    {
        get => mName;
        set => mName = value;
    }

    /// <summary>Hosts that count in their own way hide the number.</summary>
    [NotForScripts]
    public bool HasNumber
    {
        set => mNumber.Object.Active = value;
    }

    /// <summary>Long names stay whole.</summary>
    public bool ShowAllName
    {
        get => mShowAllName;
        set => mShowAllName = value;
    }

    /// <summary>What a cell without data looks like.</summary>
    protected virtual string EmptyBorder => "Ring_1";

    protected override void OnStart()
    {
        mIconSize = mIcon.Size;
        MakeSlots();
        base.OnStart();
    }

    /// <summary>
    /// Without a handler the cell does not answer clicks.
    /// </summary>
    protected override bool AnswersClicks => eventHandler is not null;

    protected override void OnClick() => OnClickItem();

    public void OnClickItem() => eventHandler?.Invoke(ITEM_CLICK, Data);

    protected override void CommitData()
    {
        if (Data is null)
        {
            mFrameBorder.Picture = EmptyBorder;
            mFrameColor.Picture = "frame_color_1";
            mIcon.Picture = "";
            mName.Text = "";
            return;
        }

        // Must come before drawing, which only switches on the extras that the new thing has;
        // those of the previous one would otherwise stay.
        HideExtras();
        TakeBorderAtlas();
        if (Data is StoneValue stone)
            DrawStone(stone);
        else if (GoodsLook.Of(Data) is { } look)
            Draw(look);
        mNumber.Width = countWidth;
        // Comes after both ways of drawing, since each writes the whole name. Five characters stay
        // as they are, six become the first five and two dots.
        if (!mShowAllName && mName.Text.Length > nameLength)
            mName.Text = mName.Text[..nameLength] + "..";
    }

    protected virtual void TakeBorderAtlas() => mFrameBorder.Atlas = AssetManager.Instace.LoadCommonAtlas("Controls");

    /// <summary>The frame of heroes and crystals differs from that of other things.</summary>
    protected virtual string BorderOf(object thing, int quality) => thing switch
    {
        HeroValue => $"hero_frame_{quality}",
        TreasureStoneValue => $"item_frame_{quality - 1}",
        _ => $"item_frame_{quality}",
    };

    void Draw(GoodsLook look)
    {
        look.Paint(mFrameColor, mFrameBorder, mIcon, mName);
        // Replaces the border that `Paint` has just set, because heroes and crystals need another
        // one and derived cells have their own.
        mFrameBorder.Picture = BorderOf(Data!, look.Quality);
        if (look.IsNatural)
            mIcon.UseNaturalSize();
        else
            mIcon.Size = mIconSize;
        ShowCount(look.Count, look.CountedFrom);
        Mark(mFlag, look.Mark);
        // Below 1 the empty name hides the mark, 1 shows "sheng", and 2 or more shows "god".
        Mark(mGod, look.God switch { < 1 => "", 1 => "sheng", _ => "god" });
        if (Data is EquipValue { evolve_lv: > 0 } equip)
            Mark(mForgeQuality, $"forge_quality_{equip.evolve_lv}");
        if (Data is TreasureValue { evolve_lv: > 0 } sublimated)
            Mark(mForgeQuality, $"forge_quality_{sublimated.evolve_lv}");
        if (Data is TreasureValue treasure)
            ShowSlots(treasure.listStone);
    }

    /// <summary>The stored stone knows its level and number better than a record that only names it.</summary>
    void DrawStone(StoneValue stone)
    {
        mIcon.Size = mIconSize;
        // A stone without a valid id or row is drawn as an empty place, with the marks hidden and
        // number and name cleared.
        if (stone.item_id <= 0 || XmlModel.Get<XmlFushi>(stone.item_id) is not { } row)
        {
            mIcon.Picture = "";
            mFrameColor.Picture = "frame_color_7";
            mFrameBorder.Picture = "item_frame_1";
            mNumber.Text = "";
            mName.Text = "";
            Mark(mFlag, "");
            Mark(mGod, "");
            return;
        }

        // Looks the player's stone up by `etid` and falls back on the given record when there is
        // none.
        var shown = ModelManager.GetModel<GlobalModel>().GetStoneByTID(stone.etid) ?? stone;
        var isHigh = shown.level >= 100;
        var quality = isHigh ? 6 : row.quality;
        // With suit 23, minor_type 2 and quality 3 this is fushi_2_14: 23 / 10 is 2 in whole
        // numbers, and 2 + 18 - 6 is 14. From level 100 on the row's quality no longer counts, and
        // the same stone gets 2 + 30, so fushi_2_32.
        var picture = $"fushi_{row.suit / 10}_{row.minor_type + (isHigh ? 30 : row.quality * 6 - 6)}";
        new GoodsLook(AssetManager.Instace.LoadCommonAtlas("StoneIcon"), picture, quality, row.name).Paint(mFrameColor, mFrameBorder, mIcon, mName);
        // `Paint` has coloured the name by the raised quality; this puts back the row's own, so a
        // high stone has the frame of 6 but keeps its name's colour.
        mName.WriteName(row.name, row.quality);
        ShowCount(shown.num, 2);
        Mark(mFlag, "");
        Mark(mGod, "");
        ShowStars(row.star);
    }

    void ShowCount(long count, int countedFrom) => mNumber.Text = count >= countedFrom ? StringHelper.Short(count) : "";

    /// <summary>
    /// An empty picture name hides the mark. Templates without that sprite pass null, and nothing
    /// happens.
    /// </summary>
    static void Mark(Sprite? mark, string picture)
    {
        mark?.Picture = picture;
        mark?.Object.Active = picture.Length > 0;
    }

    void HideExtras()
    {
        foreach (var slot in mStones)
            slot.Object.Active = false;
        mForgeQuality?.Object.Active = false;
        mStars?.Object.Active = false;
    }

    /// <summary>
    /// Runs once from `OnStart`. The slots begin hidden, and `ShowSlots` turns on as many as there
    /// are crystals.
    /// </summary>
    void MakeSlots()
    {
        if (mStoneGrid is null || AssetManager.Instace.LoadAtControls("TreasureStoneSmallRenderer") is not { } template)
            return;
        for (var i = 0; i < slotCount; i++)
            template.Make(mStoneGrid.Object);
        mStoneGrid.Place();
        mStones = [.. mStoneGrid.Object.GetBelow<UITreasureStoneSmallRenderer>()];
        foreach (var slot in mStones)
            slot.Object.Active = false;
    }

    /// <summary>
    /// Ends with the shorter of the two lists, so crystals beyond the fourth are not shown. Slots
    /// left over were already hidden by `HideExtras`.
    /// </summary>
    void ShowSlots(List<TreasureStoneValue> stones)
    {
        for (var i = 0; i < mStones.Length && i < stones.Count; i++)
        {
            mStones[i].Data = stones[i];
            mStones[i].Object.Active = true;
        }
    }

    /// <summary>
    /// A count of 4 shows Sprite1 to Sprite4 and hides the other two.
    /// </summary>
    void ShowStars(int count)
    {
        if (mStars is null)
            return;
        mStars.Object.Active = true;
        for (var i = 1; i <= starCount; i++)
            mStars.Object.Find($"Sprite{i}")?.Active = i <= count;
        mStars.Place();
    }
}
