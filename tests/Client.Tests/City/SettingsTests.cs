/*
 * Checks the settings window: its music and sound switches, and the button that hides the VIP
 * entry. Each tap must act on the running client at once and also be kept in Services.Preferences,
 * from which a window opened again takes its state. The audio players are read straight from the
 * stage.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class SettingsTests : IDisposable
{
    const string switches = "Modules/Setting/Background/Sprite/Grid/";

    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The default of 1 means that a switch nobody has touched counts as on.
    /// </summary>
    static (int Music, int Sound) Kept => (Services.Preferences.GetInt("Music", 1), Services.Preferences.GetInt("Sound", 1));

    /// <summary>
    /// The tests rely on the order: the first player carries the music, the second the sound of a
    /// tap.
    /// </summary>
    SoundPlayer[] Players => [.. host.Stage.Find("Audio")!.GetBelow<SoundPlayer>()];

    [Fact]
    public void TheFirstTapOnASwitchIsHeardAndKept()
    {
        // Music must already be playing, or its stopping could not be seen.
        AudioManager.GetInstance().PlayMusic("main_bg", true);
        Open();
        Assert.Equal((1, 1), Kept);
        Assert.True(Players[0].IsPlaying);

        host.Tap(switches + "Music/Toggle");
        Assert.Equal((0, 1), Kept);
        Assert.False(Players[0].IsPlaying);
        // The music switch is itself heard when tapped, as sound is still on. The sound switch
        // below must silence even its own tap.
        Assert.True(Players[1].IsPlaying);

        host.Tap(switches + "Sound/Toggle");
        Assert.Equal((0, 0), Kept);
        Assert.False(Players[1].IsPlaying);

        host.Tap("Modules/Setting/Background/BtnBack");
        Assert.False(Players[1].IsPlaying);
        Open();
        Assert.False(host.Find(switches + "Music/Toggle").Get<Toggle>()!.IsOn);
        host.Tap(switches + "Music/Toggle");
        Assert.True(Players[0].IsPlaying);
    }

    [Fact]
    public void HidingTheVipEntryCanBeTakenBack()
    {
        var told = new List<bool>();
        // Observes before the first tap, so that both notices are caught: false on hiding, true on
        // taking it back.
        ModelManager.GetModel<CityModel>().AddObserver(CityEventType.UPDATE_VISIBLE, data =>
        {
            if (data is CityNavigationValue { name: ModuleName.VipOnly, value: var isShown })
                told.Add(isShown);
        });
        Open();
        var button = host.Find("Modules/Setting/Background/ButtonGrid2/VipOnly/Button");
        var before = button.Get<Button>()!.Text;
        host.Tap(button);
        Assert.Equal(1, Services.Preferences.GetInt("isHideVipOnly"));
        host.Tap(button);
        Assert.Equal((0, before), (Services.Preferences.GetInt("isHideVipOnly"), button.Get<Button>()!.Text));
        Assert.Equal([false, true], told);
    }

    void Open()
    {
        host.OpenModule("Setting");
        host.Run(0.5f);
    }
}
