/*
 * Screen values and sound switches are prepared on creation, then the managers are registered and
 * the Download module is shown. From then on each frame passes the elapsed time to the socket and
 * update managers and answers a press with a click effect. Focus and pause changes of the stage
 * are passed on to GlobalModel until the component is destroyed.
 */
namespace Sixfold;

/// <summary>The root component of the scene: prepares screen and sound, opens the first module and drives connection and timers.</summary>
public sealed class Index : Component
{
    /// <summary>Focus and pause are told from the first frame on.</summary>
    bool hasRun;

    protected override void OnCreated()
    {
        Object.Stage!.Paused.Add(OnPause);
        Object.Stage.FocusChanged.Add(OnFocus);
        EnvUtil.Init();
        Palette.Use();
        if (Config.IsLogined)
            return;
        Config.Aspect = (float)Screen.Width / Screen.Height;
        Config.GameScale = Config.Aspect / DesignScreen.Aspect;
        // The screen's height in design units: 1080 by 1920 at a design width of 720 would give
        // 1280.
        Config.RealHeight = MathF.Round((float)Screen.Height * Config.DesignWidth / Screen.Width, MidpointRounding.ToEven);
        AudioManager.GetInstance().IsMusic = Services.Preferences.GetInt("Music", 1) == 1;
        AudioManager.GetInstance().IsSound = Services.Preferences.GetInt("Sound", 1) == 1;
        Logger.Log($"Real Height: {Config.RealHeight} Scale: {Config.GameScale}");
    }

    protected override void OnStart()
    {
        var managers = ScriptManager.GetInstance();
        managers.AddManager<LuaManager>(ManagerName.Lua);
        managers.AddManager<ThreadManager>(ManagerName.Thread);
        managers.AddManager<PanelManager>(ManagerName.Panel);
        managers.AddManager<MessageManager>(ManagerName.Message);
        Object.Add<ScreenLog>();
        ModuleManager.Show(ModuleName.Download);
    }

    protected override void OnFrame(float elapsed)
    {
        hasRun = true;
        // Both managers are looked up each frame, since GameManager disposes of their instances on
        // the way back to login.
        SocketManager.GetInstance().Update(elapsed);
        UpdateManager.GetInstance().Update(elapsed);
        var input = Object.Stage!.Input;
        if (input.WentDown && EffectManager.ShowClickEffect() is { } effect)
            effect.WorldPosition = input.World;
    }

    protected override void OnDestroyed()
    {
        Object.Stage!.Paused.Remove(OnPause);
        Object.Stage.FocusChanged.Remove(OnFocus);
    }

    public void OnFocus(bool hasFocus) => Tell("Focus", hasFocus);

    public void OnPause(bool isPaused) => Tell("Pause", isPaused);

    void Tell(string name, bool state)
    {
        // Earlier changes are dropped, not kept for later, so they don't request GlobalModel
        // before the first frame.
        if (hasRun)
            ModelManager.GetModel<GlobalModel>().NotifyAnObserver(name, state);
    }
}
