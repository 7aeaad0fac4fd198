using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class ScriptScreenTests : IDisposable
{
    readonly ClientHost host = new();
    readonly ScriptState scripts = new();

    public ScriptScreenTests()
    {
        ScriptTypes.Register(typeof(PanelManager));
        host.AddTemplate("Tent/TentModule", "<Panel name='TentModule' look='module'><Label name='Title' text='棚'/></Panel>");
        host.AddTemplate("Tent/Lamp", "<Panel name='Lamp' look='popup'><Label name='Title' text='灯'/></Panel>");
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

    [Fact]
    public void ScriptsOpenScreensAndAreToldWhenTheyClose()
    {
        scripts.DoString("""
            panels:LuaShow("Nowhere", tell)
            panels:LuaShow("Tent", tell)
            """);
        Assert.Equal("", scripts.DoString("return told"));
        host.Tick();
        scripts.DoString("""
            panels:LuaShowPopup("Modules/Tent/Lamp.tmpl", tell, true, panels.Root)
            panels:LuaShowPopup("Modules/Tent/Nothing.tmpl", tell)
            """);
        host.Tick();
        scripts.DoString("panels:Close('Lamp') panels:Close('Tent')");
        host.Tick();
        Assert.Equal("Tent棚 Lamp(Clone)灯 Tent closed Lamp(Clone) closed ", scripts.DoString("return told"));
    }
}
