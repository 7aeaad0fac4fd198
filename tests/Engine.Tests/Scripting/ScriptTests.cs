namespace Sixfold.Tests;

public sealed class ScriptTests : IDisposable
{
    readonly ScriptState state = new(name => name == "tools/knife" ? "return { cut = 'sharp' }"u8.ToArray() : null);
    readonly List<string> errors = [];
    readonly int thread = Environment.CurrentManagedThreadId;

    public ScriptTests()
    {
        ScriptTypes.Register(typeof(Playground));
        Log.Written += Hear;
    }

    public void Dispose()
    {
        Log.Written -= Hear;
        state.Dispose();
    }

    void Hear(LogLevel level, string text)
    {
        if (level == LogLevel.Error && Environment.CurrentManagedThreadId == thread)
            errors.Add(text);
    }

    public static TheoryData<string, object?> Travellers => new()
    {
        { "Int", int.MinValue },
        { "Long", 9007199254740993 },
        { "Long", long.MinValue },
        { "Float", 0.1f },
        { "Double", double.MaxValue },
        { "Bool", false },
        { "Text", "六合 \0 and 😀" },
        { "Text", "" },
        { "Text", null },
        { "Bytes", new byte[] { 0, 255, 128, 7 } },
        { "Kind", Kind.Rare },
        { "Perhaps", null },
        { "Perhaps", 5 },
        { "Hero", new Hero("Lin") },
        { "Point", new Vector2(1.5f, -2) },
        { "Any", 123456789012345678L },
        { "Any", new byte[] { 200, 1 } },
        { "Any", new List<string> { "a" } },
        { "Any", typeof(Hero) },
    };

    [Theory]
    [MemberData(nameof(Travellers))]
    public void ValuesComeBackEqual(string member, object? value)
    {
        state.SetGlobal("value", value);
        state.DoString($"Playground.kept = Playground.{member}(value)");
        var back = Playground.kept;
        // Without a declared type, numbers and names of scripts are doubles and texts.
        Assert.Equal(value is int or float or Kind ? Convert.ToDouble(value) : value, back);
    }

    [Theory]
    [InlineData("Playground.Which()", "none")]
    [InlineData("Playground.Which(3)", "int")]
    [InlineData("Playground.Which(3.5)", "double")]
    [InlineData("Playground.Which('3')", "text")]
    [InlineData("Playground.Which(Hero())", "hero")]
    [InlineData("Playground.Which(function() end)", "callback")]
    [InlineData("Playground.Which('a', false)", "a False 3")]
    [InlineData("Playground.Which(1, 2, 3)", "1 and 2")]
    [InlineData("Playground.Join({ 3, 4 })", "3,4")]
    [InlineData("Playground.Size(3000000000)", "long")]
    [InlineData("Playground.Count({ 3, 4 })", 2.0)]
    [InlineData("select(2, Playground.TryHalve(6))", 3.0)]
    [InlineData("Playground.Direction.Left == 3", true)]
    [InlineData("Dragon.Mood.Wild == 2", true)]
    [InlineData("Area(Vector2(1, 2), Vector2(4, 6)).High.Y", 5.0)]
    [InlineData("Playground.Sum({ b = 2, a = 1 })", "a=1,b=2")]
    [InlineData("Playground.Kind('Rare') == 4", true)]
    [InlineData("Hero('Lin'):Greet('Wu')", "Lin greets Wu")]
    [InlineData("Hero('Lin'):Price(3)", 30.0)]
    [InlineData("(pcall(Hero('Lin').Price))", false)]
    [InlineData("Hero('Lin').Password", null)]
    [InlineData("Hidden", null)]
    [InlineData("System", null)]
    [InlineData("#Hero('Lin').marks", 0.0)]
    [InlineData("require('tools.knife').cut", "sharp")]
    [InlineData("require('bit').bor(1, 6)", 7.0)]
    [InlineData("tostring(int64('9007199254740993') + 1)", "9007199254740994")]
    [InlineData("int64('9007199254740993') - 1 == 2^53", true)]
    [InlineData("int64('9007199254740993') > 5 and 5 < int64('9007199254740993')", true)]
    [InlineData("int64('9007199254740993') == int64('9007199254740993')", true)]
    [InlineData("select('#', pcall(function() int64('9007199254740993').value = 1 end)) == 2", true)]
    [InlineData("'id ' .. int64('-9007199254740993')", "id -9007199254740993")]
    [InlineData("require('cjson').encode({ 1, 'a', { deep = true } })", "[1,\"a\",{\"deep\":true}]")]
    [InlineData("tostring(require('cjson').decode('{\"id\":9007199254740993}').id)", "9007199254740993")]
    [InlineData("require('cjson').decode('[null]')[1] == require('cjson').null", true)]
    [InlineData("(require('cjson.safe').decode('{'))", null)]
    [InlineData("Playground.Text(require('cjson').decode('[null]')[1])", null)]
    public void ScriptsGet(string expression, object? result) => Assert.Equal(result, state.DoString($"return {expression}"));

    [Fact]
    public void MembersOfAnUnmarkedClassComeFromItsMarkedBase()
    {
        state.SetGlobal("dragon", new Dragon { name = "Yu" });
        Assert.Equal("Yu eats Wu", state.DoString("return dragon:Greet('Wu')"));
        Assert.Equal("dragon", state.DoString("return dragon.Title"));
        Assert.Null(state.DoString("return dragon.Hoard"));
    }

    [Fact]
    public void ACompiledChunkRunsLikeItsSource()
    {
        state.DoString("function compile() return string.dump(loadstring('return 6 * 7')) end");
        var compiled = state.GetFunction("compile")!.Call<byte[]>();
        using var other = new ScriptState(_ => compiled);
        Assert.Equal(42.0, other.DoFile("answer"));
    }

    [Fact]
    public void AFailureOfTheClientIsAnErrorThatScriptsCanCatch()
    {
        var caught = (string)state.DoString("local fine, message = pcall(Playground.Fail, 'no gold') return message")!;
        Assert.Contains("no gold", caught);
        var raw = Assert.Throws<ScriptException>(() => state.DoString("local function buy()\n Playground.Fail('no gold')\nend\nbuy()", "shop"));
        Assert.Contains("shop:2: Playground.Fail: no gold", raw.Message);
        Assert.Contains("shop:4:", raw.Message);
        Assert.IsType<InvalidOperationException>(raw.InnerException);
    }

    [Fact]
    public void AFailureOfAScriptIsLoggedWithItsTraceAndTheClientGoesOn()
    {
        state.DoString("function broken()\n local hero = nil\n return hero.name\nend", "shop");
        Assert.Null(state.GetFunction("broken")!.Call());
        Assert.Equal(0, state.GetFunction("broken")!.As<Func<int>>()());
        Assert.Equal(2, errors.Count);
        Assert.Contains("shop:3:", errors[0]);
        Assert.Contains("in function <shop:1>", errors[0]);
    }

    [Theory]
    [InlineData("os.execute")]
    [InlineData("io.popen")]
    [InlineData("package.loadlib")]
    [InlineData("debug.getregistry")]
    [InlineData("package.loaded.ffi")]
    [InlineData("select(2, loadstring('return 1LL')(), package.loaded.ffi)")]
    [InlineData("(pcall(require, 'ffi')) or nil")]
    [InlineData("(pcall(require, 'string.buffer')) or nil")]
    [InlineData("newproxy")]
    [InlineData("getmetatable(io.stdout)")]
    [InlineData("(pcall(io.open, '/etc/hostname')) or nil")]
    [InlineData("(pcall(os.remove, 'settings')) or nil")]
    [InlineData("loadstring(string.dump(function() end))")]
    public void ScriptsCannotReachTheSystem(string way) => Assert.Null(state.DoString($"local found = {way} return found or nil"));

    [Fact]
    public void AMissingLibraryIsNamed()
    {
        var message = (string)state.DoString("return select(2, pcall(require, 'pb'))")!;
        Assert.Contains("'pb' is not installed", message);
    }

    [Fact]
    public void HooksAndHandlersCanBeSetAndTakenOff()
    {
        state.DoString("""
            heard = 0
            local function hear(times) heard = heard + times end
            Playground.hook = hear
            Playground.compose = function(number, text) return text .. number end
            handlers.add(Playground, "Rang", hear)
            Playground.Ring(2)
            handlers.remove(Playground, "Rang", hear)
            Playground.Ring(5)
            """);
        Playground.hook!.Call(40);
        Assert.Equal(42.0, state.DoString("return heard"));
        Assert.Equal("card7", Playground.compose!(7, "card"));
        var (hook, compose) = (Playground.hook, Playground.compose);
        state.Dispose();
        Assert.Null(compose(7, "card"));
        Assert.Null(hook.Call(1));
        Assert.Null(Playground.hook);
        Assert.Null(Playground.compose);
        Assert.Empty(errors);
    }

    /// <summary>Scripts put something around what was there.</summary>
    [Fact]
    public void ACallbackThatSeveralShareIsReadWhole()
    {
        var heard = "";
        Playground.compose = (_, text) => heard += text;
        state.DoString("""
            handlers.add(Playground, "compose", function(number, text) return text end)
            local old = Playground.compose
            Playground.compose = function(number, text) return old(number, text .. "!") end
            """);
        Assert.Equal("card!", Playground.compose(7, "card"));
        Assert.Equal("card!", heard);
    }

    [Fact]
    public void TheSameFunctionIsTheSameCallback()
    {
        state.DoString("function f() end");
        var callback = state.GetFunction("f")!.As<Action>();
        Assert.Same(state.GetFunction("f"), state.GetFunction("f"));
        Assert.Equal(callback, state.GetFunction("f")!.As<Action>());
    }

    [Fact]
    public void HandlesAreReleasedOnBothSides()
    {
        MakeHandles();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        state.Collect();
        Assert.InRange(state.ObjectCount, 0, 10);
        Assert.InRange(state.HandleCount, 0, 20);
    }

    [Fact]
    public void DroppedObjectsGoWithoutBeingAskedFor()
    {
        state.DoString("for i = 1, 50 do Hero() end");
        Assert.Equal(50, state.ObjectCount);
        for (var i = 0; i < 1200; i++)
            state.Looper.EndOfFrame();
        Assert.Equal(0, state.ObjectCount);
    }

    void MakeHandles()
    {
        var make = state.DoString("return function(hero) return function() return hero end end") as ScriptFunction;
        var held = Enumerable.Range(0, 10_000).Select(_ => make!.Call(new Hero())).ToArray();
        Assert.True(state.HandleCount > 1000);
        GC.KeepAlive(held);
    }

    [Fact]
    public void AClosedStateGoesWhenItsLastCallHasReturned()
    {
        for (var i = 0; i < 1000; i++)
        {
            var closed = new ScriptState();
            closed.SetGlobal("close", (Action)closed.Dispose);
            var function = (ScriptFunction)closed.DoString("return function() return Playground.Any end")!;
            Assert.Equal("still here", closed.DoString("local hero = Hero('Lin') close() return hero.name == 'Lin' and 'still here'"));
            Assert.Null(function.Call());
        }
    }

    [Theory]
    [InlineData("return Playground.CallBack(down)")]
    [InlineData("return 1 + down()")]
    [InlineData("return run('return down()')")]
    [InlineData("Playground.CallBack(print) return 1 + down()")]
    [InlineData("Playground.Hero(Hero('Lin')) return 1 + down()")]
    [InlineData("collectgarbage('setpause', 0) Playground.Hero(Hero('Lin')) return 1 + down()")]
    [InlineData("Playground.Join({ 1, 2 }) return 1 + down()")]
    [InlineData("return require('cjson').encode({ int64('9007199254740993') }) .. down()")]
    [InlineData("return 1 + coroutine.wrap(down)()")]
    [InlineData("return (('a'):gsub('a', down))")]
    [InlineData("return table.sort({ 1, 2, 3 }, function() Hero('Lin') down() end)")]
    public void EndlessCallsFailInTheScriptAlone(string body)
    {
        state.SetGlobal("run", (Func<string, object?>)(code => state.DoString(code)));
        state.DoString($"print = function() end function down() {body} end");
        state.GetFunction("down")!.Call();
        Assert.NotEmpty(errors);
        Assert.Equal(3.0, state.DoString("return 1 + 2"));
    }

    [Fact]
    public void RoutinesWaitForFramesSecondsAndEnds()
    {
        state.DoString("""
            order = ""
            looper.late:add(function() order = order .. "L" end)
            routine.start(function()
              order = order .. "a"
              routine.frame()
              order = order .. "b"
              routine.ending()
              order = order .. "c"
              routine.seconds(1)
              order = order .. "d"
              error("torn")
            end)
            """);
        for (var i = 0; i < 4; i++)
        {
            state.Looper.Frame(0.5f);
            state.Looper.Late(0.5f);
            state.Looper.EndOfFrame();
        }

        Assert.Equal("abLcLdLL", state.DoString("return order"));
        Assert.Contains("torn", Assert.Single(errors));
    }
}
