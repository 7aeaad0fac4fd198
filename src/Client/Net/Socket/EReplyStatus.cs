namespace Sixfold;

/// <summary>What a record of the receive queue tells.</summary>
public enum EReplyStatus
{
    InitializeFailed,
    Connected,
    ConnectFailed,
    Sent,
    SendFailed,
    Received,
    ReceiveFailed,
    Disconnected,
}
