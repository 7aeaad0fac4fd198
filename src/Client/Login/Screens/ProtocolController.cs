namespace Sixfold;

/// <summary>The user agreement. The login goes on once the player has agreed.</summary>
[OnTemplate("Login/ProtocolWindow")]
public sealed class ProtocolController : Component
{
    LoginModel mModel;

    protected override void OnStart() => mModel = ModelManager.GetModel<LoginModel>();

    public void OnContinue()
    {
        mModel.NotifyAnObserver(LoginEventType.ContinueGame);
        PopupManager.RemovePopup(Object);
    }
}
