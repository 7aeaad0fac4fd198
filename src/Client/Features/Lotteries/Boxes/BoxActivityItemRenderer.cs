namespace Sixfold;

/// <summary>A kind of box with what may be in it, opened once or ten times.</summary>
[ForScripts]
[OnTemplate("BoxActivity/BoxActivityItemRenderer")]
public sealed class BoxActivityItemRenderer : Cell<BoxActivityItemValue>
{
    public const string ONE = "BuyBox";
    public const string TEN = "BuyBoxTen";
    public const string FREE = "UseBox";

    const int ten = 10;

    [Child("Title")] Label mTitle;
    [Child("Owned")] Label mOwned;
    [Child("Time")] Countdown mTime;
    [Child("Item")] Sprite mItem;
    [Child("Rewards")] Grid mRewards;
    [Child("One")] Button mOne;
    [Child("Ten")] Button mTen;
    [Child("OnePrice")] PriceTag mOnePrice;
    [Child("TenPrice")] PriceTag mTenPrice;

    public static int Missing(int item, int count) => (int)Math.Max(0, count - ModelManager.GetModel<GlobalModel>().GetDirectCountByID(item));

    /// <summary>Where it is sold.</summary>
    public static XmlItemShop? ShopRow(int item) => XmlModel.GetAll<XmlItemShop>().FirstOrDefault(row => row.goods_show == $"{ResourceType.DirectBid},{item},1");

    public void OnOne() => eventHandler?.Invoke(Record?.ctime == 0 ? FREE : ONE, Record);

    public void OnTen() => eventHandler?.Invoke(TEN, Record);

    protected override void OnStart()
    {
        this.Hear<LevelReached>(_ => InvalidNow());
        base.OnStart();
    }

    protected override void Show(BoxActivityItemValue kind)
    {
        if (XmlModel.Get<XmlItemDirect>(kind.Box) is not { } box)
            return;
        var player = ModelManager.GetModel<GlobalModel>();
        mTitle.Text = box.name;
        mItem.Picture = box.head_icon;
        mOwned.Text = $"箱子 {player.GetDirectCountByID(kind.Box)}   钥匙 {player.GetDirectCountByID(kind.Key)}";
        RewardCells.Fill(mRewards, RewardCells.ByKind(ResourceValue.ParseAll(box.preview)));
        mTime.Begin(kind.ctime, "{0}后免费", () =>
        {
            kind.ctime = 0;
            CommitData();
        });
        if (kind.ctime <= 0)
            mTime.Stop(kind.ctime == 0 ? "[42ff00]此次免费[-]" : "免费次数用完");
        Offer(mOne, mOnePrice, kind.ctime == 0 ? "免费开" : "开一次", kind, kind.ctime == 0 ? 0 : 1);
        Offer(mTen, mTenPrice, "开十次", kind, ten);
    }

    /// <summary>The shop sells the better ones only from some level on.</summary>
    static void Offer(Button button, PriceTag price, string caption, BoxActivityItemValue kind, int count)
    {
        var level = Math.Max(LevelFor(kind.Box, count), LevelFor(kind.Key, count));
        price.Object.Active = level <= GlobalModel.GetUser().level;
        price.Show(Cost(kind, count));
        if (price.Object.Active)
            button.Offer(caption);
        else
            button.Refuse(ButtonState.OpensAt(level));
    }

    /// <summary>Nobody needs one for what he has.</summary>
    static int LevelFor(int item, int count) => Missing(item, count) > 0 ? ShopRow(item)?.open_lv ?? 0 : 0;

    /// <summary>Who lacks nothing still uses up the keys.</summary>
    static ResourceValue Cost(BoxActivityItemValue kind, int count) =>
        Price(kind, count) is { num: > 0 } price ? price : new ResourceValue { bid = ResourceType.DirectBid, id = kind.Key, num = count };

    /// <summary>Of all boxes and keys that are missing.</summary>
    internal static ResourceValue Price(BoxActivityItemValue kind, int count) => new()
    {
        bid = ResourceType.ResourceBid,
        id = MajorType.Gold,
        num = GoldFor(kind.Box, count, kind.dis) + GoldFor(kind.Key, count, kind.dis),
    };

    /// <summary>In whole ingots. As floats, 0.92 of 100 would be 91.</summary>
    static long GoldFor(int item, int count, float discount) => (long)(Missing(item, count) * (ShopRow(item)?.gold_cost ?? 0) * (decimal)discount);
}
