/*
 * Draws a row of the shop in one of two ways: ShowGoods for what is sold in numbers, from the
 * shop's table alone, and ShowStone for a single stone, from the server's stone and its XmlFushi
 * row. Label and frame are common to both. A press on the button sends the row to the handler as
 * CLICK_EXCHANGE.
 */
namespace Sixfold;

/// <summary>A row of the shop: stones of a quality, or a single one.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreShopRender")]
public sealed class UIExploreShopRender : Cell<ExploreShopValue>
{
    [Child("Price")] PriceTag mPrice;
    [Child("Item/Icon")] Sprite mIcon;
    [Child("Item/Color")] Sprite mGround;
    [Child("Item/Border")] Sprite mBorder;
    [Child("Item/Quality")] QualityStars mGrid;
    [Child("Name")] Label mName;
    [Child("Description")] Label mDescription;
    [Child("Attribute/Label1")] Label mAttribute1;
    [Child("Attribute/Label2")] Label mAttribute2;
    [Child("Exchange")] Button mExchange;
    [Child("Label")] Label mLabel;

    protected override void Show(ExploreShopValue goods)
    {
        mLabel.Text = (goods.xml.IsSoldInNumbers ? ColorConfig.BlueString : ColorConfig.PurpleString) + goods.xml.buy_type;
        // A stone's own quality comes before that of the shop's row, which serves when there is no
        // stone or its table row is missing.
        ShowFrame(goods.stone is { } offered && XmlModel.Get<XmlFushi>(offered.item_id) is { } look ? look.quality : goods.xml.quality);
        if (goods.xml.IsSoldInNumbers)
            ShowGoods(goods.xml);
        else if (goods.stone is { } stone && XmlModel.Get<XmlFushi>(stone.item_id) is { } row)
            ShowStone(goods.xml, stone, row);
    }

    public void OnExchange() => eventHandler?.Invoke(ExploreEventType.CLICK_EXCHANGE, Record);

    void ShowGoods(XmlExploreShop goods)
    {
        mIcon.Picture = goods.pic;
        mName.WriteName(goods.name, goods.quality);
        mDescription.Text = goods.dec + (GlobalModel.GetUser().level < goods.open_lv ? $"\n{CostText.Red}{goods.open_lv}级才可以镶嵌" : "");
        // Cells may have shown a stone before, whose attributes would otherwise stay.
        mAttribute1.Text = mAttribute2.Text = "";
        // A paper price above 0 wins; else the price is in gold.
        mPrice.Show(goods.exchange_cost > 0 ? new ResourceValue { bid = ResourceType.DirectBid, id = StoneRules.Paper, num = goods.exchange_cost } : ResourceValue.Gold(goods.exchange_costyb));
        mExchange.Usable = true;
        mExchange.Text = "购买";
        mGrid.Show(goods.quality);
    }

    void ShowStone(XmlExploreShop goods, StoneValue stone, XmlFushi row)
    {
        mIcon.Picture = row.head_icon;
        mName.WriteName(row.name, row.quality);
        mDescription.Text = "";
        var attributes = StoneText.FullAttributesOf(stone);
        // The first two attributes go to the left label and the rest to the second: five are split
        // into two and three.
        mAttribute1.Text = string.Join('\n', attributes.Take(2));
        mAttribute2.Text = string.Join('\n', attributes.Skip(2));
        // A price row starts with the quality, and the length of wash_add picks the column. For
        // quality 4, a length of 2 and the row 4, 100, 150, 200 the price is 150 gold. Where no
        // row or column fits, the tag isn't touched.
        if (TableText.Rows(goods.exchange_costsj).FirstOrDefault(prices => (int)prices[0] == row.quality) is { } prices && stone.wash_add?.Length is { } count && count < prices.Length)
            mPrice.Show(ResourceValue.Gold((int)prices[count]));
        mExchange.Usable = stone.is_can == 1;
        mExchange.Text = stone.is_can == 1 ? "购买" : "售罄";
        mGrid.Show(row.star);
    }

    void ShowFrame(int quality)
    {
        // Both picture names end in the quality: 4 gives frame_color_4 and item_frame_4.
        mGround.Picture = $"frame_color_{quality}";
        mBorder.Picture = $"item_frame_{quality}";
    }
}
