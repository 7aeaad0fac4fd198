/*
 * Switches between two pages, mList and mSum, which rest at the same place, mPlace. The arrows
 * call Slide, which moves and fades both; Reset cuts a slide short and puts the list back. Setting
 * Data does a Reset and writes the sums, while UpdateAttribute alone writes the sums and leaves
 * the pages where they are. Data may come before OnStart, which then draws it.
 */
namespace Sixfold;

/// <summary>Two pages about what a hero's affection gives: the list of it, and the sum of what is reached.</summary>
[ForScripts]
[OnTemplate("Formation/HeroFriendship", "Center/NatureCanvas")]
public sealed class DaohengNatureCanvas : Controller
{
    const float slideTime = 0.5f;
    const float way = 60;

    static readonly string[] titles = ["生命: ", "攻击: ", "物防: ", "法防: "];

    [Child("LArrow")] Button mLArrow;
    [Child("RArrow")] Button mRArrow;
    [Child("LabelDesc")] Label mTitle;
    [Child("NaturePanel")] Panel mList;
    [Child("BaseAttributeSum")] Panel mSum;
    [Children("BaseAttributeSum")] Label[] mLabels = [];

    float mPlace;
    HeroValue? mData;
    bool mIsInit;

    public HeroValue? Data
    {
        get => mData;
        set
        {
            mData = value;
            CommitData();
        }
    }

    /// <summary>Hears "OnStartTween" and "OnEndTween", between which the pages move.</summary>
    public TypeEventHandler? Handler { get; set; }

    static DaoHengModel Model => ModelManager.GetModel<DaoHengModel>();

    string ListTitle => XmlModel.Get<XmlHero>(mData?.hero_id ?? 0)?.name + "的属性加成";

    protected override void OnStart()
    {
        mPlace = mList.Object.X;
        mIsInit = true;
        CommitData();
    }

    public void OnLArrow() => Slide(mSum, mList, ListTitle);

    public void OnRArrow()
    {
        // The list can't leave while AffectionBonuses still rolls it to a row.
        if (!Model.IsRolling)
            Slide(mList, mSum, "加成总属性");
    }

    public void CommitData()
    {
        if (!mIsInit || mData is not { } hero)
            return;
        Reset();
        UpdateAttribute(hero);
    }

    /// <summary>Back to the list, at once.</summary>
    public void Reset()
    {
        foreach (var page in (ReadOnlySpan<Panel>)[mList, mSum])
        {
            // Both have to stop first, or a running one would go on to overwrite the place and
            // alpha set below.
            page.Object.Get<Move>()?.Stop();
            page.Object.Get<Fade>()?.Stop();
            page.Object.X = mPlace;
            page.Alpha = 1;
            page.Object.Active = page == mList;
        }

        Turn(ListTitle);
        // Reported here as well, so that an overlay raised at the start of a slide that was cut
        // short comes down again.
        Handler?.Invoke("OnEndTween", null);
        Model.IsRolling = false;
    }

    public void UpdateAttribute(HeroValue hero)
    {
        // Kept without CommitData, which would throw the player back to the list.
        mData = hero;
        var map = AttributeMap.NewShown();
        HeroHelper.CalculateDaohengAttribute(hero, map);
        var sum = AttributeMap.Combine(map);
        // The order has to match titles.
        var values = (ReadOnlySpan<float>)[sum.hp, sum.damage, sum.phyDefend, sum.magDefend];
        // Labels come in pairs, the value before its title: label 0 is "+" and hp, label 1 is
        // titles[0], label 7 is titles[3]. From label 8 on they are emptied.
        for (var i = 0; i < mLabels.Length; i++)
            mLabels[i].Text = i / 2 >= titles.Length ? "" : i % 2 == 1 ? titles[i / 2] : "+" + TypeHelper.ToString(values[i / 2]);
    }

    /// <summary>One page leaves to a side and the other one comes from there.</summary>
    void Slide(Panel from, Panel to, string title)
    {
        // Towards the sum, the list leaves to mPlace - 60 and the sum comes in from mPlace + 60;
        // on the way back both signs turn.
        var side = to == mSum ? way : -way;
        Handler?.Invoke("OnStartTween", null);
        // An earlier slide or Reset has turned this page off.
        to.Object.Active = true;
        Leave(from, -side);
        Fade.Begin(to.Object, slideTime, 1, from: 0);
        var move = Move.Begin(to.Object, slideTime, to.Object.Position with { X = mPlace }, to.Object.Position with { X = mPlace + side });
        move.Ease = Easing.Out;
        move.Ended.Clear();
        move.Ended.AddOnce(() =>
        {
            from.Object.Active = false;
            Handler?.Invoke("OnEndTween", null);
        });
        Turn(title);
    }

    void Leave(Panel page, float side)
    {
        // The leaving page is gone after half the slide, 0.25 s, while the other one fades in over
        // all of it.
        Fade.Begin(page.Object, slideTime / 2, 0);
        var move = Move.Begin(page.Object, slideTime, page.Object.Position with { X = mPlace + side });
        move.Ease = Easing.Out;
        // This page's Move may still hold the callback from when it came in. If that slide was cut
        // short, the callback would now hide the very page that is arriving.
        move.Ended.Clear();
    }

    void Turn(string title)
    {
        mTitle.Text = title;
        // The title tells which page is shown, so whoever shows the list has to pass ListTitle.
        var isList = title == ListTitle;
        mLArrow.Object.Active = !isList;
        mRArrow.Object.Active = isList;
    }
}
