/*
 * Shows small controls in states that would otherwise need a pointer or a keyboard. All fills the
 * tabs and the log, sends touches straight to two buttons through Touch, and leaves an input in
 * the middle of composing. Counting starts number and bar animations and returns while they run.
 */
namespace Sixfold.Workbench.Samples;

static class Widgets
{
    [Sample("Workbench/Widgets")]
    static void All(ClientHost host)
    {
        var page = host.Put("Workbench/Widgets");
        foreach (var (name, text) in new[] { ("On", "装备"), ("Off", "宝物"), ("Other", "碎片") })
        {
            var tab = page.Find($"Tabs/{name}")!;
            tab.Get<ToggleTabController>()!.Data = text;
            // All three tabs join one group before the first is switched on below.
            tab.Get<Toggle>()!.Group = 1;
        }

        page.Find<Toggle>("Tabs/On")!.IsOn = true;
        foreach (var line in new[] { "赵铁山加入了帮会", "获得 [ffd84a]元宝×20[-]", "黑龙会发起了挑战", "胜利！" })
            page.Find<TextList>("Log")!.Add(line);
        Touch(page, "Buttons/Hover", TouchKind.Entered);
        Touch(page, "Buttons/Pressed", TouchKind.Pressed);
        var input = page.Find<Input>("Inputs/Typing")!;
        // Focus comes first, so that the composed text has an input to go to; the tick then lets
        // it show.
        input.HasFocus = true;
        host.Stage.Input.Compose("de");
        host.Tick();
    }

    [Sample("Workbench/Counting")]
    static void Counting(ClientHost host)
    {
        var page = host.Put("Workbench/Counting");
        UITweenNumber.Begin(page.Find<Label>("Number")!, 88_600, 0.8f, "战力 ", true);
        NumberSprite.Create(page.Find("Power")!, AssetManager.Instace.LoadCommonAtlas("Digits")!, "power_", Vector2.Zero, 71, "+12480");
        UITweenBar.Begin(page.Find<Bar>("Bar")!, 1, 0.8f);
        UITweenBar.Begin(page.Find<Bar>("Turning")!, 0.4f, 0.8f, 2);
    }

    /// <summary>
    /// Calls the button's handler through ITouched at the object's own position, so no pointer has
    /// to be moved there. The path must lead to an object with a Button.
    /// </summary>
    static void Touch(SceneObject page, string path, TouchKind kind)
    {
        var target = page.Find(path)!;
        ((ITouched)target.Get<Button>()!).OnTouch(new Touch(kind, target, target.WorldPosition, Vector2.Zero));
    }
}
