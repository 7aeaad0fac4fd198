namespace Sixfold;

/// <summary>The same as a window, for the settings.</summary>
[ForScripts]
[OnTemplate("ActiveNum/ActiveNumModule")]
public sealed class ActiveNumController : Controller
{
    [Child("Popup/Input")] Input mInput;

    public void OnClickClose() => ModuleManager.Back(Object);

    public void OnCickBtn() => ModelManager.GetModel<ActiveNumModel>().DoGetActiveNumRequest(new ASObject { ["activeNum"] = mInput.Text });
}
