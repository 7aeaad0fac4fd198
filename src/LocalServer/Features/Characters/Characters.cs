/*
 * Takes an account from its first character into the game. Create and Enter both check the
 * session's sign first; Create only makes and fills the player, and it is Enter that ties the
 * player to the session, after the entry handlers have run. Create and Rename share CheckNickname,
 * and NameLord carries the nickname over to the hero with is_on 1, at each entry and after a
 * rename.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Making a character, entering the game with it, and what it is called.</summary>
static class Characters
{
    const int MaxNickname = 6;
    const int RenameCard = 12092;

    public static bool HasCharacter(World world, int userId) => world.Find(userId) is not null;

    [Answers(1, 1)]
    static void Create(World world, Session session, int user_id, string sign, string userName, int sex_id)
    {
        Accounts.Check(session, user_id, sign);
        if (HasCharacter(world, user_id))
            throw new Refusal("您已有角色");
        CheckNickname(world, userName);
        var player = new Player(world, user_id);
        // Has to come before the lines below: the file it reads may set any field of the user
        // record, and the id, account, name and time set here must win.
        StartingPlayer.Fill(player, sex_id == 2 ? 2 : 1);
        player.User.id = user_id;
        player.User.accountId = user_id.ToString();
        player.User.nickname = userName;
        player.User.createTime = world.Now;
        if (!world.Options.HasTutorial)
            player.User.is_newer = 1;
    }

    [Answers(1, 2)]
    static object Enter(World world, Session session, int user_id, string sign)
    {
        Accounts.Check(session, user_id, sign);
        var player = world.Find(user_id) ?? throw new Refusal("您还没有角色");
        // Ends an older connection of the same user, so that two don't play one character;
        // entering again on the same session leaves it open.
        if (world.FindSession(user_id) is { } other && other != session)
            other.End(99999, 99999);
        Handlers.RunAtEntry(player);
        session.Player = player;
        return new { actionResult = new { cold_time = player.User.createTime }, playerVO = player.User };
    }

    [Answers(1, 10)]
    static void Rename(Player player, string nickname)
    {
        // Checked before paying, so a refused name costs no card.
        CheckNickname(player.World, nickname);
        player.Pay(ResourceType.DirectBid, RenameCard, 1);
        player.User.nickname = nickname;
        NameLord(player);
        player.Things.Heroes.Where(static hero => hero.is_on == 1).ToList().ForEach(player.Tell);
    }

    /// <summary>The player's own figure is called like the player.</summary>
    [AtEntry]
    static void NameLord(Player player)
    {
        if (player.Things.Heroes.Find(static hero => hero.is_on == 1) is { } lord)
            lord.hero_name = player.User.nickname;
    }

    static void CheckNickname(World world, string nickname)
    {
        // Rules out null first, as the checks after it read the text. Length counts UTF-16 units,
        // so a character outside the basic plane counts as two of the six.
        if (string.IsNullOrWhiteSpace(nickname) || nickname.Length > MaxNickname)
            throw new Refusal($"昵称须为1到{MaxNickname}个字");
        if (TypedText.HasMarks(nickname) || nickname.Trim() != nickname)
            throw new Refusal("昵称不能含有特殊符号");
        if (Town.Find(world, nickname) is not null)
            throw new Refusal("昵称已被使用");
    }
}
