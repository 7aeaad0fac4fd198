/*
 * Holds two pages, the other player's tactic and a strengthening page, and shows one at a time by
 * its tabs. Show opens the popup, stores the handler for closing and passes the tactic to the
 * first page; OnClosed calls that handler.
 */
namespace Sixfold;

/// <summary>The tactic that another player fights with, to look at.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsCheckOthersPopup")]
public sealed class TacticsCheckOthersPopup : SinglePopup<TacticsCheckOthersPopup>
{
    [Child("Check")] TacticsCheckOthersOthersController mCheck;
    [Child("Strengthen")] SceneObject mStrengthen;
    [Child("Menu/TabCheck")] Toggle mTabCheck;

    public TypeEventHandler? CloseHandler { private get; set; }

    /// <param name="closeHandler">Called once, when it closes.</param>
    public static void Show(TacticsValue value, int userId, TypeEventHandler? closeHandler)
    {
        // When OpenOne gives no popup, nothing is stored and closeHandler is not called.
        if (OpenOne() is not { } popup)
            return;
        popup.CloseHandler = closeHandler;
        popup.mCheck.SetTactics(value);
    }

    public override void Open(SceneObject? parent = null) => PopupManager.AddScreen(Object, parent);

    public void OnChangeCheck(Toggle tab) => ShowPage(!tab.IsOn);

    /// <summary>Who has no tactic yet has nothing to strengthen.</summary>
    public void OnChangeStrengthen(Toggle tab)
    {
        if (!tab.IsOn)
            return;
        // Counts the composed tactics of the player who looks, not of the one looked at.
        if (ModelManager.GetModel<TacticsModel>().GetAllCombineTactics().Count > 0)
        {
            ShowPage(true);
            return;
        }

        mTabCheck.IsOn = true;
        LabelAlert.Show("请先激活一个阵法!");
    }

    void ShowPage(bool isStrengthen)
    {
        mCheck.Object.Active = !isStrengthen;
        mStrengthen.Active = isStrengthen;
    }

    protected override void OnClosed() => CloseHandler?.Invoke("", null);
}
