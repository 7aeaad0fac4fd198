using System.Globalization;

namespace Sixfold;

/// <summary>Lets single heroes grow, go and come, and keeps the sorted lists of the hero screen.</summary>
[ForScripts]
public sealed partial class HeroModel : Model
{
    const int heroBag = MajorType.Hero;
    const int lordsSlot = 1;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    public HeroModel()
    {
        mSocketManager.RegisterCallback(2, 3, CombineCallback, true);
        mSocketManager.RegisterCallback(2, 9, ReliveCallback, true);
        mSocketManager.RegisterCallback(2, 10, StrengthenCallback, true);
        mSocketManager.RegisterCallback(3, 5, SellHeroCallback, true);
        mSocketManager.RegisterCallback(3, 8, ExpandHeroCallback, true);
        mGlobalModel.AddObserver(GlobalEventType.UPDATE_HERO, OnUpdateHero);
    }

    /// <summary>Makes a hero of its fragments.</summary>
    public void DoCombineHero(int tid) => mSocketManager.PushMessage(2, 3, new ASObject { ["etid"] = tid });

    public void DoRelive(int tid) => mSocketManager.PushMessage(2, 9, new ASObject { ["htid"] = tid, ["keep"] = HeroLocks.Locked });

    /// <summary>The hero learns from others, who leave for it.</summary>
    /// <param name="istr">Their numbers, with commas between them.</param>
    public void DoStrengthen(int tid, string istr) => mSocketManager.PushMessage(2, 10, new ASObject { ["htid"] = tid, ["stype"] = 1, ["istr"] = istr });

    /// <summary>Raises the hero by one level, or by up to five.</summary>
    public void DoSoulStrengthen(int tid, int count, int force) => mSocketManager.PushMessage(2, 10, new ASObject { ["htid"] = tid, ["num"] = count });

    /// <param name="istr">"number:count|" for each hero.</param>
    public void DoSellHero(string istr) => mSocketManager.PushMessage(3, 5, new ASObject { ["bid"] = heroBag, ["istr"] = istr });

    public void DoExpandHero() => mSocketManager.PushMessage(3, 8, new ASObject { ["bid"] = heroBag });

    void CombineCallback(ASObject? response, ASObject? request)
    {
        if (!ActionResult.Check(response?["actionResult"], true))
            return;
        mHeroCollection = null;
        mHeroDebrisCollection = null;
        NotifyAnObserver(HeroEventType.COMBINE_SUCCEED);
    }

    void ReliveCallback(ASObject? response, ASObject? request)
    {
        if (!ActionResult.Check(response?["actionResult"], true) || Take(response) is not { } hero)
            return;
        mHeroCollection?.UpdateItem(hero);
        if (hero.hpos == lordsSlot)
            ModelManager.GetModel("HandUpModel")?.NotifyAnObserver("UpdateHandUpOwnerHero", null);
        NotifyAnObserver(HeroEventType.RELIVE_SUCCEED, hero);
    }

    void StrengthenCallback(ASObject? response, ASObject? request)
    {
        if (!ActionResult.Check(response?["actionResult"], ActionResult.Type.LABEL))
        {
            NotifyAnObserver(HeroEventType.STRHENGTHEN_FAILED, request);
            return;
        }

        if (Take(response) is not { } hero)
            return;
        // Levels are other ones, and who was learned from has left.
        mHeroCollection = null;
        NotifyAnObserver(HeroEventType.STRHENGTHEN_SUCCEED, new ASObject { ["hero"] = hero, ["type"] = 2 });
    }

    /// <summary>The stored hero, as the reply tells of it.</summary>
    HeroValue? Take(ASObject? response) => mGlobalModel.UpdateHero(ObjectHelper.Get<HeroValue>(response?["heroinfo"]));

    void SellHeroCallback(ASObject? response, ASObject? request)
    {
        if (request?.Int("bid") != heroBag || !ActionResult.Check(response, true))
            return;
        foreach (var sold in (request.GetValueOrDefault("istr") as string ?? "").Split('|'))
            if (int.TryParse(sold.Split(':')[0], CultureInfo.InvariantCulture, out var htid))
            {
                UpdateHero(htid);
                UpdateHeroForSell(htid);
            }

        NotifyAnObserver(HeroEventType.SELL_SUCCEED);
    }

    void ExpandHeroCallback(ASObject? response, ASObject? request)
    {
        if (request?.Int("bid") != heroBag || !ActionResult.Check(response, true))
            return;
        mGlobalModel.User.max_hero += XmlModel.Get<XmlBagAdd>(heroBag)?.each ?? 0;
        NotifyAnObserver(HeroEventType.EXPAND_SUCCEED);
    }
}
