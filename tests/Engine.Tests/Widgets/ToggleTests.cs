/*
 * Checks when toggles tell their handlers of a change and how a group keeps one of them on. Add
 * makes three toggles side by side, Run plays a short script of sets, touches and ticks on them,
 * and Hear writes each notice into a shared list whose order is then compared. Notices begin with
 * the first tick; after it, a change is told without waiting for another.
 */
namespace Sixfold.Tests;

public class ToggleTests
{
    readonly Sample sample = new();
    readonly List<string> heard = [];

    // a, b and c are toggles with handlers; "+a" sets one on by code, "-a" off, "a" touches it, "|" is a tick.
    [Theory]
    [InlineData(0, "|", "a- b- c-")]
    [InlineData(0, "+a | +a -a", "a+ b- c- a-")]
    [InlineData(0, "| b b", "a- b- c- b+ b-")]
    [InlineData(1, "|", "")]
    [InlineData(1, "+b | |", "b+")]
    [InlineData(1, "+a +b | ", "b+")]
    [InlineData(1, "+a | b", "a+ a- b+")]
    [InlineData(1, "+a | +c +c a a", "a+ a- c+ c- a+")]
    [InlineData(1, "+a | -a b", "a+ a- b+")]
    public void NoticesComeInOrder(int group, string steps, string notices)
    {
        // With "+a +b |" in a group, a is displaced before the first tick and is never heard. With
        // "+a | b" the displaced toggle speaks first: "a- b+". A touch on the one that is on
        // changes nothing, yet code may switch it off.
        var toggles = Add(sample.Root, group);
        foreach (var toggle in toggles.Values)
            toggle.Changed.Add(Hear);

        Run(toggles, steps);

        Assert.Equal(notices, string.Join(' ', heard));
    }

    [Fact]
    public void SettingFromWithinAHandlerIsSilent()
    {
        var toggles = Add(sample.Root, 1);
        toggles["a"].IsOn = true;
        sample.Tick();
        foreach (var toggle in toggles.Values)
            toggle.Changed.Add(Hear);
        // Runs after Hear has noted "b+". It turns a on again and so b off, and neither change may
        // reach the list.
        toggles["b"].Changed.Add(toggle => toggles["a"].IsOn |= toggle.IsOn);

        Run(toggles, "b");

        Assert.Equal("a- b+", string.Join(' ', heard));
        Assert.Equal((true, false), (toggles["a"].IsOn, toggles["b"].IsOn));
    }

    [Fact]
    public void LooksFollowASilentChangeInTheWholeGroup()
    {
        var toggles = Add(sample.Root, 1);
        var lights = toggles.Values.Select(static toggle => new SceneObject("Light", toggle.Object)).ToArray();
        foreach (var (toggle, light) in toggles.Values.Zip(lights))
            toggle.Object.Add<Toggled>().Shows.Add(light);
        toggles["b"].IsOn = true;
        sample.Tick();

        // No tick follows, so the lights must change within this call, that of the displaced b
        // included.
        toggles["a"].SetSilently(true);

        Assert.Equal([true, false, false], lights.Select(static light => light.Active));
    }

    [Fact]
    public void AGroupEndsAtThePopupRootAndAmongTheShown()
    {
        var behind = Add(sample.Root, 1);
        var panel = sample.PutPanel("Popup", 70);
        panel.IsRoot = true;
        var popup = Add(panel.Object, 1);
        behind["a"].IsOn = popup["a"].IsOn = true;
        sample.Tick();
        popup["a"].Object.Active = false;

        popup["b"].IsOn = true;

        // The first stays on because the popup's panel is a root of its own, the second because it
        // is hidden.
        Assert.Equal((true, true, true), (behind["a"].IsOn, popup["a"].IsOn, popup["b"].IsOn));
    }

    void Hear(Toggle toggle) => heard.Add(toggle.Object.Name + (toggle.IsOn ? "+" : "-"));

    void Run(Dictionary<string, Toggle> toggles, string steps)
    {
        foreach (var step in steps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // Must come before the test for length, as "|" is one character too.
            if (step == "|")
                sample.Tick();
            else if (step.Length == 1)
                sample.Click(toggles[step].Object.Position.X, 0);
            else
                toggles[step[1..]].IsOn = step[0] == '+';
        }
    }

    Dictionary<string, Toggle> Add(SceneObject parent, int group)
    {
        var toggles = new Dictionary<string, Toggle>();
        foreach (var name in new[] { "a", "b", "c" })
        {
            // Centres lie at -100, 0 and 100 with a width of 80, so a click at a toggle's position
            // touches no neighbour.
            toggles[name] = sample.PutArea(name, new Vector2((name[0] - 'b') * 100, 0), new Vector2(80, 40), parent).Add<Toggle>();
            toggles[name].Group = group;
        }

        return toggles;
    }
}
