/*
 * Switches the screen between its checking page and its strengthening page, and tells the scripts
 * about the tabs and the centred tactic. OnStart connects the tabs and the checking page's
 * handler. The tab handlers act only on the toggle that went on, then change the page and call
 * onEventHandler. When the screen is destroyed, the navigation flag and the model's cached lists
 * are dropped.
 */
namespace Sixfold;

/// <summary>The screen of tactics: all of them to look at, and where they learn.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsModule")]
public sealed class TacticsController : UIScriptBehaviour
{
    /// <summary>Set by scripts: hears the tabs.</summary>
    public ScriptFunction? onEventHandler;

    [Child("Check")] TacticsCheckController mCheck;
    [Child("Strengthen")] TacticsStrengthenController mStrengthen;
    [Child("Menu/Tab/TabCheck")] Toggle mTabCheck;
    [Child("Menu/Tab/TabStrengthen")] Toggle mTabStrengthen;

    TacticsModel mModel;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<TacticsModel>();
        mCheck.eventHandler = OnCheckSuccess;
        mTabCheck.Changed.Add(OnChangeCheck);
        mTabStrengthen.Changed.Add(OnChangeStrengthen);
        base.OnStart();
    }

    public void OnClose() => ModuleManager.Back(Object);

    protected override void OnDestroyed()
    {
        if (NavigationHelper.HasFlag(ModuleName.Tactics))
            NavigationHelper.RemoveFlag(ModuleName.Tactics);
        // Still null if the screen goes before OnStart has run. Clearing makes the next screen
        // sort and filter the tactics again.
        mModel?.Clear();
    }

    void OnChangeCheck(Toggle toggle)
    {
        if (!toggle.IsOn)
            return;
        ShowStrengthen(false);
        onEventHandler?.Call("OnChangeCheck");
    }

    void OnChangeStrengthen(Toggle toggle)
    {
        if (!toggle.IsOn)
            return;
        if (mModel.GetAllCombineTactics().Count == 0)
        {
            LabelAlert.Show("请先激活一个阵法!");
            // The page has not been switched yet, so only the tab has to go back.
            mTabCheck.SetSilently(true);
            return;
        }

        ShowStrengthen(true);
        mStrengthen.ScrollToActive();
        onEventHandler?.Call("OnChangeStrengthen");
    }

    void ShowStrengthen(bool shown)
    {
        mCheck.Object.Active = !shown;
        mStrengthen.Object.Active = shown;
    }

    /// <summary>Tells the scripts which tactic has come to the middle.</summary>
    void OnCheckSuccess(string type, object? data)
    {
        if (type == "OnCenterBody" && data is TacticsValue tactics)
            ScriptManager.MessageManager?.LuaBroadcast("TacticsChoseBody", [tactics.fid]);
    }
}
