/*
 * Shows recommended teams: a top toggle picks the page, a bottom toggle the team, and the cells
 * show its heroes with the player's own lord among them. Each change of page builds the bottom
 * toggles anew, and lighting the first leads on to ShowTeam. A cell's request for a search hides
 * the popup until the search reports back.
 */
namespace Sixfold;

/// <summary>Teams that go well together, on three pages.</summary>
[ForScripts]
[OnTemplate("Formation/FormationCombinePopup")]
public sealed class FormationCombinePopup : SinglePopup<FormationCombinePopup>
{
    const int gridWidth = 600;

    [Children("ControlTop")] Toggle[] mBtnControlTop;
    [Child("ControlBottom")] Grid mGrid;
    [Children("Grid")] UIFormationCombineCellItemRenderer[] mCells;
    [Child("Desc")] Label mLblDesc;

    readonly List<XmlFormationCombine> mXmls = XmlModel.GetAll<XmlFormationCombine>();

    public static void Show() => OpenOne()?.InvalidNow();

    protected override void OnStart()
    {
        foreach (var toggle in mBtnControlTop)
            toggle.Changed.Add(OnClickControl);
        foreach (var cell in mCells)
            cell.eventHandler = Handler;
        base.OnStart();
    }

    void OnClickControl(Toggle toggle)
    {
        // Pages count from 1 in the table's type, toggles from 0.
        if (toggle.IsOn)
            OnChangeBottom(Array.IndexOf(mBtnControlTop, toggle) + 1);
    }

    /// <summary>One toggle for each team of the page; the first one is lit.</summary>
    void OnChangeBottom(int page)
    {
        // The old toggles go first, so a page without teams stays empty.
        Util.ClearChild(mGrid.Object);
        var teams = mXmls.FindAll(row => row.type == page);
        if (teams.Count == 0 || AssetManager.Instace.LoadAtModule("FormationCombineBottomToggle", ModuleName.Formation) is not { } template)
            return;
        // The teams share the width evenly, 4 of them getting 150 each. The return above keeps the
        // count from being zero.
        mGrid.Cell = mGrid.Cell with { X = gridWidth / teams.Count };
        foreach (var (index, team) in teams.Index())
        {
            var toggle = template.Make(mGrid.Object).Get<Toggle>()!;
            toggle.Text = $"{index + 1}";
            // The listener is added before the first toggle is lit, so that it is there to hear
            // that change.
            toggle.Changed.Add(changed => ShowTeam(changed, team));
            if (index == 0)
                toggle.IsOn = true;
        }

        mGrid.Place();
    }

    void ShowTeam(Toggle toggle, XmlFormationCombine team)
    {
        if (!toggle.IsOn)
            return;
        mLblDesc.Text = team.dec;
        var user = GlobalModel.GetUser();
        var heroes = TableText.Rows(team.order).Select(static row => new HeroValue { hero_id = (int)row[0], hero_level = 1, hero_name = "" }).ToList();
        // The lord goes to the second place, or the first if the team is empty: A, B, C becomes A,
        // lord, B, C. Without a main hero he is put together from the user's data.
        heroes.Insert(Math.Min(1, heroes.Count), ModelManager.GetModel<GlobalModel>().GetMainHero() ?? new HeroValue { hero_id = user.hero_id, hero_level = user.level, hero_name = user.nickname });
        mCells.ShowEach(heroes);
    }

    /// <summary>Tells where a hero can be found. Meanwhile the popup gives way.</summary>
    void Handler(string type, object? data)
    {
        // The popup is hidden only if the search has really opened; otherwise nothing would bring
        // it back.
        if (type == "DropSearch" && data is HeroValue hero && ChartDropSearchController.Show(hero.hero_id, OnSearched) is not null)
            Object.Active = false;
    }

    void OnSearched(string type, object? data)
    {
        // Closing the search closes this popup as well, while any other event brings it back.
        if (type == "OnCloseDropSearch")
            Close();
        else
            Object.Active = true;
    }
}
