namespace Sixfold;

[ForScripts]
public static class ChatChannelType
{
    public const int WORLD = 0;

    /// <summary>Lines for the marquee.</summary>
    public const int BROADCAST = 1;
    public const int FAMILY = 2;
    public const int PRIVATE = 3;
    public const int ROOM = 4;

    /// <summary>Becomes a line of the world channel on arrival.</summary>
    public const int NOTICE = 5;
    public const int ALERT = 6;
    public const int F_ALERT = 7;

    /// <summary>Only for beginners.</summary>
    public const int Popup = 8;
}
