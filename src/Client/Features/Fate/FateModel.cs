namespace Sixfold;

/// <summary>The ladder of fate: stars of the campaign light one level after the other, and each is for all heroes.</summary>
[ForScripts]
public sealed class FateModel : RemoteModel
{
    const string lordsFifthStar = "79";
    const string secondBonds = "80";
    const string thirdBonds = "81";
    const string lordsSixthStar = "82";

    /// <summary>The next state is only asked for the mark on the city's button.</summary>
    public bool isAfterBattle;

    /// <summary>What the server said last; none before it has.</summary>
    public FateValue? fateValue;

    public FateModel() : base(5)
    {
        Answer<FateValue>(1, OnLadder, ActionResult.Type.ALERT);
        Answer<FateValue>(2, OnLit, refused: () => NotifyAnObserver(FateEventType.UP_FATE_LEVEL_DEFAIL));
    }

    public void DoGetFateList() => Ask(1);

    public void DoFateLevelUp() => Send(2);

    /// <summary>The level that raises the lord to the fifth quality.</summary>
    public XmlFate? GetEvolutionPosition() => Find(lordsFifthStar);

    public XmlFate? GetUnionEvolutionPosition() => Find(secondBonds);

    /// <summary>The level that raises the lord to the sixth quality.</summary>
    public XmlFate? GetEvolutionRedPosition() => Find(lordsSixthStar);

    public XmlFate? GetUnionEvolutionRedPosition() => Find(thirdBonds);

    [NotForScripts]
    public static bool IsEvolution(XmlFate? row) => row?.fate_supply_c is lordsFifthStar or lordsSixthStar;

    /// <summary>Marks the way to fate when there are stars for the next level.</summary>
    public void CheckCanLevelUpFate(int star)
    {
        isAfterBattle = false;
        if (XmlModel.Get<XmlFate>(GlobalModel.GetUser().fate_lv) is { } next && star >= next.star_cost)
            Mark(true);
    }

    void OnLadder(FateValue ladder)
    {
        fateValue = ladder;
        if (isAfterBattle)
            CheckCanLevelUpFate(fateValue.star);
        else
            NotifyAnObserver(FateEventType.GET_FATE_LIST_SUCCEED, fateValue);
    }

    void OnLit(FateValue ladder)
    {
        fateValue = ladder;
        // Fate counts on the bench, too. The second call asks for the new battle power.
        HeroHelper.InvalidateCache();
        HeroHelper.InvalidateLineupHeroAttrbuteCache();
        if (XmlModel.Get<XmlFate>(fateValue.fate_level) is not { } next || fateValue.star < next.star_cost)
            Mark(false);
        NotifyAnObserver(FateEventType.UP_FATE_LEVEL_SUCCEED, fateValue);
    }

    static XmlFate? Find(string supply) => XmlModel.GetAll<XmlFate>().Find(row => row.fate_supply_c == supply);

    static void Mark(bool isWaiting) => GlobalModel.GetUser().SetMark(Marks.Fate, isWaiting ? 1 : 0);
}
