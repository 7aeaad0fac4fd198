namespace Sixfold;

/// <summary>What the hub remembers, and when the contest for red diamonds opens.</summary>
[ForScripts]
public sealed class ActivityModel : RemoteModel
{
    /// <summary>Who asks for the red diamonds: 0 the hub, 1 the search for where things drop.</summary>
    public int openType;

    /// <summary>The tab chosen last.</summary>
    public int flagType = 1;

    public ActivityModel() : base(39, ActionResult.Type.NONE)
    {
        Answer<DiamondBattleInfoValue>(1, OnRedDiamonds, isOwn: IsAboutOpening);
        Answer<OfferListValue>(50, OnOffers, isAwaited: false);
    }

    internal HubPlace PlaceInModes { get; } = new();

    internal HubPlace PlaceInTraining { get; } = new();

    /// <summary>By module: the attempts that are left, or the hours.</summary>
    internal Dictionary<string, string> Offers { get; private set; } = [];

    public void DoGetDiamondBattleInfoRequest() => Ask(1, new ASObject { ["activity"] = 1 });

    internal void AskOffers() => Ask(50);

    /// <summary>The contest itself asks, too, and without that word.</summary>
    internal static bool IsAboutOpening(ASObject request) => request.ContainsKey("activity");

    void OnOffers(OfferListValue offers)
    {
        Offers = offers.listvo.DistinctBy(static offer => offer.module).ToDictionary(static offer => offer.module, static offer => offer.offer);
        NotifyAnObserver(ActivityEventType.OFFERS);
    }

    void OnRedDiamonds(DiamondBattleInfoValue contest, ASObject request) =>
        NotifyAnObserver(openType == 0 ? ActivityEventType.ACTIVITY_DIAMOND : ActivityEventType.ACTIVITY_DIAMOND_TO_CHART, contest);
}
