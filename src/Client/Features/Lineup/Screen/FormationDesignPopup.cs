namespace Sixfold;

/// <summary>Where the heroes stand in a fight: the player drags them about.</summary>
[ForScripts]
[OnTemplate("Formation/FormationDesignPopup")]
public sealed class FormationDesignPopup : SinglePopup<FormationDesignPopup>
{
    CloseEventHandler? mCloseHandler;

    public CloseEventHandler? CloseHandler
    {
        set => mCloseHandler = value;
    }

    public static void Show(CloseEventHandler? closeHandler) => OpenOne()?.mCloseHandler = closeHandler;

    public void OnClickClose() => Close();

    protected override void OnClosed() => mCloseHandler?.Invoke(1);
}
