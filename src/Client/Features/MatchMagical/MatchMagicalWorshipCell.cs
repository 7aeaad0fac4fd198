/*
 * Shows one way to bow with its icon, gain and price, and passes a tap with its record to
 * eventHandler, which MatchMagicalWorshipPopup sets.
 */
namespace Sixfold;

/// <summary>One way to bow: what it brings and costs.</summary>
[OnTemplate("MatchMagical/MatchMagicalWorshipPopup", "Worship/Option")]
public sealed class MatchMagicalWorshipCell : Cell<MatchMagicalWchamp>
{
    [Child("Icon")] Sprite mIcon;
    [Child("Gain")] Label mGain;
    [Child("Price")] PriceTag mPrice;

    protected override void Show(MatchMagicalWchamp option)
    {
        // Any ctype other than Gold gets the silver picture.
        mIcon.Picture = option.ctype == MajorType.Gold ? "GoldWorship" : "SliverWorship";
        mGain.Text = $"获得耐力：{option.gcum}";
        mPrice.Show(ResourceValue.Of(option.ctype, option.cnum));
    }

    public void OnWorship() => eventHandler?.Invoke("worship", Record);
}
