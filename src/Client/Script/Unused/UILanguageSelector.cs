namespace Sixfold;

/// <summary>Fills its label with a text that the scripts know by module and number.</summary>
[ForScripts]
public class UILanguageSelector : Component
{
    const string METHOD_NAME = "languagemanager";

    public string module = "";
    public int index;

    protected override void OnStart()
    {
        if (Object.Get<Label>() is not { } label || string.IsNullOrEmpty(module))
            return;
        if (Util.CallMethod(METHOD_NAME, "getlanguagebyid", module, index) is [{ } text, ..])
            label.Text = text.ToString() ?? "";
    }
}
