using System.Globalization;

namespace Sixfold;

/// <summary>Leads to a page of trees; the one of the page that is shown can't be pressed.</summary>
[ForScripts]
[OnTemplate("Copper/CopperBtnPageItemRenderer")]
public sealed class CopperBtnPageItemRenderer : Cell<ASObject>
{
    public const string ITEM_CLICK = "ClickCopperPageItem";

    [Child("Page")] Button mItem;

    /// <param name="page">From 1.</param>
    /// <param name="current">The one that is shown.</param>
    internal static ASObject Entry(int page, int region, int current) => new() { ["page"] = page, ["region"] = region, ["is_on"] = current };

    protected override void Show(ASObject entry)
    {
        mItem.Text = entry.Int("page").ToString(CultureInfo.InvariantCulture);
        mItem.Usable = entry.Int("is_on") != entry.Int("page");
    }

    public void OnPage() => eventHandler?.Invoke(ITEM_CLICK, Record);
}
