namespace Sixfold.Tests;

public sealed class ScriptSceneTests : IDisposable
{
    readonly Stage stage = new();
    readonly ScriptState state = new();

    public void Dispose() => state.Dispose();

    [Fact]
    public void ADestroyedObjectReadsAsNil()
    {
        ScriptTypes.Register(typeof(Playground));
        var card = new SceneObject("card");
        state.SetGlobal("card", card);
        Playground.kept = card;
        Assert.Equal("card", state.DoString("return card.Name"));
        Assert.Equal(false, state.DoString("return isnil(card)"));
        card.Destroy();
        Assert.Equal(true, state.DoString("return isnil(card)"));
        Assert.Equal(true, state.DoString("return Playground.kept == nil"));
        Assert.Null(state.DoString("return Playground.Any(card)"));
    }

    [Fact]
    public void ScriptsCountTheChildrenOfAnObject()
    {
        var lamp = new SceneObject("lamp");
        _ = (new SceneObject("wick", lamp), new SceneObject("shade", lamp));
        state.SetGlobal("lamp", lamp);
        Assert.Equal("2 shade nil", state.DoString("return #lamp.Children .. ' ' .. lamp.Children[1].Name .. ' ' .. tostring(lamp.Children[2])"));
    }

    [Fact]
    public void ComponentClassesOfScriptsAreNamedLikeAllOthers()
    {
        state.DoString("""
            steps = ""
            component("Blinker", {
              times = 3,
              start = function(self) steps = steps .. self.component.Object.Name .. self.times end,
              frame = function(self, elapsed) self.times = self.times + elapsed end,
              destroyed = function(self) steps = steps .. self.times end,
            })
            """);
        var lamp = new SceneObject("lamp");
        Assert.NotNull(lamp.Add("Blinker"));
        stage.Tick(0.5f);
        lamp.Destroy();
        stage.Tick(0.5f);
        Assert.Equal("lamp33.5", state.DoString("return steps"));
    }
}
