/*
 * Checks preferences, credentials, web requests and sound against real files, a local socket and
 * sample buffers. Each test has a temporary folder of its own, which Dispose deletes. Web answers
 * take two steps: the work runs in the background until Underway is empty, and the callbacks wait
 * for the next tick of the stage. Mixer.HasDevice is static, so the tests that raise it lower it
 * again once they have read their samples.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Sixfold.Tests;

public sealed class ServiceTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sixfold").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// Waits for background work only and runs no callbacks. Work that hangs fails the test after
    /// 60 seconds instead of blocking the run.
    /// </summary>
    static void WaitForWork() => Assert.True(SpinWait.SpinUntil(static () => Underway.Count == 0, 60_000));

    [Fact]
    public void PreferencesOutliveTheProcessAndADamagedFile()
    {
        var path = Path.Combine(folder, "preferences.json");
        using (var first = new FilePreferences(path))
        {
            first.Set("Music", 0);
            first.Set("speed", 1.5f);
            first.Set("name", "赵铁山");
        }

        // A new object on the same path can know the values only from the file. "name" holds text,
        // so asking for it as a number gives the default of 7.
        using (var second = new FilePreferences(path))
            Assert.Equal((0, 1.5f, "赵铁山", 7), (second.GetInt("Music", 1), second.GetFloat("speed"), second.GetText("name"), second.GetInt("name", 7)));

        File.WriteAllText(path, "{ \"Music\": 5 }");
        using (var edited = new FilePreferences(path))
            Assert.Equal(5, edited.GetInt("Music"));
        // JSON that breaks off counts as no preferences at all: the default comes back, and the
        // old file is kept beside it under another name.
        File.WriteAllText(path, "{ \"Music\": ");
        using var third = new FilePreferences(path);
        Assert.Equal(1, third.GetInt("Music", 1));
        Assert.True(File.Exists(path + ".damaged"));
    }

    [Fact]
    public void CredentialsAreNeverStoredInTheClear()
    {
        // Writing and reading use separate objects, so the value has to come back from the folder.
        new FileCredentials(folder).Write("account", "鱼跃龙门88");
        Assert.Equal("鱼跃龙门88", new FileCredentials(folder).Read("account"));
        foreach (var file in Directory.GetFiles(folder))
        {
            Assert.Equal(-1, File.ReadAllBytes(file).AsSpan().IndexOf("鱼跃"u8));
            if (!OperatingSystem.IsWindows())
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        }

        // Spoiling either of the two files makes the entry read as null, without an exception, and
        // the next Write must make the pair usable again.
        foreach (var damaged in (string[])["credentials", "credentials.key"])
        {
            File.WriteAllBytes(Path.Combine(folder, damaged), new byte[20]);
            Assert.Null(new FileCredentials(folder).Read("account"));
            new FileCredentials(folder).Write("account", "鱼跃龙门88");
            Assert.Equal("鱼跃龙门88", new FileCredentials(folder).Read("account"));
        }
    }

    /// <summary>
    /// A directory at the file's path is renamed with ".folder" at its end, contents included, and
    /// the preferences can then be stored at the path itself.
    /// </summary>
    [Fact]
    public void AFolderInPlaceOfAFileStepsAside()
    {
        var path = Path.Combine(folder, "preferences.json");
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(path).FullName, "inside"), "kept");
        using (var first = new FilePreferences(path))
            first.Set("Music", 3);
        using var second = new FilePreferences(path);
        Assert.Equal((3, "kept"), (second.GetInt("Music"), File.ReadAllText(path + ".folder/inside")));
    }

    /// <summary>
    /// A Unix path brings its own leading slash and a Windows path doesn't, so both prefixes must
    /// lead to the file.
    /// </summary>
    [Theory]
    [InlineData("file://")]
    [InlineData("file:///")]
    public void FilesAreFetchedInTheNextTick(string prefix)
    {
        var stage = new Stage();
        using var web = new HttpWeb(stage.Post);
        var source = Path.Combine(folder, "a.txt");
        File.WriteAllText(source, "山");
        var heard = new List<string>();

        // The query is cut off before the file is opened, or a.txt wouldn't be found.
        web.Get(prefix + source + "?rnd=1").Done = request => heard.Add(request.Text);
        web.Get(prefix + source + "x").Done = request => heard.Add(request.Error is null ? "found" : "missing");
        web.Download(prefix + source, Path.Combine(folder, "b.txt")).Done = _ => heard.Add(File.ReadAllText(Path.Combine(folder, "b.txt")));
        Assert.Empty(heard);

        WaitForWork();
        // The work is done, but its callbacks are only posted to the stage. Tick(0) runs them
        // without letting time pass.
        Assert.Empty(heard);
        stage.Tick(0);
        // Requests may finish in any order, so the answers are sorted before they are compared.
        Assert.Equal(["missing", "山", "山"], heard.Order(StringComparer.Ordinal));
        // Only a.txt and b.txt remain: the download leaves no partial file behind.
        Assert.Equal(2, Directory.GetFiles(folder).Length);
    }

    /// <summary>
    /// One server says nothing at all; the other promises 9 bytes, sends 3 and keeps the connection
    /// open. Both must end by the patience of 0.2 seconds.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\nabc")]
    public void AServerThatFallsSilentCountsAsLost(string said)
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var stage = new Stage();
        using var web = new HttpWeb(stage.Post, patience: 0.2f);
        var request = web.Download($"http://{server.LocalEndpoint}/", Path.Combine(folder, "a.txt"));
        TcpClient? connection = null;
        // On a busy machine the time can be over before the connection stands.
        _ = Task.Run(() => (connection = server.AcceptTcpClient()).Client.Send(Encoding.ASCII.GetBytes(said)));
        WaitForWork();
        // Closed only after the request is over, since an earlier end of the connection would be a
        // different failure from silence.
        connection?.Dispose();
        stage.Tick(0);
        Assert.Equal("timed out", request.Error);
        Assert.Empty(Directory.GetFiles(folder));
    }

    [Fact]
    public void AWavePlaysAtTheMixersRateAndEndsSilently()
    {
        var clip = SoundClip.Read("tone", Wave())!;
        Assert.Equal(1, clip.Length, 3);
        Assert.Null(SoundClip.Read("noise", [1, 2, 3]));

        Mixer.HasDevice = true;
        SoundPlayer.PlayOnce(clip, volume: 0.5f, pitch: 2);
        // Left and right samples alternate, so twice the rate is one second of sound.
        var samples = new float[Mixer.Rate * 2];
        Mixer.Read(samples);
        Mixer.HasDevice = false;
        // The wave's 0.5 at a volume of 0.5 gives 0.25. At double pitch the one-second clip ends
        // halfway through the buffer.
        Assert.Equal(0.25f, samples[1000], 2);
        Assert.Equal(0.5f, Array.FindLastIndex(samples, sample => sample > 0.1f) / (float)samples.Length, 2);
    }

    /// <summary>Some devices answer late.</summary>
    [Fact]
    public void MusicThatBeganWithoutADeviceIsHeardAsSoonAsThereIsOne()
    {
        var clip = SoundClip.Read("tone", Wave())!;
        var music = new Voice(clip, 1, 1, true, 0);
        Mixer.Add(music);
        // This voice doesn't loop. Were it heard as well, the level below would be above the 0.5
        // of the music alone.
        Mixer.Add(new Voice(clip, 1, 1, false, 0));
        Mixer.HasDevice = true;
        var samples = new float[2000];
        Mixer.Read(samples);
        music.IsOver = true;
        Mixer.Read(new float[2]);
        Mixer.HasDevice = false;
        Assert.Equal(0.5f, samples[1000], 3);
    }

    /// <summary>A sound that loops, then gives way to another track: nothing clicks.</summary>
    [Fact]
    public void ALoopHasNoGapAndAStoppedSoundDiesAway()
    {
        var voice = new Voice(SoundClip.Read("tone", Wave())!, 1, 1, true, 0);
        // Five times the rate in stereo is 2.5 seconds, so the one-second clip passes its end
        // twice, and a gap there would show as a sample below 0.5.
        var samples = new float[Mixer.Rate * 5];
        voice.MixInto(samples);
        Assert.All(samples[10..], sample => Assert.Equal(0.5f, sample, 3));

        voice.End(0.1f);
        // Cleared so that the checks below see the fading part only.
        Array.Clear(samples);
        voice.MixInto(samples);
        // An even fall from 0.5 over 0.1 seconds, 4410 frames, is about 0.0001 a step; a sudden
        // stop would be a step of up to 0.5.
        Assert.True(samples.Zip(samples.Skip(1), (one, next) => Math.Abs(next - one)).Max() < 0.001f);
        Assert.InRange(Array.FindLastIndex(samples, sample => sample > 0.001f) / 2f / Mixer.Rate, 0.08f, 0.11f);
        Assert.True(voice.IsOver);
    }

    /// <summary>One second at half the mixer's rate, every sample 0.5.</summary>
    static byte[] Wave()
    {
        var wave = new byte[44 + 22050 * 2];
        // The dots fill the RIFF size, and the byte rate and block size stay zero, so the reader
        // has to manage without them. Set are PCM, one channel, 22050 samples a second and 16
        // bits; 16384 of 32768 makes the 0.5.
        Encoding.ASCII.GetBytes("RIFF....WAVEfmt ").CopyTo(wave, 0);
        BitConverter.GetBytes(16).CopyTo(wave, 16);
        wave[20] = wave[22] = 1;
        BitConverter.GetBytes(22050).CopyTo(wave, 24);
        wave[34] = 16;
        Encoding.ASCII.GetBytes("data").CopyTo(wave, 36);
        BitConverter.GetBytes(22050 * 2).CopyTo(wave, 40);
        for (var i = 0; i < 22050; i++)
            BitConverter.GetBytes((short)16384).CopyTo(wave, 44 + i * 2);
        return wave;
    }
}
