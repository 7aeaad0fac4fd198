/*
 * Lists what the player owns of a kind, with boxes to tick, and hands the choice to a callback.
 * Show stores the kinds, the earlier choice and the callback, turns on the right tab and calls
 * Fill, which builds entries from mSelected. Ticks arrive in OnTick, which keeps to the limit and
 * keeps mSelected in step with the entries. OnConfirm closes the popup and passes on the kind and
 * its things.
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
    /// Tabs and mKinds share one order. If no tab is on, FindIndex gives -1 and the first kind is
    /// taken.
    /// </summary>
    RecycledKind Kind => mKinds[Math.Max(mTabs.GetBelow<Toggle>().FindIndex(static tab => tab.IsOn), 0)];

    int Most => mIsSingle ? 1 : Kind.Most;

    IEnumerable<ITickable> Ticked => mThings.OfType<ITickable>().Where(static thing => thing.IsSelected);

    internal static void Show(RecycledKind kind, IEnumerable<object> selected, bool isSingle, Action<RecycledKind, List<object>> chosen) =>
        Show(RecycledKind.All, kind, selected, isSingle, chosen);

    /// <param name="kinds">The tabs that it has.</param>
    internal static void Show(RecycledKind[] kinds, RecycledKind kind, IEnumerable<object> selected, bool isSingle, Action<RecycledKind, List<object>> chosen)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mKinds, popup.mIsSingle, popup.mChosen, popup.mSelected) = (kinds, isSingle, chosen, [.. selected]);
        var tabs = popup.mTabs.GetBelow<Toggle>();
        // The fields are set before this, since the toggle may call OnTab at once, and Fill reads
        // them.
        tabs[Array.IndexOf(kinds, kind)].IsOn = true;
        // Tabs beyond the given kinds are hidden, and so are kinds of which none may be chosen
        // when several are asked for.
        for (var i = 0; i < tabs.Count; i++)
            tabs[i].Object.Active = i < kinds.Length && (isSingle || kinds[i].Most > 0);
        popup.Fill();
    }

    /// <summary>The first one tells of itself at the start, too.</summary>
    public void OnTab(Toggle tab)
    {
        // Without a callback Show hasn't run yet, so there is nothing to fill.
        if (tab.IsOn && mChosen is not null)
            Fill();
    }

    public void OnConfirm()
    {
        // Only a popup with a single kind insists on a choice; otherwise an empty list goes to the
        // callback.
        if (mKinds.Length == 1 && !Ticked.Any())
        {
            LabelAlert.Show($"请选择一个{Kind.Name}");
            return;
        }

        // Read before Close. Only ticks on the open tab are handed over, though mSelected
        // remembers those on others.
        var (kind, things, chosen) = (Kind, Ticked.Select(static entry => entry.Thing).ToList(), mChosen);
        Close();
        chosen?.Invoke(kind, things);
    }

    protected override void OnStart()
    {
        mList.eventHandler = (_, thing) => OnTick((ITickable)thing!);
        base.OnStart();
    }

    void Fill()
    {
        var kind = Kind;
        // A single thing is chosen for recasting, several for smelting, and each has its own test
        // of what is fit.
        mThings = new ListCollection(kind.Owned().Where(mIsSingle ? kind.CanRecast : kind.CanSmelt).Select(thing => RecycledKind.EntryOf(thing, mSelected.Contains(thing))).ToArray());
        if (kind.Order is { } order)
            mThings.Sort(order.Compare);
        // Row has two parts around a slash; LoadAtModule takes the second one first.
        var row = kind.Row.Split('/');
        mList.ItemRenderer = AssetManager.Instace.LoadAtModule(row[1], row[0]);
        mList.DataProvider = mThings;
        mList.InvalidAnimateNow(1);
        mTitle.Text = $"选择{kind.Name}";
        mEmpty.Object.Active = mThings.Count == 0;
        mEmpty.Text = mKinds.Length == 1 ? $"未有可置换的{kind.Name}" : mIsSingle ? $"未有可重铸的{kind.Name}" : $"未有可分解的{kind.Name}{kind.SmeltRule}";
        Count();
    }

    void OnTick(ITickable thing)
    {
        // A new single choice replaces the old one, on other tabs too. ToList is needed because
        // Untick changes what Ticked finds.
        if (mIsSingle && thing.IsSelected)
        {
            mSelected.Clear();
            foreach (var other in Ticked.Where(other => other != thing).ToList())
                Untick(other);
        }
        else if (Ticked.Count() > Most)
        {
            // The new tick is already counted: with a limit of 5, the sixth is undone here.
            // IsSelected is then false, so the code below doesn't add it.
            Untick(thing);
            LabelAlert.Show($"最多选择{Most}个");
        }

        if (thing.IsSelected)
            mSelected.Add(thing.Thing);
        else
            mSelected.Remove(thing.Thing);
        Count();
    }

    void Untick(ITickable thing)
    {
        thing.IsSelected = false;
        mThings.UpdateItem(thing);
    }

    void Count() => mNumber.Text = $"已选择{Kind.Name} [00ff00]{Ticked.Count()}[-]/{Most}";
}
