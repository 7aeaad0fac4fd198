namespace Sixfold;

/// <summary>Reminds the player that his furnace is cold.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryStartWorkPopup")]
public sealed class FactoryStartWorkPopup : SinglePopup<FactoryStartWorkPopup>
{
    TypeEventHandler? mHandler;

    /// <param name="handler">Hears "OnClickStart" when the player wants it lit.</param>
    public static void Show(TypeEventHandler? handler) => OpenOne()?.mHandler = handler;

    public void OnClickStart()
    {
        mHandler?.Invoke("OnClickStart", null);
        Close();
    }

    public void OnClickClose() => Close();
}
