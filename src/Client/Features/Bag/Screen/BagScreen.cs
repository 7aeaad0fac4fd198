namespace Sixfold;

/// <summary>A bag that fills the screen: a list behind each tab, the collection behind the last, and below them what can be done with the bag itself.</summary>
[ForScripts]
public abstract class BagScreen : UIScriptBehaviour
{
    const int tabWidth = 134;
    const int tabHeight = 50;
    const int tabFont = 22;

    /// <summary>Where players have left the lists, by the names of module and tab.</summary>
    static readonly Dictionary<(string, string), Vector2> left = [];

    [Child("Menu/Tab")] Grid mTabs;
    [Child("Menu/ButtonSell")] Button mButtonSell;
    [Child("Menu/ButtonExpand")] Button mButtonExpand;
    [Child("Bottom")] SceneObject mBottom;
    [Child("Bottom/LabelCapacity")] Label mLabelCapacity;
    [Child("ListPanel")] protected Panel mListPanel;
    [Child("ListPanel/ListContent")] protected UIListContent mListContent;
    [Child("TipsPopup")] SceneObject mTipsPopup;
    [Child("TipsPopup/Label")] Label mTipsLabel;

    /// <summary>The list that was shown last.</summary>
    protected Toggle? mListTab;

    /// <summary>What the last tab shows in place of a list.</summary>
    protected abstract SceneObject Collection { get; }

    /// <summary>What can be done with the things of <see cref="mListTab"/>, and whether their number is limited.</summary>
    protected abstract (bool IsSold, bool CanGrow, bool IsLimited) Bag { get; }

    protected abstract (int Carried, int Most) Room { get; }

    public abstract void OnClickSell();

    public abstract void OnClickExpand();

    public void OnClickClose() => ModuleManager.Back(Object);

    protected override void OnHidden()
    {
        if (mListTab is not null)
            left[(Object.Name, mListTab.Object.Name)] = mListPanel.Object.Position;
    }

    /// <param name="show">Called whenever the tab has been chosen.</param>
    protected Toggle MakeTab(string caption, Action show)
    {
        var tab = ToggleTabController.Show2(mTabs.Object, caption, 1, tabWidth, tabHeight, tabFont)!;
        // The tutorial knows the tabs by their numbers.
        tab.Object.Name = $"ToggleTab{mTabs.Object.Children.Count}";
        tab.Changed.Add(() =>
        {
            if (tab.IsOn)
                show();
        });
        mTabs.Place();
        return tab;
    }

    protected static void Mark(Toggle tab, bool isMarked) => RedDot.Show(tab.Object, isMarked);

    /// <summary>The list of a tab that has been chosen, or what has become of the one that is shown.</summary>
    protected void ShowList(Toggle tab, Template? row, int rowHeight, ListCollection entries, string nothing)
    {
        Mark(tab, false);
        if (mListTab == tab && mListPanel.Object.Active)
        {
            KeepPlace(() => Fill(entries, nothing));
            return;
        }

        var isBack = mListTab is null && ModuleManager.IsBack;
        mListTab = tab;
        TabPlace.Keep(Object, tab);
        Collection.Active = false;
        ShowLists(true);
        mListContent.itemSize = rowHeight;
        mListContent.ItemRenderer = row;
        Fill(entries, nothing);
        // The rows bring the list to its beginning.
        if (isBack && left.TryGetValue((Object.Name, tab.Object.Name), out var place))
            UIDelayCall.Begin(Object, 0, () => GoTo(place));
        else
            mListContent.InvalidAnimateNow(1);
    }

    void GoTo(Vector2 place)
    {
        var scroll = mListPanel.Object.Get<ScrollView>()!;
        scroll.ScrollBy(place - mListPanel.Object.Position);
        // Something may be gone.
        scroll.EaseBack(instant: true);
    }

    protected void KeepPlace(Action update) => mListPanel.Object.Get<ScrollView>()!.KeepPlace(update);

    protected void Fill(ListCollection entries, string nothing)
    {
        mListContent.DataProvider = entries;
        mTipsLabel.Text = nothing;
        UpdateCapacity();
    }

    protected void UpdateCapacity()
    {
        mLabelCapacity.Text = CarriedText.Of(Room.Carried, Room.Most);
        mTipsPopup.Active = mListPanel.Object.Active && mListContent.DataProvider?.Count == 0;
        mButtonExpand.Object.Active = mListPanel.Object.Active && Bag.CanGrow;
    }

    /// <summary>Who has not come so far stays where he was.</summary>
    /// <returns>Whether the collection is shown now.</returns>
    protected bool ShowCollection(Toggle tab, string feature)
    {
        if (!ModuleGate.IsOpen(feature))
        {
            mListTab?.SetSilently(true);
            return false;
        }

        TabPlace.Keep(Object, tab);
        ShowLists(false);
        Collection.Active = true;
        Mark(tab, false);
        return true;
    }

    protected void ShowLists(bool isShown)
    {
        mListPanel.Object.Active = isShown;
        mTipsPopup.Active = false;
        (mButtonSell.Object.Active, mButtonExpand.Object.Active, mBottom.Active) = isShown ? Bag : default;
    }

    /// <summary>Asks whether to pay for the next places; a bag that is as large as it can be gets only the last word.</summary>
    /// <param name="colour">Lets both numbers stand out.</param>
    protected static void AskForRoom(int bag, int room, string things, string lastWord, Action buy, string title = "", string? colour = null)
    {
        if (XmlModel.Get<XmlBagAdd>(bag) is not { } row)
            return;
        if (room >= row.max)
        {
            LabelAlert.Show(lastWord);
            return;
        }

        foreach (var step in row.expand)
            if (TableText.Rows(step) is [[var size, var price]] && (int)size == room + row.each)
                Alert.Ask($"购买{Stress(row.each)}个{things}背包携带数量\n需要花费{Stress(price)}元宝", buy, title);

        string Stress(double number) => ColorConfig.FormatText($"{number}", colour);
    }
}
