/*
 * Draws one collection entry as lit or dim, depending on whether its level is above zero, and
 * offers what can be done with it. The button sends CLICK_HERO or BUFF_UP to eventHandler, while
 * the picture opens the popup for the kind of thing. The only popup answer that goes on to
 * eventHandler is the search for where the thing drops.
 */
namespace Sixfold;

/// <summary>An entry of a collection: dim until it is entered. Its picture tells about the thing, its button enters it or raises it.</summary>
[ForScripts]
[OnTemplate("HeroBuff/HeroBuffItemRenderer")]
public sealed class HeroBuffItemRenderer : Cell<CollectionEntry>
{
    public const string CLICK_HERO = "click_hero";
    public const string BUFF_UP = "buff_up";

    static readonly Colour grey = new(0x9a, 0x96, 0x8e);

    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Black")] SceneObject mBlack;
    [Child("Shadow")] SceneObject mShadow;
    [Child("Stars")] HeroStars mStars;
    [Child("LabelName")] Label mName;
    [Child("Buff")] Label mGain;
    [Child("Level")] Label mLevel;
    [Child("Btn")] Button mButton;

    /// <summary>
    /// The level decides at the time of the tap: 0 asks to enter, 1 or more asks to raise.
    /// </summary>
    public void OnClickBtn() => eventHandler?.Invoke(Record is { Level: > 0 } ? BUFF_UP : CLICK_HERO, Record);

    protected override void OnStart()
    {
        mItem.eventHandler = (_, _) => ShowInfo();
        // What it costs may come and go without a change of the entry.
        Object.GetOrAdd<RedDot>().Asks = () => Record is { CanRise: true };
        base.OnStart();
    }

    protected override void Show(CollectionEntry entry)
    {
        mItem.Data = entry.ToValue();
        var isLit = entry.Level > 0;
        mName.WriteName(entry.Name, entry.Quality);
        if (!isLit)
            mName.Tint = grey;
        mGain.Tint = isLit ? QualityName.ColourOf(2) : grey;
        // An entry at level 0 shows the gain of level 1, so that the player sees what entering it
        // would bring.
        mGain.Text = entry.SayGain(Math.Max(1, entry.Level));
        mStars.Object.Active = entry.Kind == ResourceType.HeroBid;
        if (entry.Kind == ResourceType.HeroBid)
            mStars.Show(new HeroValue { hero_id = entry.Id });
        // The level is left out where there is only one to reach: level 3 of 5 shows +3, level 1
        // of 1 shows nothing.
        mLevel.Text = entry is { Level: > 0, Top: > 1 } ? $"+{entry.Level}" : "";
        mBlack.Active = !isLit;
        // The shadow marks what is owned but not yet entered.
        mShadow.Active = !isLit && entry.IsOwned;
        RedDot.Show(Object, entry.CanRise);
        ShowButton(entry);
    }

    void ShowButton(CollectionEntry entry)
    {
        // With a top of 5, level 0 offers entering if the thing is owned, level 3 offers raising
        // and level 5 is refused as full. With a top of 1, level 1 is refused as already active.
        if (entry.Level == 0 && entry.IsOwned)
            mButton.Offer("激活");
        else if (entry.Level == 0)
            mButton.Refuse("未拥有");
        else if (entry.Level < entry.Top)
            mButton.Offer("升级");
        else
            mButton.Refuse(entry.Top > 1 ? "已满级" : "已激活");
    }

    void ShowInfo()
    {
        // The search button is added only if the table has a drop row for this id.
        var buttons = XmlModel.Get<XmlDropSearch>(Record?.Id ?? 0) is null ? "Back" : "Back|" + PopupBtnType.DropSearch;
        switch (Record)
        {
            // The kinds with their own popup come first, because the last case takes every other
            // record. A null record matches none and opens nothing.
            case { Kind: ResourceType.HeroBid, Id: var id }:
                HeroPopup.Show(new HeroValue { hero_id = id, hero_level = 1, hero_name = "" }, buttons, OnPopup, HeroPopup.Type.Owner, null, null);
                break;
            case { Kind: ResourceType.EquipBid, Id: var id }:
                EquipPopup.Show(new EquipValue { item_id = id, level = 1, property_add = new AttributeAddValue() }, buttons, OnPopup, EquipPopup.Type.Owner);
                break;
            case { Id: var id }:
                TreasurePopup.Show(new TreasureValue { item_id = id }, buttons, OnPopup);
                break;
        }
    }

    void OnPopup(string type, object? thing)
    {
        if (type == PopupBtnType.DropSearch)
            eventHandler?.Invoke(type, Record);
    }
}
