namespace Sixfold.Workbench;

/// <summary>A desktop that remembers what the game asked of it.</summary>
public sealed class HostDesktop(string programFolder, string dataFolder) : IDesktop
{
    public Reachability Reachability { get; set; } = Reachability.Lan;

    public string ProgramFolder => programFolder;

    public string DataFolder => dataFolder;

    public string Clipboard { get; private set; } = "";

    public List<string> OpenedAddresses { get; } = [];

    public List<string> Notifications { get; } = [];

    public bool HasQuit { get; private set; }

    public void Copy(string text) => Clipboard = text;

    public bool OpenAddress(string address)
    {
        OpenedAddresses.Add(address);
        return true;
    }

    public void Notify(string id, string title, string text, DateTime at) => Notifications.Add(id);

    public void CancelNotifications() => Notifications.Clear();

    public void Quit() => HasQuit = true;
}
