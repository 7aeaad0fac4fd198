namespace Sixfold;

/// <summary>The page of the hub on which a gift code can be typed.</summary>
[ForScripts]
[OnTemplate("GiftCode/GiftCodeModule")]
public sealed class GiftCodeController : Controller
{
    [Child("TextInput")] Input mInput;

    public void OnClickExchange() => ModelManager.GetModel<ActiveNumModel>().DoGetActiveNumRequest(new ASObject { ["activeNum"] = mInput.Text });
}
