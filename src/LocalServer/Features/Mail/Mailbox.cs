namespace Sixfold.LocalServer.Features;

/// <summary>Letters of players and of the town. The newest come first.</summary>
static class Mailbox
{
    const int MostMails = 300;
    const int MostLetters = 60;

    /// <summary>What clients ask for, with the kind of mail that it means; any other number means all.</summary>
    static readonly Dictionary<int, int> kinds = new() { [4] = Letter.Report, [5] = Letter.FromFriend, [6] = Letter.FromGuild };

    public sealed class State
    {
        public bool IsBegun;
        public int LastId;
        public int Unseen;
        public List<Letter> Letters = [];
    }

    static State Of(Player player)
    {
        var state = player.Part<State>();
        if (state.IsBegun)
            return state;
        state.IsBegun = true;
        foreach (var letter in new Correspondence(player.World).ForNewcomers(player.World.Options.StartingPlayer).Reverse())
            Keep(player, state, letter);
        return state;
    }

    public static void Post(Player player, Letter letter)
    {
        Keep(player, Of(player), letter);
        player.Notify("mail");
    }

    /// <summary>Whoever has asked already has to wait for the answer.</summary>
    public static bool HasRequest(Player player, int from) =>
        Of(player).Letters.Exists(letter => letter is { Kind: Letter.FromFriend, State: Letter.Waiting } && letter.From == from);

    public static Letter Request(int from, string name, string text) => new()
    {
        Kind = Letter.FromFriend,
        State = Letter.Waiting,
        From = from,
        Sender = name,
        Title = "想加你为好友",
        Text = Clean(text),
    };

    /// <summary>A character's first letters are there when it has come in.</summary>
    public static void Begin(Player player)
    {
        if (Of(player).Unseen > 0)
            player.Notify("mail");
    }

    [Answers(12, 1)]
    static object List(Player player, int mtype, int page_id)
    {
        IEnumerable<Letter> letters = Of(player).Letters.OrderByDescending(static letter => letter.Time).ThenByDescending(static letter => letter.Id);
        if (kinds.TryGetValue(mtype, out var kind))
            letters = letters.Where(letter => letter.Kind == kind);
        return new { mailInfoVO = letters.Page(page_id).Select(letter => letter.Describe(player.World, mtype)) };
    }

    /// <summary>What lies in a letter is the player's as soon as it was seen.</summary>
    [Answers(12, 2)]
    static object Open(Player player)
    {
        var state = Of(player);
        var gains = new List<ResourceValue>();
        foreach (var letter in state.Letters.Where(letter => !letter.IsRewardTaken && letter.Reward.Length > 0))
        {
            gains.AddRange(player.Add(letter.Reward));
            letter.IsRewardTaken = true;
        }

        state.Unseen = 0;
        player.Mark(Marks.Letters, 0);
        return new { listvo = gains };
    }

    [Answers(12, 3)]
    static object Send(Player player, string name, string title, string content)
    {
        var addressee = Town.Find(player.World, name) ?? throw new Refusal("城里没有这个人");
        if (addressee.Id == player.Id)
            throw new Refusal("不能给自己写信");
        var text = Clean(content);
        if (text.Length == 0)
            throw new Refusal("请填写回复内容！！");
        if (addressee.Person is { } person)
            Habits.Write(player, person);
        else
            Post(addressee.Player!, new Letter { Kind = Letter.FromFriend, From = player.Id, Sender = player.User.nickname, Title = Clean(title), Text = text });
        return new { msg = "留言已送出" };
    }

    [Answers(12, 5)]
    static void AnswerRequest(Player player, int id, int ctype)
    {
        var letter = Take(player, id, Letter.FromFriend, ctype);
        if (ctype == Letter.Accepted && Town.Find(player.World, letter.From) is { } asker)
            Friends.Join(player, asker);
    }

    /// <summary>One invitation of a guild waits at a time.</summary>
    public static void Invite(Player player, string guild, string by)
    {
        if (FindInvitation(player, guild) is null)
            Post(player, new Letter { Kind = Letter.FromGuild, State = Letter.Waiting, Sender = guild, Title = "军团邀请", Text = $"{by}邀请您加入军团。" });
    }

    /// <summary>Who has come can't come by it again.</summary>
    public static void EndInvitation(Player player, string guild) => FindInvitation(player, guild)?.State = Letter.Accepted;

    /// <summary>The one that waits for an answer.</summary>
    public static Letter? FindInvitation(Player player, string guild) =>
        Of(player).Letters.Find(letter => letter is { Kind: Letter.FromGuild, State: Letter.Waiting } && letter.Sender == guild);

    /// <summary>The letter that is being answered, or a refusal.</summary>
    public static Letter Take(Player player, int id, int kind, int answer)
    {
        var letter = Of(player).Letters.Find(letter => letter.Id == id && letter.Kind == kind && letter.State == Letter.Waiting) ?? throw new Refusal("这封信已经回过了");
        letter.State = answer is Letter.Accepted or Letter.Refused ? answer : throw new Refusal("");
        return letter;
    }

    static void Keep(Player player, State state, Letter letter)
    {
        letter.Id = ++state.LastId;
        if (letter.Time == 0)
            letter.Time = player.World.Now;
        state.Letters.Add(letter);
        // No flood of letters washes away what still lies in one, nor the one that comes.
        if (state.Letters.Count > MostMails && state.Letters.Find(old => old != letter && (old.Reward.Length == 0 || old.IsRewardTaken)) is { } oldest)
            state.Letters.Remove(oldest);
        player.Mark(Marks.Letters, ++state.Unseen);
    }

    static string Clean(string text) => TypedText.Clean(text, MostLetters);
}
