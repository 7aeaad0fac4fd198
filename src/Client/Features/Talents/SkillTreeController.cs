/*
 * Holds three views behind three tabs and keeps only the chosen one active. OnStart makes the
 * views, then the tabs, and opens the tab that is on. Later changes go through OnChangeTab to
 * ShowTab, while requests from the views arrive in OnView, which turns to the points or passes a
 * skill change on.
 */
namespace Sixfold;

/// <summary>The screen of the lord's talents: the tree, his two skills, and where points come from.</summary>
[ForScripts]
[OnTemplate("SkillTree/SkillTreeModule")]
public sealed class SkillTreeController : Controller
{
    /// <summary>
    /// The order is that of the indices in ShowTab and OnView: tree 0, skills 1, points 2.
    /// </summary>
    static readonly string[] mStrTop = ["天赋树", "技能配置", "天赋点"];

    [Child("Top/Tab")] Grid mTab;

    readonly List<Toggle> mToggles = [];
    SkillTreeTreeController? mSkillTreeTreeView;
    SkillTreeSkillController? mSkillTreeSkillView;
    SkillTreePointController? mSkillTreePointView;

    protected override void OnStart()
    {
        mSkillTreeTreeView = Load("SkillTreeTreeView")?.Make(Object).Get<SkillTreeTreeController>();
        mSkillTreeSkillView = Load("SkillTreeSkillView")?.Make(Object).Get<SkillTreeSkillController>();
        mSkillTreePointView = Load("SkillTreePointView")?.Make(Object).Get<SkillTreePointController>();
        mSkillTreeTreeView?.EventHandler = OnView;
        mSkillTreeSkillView?.eventHandler = OnView;
        for (var i = 0; i < mStrTop.Length; i++)
            if (ToggleTabController.Show(mTab.Object, mStrTop[i], i + 1, 1, 148, 54) is { } tab)
            {
                tab.Changed.Add(OnChangeTab);
                mToggles.Add(tab);
            }

        mTab.Place();
        TabPlace.Open(Object, [.. mToggles]);
        // Looked up only after TabPlace.Open has had the toggles, so that a tab it turns on is the
        // one shown.
        ShowTab(mToggles.FindIndex(static tab => tab.IsOn));
    }

    void OnChangeTab(Toggle tab)
    {
        // A tab that goes off is ignored; only the one that goes on decides the view.
        if (!tab.IsOn)
            return;
        TabPlace.Keep(Object, tab);
        ShowTab(mToggles.IndexOf(tab));
    }

    /// <summary>
    /// The skill and point views are redrawn only once IsInit is set; before that their OnStart has
    /// not finished.
    /// </summary>
    void ShowTab(int index)
    {
        mSkillTreeTreeView?.Object.Active = index == 0;
        mSkillTreeSkillView?.Object.Active = index == 1;
        mSkillTreePointView?.Object.Active = index == 2;
        // Closes the list of skills at every change of tab, so that it isn't still open on return.
        mSkillTreeSkillView?.ShowList(false);
        if (index == 0)
            mSkillTreeTreeView?.ShowPoints();
        else if (index == 1 && mSkillTreeSkillView is { IsInit: true } skills)
            skills.Redraw();
        else if (index == 2 && mSkillTreePointView is { IsInit: true } points)
            points.Redraw();
    }

    void OnView(string type, object? data)
    {
        // Turning the toggle on, rather than calling ShowTab, keeps the tab bar and the kept place
        // in step with the view.
        if (type == "OnClickPoint")
            mToggles[2].IsOn = true;
        else if (type == "OnClickChange" && data is SkillTreeSkillItemValue entry)
            mSkillTreeSkillView?.Change(entry, mSkillTreeTreeView?.ListSkills);
    }

    /// <summary>An open list goes first; then back to where the player came from, or to the line-up, where the lord stands.</summary>
    public void OnBack()
    {
        // The list only counts as open while its view is active too; on another tab, back leaves
        // the screen.
        if (mSkillTreeSkillView is { Object.Active: true, GoBackupSkills.Active: true } skills)
            skills.ShowList(false);
        else
            ModuleManager.Back(Object, ModuleName.Formation);
    }
}
