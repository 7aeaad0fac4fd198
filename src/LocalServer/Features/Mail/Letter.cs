namespace Sixfold.LocalServer.Features;

/// <summary>One mail as it is kept.</summary>
public sealed class Letter
{
    public const int FromTown = 1;
    public const int FromFriend = MailInfoValue.FromFriend;
    public const int FromGuild = MailInfoValue.FromGuild;
    public const int Report = MailInfoValue.Report;

    /// <summary>Of requests and invitations.</summary>
    public const int Waiting = MailInfoValue.Waiting;
    public const int Refused = MailInfoValue.Refused;
    public const int Accepted = MailInfoValue.Accepted;

    public int Id;
    public int Kind;

    /// <summary>Of a battle report, where it was fought: 1 the arena, 2 over a treasure, 0 elsewhere.</summary>
    public int State;

    /// <summary>0 for nobody who could be answered.</summary>
    public int From;
    public string Sender = "";
    public string Title = "";
    public string Text = "";

    /// <summary>kind,id,count joined by |.</summary>
    public string Reward = "";
    public bool IsRewardTaken;

    /// <summary>Of a report, the key that the fight can be seen again by.</summary>
    public string Battle = "";
    public int Time;

    public MailInfoValue Describe(World world, int mtype) => new()
    {
        id = Id,
        src_name = NameIn(world),
        mtitle = $"{NameIn(world)} · {Title}",
        mtype = mtype,
        // Whoever reads it has it: see Mailbox.Open.
        text = Reward.Length > 0 ? Text + "\n随信的东西已收好。" : Text,
        status = Kind,
        ctype = State,
        mtime = Time,
        battle_key = Battle,
    };

    /// <summary>Answers go to a name, so it has to be the one that a friend has now.</summary>
    string NameIn(World world) => Kind == FromFriend && Town.Find(world, From) is { } friend ? friend.Name : Sender;
}
