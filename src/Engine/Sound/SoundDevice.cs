using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Sixfold.Engine;

/// <summary>Plays the mixer through the system's default device. Where there is none everything runs silently.</summary>
public sealed unsafe class SoundDevice : IDisposable
{
    static long paceBegan;
    static int askedSince;

    readonly SDL_AudioStream* stream;

    SoundDevice(SDL_AudioStream* stream) => this.stream = stream;

    public static SoundDevice? Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return Silent();
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = Mixer.Rate };
        var stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, 0);
        if (stream is null)
            return Silent();
        Mixer.HasDevice = true;
        SDL_ResumeAudioStreamDevice(stream);
        return new SoundDevice(stream);
    }

    /// <summary>A device that has stopped answering is left behind, or the game would never end.</summary>
    public void Dispose()
    {
        Mixer.HasDevice = false;
        var closing = Task.Run(() =>
        {
            SDL_DestroyAudioStream(stream);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        });
        if (!closing.Wait(TimeSpan.FromSeconds(2)))
            Log.Warning("The sound device doesn't answer any more");
    }

    static SoundDevice? Silent()
    {
        Log.Warning($"No sound: {SDL_GetError()}");
        return null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint user, SDL_AudioStream* stream, int needed, int total)
    {
        KeepPace(needed);
        Span<float> samples = stackalloc float[2048];
        for (var left = needed; left > 0; left -= samples.Length * sizeof(float))
        {
            Mixer.Read(samples);
            fixed (float* first = samples)
                SDL_PutAudioStreamData(stream, (nint)first, samples.Length * sizeof(float));
        }
    }

    /// <summary>A device that plays nothing takes sound as fast as it is made, which would keep a core busy.</summary>
    static void KeepPace(int needed)
    {
        const int mostAtOnce = Mixer.Rate * 2 * sizeof(float);
        var left = TimeSpan.FromSeconds(0.2) - Stopwatch.GetElapsedTime(paceBegan);
        if (left <= TimeSpan.Zero)
        {
            paceBegan = Stopwatch.GetTimestamp();
            askedSince = 0;
        }
        else if (askedSince > mostAtOnce)
        {
            Thread.Sleep(left);
        }

        askedSince += needed;
    }
}
