/*
 * Asks for the goals of an event and announces the reply as GET_COMMONACTIVITY_RESULT; the caller
 * builds the request, which goes out as given.
 */
namespace Sixfold;

[ForScripts]
public sealed class CommonActivityModel : RemoteModel, ICommonActivityModel
{
    const int Goals = 29;

    public CommonActivityModel() : base(24, ActionResult.Type.NONE) => Answer<CommonActivityVO>(Goals, CommonActivityEventType.GET_COMMONACTIVITY_RESULT);

    public void DoGetCommonActivityRequest(ASObject obj) => Ask(Goals, obj);
}

/// <summary>For whoever asks for the model by its name.</summary>
public interface ICommonActivityModel : IModel
{
    void DoGetCommonActivityRequest(ASObject obj);
}
