/*
 * Browses a day's duels by tab or by nickname. Either choice goes through Begin, which resets the
 * model's list and asks for page 1; the model fetches up to three pages by itself before its event
 * reaches Show. After that, a LAST event from the list asks for the next page, and picking a duel
 * starts its replay.
 */
namespace Sixfold;

/// <summary>The duels of an evening of the siege, page by page: all of them, the guild's, the player's own, or somebody's.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarRecord")]
public sealed class GroupWarRecord : SiegePopup
{
    const string all = "TabAll";
    const string guild = "TabFamily";
    const string own = "TabPlayer";
    const string named = "Search";

    /// <summary>
    /// Days before this one are preliminaries; those after strongholdsDay belong to the palace.
    /// </summary>
    const int townsDay = 4;
    const int strongholdsDay = 5;

    /// <summary>What requests call these lists: in the preliminaries, for towns and the palace, for strongholds.</summary>
    static readonly Dictionary<string, (int Type, int Round, int Stronghold)> kinds = new()
    {
        [all] = (2, 1, 2),
        [guild] = (3, 16, 5),
        [own] = (4, 8, 4),
        [named] = (5, 32, 6),
    };

    [Child("Tabs")] SceneObject mTabs;
    [Child("Search/Input")] Input mSearchInput;
    [Child("ScrollView/Layout")] UIListLayoutVertical mLayout;
    [Child("Empty")] Label mEmpty;

    string mKind = all;
    string mName = "";

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    protected override void OnStart()
    {
        mLayout.EventHandler = OnPage;
        this.Observe(Model, GroupWarEventType.GET_BATTLE_RECORD_SUCCEED, pages => Show((ListCollection)pages!));
    }

    public void OnTab(Toggle tab)
    {
        if (!tab.IsOn)
            return;
        mSearchInput.Text = "";
        Begin(tab.Object.Name, "");
    }

    public void OnSearch()
    {
        var name = mSearchInput.Text.Trim();
        if (name.Length == 0)
        {
            LabelAlert.Show("请输入玩家昵称!");
            return;
        }

        // Each of them leads back from what was found.
        foreach (var tab in mTabs.GetBelow<Toggle>(false))
            tab.SetSilently(false);
        Begin(named, name);
    }

    void Begin(string kind, string name)
    {
        (mKind, mName) = (kind, name);
        // Has to come before Ask: while the former list's end is still marked the model ignores
        // requests for records, and its old pages would stay in the collection.
        Model.ResetRecord();
        Ask(1);
    }

    void Ask(int page)
    {
        // On day 4 the guild's tab gives round 16, so the call is DoGetFinal1(0, 16, 1, "", "");
        // town 0 with that round makes the model treat it as a record list.
        var (type, round, stronghold) = kinds[mKind];
        if (Model.Day < townsDay)
            Model.DoGetPreliminary(Model.Day, type, page, mName);
        else if (Model.Day == townsDay)
            Model.DoGetFinal1(0, round, page, mName, "");
        else if (Model.Day == strongholdsDay)
            Model.DoGetFinal2(0, stronghold, page, mName);
        else
            Model.DoGetFinal3(round, page, 0, mName);
    }

    void Show(ListCollection pages)
    {
        // This is the model's own collection, not a copy. Pages after the third are added to it
        // without another event.
        mLayout.DataProvider = pages;
        mEmpty.Object.Active = pages.Count == 0;
        mEmpty.Text = mKind == named ? "没有找到战斗" : "还没有战斗";
    }

    void OnPage(string type, object? data)
    {
        // RecordPage is the last page that came, so after the first three this asks for page 4.
        if (type == UIGroupWarBattleRecordRender.LAST)
            Ask(Model.RecordPage + 1);
        else if (data is GroupWarReportValue { bkey.Length: > 0 } duel)
            ModelManager.GetModel<BattleModel>().StartGroupWarReportBattle(duel.bkey);
    }
}
