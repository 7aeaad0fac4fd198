/*
 * Joins the game to the operating system: network state, folders, clipboard, browser and timed
 * reminders. Each reminder is a timer kept under its id until it is cancelled or replaced. Timers
 * and quitting only raise events, so whoever subscribes decides what is shown or closed.
 */
using System.Diagnostics;
using System.Net.NetworkInformation;
using static SDL.SDL3;

namespace Sixfold.Engine;

/// <summary>The desktop this process runs on.</summary>
public sealed class SystemDesktop(string dataFolder, string? programFolder = null) : IDesktop
{
    readonly Dictionary<int, Timer> reminders = [];

    /// <summary>The game asked to end; the window answers.</summary>
    public event Action? QuitRequested;

    /// <summary>A reminder is due. Told on another thread; the window shows it.</summary>
    public event Action<string>? Reminded;

    /// <summary>
    /// Tells only whether some network is up; a connection of whatever kind counts as Lan.
    /// </summary>
    public Reachability Reachability => NetworkInterface.GetIsNetworkAvailable() ? Reachability.Lan : Reachability.None;

    public string ProgramFolder { get; } = programFolder ?? AppContext.BaseDirectory;

    public string DataFolder => dataFolder;

    public void Copy(string text) => SDL_SetClipboardText(text);

    public bool OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https"))
        {
            Log.Warning("Only web addresses can be opened");
            return false;
        }

        try
        {
            Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true })?.Dispose();
            return true;
        }
        catch (Exception exception)
        {
            Log.Warning($"No browser opened {uri.Host}: {exception.Message}");
            return false;
        }
    }

    public void Notify(int id, string title, string text, TimeSpan delay, TimeSpan? every)
    {
        // One timer for each id: without this the old one would go on firing with nothing left to
        // cancel it.
        CancelNotification(id);
        reminders[id] = new Timer(_ => Reminded?.Invoke($"{text} - {title}"), null, delay, every ?? Timeout.InfiniteTimeSpan);
    }

    public void CancelNotification(int id)
    {
        if (reminders.Remove(id, out var reminder))
            reminder.Dispose();
    }

    public void Quit() => QuitRequested?.Invoke();
}
