namespace Sixfold;

/// <summary>The sender's card, which every message carries.</summary>
[ForScripts]
public sealed class ChatUserValue
{
    public int playerId;

    /// <summary>Whose portrait the card shows.</summary>
    public int heroId;
    public int headId;
    public int level;
    public long power;
}
