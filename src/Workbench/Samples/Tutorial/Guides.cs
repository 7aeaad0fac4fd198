/*
 * Shows the guide layer in its different forms: a hole with an arrow, a talker, a popup and a
 * title. Most samples enter the game or open a module, call Open to get the Guide object, and then
 * fill one of its parts directly. Home instead executes a numbered guide over the Bag, and Story
 * uses a popup of its own that needs only the tables.
 */
namespace Sixfold.Workbench.Samples;

static class Guides
{
    [Sample("Guide/GuideModule", "hole")]
    static void Hole(ClientHost host)
    {
        host.OpenModule("Formation");
        var place = new Area(new Vector2(-41, 451), new Vector2(104, 104));
        // Overlay and arrow get the same area, so the arrow points at the hole.
        Open(host).Find<GuideOverlay>("Overlay")!.Show(place);
        host.Find("Guide/Arrow").Get<GuideArrow>()!.Show(place);
    }

    [Sample("Guide/GuideModule", "home")]
    static void Home(ClientHost host)
    {
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        host.Run(0.5f);
        ModuleManager.Show(ModuleName.Bag);
        // Executed only after Bag is shown, so the guide starts with that module in front and not
        // City.
        ModelManager.GetModel<GuideModel>().Execute(64001);
        host.Run(1);
    }

    [Sample("Guide/GuideModule", "left")]
    static void Left(ClientHost host) => Speak(host, 11014, GuideTalker.Type.Left, "嘘。草里有声音。");

    [Sample("Guide/GuideModule", "right, dark")]
    static void Right(ClientHost host) => Speak(host, 14011, GuideTalker.Type.Right, "台上的人，管昨天的戏叫梦。我管它叫排练。台上的人，管昨天的戏叫梦。我管它叫排练。", isDark: true);

    [Sample("Guide/GuideModule", "opened")]
    static void Opened(ClientHost host)
    {
        host.Enter();
        Open(host).Find<GuidePopup>("Popup")!.Data = XmlModel.Get<XmlOpenConditions>("SecretStore");
    }

    [Sample("Guide/GuideModule", "the title")]
    static void Title(ClientHost host)
    {
        host.Enter();
        Open(host);
        var opening = host.Find("Guide/Animation").Get<GuideAnimation>()!;
        opening.Show("guide2");
        host.Run(1);
        // The text is a separate step, started one second into the animation.
        opening.ShowText();
        host.Run(4);
    }

    [Sample("Guide/GuideStoryPopup")]
    static void Story(ClientHost host)
    {
        host.LoadTables();
        GuideStoryPopup.Show(66016, null);
        host.Run(14);
    }

    /// <summary>
    /// Executes 0 and ticks once before looking for the Guide object, whose parts the callers then
    /// fill.
    /// </summary>
    static SceneObject Open(ClientHost host)
    {
        ModelManager.GetModel<GuideModel>().Execute(0);
        host.Tick();
        return host.Find("Guide");
    }

    /// <summary>
    /// The hero id serves twice: 11014 gives the picture body_11014 and the row whose name is
    /// shown. An id without a row would fail at name.
    /// </summary>
    static void Speak(ClientHost host, int hero, int side, string line, bool isDark = false)
    {
        host.OpenModule("HandUp");
        Open(host).Find<GuideTalker>("Talker")!.Show($"body_{hero}", XmlModel.Get<XmlHero>(hero)!.name, line, side, false, isDark);
    }
}
