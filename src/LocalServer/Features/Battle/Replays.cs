namespace Sixfold.LocalServer.Features;

/// <summary>Battles that are still to be built: the player hears so.</summary>
static class Replays
{
    [Answers(20, 1)]
    static BattleFightValue Replay() => throw new Refusal("战报回放还在搭台，后续版本开放");

    [Answers(13, 10)]
    static BattleFightValue Duel() => throw new Refusal("切磋的擂台还在搭，后续版本开放");
}
