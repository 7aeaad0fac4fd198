/*
 * Stages of a SocketClient's connection; Uninitialized, being zero, is where it starts.
 */
namespace Sixfold;

public enum ENetStatus
{
    Uninitialized,
    Initialized,
    Connecting,
    Connected,
    ConnectFailed,
    Disconnected,
}
