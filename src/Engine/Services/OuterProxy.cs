using System.Net;

namespace Sixfold.Engine;

/// <summary>The system's proxy for everything but this machine itself, where only the game finds its own server.</summary>
sealed class OuterProxy(IWebProxy system) : IWebProxy
{
    public System.Net.ICredentials? Credentials
    {
        get => system.Credentials;
        set => system.Credentials = value;
    }

    public Uri? GetProxy(Uri destination) => IsBypassed(destination) ? null : system.GetProxy(destination);

    public bool IsBypassed(Uri host) => host.IsLoopback || system.IsBypassed(host);
}
