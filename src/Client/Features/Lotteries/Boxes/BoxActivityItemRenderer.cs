/*
 * Shows one kind of box with the owned boxes and keys, the wait for a free one and the price of
 * opening one now. The counts and the discount must be in the value already, as the canvas sets
 * them before. When the countdown ends, the cell marks the box as free and draws itself again.
 */
namespace Sixfold;

/// <summary>A box to touch, with what the player has of it and its keys.</summary>
[ForScripts]
[OnTemplate("BoxActivity/BoxActivityItemRenderer")]
public sealed class BoxActivityItemRenderer : Cell<BoxActivityItemValue>
{
    public const string ITEM_CLICK = "clickBoxActivityItem";

    [Child("Item")] Sprite mItem;
    [Child("Item/Bg/Box")] Sprite mBox;
    [Child("Item/Bg/Box/Label")] Label mLblBox;
    [Child("Item/Bg/Key")] Sprite mKey;
    [Child("Item/Bg/Key/Label")] Label mLblKey;
    [Child("Item/Bg/LabelTime")] Countdown mLblTime;
    [Child("Item/have")] PriceTag mHave;
    [Child("Item/Red")] SceneObject mRed;

    protected override void Show(BoxActivityItemValue kind)
    {
        mItem.Picture = mBox.Picture = XmlModel.Get<XmlItemDirect>(kind.Box)?.head_icon ?? "";
        mKey.Picture = XmlModel.Get<XmlItemDirect>(kind.Key)?.head_icon ?? "";
        (mLblBox.Text, mLblKey.Text) = (Count(kind.boxnum), Count(kind.keynum));
        mLblTime.Begin(kind.ctime, "[42ff00]{hours}后免费", () =>
        {
            kind.ctime = 0;
            CommitData();
        });
        // Comes after Begin so that its text stays: 0 is free now, below 0 no free one is left.
        if (kind.ctime <= 0)
            mLblTime.Stop(kind.ctime == 0 ? "[42ff00]此次免费" : "[42ff00]免费次数用完");
        // Covers only what is missing: with a box but no key, it is the key's price.
        var price = kind.ctime == 0 ? 0 : kind.Price(1);
        mHave.Object.Active = kind.ctid != BoxActivityItemValue.Copper;
        mHave.Show(ResourceValue.Gold(price));
        // Lit for a free opening, or for a better box that costs nothing more to open.
        mRed.Active = kind.ctime == 0 || (mHave.Object.Active && price == 0);
    }

    protected override void OnClick() => eventHandler?.Invoke(ITEM_CLICK, Record);

    /// <summary>
    /// None left is shown in red.
    /// </summary>
    static string Count(long owned) => (owned == 0 ? CostText.Red : "") + StringHelper.Short(owned);
}
