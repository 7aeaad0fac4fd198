namespace Sixfold;

/// <summary>The tactic that another player fights with, to look at.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsCheckOthersPopup")]
public sealed class TacticsCheckOthersPopup : SinglePopup<TacticsCheckOthersPopup>
{
    [Child("Check")] TacticsCheckOthersOthersController mCheck;

    public TypeEventHandler? CloseHandler { private get; set; }

    /// <param name="closeHandler">Called once, when it closes.</param>
    public static void Show(TacticsValue value, int userId, TypeEventHandler? closeHandler)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.CloseHandler = closeHandler;
        popup.mCheck.SetTactics(value);
    }

    public override void Open(SceneObject? parent = null) => PopupManager.AddScreen(Object, parent);

    protected override void OnClosed() => CloseHandler?.Invoke("", null);
}
