/*
 * Lists what the player owns of the kind on the lit tab, and gives the ticked things to a
 * callback. Show stores the request, lights the tab and calls Fill, which builds mThings anew for
 * that tab. OnTick keeps the limit and carries each tick over into mSelected, which outlives a
 * change of tab, while OnConfirm hands over just the ticks in mThings.
 */
namespace Sixfold;

/// <summary>Lets the player choose what goes into the workshop: several things of one kind, or a single one.</summary>
[ForScripts]
[OnTemplate("Dragon/DragonSelect")]
public sealed class DragonSelectController : SinglePopup<DragonSelectController>
{
    [Child("Title")] Label mTitle;
    [Child("Tabs")] SceneObject mTabs;
    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("Empty")] Label mEmpty;
    [Child("Number")] Label mNumber;

    Action<RecycledKind, List<object>>? mChosen;
    bool mIsSingle;
    ListCollection mThings = new();

    /// <summary>On all tabs, so the ticks are still there when the player comes back from another one.</summary>
    List<object> mSelected = [];
    RecycledKind[] mKinds = RecycledKind.All;

    /// <summary>
    /// Tabs and mKinds go by the same index. With no tab lit FindIndex gives -1, which Max turns
    /// into the first kind.
    /// </summary>
    RecycledKind Kind => mKinds[Math.Max(mTabs.GetBelow<Toggle>().FindIndex(static tab => tab.IsOn), 0)];

    int Most => mIsSingle ? 1 : Kind.Most;

    IEnumerable<RecycledThing> Ticked => mThings.OfType<RecycledThing>().Where(static thing => thing.IsSelected);

    internal static void Show(RecycledKind kind, IEnumerable<object> selected, bool isSingle, Action<RecycledKind, List<object>> chosen) =>
        Show(RecycledKind.All, kind, selected, isSingle, chosen);

    /// <param name="kinds">One alone needs no tabs.</param>
    internal static void Show(RecycledKind[] kinds, RecycledKind kind, IEnumerable<object> selected, bool isSingle, Action<RecycledKind, List<object>> chosen)
    {
        // The fields are filled before a tab is lit, because OnTab leads to Fill, which reads
        // them.
        if (OpenOne() is not { } popup)
            return;
        (popup.mKinds, popup.mIsSingle, popup.mChosen, popup.mSelected) = (kinds, isSingle, chosen, [.. selected]);
        popup.mTabs.Active = kinds.Length > 1;
        var tabs = popup.mTabs.GetBelow<Toggle>();
        // The kind must be among the kinds; otherwise IndexOf gives -1 and this throws.
        tabs[Array.IndexOf(kinds, kind)].IsOn = true;
        // When several are chosen, a kind whose Most is 0 has nothing to offer and loses its tab.
        // For a single choice Most does not count.
        for (var i = 0; i < kinds.Length; i++)
            tabs[i].Object.Active = isSingle || kinds[i].Most > 0;
        popup.Fill();
    }

    /// <summary>The first one tells of itself at the start, too.</summary>
    public void OnTab(Toggle tab)
    {
        if (tab.IsOn && mChosen is not null)
            Fill();
    }

    public void OnConfirm()
    {
        // Kind, ticks and callback are read while the popup is still open, and the callback runs
        // after it has closed, so it may open another.
        var (kind, things, chosen) = (Kind, Ticked.Select(static entry => entry.Thing).ToList(), mChosen);
        Close();
        chosen?.Invoke(kind, things);
    }

    protected override void OnStart()
    {
        mList.eventHandler = (_, thing) => OnTick((RecycledThing)thing!);
        base.OnStart();
    }

    /// <summary>What is chosen already comes first, then what has grown most, then the best. Copies stand side by side.</summary>
    void Fill()
    {
        var kind = Kind;
        mThings = new ListCollection(kind.Owned().Where(mIsSingle ? kind.CanRecast : kind.CanSmelt).Select(thing => new RecycledThing(thing) { IsSelected = mSelected.Contains(thing) })
            .OrderByDescending(static entry => entry.IsSelected).ThenByDescending(static entry => entry.Growth.Level).ThenByDescending(static entry => RecycledKind.QualityOf(entry.Thing))
            .ThenBy(static entry => RecycledKind.RowOf(entry.Thing)).ToArray());
        mList.DataProvider = mThings;
        mTitle.Text = $"选择{kind.Name}";
        mEmpty.Object.Active = mThings.Count == 0;
        mEmpty.Text = mKinds.Length == 1 ? $"未有可置换的{kind.Name}" : mIsSingle ? $"未有可重铸的{kind.Name}" : $"未有可分解的{kind.Name}{kind.SmeltRule}";
        Count();
    }

    /// <summary>
    /// The tick is already set or taken away when this runs. If Most is 5, a sixth tick makes the
    /// count 6, so it is undone and the player is told. In a single choice a new tick replaces the
    /// old one instead.
    /// </summary>
    void OnTick(RecycledThing thing)
    {
        if (mIsSingle && thing.IsSelected)
        {
            mSelected.Clear();
            // ToList finishes the search before Untick changes the very property that Ticked
            // filters by.
            foreach (var other in Ticked.Where(other => other != thing).ToList())
                Untick(other);
        }
        else if (Ticked.Count() > Most)
        {
            Untick(thing);
            LabelAlert.Show($"最多选择{Most}个");
        }

        if (thing.IsSelected)
            mSelected.Add(thing.Thing);
        else
            mSelected.Remove(thing.Thing);
        Count();
    }

    void Untick(RecycledThing thing)
    {
        thing.IsSelected = false;
        mThings.UpdateItem(thing);
    }

    void Count() => mNumber.Text = $"已选择{Kind.Name} [00ff00]{Ticked.Count()}[-]/{Most}";
}
