/*
 * Runs small Lua scripts against a hosted client and checks what they can do with figures, tabs
 * and screens. The constructor registers the panel manager for scripts, adds two templates and
 * defines the Lua globals that the tests share. Callbacks append to the global "told", so one
 * string shows both what was heard and in which order. Much of the work is done only as the host
 * ticks, which is why the tests tick before they read a result.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class ScriptScreenTests : IDisposable
{
    readonly ClientHost host = new();
    readonly ScriptState scripts = new();

    public ScriptScreenTests()
    {
        ScriptTypes.Register(typeof(PanelManager));
        host.AddTemplate("Tent/TentModule", "<Panel name='TentModule' look='screen'><Label name='Title' text='棚'/></Panel>");
        host.AddTemplate("Tent/Lamp", "<Panel name='Lamp' look='popup'><Label name='Title' text='灯'/></Panel>");
        // tell is the callback for an opened screen. It notes name and title at once and hands the
        // name to the listener as its data, so that onDestroy can still say which screen has
        // closed.
        scripts.DoString("""
            told = ""
            panels = LuaHelper.GetPanelManager()
            function tell(screen)
              local name = screen.Name
              told = told .. name .. screen:Find("Title"):Get("Label").Text .. " "
              LuaListener.Get(screen, name).onDestroy = function(data) told = told .. data .. " closed " end
            end
            """);
    }

    public void Dispose()
    {
        scripts.Dispose();
        host.Dispose();
    }

    /// <summary>
    /// EVENT_ATTACK and EVENT_HURT reach the script as 1 and 2, while dust and breath don't reach
    /// its handler. That makes "blow12" out of the start of the motion and its three events.
    /// </summary>
    [Fact]
    public void ScriptsHearWhatAFigureDoes()
    {
        using var file = new MemoryStream("""
            <Skeleton>
              <Motion name="blow" length="0.5">
                <Event time="0.1" name="EVENT_ATTACK"/><Event time="0.2" name="EVENT_HURT"/><Event time="0.3" name="dust"/>
              </Motion>
              <Motion name="rest" length="0.5"><Event time="0" name="breath"/></Motion>
            </Skeleton>
            """u8.ToArray());
        var body = new SceneObject("Body", host.Root);
        var skeleton = body.Add<Skeleton>();
        skeleton.Data = SkeletonData.Read("body", file, static _ => null);
        scripts.SetGlobal("body", body);
        scripts.DoString("""
            local listener = LuaBonar.Get(body, "gone")
            listener.onEventHandler = function(kind) told = told .. kind end
            listener.onAnimationStart = function(track) told = told .. track.Motion end
            listener.onAnimationComplete = function() told = told .. " over" end
            listener.onAnimationEnd = function() told = told .. " end " end
            listener.onDestroy = function(data) told = told .. data end
            listener:AddEventHandler()
            """);
        skeleton.Play("blow", 1);
        host.Run(0.7f);
        var breaths = 0;
        // Other names are heard here. The handler is added before rest starts because breath comes
        // at time 0. Without a count the motion repeats, so 1.3 seconds of a 0.5 second motion
        // give breaths at 0, 0.5 and 1.0.
        skeleton.Custom += (_, name) => breaths += name == "breath" ? 1 : 0;
        skeleton.Play("rest");
        host.Run(1.3f);
        Assert.Equal(3, breaths);
        body.Destroy();
        host.Tick();
        // Only the beginning is compared, since rest goes on repeating and the listener may add
        // its own data when the body is destroyed.
        Assert.StartsWith("blow12 over end rest over", (string)scripts.DoString("return told")!);
    }

    [Fact]
    public void ScriptsMakeTabsWithARedDot()
    {
        // The red dot starts inactive, so the "true" at the end can only come from the controller.
        // Its Data has to arrive in both labels.
        host.AddTemplate("Tent/Tab", "<Object name='Tab'><RankToggleTabController/><Label name='LabelNormal'/><Label name='LabelSelect'/><Object name='RedDot' active='false'/></Object>");
        scripts.DoString("""
            tab = AssetManager.Instace:LoadAtModule("Tab", "Tent"):Make(panels.Root)
            tab:Get("RankToggleTabController").Data = "榜"
            tab:Get("RankToggleTabController").RedDot = true
            """);
        host.Tick();
        Assert.Equal("榜榜true", scripts.DoString("""return tab:Find("LabelNormal"):Get("Label").Text .. tab:Find("LabelSelect"):Get("Label").Text .. tostring(tab:Find("RedDot").Active)"""));
    }

    [Fact]
    public void ScriptsOpenScreensAndAreToldWhenTheyClose()
    {
        scripts.DoString("""
            panels:LuaShow("Nowhere", tell)
            panels:LuaShow("Tent", tell)
            """);
        // Nothing is opened within the call itself. The callback for Tent comes with the next
        // tick, and the one for Nowhere, which has no template, doesn't come.
        Assert.Equal("", scripts.DoString("return told"));
        host.Tick();
        host.Expect("Modules/Tent/Nothing.tmpl");
        scripts.DoString("""
            panels:LuaShowPopup("Modules/Tent/Lamp.tmpl", tell, true, panels.Root)
            panels:LuaShowPopup("Modules/Tent/Nothing.tmpl", tell)
            """);
        host.Tick();
        scripts.DoString("panels:Close('Lamp') panels:Close('Tent')");
        host.Tick();
        // A screen bears the name it was asked for, a popup that of its template with "(Clone)",
        // though it is closed as plain Lamp. Lamp is closed first, yet Tent is heard first.
        Assert.Equal("Tent棚 Lamp(Clone)灯 Tent closed Lamp(Clone) closed ", scripts.DoString("return told"));
    }
}
