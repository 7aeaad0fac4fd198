namespace Sixfold;

/// <summary>Tells where a thing can be found, and leads there.</summary>
[ForScripts]
[OnTemplate("Chart/DropSearchCanvas")]
public sealed class ChartDropSearchController : SinglePopup<ChartDropSearchController>
{
    /// <summary>The merchant deals in heroes from this quality on, but not in the very best.</summary>
    const int noble = 4;

    /// <summary>By kind and <see cref="XmlHero.drop_des"/> or <see cref="XmlItemArm.drop_des"/>: what is said, and the modules where all of these are.</summary>
    static readonly Dictionary<(int Kind, int Place), (string Text, string[] Ways)> sources = new()
    {
        [(ResourceType.HeroBid, 1)] = ("可在商城中招募获得，也可找名将讨教，带回碎片。", ["Shop", "HeroChallance"]),
        [(ResourceType.HeroBid, 3)] = ("可在精彩活动中获得，详情请留意活动公告。也可找名将讨教，带回碎片。", ["MoreActivity", "HeroChallance"]),
        [(ResourceType.EquipBid, 1)] = ("碎片散落在征战的关卡里。", ["Dungeon"]),
        [(ResourceType.EquipBid, 4)] = ("可在{0}级开放的锻造功能中锻造获得。", ["Equip"]),
        [(ResourceType.EquipBid, 5)] = ("碎片散落在后面的精英关卡里。", ["Dungeon"]),
        [(ResourceType.EquipBid, 6)] = ("征战关卡中常能捡到。", ["Dungeon"]),
        [(ResourceType.TreasureBid, 0)] = ("挂机和宝物副本会带回宝物，差几片的，可以去夺宝。", ["SnatchTreasure", "Dungeon"]),
    };

    [Child("Name")] Label mName;
    [Child("LabelDesc")] Label mLblDesc;
    [Child("Form")] SceneObject mForm;
    [Child("Grid")] Grid mWays;

    TypeEventHandler? mHandler;
    int mId;

    /// <param name="id">Of a hero, a piece of equipment or a treasure.</param>
    /// <param name="handler">Hears "OnBackDropSearch" when the player comes back, and "OnCloseDropSearch" when he goes there.</param>
    public static void Show(int id, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mId, popup.mHandler) = (id, handler);
        popup.InvalidNow();
    }

    public void OnBack() => Leave("OnBackDropSearch");

    /// <summary>Each way is named after its module.</summary>
    public void OnWay(SceneObject way)
    {
        if (way.Name == ModuleName.HeroChallance)
            ModelManager.GetModel<HeroChallanceModel>().SoughtHero = mId;
        if (ModuleGate.Open(way.Name))
            Leave("OnCloseDropSearch");
    }

    protected override void CommitData()
    {
        var row = XmlModel.Get<XmlDropSearch>(mId);
        var (text, ways) = sources.GetValueOrDefault((row?.major_type ?? 0, PlaceOf(row)), ("谁也没说过它在哪里。", []));
        var also = row is null ? null : OtherWayTo(row);
        mName.Text = row?.name ?? "";
        mLblDesc.Text = text.Replace("{0}", $"{ModuleGate.LevelOf(ModuleName.ForgeEquip)}");
        foreach (var way in mWays.Object.Children)
            way.Active = ways.Contains(way.Name) || way.Name == also;
        mForm.Active = mWays.Object.Children.Any(static way => way.Active);
        mWays.Place();
    }

    /// <summary>What only some of a kind are sold by.</summary>
    static string? OtherWayTo(XmlDropSearch row)
    {
        var hero = row.major_type == ResourceType.HeroBid ? XmlModel.Get<XmlHero>(row.id) : null;
        var piece = hero?.piece_id ?? XmlModel.GetAll<XmlItemFragment>().Find(fragment => fragment.compose == row.id)?.id;
        return XmlModel.GetAll<XmlHellExchange>().Exists(goods => ResourceValue.ParseAll(goods.exchage_things).Exists(thing => thing.id == piece)) ? "HellBattle"
            : hero is { quality: >= noble, drop_des: 1 } ? "SecretStore" : null;
    }

    static int PlaceOf(XmlDropSearch? row) => row?.major_type switch
    {
        ResourceType.HeroBid => XmlModel.Get<XmlHero>(row.id)?.drop_des ?? 0,
        ResourceType.EquipBid => XmlModel.Get<XmlItemArm>(row.id)?.drop_des ?? 0,
        _ => 0,
    };

    void Leave(string how)
    {
        var handler = mHandler;
        Close();
        handler?.Invoke(how, null);
    }
}
