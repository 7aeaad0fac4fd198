namespace Sixfold;

[ForScripts]
public sealed class MailInfoValue
{
    /// <summary>Kinds of mail, and the row that loads more.</summary>
    public const int FromFriend = 4;
    public const int FromGuild = 5;
    public const int Report = 6;
    public const int More = 110;

    /// <summary>States of a request, and of a friend's mail that can be answered.</summary>
    public const int Message = 0;
    public const int Waiting = 1;
    public const int Refused = 2;
    public const int Accepted = 3;

    /// <summary>Where a reported battle was fought.</summary>
    public const int Arena = 1;
    public const int Snatching = 2;

    public int id;

    /// <summary>Who wrote it.</summary>
    public string src_name = "";
    public string mtitle = "";
    public string battle_key = "";
    public int mtype;
    public string text = "";

    /// <summary>The kind.</summary>
    public int status;

    /// <summary>The state, or the kind of battle.</summary>
    public int ctype;

    /// <summary>Unix time.</summary>
    public int mtime;
}
