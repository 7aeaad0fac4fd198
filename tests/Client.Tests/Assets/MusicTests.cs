/*
 * Plays music through the shared AudioManager while a ClientHost lets game time pass, then reads
 * the clip and position of the first SoundPlayer below the stage's Audio object. A position near 0
 * means the piece began again, a larger one that it played on. The test framework makes a new
 * instance for each test, so every test gets a host of its own and disposes it.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class MusicTests : IDisposable
{
    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    SoundPlayer[] Players => [.. host.Stage.Find("Audio")!.GetBelow<SoundPlayer>()];

    [Fact]
    public void APieceBeginsAgainUnlessItPlaysAlready()
    {
        var audio = AudioManager.GetInstance();
        audio.PlayMusic("main_bg", true);
        host.Run(5);
        audio.PlayMusic("main_bg", true);
        Assert.Equal(5, Players[0].Position, 1);
        audio.PlayMusic("fight_bg1", false);
        host.Run(3);
        audio.PlayMusicBack();
        Assert.Equal(0, Players[0].Position, 1);
        host.Run(2);
        audio.IsMusic = false;
        audio.IsMusic = true;
        Assert.Equal(0, Players[0].Position, 1);
    }

    /// <summary>Otherwise both would be heard for a moment.</summary>
    [Fact]
    public void BetweenTwoFightsTheCitysPieceHasNoTimeToBegin()
    {
        var audio = AudioManager.GetInstance();
        audio.PlayMusic("main_bg", true);
        audio.PlayMusic("fight_bg1", false);
        host.Run(1);
        audio.PlayMusicBack();
        // After 0.4 seconds the city's clip is already set but still stands at 0, so a fight that
        // begins within that time has nothing to overlap.
        host.Run(0.4f);
        Assert.Equal(("main_bg", 0f), (Players[0].Clip?.Name, Players[0].Position));
    }

    [Fact]
    public void AfterAFightInSilenceTheCityHasItsOwnMusic()
    {
        var audio = AudioManager.GetInstance();
        audio.IsMusic = false;
        audio.PlayMusic("main_bg", true);
        audio.PlayMusic("fight_bg1", false);
        audio.PlayMusicBack();
        audio.IsMusic = true;
        Assert.Equal("main_bg", Players[0].Clip?.Name);
    }
}
