using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A player who only does what the tutorial shows him: he taps the middle of the hole, or anywhere while somebody speaks, and closes what opens.</summary>
sealed class Pupil(ClientHost host)
{
    static readonly Vector2 middle = new(320, 569);

    /// <summary>Popups of others that come up meanwhile, with the button that closes them.</summary>
    static readonly string[] others = ["LevelupPopup(Clone)/Center/Confirm", "GuideStoryPopup(Clone)/Skip"];

    readonly GuideModel guide = ModelManager.GetModel<GuideModel>();

    /// <summary>All steps that he has seen.</summary>
    public HashSet<int> Seen { get; } = [];

    /// <summary>Hears of each step that he comes to.</summary>
    public Action<int>? Looks { get; init; }

    /// <summary>To the end, or until a step has begun.</summary>
    public void Follow(float limit = 600, int until = 0)
    {
        for (var left = limit; guide.Step != 0 && !Seen.Contains(until); left -= 0.5f)
        {
            if (left < 0)
                throw new TimeoutException($"The tutorial stands still at step {guide.Step - 1}. It came through {string.Join(' ', Seen.TakeLast(12))}. The log ends with:\n{string.Join('\n', host.Lines.TakeLast(10))}");
            host.Run(0.5f);
            if (Seen.Add(guide.Step - 1))
                Looks?.Invoke(guide.Step - 1);
            if (guide.Step - 1 != until)
                Act();
        }
    }

    void Act()
    {
        if (Shown("Guide/Popup/Goto") is { } opened)
            host.Tap(opened);
        else if (Shown("Guide/Talker") is not null)
            host.TapAt(middle);
        else if ((Shown("Guide/Overlay/Focus") ?? Shown("Guide/Overlay/Halo")) is { } hole)
            host.TapAt(middle + hole.Position);
        else if (others.Select(Shown).FirstOrDefault(static button => button is not null) is { } button)
            host.Tap(button);
    }

    SceneObject? Shown(string path) => host.Root.Find(path) is { IsShown: true } place ? place : null;
}
