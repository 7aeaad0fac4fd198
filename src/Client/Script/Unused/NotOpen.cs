namespace Sixfold;

/// <summary>The screen of a module that is not open yet; its template says so.</summary>
[ForScripts]
public sealed class NotOpen : Controller
{
    public Button mIcon1;

    public void InitializeView()
    {
    }

    public void onCloseTitle()
    {
    }
}
