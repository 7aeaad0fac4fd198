namespace Sixfold.Workbench;

/// <summary>A desktop that remembers what the game asked of it.</summary>
public sealed class HostDesktop(string programFolder, string dataFolder) : IDesktop
{
    public Reachability Reachability { get; set; } = Reachability.Lan;

    public string ProgramFolder => programFolder;

    public string DataFolder => dataFolder;

    public string Clipboard { get; private set; } = "";

    public List<string> OpenedAddresses { get; } = [];

    /// <summary>Those that are due some day: text, delay, and what it repeats after.</summary>
    public OrderedDictionary<int, (string Text, TimeSpan Delay, TimeSpan? Every)> Notifications { get; } = [];

    public bool HasQuit { get; private set; }

    public void Copy(string text) => Clipboard = text;

    public bool OpenAddress(string address)
    {
        OpenedAddresses.Add(address);
        return true;
    }

    public void Notify(int id, string title, string text, TimeSpan delay, TimeSpan? every) => Notifications.Add(id, (text, delay, every));

    public void CancelNotification(int id) => Notifications.Remove(id);

    public void Quit() => HasQuit = true;
}
