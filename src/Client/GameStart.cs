namespace Sixfold;

/// <summary>Puts the game together and runs it in its window.</summary>
static class GameStart
{
    /// <param name="desktop">The system and the folders to run in.</param>
    /// <param name="began">Hears of the stage right before the window opens.</param>
    public static void Run(SystemDesktop desktop, Action<Stage>? began = null)
    {
        NativeMemory.KeepSmall();
        var types = Task.Run(static () => ComponentTypes.Register(typeof(GameStart).Assembly));
        _ = Task.Run(Fonts.Prepare);
        var stage = new Stage();
        using var web = new HttpWeb(stage.Post);
        Services.Desktop = desktop;
        Services.Preferences = new FilePreferences(Path.Combine(desktop.DataFolder, "preferences.json"));
        Services.Credentials = new FileCredentials(Path.Combine(desktop.DataFolder, "credentials"));
        Services.Web = web;
        Assets.Source = new ClientAssets();
        types.Wait();
        // Its picture is decoded while the window opens.
        BuiltInAssets.Load<Template>(AssetURI.GetModulePath(ModuleName.Download))?.Prepare();
        Scenes.LoadMain();
        using var sound = SoundDevice.Open();
        began?.Invoke(stage);
        GameWindow.Run(stage);
        SocketManager.DisposeInstance();
        Services.Preferences.Save();
    }
}
