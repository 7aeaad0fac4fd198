namespace Sixfold;

/// <summary>The device's own part of a build. Desktops have none: this one only remembers what it was asked.</summary>
sealed class DeviceActivity
{
    public List<string> Calls { get; } = [];

    public void Call(string method, params string[] texts) => Calls.Add($"{method}({string.Join('|', texts)})");

    /// <summary>The way back: devices know their bridge by its object's name.</summary>
    public static void Send(string name, string message, string text) => Stage.Current.Find(name)?.Get<DevicePlatform>()?.Receive(message, text);
}
