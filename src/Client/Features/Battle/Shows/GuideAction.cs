namespace Sixfold;

/// <summary>A show that covers the whole picture while one of six skills strikes.</summary>
[ForScripts]
public abstract class GuideAction : UIScriptBehaviour
{
    public Action? onFinished;
}
