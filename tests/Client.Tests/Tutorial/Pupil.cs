using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A player who only does what the tutorial shows him: he taps the middle of the hole, or anywhere while somebody speaks, and closes what opens.</summary>
sealed class Pupil(ClientHost host)
{
    static readonly Vector2 middle = new(320, 569);

    /// <summary>Popups of others that come up meanwhile, with the button that closes them.</summary>
    static readonly string[] others = 
    [
        "LevelupPopup(Clone)/Center/Confirm", "GuideStoryPopup(Clone)/Skip", "RewardPopup(Clone)/Popup/Background/Confirm", "HeroReliveSuccPopup(Clone)/Background",
        "City/AnchorModule/Dungeon/DungeonMap(Clone)/DungeonExtraReward(Clone)/Popup/GetReward",
    ];

    readonly GuideModel guide = ModelManager.GetModel<GuideModel>();

    /// <summary>All steps that he has seen.</summary>
    public HashSet<int> Seen { get; } = [];

    /// <summary>Hears of each step that he comes to.</summary>
    public Action<int>? Looks { get; init; }

    /// <summary>What the tutorial has said when it gave up, if it did.</summary>
    public string? Complaint { get; private set; }

    /// <summary>To the end, or until a step has begun.</summary>
    public void Follow(float limit = 600, int until = 0)
    {
        var before = host.Lines.Count;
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

        Complaint = host.Lines.Skip(before).FirstOrDefault(static line => line.Contains("gives up", StringComparison.Ordinal));
    }

    /// <summary>Watches a fight that has just begun, if there is one, and takes what he has won.</summary>
    public void EndFight()
    {
        UIBattleDrawItemRender? Card() => host.Root.GetBelow<UIBattleDrawItemRender>(hidden: false).FirstOrDefault();
        host.Run(1.5f);
        host.RunUntil(() => !ModelManager.GetModel<BattleModel>().IsBattle || Card() is not null, 300);
        if (Card() is not { } card)
            return;
        if (card.Object.IsShown)
            host.Tap(card.Object);
        host.Run(3);
        host.Tap(host.Root.GetBelow<BattleDragFinishController>()[0].Object.Find("Button/Confirm")!);
        host.Run(4);
        if (Shown("RewardPopup(Clone)/Popup/Confirm") is { } taken)
            host.Tap(taken);
    }

    void Act()
    {
        if (Shown("Guide/Popup/Goto") is { } opened)
            host.Tap(opened);
        else if (Shown("Guide/Talker") is not null)
            host.TapAt(middle);
        else if ((Shown("Guide/Overlay/Focus") ?? Shown("Guide/Overlay/Halo")) is { } hole)
            host.TapAt(middle + hole.Position);
        else if (!IsLocked && others.Select(Shown).FirstOrDefault(static button => button is not null) is { } button)
            host.Tap(button);
    }

    /// <summary>As if he had come to this level by playing: the places behind him are those that are usual then.</summary>
    public void GrowTo(int level)
    {
        host.Do(player =>
        {
            player.User.level = level;
            player.Part<Chapters.State>().Places.Clear();
            player.Part<Chapters.State>().Boxes.Clear();
            player.Part<Road.State>().IsBegun = player.Part<Chapters.State>().IsBegun = player.Part<Tower.State>().IsBegun = false;
            var lord = player.Things.Heroes.Find(static hero => hero.is_on == 1)!;
            (lord.hero_level, lord.relive_level) = (level, 0);
            player.Tell(lord);
            Handlers.RunAtEntry(player);
        });
        host.WaitFor(() => GlobalModel.GetUser().level == level && ModelManager.GetModel<GlobalModel>().GetMainHero() is { relive_level: 0 } lord && lord.hero_level == level);
        host.Run(0.5f);
    }

    /// <summary>While the tutorial lets the player only look.</summary>
    bool IsLocked => host.Root.Find("Guide")?.Get<TouchArea>()?.Enabled == true;

    SceneObject? Shown(string path) => host.Root.Find(path) is { IsShown: true } place ? place : null;
}
