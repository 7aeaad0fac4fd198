namespace Sixfold;

/// <summary>A page of buttons that open the modules they are named after, or go back to the login.</summary>
[ForScripts]
[OnTemplate("Other/OtherModule")]
public sealed class OtherController : Controller
{
    [Children("Center/Navigation")] Button[] mNavigation = [];

    protected override void OnStart()
    {
        foreach (var button in mNavigation)
            button.Clicked.Add(Open);
    }

    public void OnClose() => ModuleManager.Hide(Object, true);

    static void Open(Button button)
    {
        if (button.Object.Name == ModuleName.Login)
            GameManager.GetInstance().RetrunLogin();
        else
            ModuleGate.Open(button.Object.Name);
    }
}
