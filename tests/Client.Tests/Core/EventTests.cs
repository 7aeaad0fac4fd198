/*
 * Covers how events travel from models to observers and, through MessageManager, to scripts, and
 * what is left of models after they are destroyed. Observers are called at once, while scripts
 * hear an event at the next Tick, so tests of the bridge tick the stage before they look. Handlers
 * write into heard, whose order is part of what is checked. The last test reads the client's
 * sources instead and keeps the lower layers from naming features.
 */
using System.Text.RegularExpressions;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed partial class EventTests : IDisposable
{
    readonly Stage stage = new();
    readonly ScriptState scripts = new();
    readonly List<string> heard = [];
    readonly Sample model = new();

    sealed class Sample : Model;

    public EventTests()
    {
        stage.LoadScene(() => new SceneObject("Index"));
        stage.Tick(0);
    }

    public void Dispose()
    {
        // ScriptManager and ModelManager are single instances for the whole process, so bridges
        // and models would otherwise reach the next test.
        ScriptManager.GetInstance().Dispose();
        ModelManager.DisposeInstance();
        scripts.Dispose();
    }

    [Fact]
    public void ObserversThatComeOrGoDuringAnEventCountFromTheNextOne()
    {
        // Event 1 goes to the observers it started with: First, Last and the one for once. By then
        // First has removed itself and added Last again, so event 2 is heard by Last twice.
        // RemoveObserver takes away one entry, not both, so event 3 is heard once.
        void Last(object? data) => heard.Add($"last {data}");
        void First(object? data)
        {
            heard.Add($"first {data}");
            model.RemoveObserver("Change", First);
            model.AddObserver("Change", Last);
        }

        model.AddObserver("Change", First);
        model.AddObserver("Change", Last);
        model.AddOnceObserver("Change", data => heard.Add($"once {data}"));
        model.NotifyAnObserver("Change", 1);
        model.NotifyAnObserver("Change", 2);
        model.RemoveObserver("Change", Last);
        model.NotifyAnObserver("Change", 3);
        Assert.Equal(["first 1", "last 1", "once 1", "last 2", "last 2", "last 3"], heard);
    }

    [Fact]
    public void AnObserverThatFailsKeepsNobodyElseFromHearing()
    {
        // The exception must stop neither the second observer nor the caller of NotifyAnObserver,
        // as the test doesn't catch it.
        model.AddObserver("Change", _ => throw new InvalidOperationException());
        model.AddObserver("Change", _ => heard.Add("second"));
        model.NotifyAnObserver("Change");
        Assert.Equal(["second"], heard);
    }

    /// <summary>Screens go after their models when the player returns to login.</summary>
    [Fact]
    public void ADestroyedModelHearsNothingAndHarmsNobody()
    {
        model.AddObserver("Change", _ => heard.Add("Change"));
        model.Destroy();
        // After Destroy, adding, removing and notifying do nothing and don't throw, so screens
        // that close late need not ask whether their model still lives.
        model.AddObserver("Change", _ => heard.Add("Change"));
        model.RemoveObserver("Change");
        model.NotifyAnObserver("Change", null);
        Assert.False(model.HasObserver("Change"));
        Assert.Empty(heard);
    }

    /// <summary>The model is older than the bridge, as some are that the first frame makes.</summary>
    [Theory]
    [InlineData(5, "5")]
    [InlineData(5L, "\"5\"")]
    [InlineData("甲", "\"甲\"")]
    [InlineData(null, "nothing")]
    [InlineData(new[] { 1, 2 }, "\"[1,2]\"")]
    public void ScriptsHearEventsAtTheEndOfTheFrame(object? data, string expected)
    {
        var bridge = ScriptManager.GetInstance().AddManager<MessageManager>(ManagerName.Message);
        // Maps an event to the numbers of its listeners. Only 7 gets a function below; 1 has none
        // and must not get in the way.
        bridge.LuaMessageEvent = new() { ["Change"] = [7, 1] };
        // Counting the arguments tells an event without data from one that passes nil. An int
        // comes as a number, while a long comes as text and an array as JSON text.
        scripts.DoString("""
            function listen(...)
                local value = ...
                heard = select('#', ...) == 0 and 'nothing' or type(value) == 'string' and '"' .. value .. '"' or tostring(value)
            end
            """);
        bridge.LuaAddListener(7, scripts.GetFunction("listen")!);
        // Once an event is listed for the scripts, observers in C# no longer get it, so heard must
        // stay empty.
        model.AddObserver("Change", _ => heard.Add("the scripts own this event"));

        model.NotifyAnObserver("Change", data);
        // Still nil, because the event waits for the frame to end.
        Assert.Null(scripts.DoString("return heard"));
        stage.Tick(0);
        Assert.Equal(expected, scripts.DoString("return heard"));
        Assert.Empty(heard);
    }

    [Fact]
    public void ASceneIsNoDataForScripts()
    {
        using var log = new ClientLog();
        var bridge = ScriptManager.GetInstance().AddManager<MessageManager>(ManagerName.Message);
        bridge.AddObserver("Shown", _ => heard.Add("Shown"));
        // Data that holds a scene object can't be turned into JSON, so this event is logged and
        // dropped. The next one still arrives, which leaves a single entry in heard.
        bridge.StartNotify("Shown", new { Object = stage.SceneRoot });
        bridge.StartNotify("Shown", 1);
        stage.Tick(0);
        Assert.Equal(["Shown"], heard);
        Assert.Contains("StartNotify json decode error:Shown", log.Lines);
    }

    [Fact]
    public void OnlyModelsAndComponentsCanBeMadeByName()
    {
        // By name or by type, the same instance is found. Names of other types, be it a system
        // class or a table record, give null instead of an object.
        Assert.Same(ModelManager.GetModel("GlobalModel"), ModelManager.GetModel<GlobalModel>());
        Assert.Null(ModelManager.GetModel("System.Diagnostics.Process"));
        Assert.Null(ModelManager.GetModel(nameof(XmlHero)));
        // A model is no component, so it can't be attached to a scene object by name.
        Assert.Null(ScriptManager.AddComponent(stage.SceneRoot!, nameof(GlobalModel)));
        Assert.Null(Util.AddComponent(stage.SceneRoot!, "mscorlib", "Object"));
    }

    [Fact]
    public void AModelThatFailsToEndDoesNotKeepTheOthersAlive()
    {
        ModelManager.GetInstance().Add("Failing", new Failing());
        ModelManager.GetInstance().Add("Sample", model);
        model.AddObserver("Change", _ => heard.Add("Change"));
        ModelManager.DisposeInstance();
        // Had the exception from Failing ended the clean-up early, Sample could still have its
        // observer and would write into heard.
        model.NotifyAnObserver("Change", null);
        Assert.Empty(heard);
    }

    sealed class Failing : Model
    {
        public override void Destroy() => throw new InvalidOperationException("stuck");
    }

    /// <summary>A type has a file of its name, so the names of files tell who uses whom.</summary>
    [Fact]
    public void TheGroundTellsFeaturesWhatHappensWithoutKnowingThem()
    {
        static string[] Sources(params string[] folders) =>
            [.. folders.SelectMany(static folder => Directory.GetFiles(Path.Combine(Project.Folder, "src/Client", folder), "*.cs", SearchOption.AllDirectories))];
        // Cuts at the first dot, so a source called Hero.Skills.cs counts for the type Hero.
        static string TypeOf(string source) => Path.GetFileName(source).Split('.')[0];
        // What only scripts call speaks of everything.
        var ground = Array.FindAll(Sources("Core", "UI", "Net", "Config", "Assets", "Script"), static source => !source.Contains("Unused", StringComparison.Ordinal));
        // A name that stands in both layers is taken out, or the ground would be reported for
        // using its own type.
        var features = Sources("Features").Select(TypeOf).Except(ground.Select(TypeOf)).ToHashSet();

        // Compares plain words, not resolved types: a local or a property that is called like a
        // feature's type is reported, too.
        Assert.Empty(ground.SelectMany(source => Names().Matches(File.ReadAllText(source)).Where(name => features.Contains(name.Value)).Select(name => $"{source} uses {name}")));
    }

    /// <summary>Comments and texts are taken whole, so nothing in them is a name.</summary>
    [GeneratedRegex("//.*|\"[^\"\n]*\"|\\w+")]
    private static partial Regex Names();
}
