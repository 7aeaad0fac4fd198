using System.Globalization;

namespace Sixfold;

/// <summary>Lets single heroes grow, go and come, and keeps the sorted lists of the hero screen.</summary>
[ForScripts]
public sealed partial class HeroModel : RemoteModel
{
    const int heroBag = MajorType.Hero;
    const int lordsSlot = 1;
    const int Bags = 3;

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    public HeroModel() : base(2, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(3, OnCombined);
        Answer<ASObject>(9, OnReborn);
        Answer<ASObject>(10, OnGrown, ActionResult.Type.LABEL, refused: request => NotifyAnObserver(HeroEventType.STRHENGTHEN_FAILED, request));
        Answer<ASObject>(5, OnSold, of: Bags, isOwn: IsOwnBag);
        Answer<ASObject>(8, OnBagGrown, of: Bags, isOwn: IsOwnBag);
    }

    /// <summary>Other things are sold with the same requests.</summary>
    static bool IsOwnBag(ASObject request) => request.Int("bid") == heroBag;

    /// <summary>Makes a hero of its fragments.</summary>
    public void DoCombineHero(int tid) => Send(3, new ASObject { ["etid"] = tid });

    public void DoRelive(int tid) => Send(9, new ASObject { ["htid"] = tid, ["keep"] = HeroLocks.Locked });

    /// <summary>The hero learns from others, who leave for it.</summary>
    /// <param name="istr">Their numbers, with commas between them.</param>
    public void DoStrengthen(int tid, string istr) => Send(10, new ASObject { ["htid"] = tid, ["stype"] = 1, ["istr"] = istr });

    /// <summary>Raises the hero by one level, or by up to five.</summary>
    public void DoSoulStrengthen(int tid, int count, int force) => Send(10, new ASObject { ["htid"] = tid, ["num"] = count });

    /// <param name="istr">"number:count|" for each hero.</param>
    public void DoSellHero(string istr) => Send(5, new ASObject { ["bid"] = heroBag, ["istr"] = istr }, Bags);

    public void DoExpandHero() => Send(8, new ASObject { ["bid"] = heroBag }, Bags);

    void OnCombined(ASObject reply)
    {
        mHeroCollection = null;
        mHeroDebrisCollection = null;
        NotifyAnObserver(HeroEventType.COMBINE_SUCCEED);
    }

    void OnReborn(ASObject reply)
    {
        if (Take(reply) is not { } hero)
            return;
        mHeroCollection?.UpdateItem(hero);
        if (hero.hpos == lordsSlot)
            ModelManager.GetModel("HandUpModel")?.NotifyAnObserver(HandUpEventType.UPDATE_HAND_UP_OWNER_HERO, null);
        NotifyAnObserver(HeroEventType.RELIVE_SUCCEED, hero);
    }

    void OnGrown(ASObject reply, ASObject request)
    {
        if (Take(reply) is not { } hero)
            return;
        // Levels are other ones, and who was learned from has left.
        mHeroCollection = null;
        NotifyAnObserver(HeroEventType.STRHENGTHEN_SUCCEED, new ASObject { ["hero"] = hero, ["type"] = 2 });
    }

    /// <summary>The stored hero, as the reply tells of it.</summary>
    HeroValue? Take(ASObject reply) => mGlobalModel.UpdateHero(ObjectHelper.Get<HeroValue>(reply["heroinfo"]));

    void OnSold(ASObject reply, ASObject request)
    {
        foreach (var sold in (request["istr"] as string ?? "").Split('|'))
            if (int.TryParse(sold.Split(':')[0], CultureInfo.InvariantCulture, out var htid))
            {
                UpdateHero(htid);
                UpdateHeroForSell(htid);
            }

        NotifyAnObserver(HeroEventType.SELL_SUCCEED);
    }

    void OnBagGrown(ASObject reply, ASObject request)
    {
        mGlobalModel.User.max_hero += XmlModel.Get<XmlBagAdd>(heroBag)?.each ?? 0;
        NotifyAnObserver(HeroEventType.EXPAND_SUCCEED);
    }
}
