using System.Globalization;

namespace Sixfold;

/// <summary>The suits that a hero's orbs belong to: which orbs are worn, and what the suit gives.</summary>
[ForScripts]
[OnTemplate("Formation/FormationGenuineMasterPopup")]
public sealed class FormationGenuineMasterPopup : SinglePopup<FormationGenuineMasterPopup>
{
    [Children("Top/Toggles")] Toggle[] mTabs = [];
    [Children("Top/Orbs")] UIHeroGenuineSuitItemRenderer[] mOrbs = [];
    [Child("Bottom/NowSuitRender")] UIHeroGenuineSuitAttributeItemRenderer mNow;
    [Child("Bottom/NewSuitRender")] UIHeroGenuineSuitAttributeItemRenderer mNext;

    /// <summary>By suit, in the order in which the hero wears them.</summary>
    List<IGrouping<int, GenuineValue>> mSuits = [];

    /// <param name="list">The orbs that the hero wears.</param>
    public static void Show(List<GenuineValue> list)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mNow.Worn = popup.mNext.Worn = list;
        popup.mSuits = [.. list.GroupBy(static orb => XmlModel.Get<XmlZhenqi>(orb.item_id)?.suit ?? 0).Where(static suit => suit.Key > 0)];
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        foreach (var tab in mTabs)
            tab.Changed.Add(OnTab);
        base.OnStart();
    }

    protected override void CommitData()
    {
        for (var i = 0; i < mTabs.Length; i++)
        {
            mTabs[i].Object.Active = i < mSuits.Count;
            if (i < mSuits.Count)
                mTabs[i].Text = XmlModel.Get<XmlZhenqiSuit>(mSuits[i].Key)?.name ?? "";
        }

        mTabs[0].SetSilently(true);
        ShowSuit(0);
    }

    void OnTab(Toggle tab)
    {
        if (tab.IsOn)
            ShowSuit(Array.IndexOf(mTabs, tab));
    }

    void ShowSuit(int index)
    {
        if (index >= mSuits.Count || XmlModel.Get<XmlZhenqiSuit>(mSuits[index].Key) is not { } suit)
            return;
        var members = suit.include.Split(',').Select(static id => int.TryParse(id, CultureInfo.InvariantCulture, out var number) ? number : 0).Where(static id => id > 0);
        var orbs = members.Select(id => FindWorn(mSuits[index], id)).ToList();
        mOrbs.ShowEach(orbs);

        mNow.Data = mNext.Data = new ListCollection(orbs);
    }

    /// <summary>The worn orb of this template or of its next quality; else one that nobody wears.</summary>
    static GenuineValue FindWorn(IEnumerable<GenuineValue> worn, int id)
    {
        var better = XmlModel.Get<XmlZhenqi>(id)?.quality_up;
        return worn.FirstOrDefault(orb => orb.item_id == id) ?? worn.FirstOrDefault(orb => orb.item_id == better) ?? new GenuineValue { item_id = id };
    }
}
