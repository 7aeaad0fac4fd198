namespace Sixfold;

public sealed partial class DownloadController
{
    /// <summary>Everything that scripts and screens need is in place: the scripts begin, and the player may log in.</summary>
    void OnResourceInited() => ModuleManager.Show(ModuleName.Login);
}
