namespace Sixfold;

/// <summary>Opens screens by the names of their modules.</summary>
[ForScripts]
public static class ModuleManager
{
    public static void Show(string name, bool isLua = false)
    {
    }
}
