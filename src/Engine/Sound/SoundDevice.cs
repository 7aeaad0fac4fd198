using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Sixfold.Engine;

/// <summary>Plays the mixer through the system's default device. Where there is none everything runs silently.</summary>
public sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>Nobody waits longer for a device that doesn't answer, neither for the window nor for the end of the game.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(2);

    static long paceBegan;
    static int askedSince;

    readonly Task opening;
    SDL_AudioStream* stream;

    SoundDevice() => opening = Task.Run(Begin);

    /// <summary>One that answers late is heard from then on.</summary>
    public static SoundDevice Open()
    {
        // Sound needs them, too, and they belong to the window's thread.
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_EVENTS);
        var device = new SoundDevice();
        if (!device.opening.Wait(patience))
            Log.Warning("The sound device doesn't answer, so the game begins without it");
        return device;
    }

    /// <summary>A device that has stopped answering is left behind.</summary>
    public void Dispose()
    {
        Mixer.HasDevice = false;
        if (!opening.IsCompleted || (stream is not null && !Task.Run(End).Wait(patience)))
            Log.Warning("The sound device doesn't answer any more");
    }

    void Begin()
    {
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = Mixer.Rate };
        // In store, so that nothing that stops the mixer for a moment, such as a collection of garbage, tears a hole into the music.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "2048"u8);
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, 0);
        if (stream is null)
        {
            Log.Warning($"No sound: {SDL_GetError()}");
            return;
        }

        Mixer.HasDevice = true;
        SDL_ResumeAudioStreamDevice(stream);
    }

    void End()
    {
        SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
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
