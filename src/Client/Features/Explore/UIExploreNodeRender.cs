/*
 * Draws a travel card from the server's card and its XmlSearching row: name, quality, gift, and
 * either the reward mark or the rest time. A tap sends the card to the handler as CLICK_NODE.
 */
namespace Sixfold;

/// <summary>A travel card: where it leads, what is found there, and how long the team rests afterwards.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreNodeRender")]
public sealed class UIExploreNodeRender : Cell<ExploreSearchingVO>
{
    static readonly string[] qualities = ["", "绿", "蓝", "紫"];

    [Child("Label")] Label mLabel;
    [Child("Goods")] FramedIcon goods;
    [Child("Gift")] Label mGift;
    [Child("Quality")] Label mQuality;
    [Child("IsGetReward")] SceneObject mIsGetReward;
    [Child("TimeCD")] Label mTimeCD;

    protected override void OnClick() => eventHandler?.Invoke(ExploreEventType.CLICK_NODE, Record);

    protected override void Show(ExploreSearchingVO card)
    {
        if (XmlModel.Get<XmlSearching>(card.id) is not { } row)
            return;
        mLabel.WriteName(row.name, row.quality + 1);
        // Quality 1 gives 绿 and colour 2; quality 4 lies past the end of the array, so
        // ElementAtOrDefault gives null and the word becomes 橙.
        mQuality.WriteName($"({qualities.ElementAtOrDefault(row.quality) ?? "橙"})", row.quality + 1);
        if (GoodsLook.Of(card.gift.ToValueByBID()) is { } look)
        {
            goods.Show(look.Icon, look.Quality, look.Atlas);
            mGift.Text = $"{look.Name} x{card.gift.num}";
        }

        // A cang of 0 shows the reward mark and 1 the rest time; another value shows neither.
        mIsGetReward.Active = card.cang == 0;
        mTimeCD.Object.Active = card.cang == 1;
        mTimeCD.Text = $"预计冷却时间：{TimeHelper.GetString(row.cd_time)}";
    }
}
