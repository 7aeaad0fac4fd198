/*
 * Ticks the things of a caller's list by quality and hands that same list back. Show sets the
 * title and the handler before Data, because setting Data invalidates the popup. CommitData then
 * remembers the ticks, clears those of equipment and makes one button per quality. OnALL and
 * OnStar write straight to the things, so the caller's list changes while the popup is open. OnYes
 * closes and calls the handler; OnClose puts the remembered ticks back and calls nobody.
 */
namespace Sixfold;

/// <summary>Ticks everything of a quality in somebody's list, for selling or feeding. It asks for nothing itself.</summary>
[ForScripts]
[OnTemplate("Equip/StarToSellWin")]
public sealed class StarToSellWin : SinglePopup<StarToSellWin>
{
    const int plainQualities = 3;

    [Child("Title/Label")] Label mTitle;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    readonly ListCollection mList = new();
    ListCollection mData = new();

    /// <summary>What was ticked when it opened. The cross brings that back.</summary>
    HashSet<object> mBefore = [];
    string? mTitleStr;
    bool allSelect;

    public object? Data
    {
        set
        {
            // Anything that is not a ListCollection, null included, becomes an empty list, so the
            // loops over mData need no check.
            mData = value as ListCollection ?? new();
            InvalidNow();
        }
    }

    public string? Title
    {
        set => mTitleStr = value;
    }

    public EventHandler? YesHandler { private get; set; }

    /// <param name="value">The list whose things are ticked, and handed back.</param>
    /// <param name="title">None keeps the one that is there.</param>
    public static void Show(object? value, string? title, SceneObject? parent, EventHandler? yesHandler)
    {
        if (OpenOne() is not { } popup)
            return;
        if (title is not null)
            popup.Title = title;
        popup.YesHandler = yesHandler;
        popup.Data = value;
    }

    protected override void OnStart()
    {
        mListContent.eventHandler = OnStar;
        base.OnStart();
    }

    protected override void CommitData()
    {
        // Must come before the loop, which unticks equipment: afterwards those ticks could no
        // longer be remembered. Heroes and orbs are not unticked there.
        mBefore = [.. mData.OfType<object>().Where(IsTicked)];
        var qualities = new SortedSet<int>();
        var isEnergy = false;
        foreach (var thing in mData)
        {
            if (thing is EquipItemValue item)
                item.priceValue = false;
            isEnergy |= thing is GenuineValue;
            if (QualityOf(thing) is { } quality)
                qualities.Add(quality);
        }

        // Qualities 1 to 3 get a button even if nothing has them: things of 2 and 5 give 1, 2, 3,
        // 5. The exclusion has to follow, or the union would bring 1 back; with a GenuineValue in
        // the list, 2, 3, 5 remain.
        qualities.UnionWith(Enumerable.Range(1, plainQualities));
        if (isEnergy)
            qualities.ExceptWith([1, 7]);
        mList.Clear();
        foreach (var quality in qualities)
            mList.Add(new StarBtnValue { quality = quality });
        mListContent.DataProvider = mList;
        if (mTitleStr is not null)
            mTitle.Text = mTitleStr;
    }

    public void OnALL()
    {
        allSelect = !allSelect;
        foreach (StarBtnValue button in mList)
            button.select = allSelect;
        mListContent.DataProvider = mList;
        foreach (var thing in mData)
            if (QualityOf(thing) is not null)
                Tick(thing, allSelect);
    }

    public void OnYes()
    {
        // Both are read before Close, so nothing that closing does can change what the handler
        // receives.
        var (handler, list) = (YesHandler, mData);
        Close();
        handler?.Invoke(list);
    }

    public override void OnClose()
    {
        // Tick writes true and false alike, so ticks made here vanish and remembered ones return.
        foreach (var thing in mData)
            Tick(thing, mBefore.Contains(thing));
        Close();
    }

    void OnStar(string type, object? data)
    {
        if (type != EquipEventType.SELECT_STAR || data is not StarBtnValue button)
            return;
        // A null quality equals no button's number, so refined gear and things without a row keep
        // their tick as it is.
        foreach (var thing in mData)
            if (QualityOf(thing) == button.quality)
                Tick(thing, button.select);
    }

    /// <summary>None for refined gear, which is only ticked by hand.</summary>
    static int? QualityOf(object? thing) => thing switch
    {
        CopyEquipValue { refine: > 0 } or CopyEquipValue { refine_exp: > 0 } => null,
        CopyEquipValue piece => XmlModel.Get<XmlItemArm>(piece.item_id)?.quality,
        CopyEquipFragmentValue stack => XmlModel.Get<XmlItemFragment>(stack.item_id)?.quality,
        HeroSaleValue { hero: { } hero } => XmlModel.Get<XmlHero>(hero.hero_id)?.quality,
        GenuineValue orb => XmlModel.Get<XmlZhenqi>(orb.item_id)?.quality,
        _ => null,
    };

    static bool IsTicked(object thing) => thing is EquipItemValue { priceValue: true } or HeroSaleValue { selectFalg: true } or GenuineValue { check: true };

    static void Tick(object? thing, bool isOn)
    {
        switch (thing)
        {
            case EquipItemValue item: item.priceValue = isOn; break;
            case HeroSaleValue hero: hero.selectFalg = isOn; break;
            case GenuineValue orb: orb.check = isOn; break;
        }
    }
}
