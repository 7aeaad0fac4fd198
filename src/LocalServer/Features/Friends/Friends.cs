/*
 * Keeps each player's list of friend ids and answers the client's requests to list, remove,
 * suggest, search and ask. Everything reads the list through Of, which fills it on first use.
 * Request only asks: people in town are handled by Habits, players by a mail, and Join is what
 * makes the friendship. Between two players it is entered in both lists, while for people in town
 * just the player's own list records it.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Who is whose friend, and how people find each other.</summary>
static class Friends
{
    const int MostFriends = 100;
    const int Suggested = 10;
    const int MostFound = 20;

    [KeptAs("Friendship.State")]
    public sealed class State
    {
        public bool IsBegun;
        public List<int> Friends = [];
    }

    /// <summary>Some characters do not begin as strangers.</summary>
    public static State Of(Player player)
    {
        // IsBegun makes the filling happen once, so a starting friend who was removed does not
        // come back.
        var state = player.Part<State>();
        if (state.IsBegun)
            return state;
        state.IsBegun = true;
        state.Friends.AddRange(player.World.People.Where(person => person.Knows(player.World.Options.StartingPlayer)).Select(person => person.Id));
        return state;
    }

    public static bool IsFriend(Player player, int id) => Of(player).Friends.Contains(id);

    /// <summary>Makes both friends of each other, or refuses.</summary>
    public static void Join(Player player, Citizen other)
    {
        if (IsFriend(player, other.Id))
            return;
        // Both limits are checked before either list changes, so a refusal leaves both as they
        // were. With 99 friends one more fits; with 100 it is refused.
        if (Of(player).Friends.Count >= MostFriends)
            throw new Refusal("你的好友已满");
        if (other.Player is { } second && Of(second).Friends.Count >= MostFriends)
            throw new Refusal("对方的好友已满");
        Of(player).Friends.Add(other.Id);
        if (other.Player is { } friend)
            Of(friend).Friends.Add(player.Id);
        // People in town answer the player himself.
        ReadAgain(other.Player ?? player);
        // Reached just for a new friendship, since existing friends have returned at the top.
        VipContact.Welcome(player);
    }

    /// <summary>Somebody else has changed the player's list. His client begins it anew, as after gifts to everybody.</summary>
    static void ReadAgain(Player player) => player.Push(13, 12, new { result = 1 });

    /// <summary>
    /// The two counts cover the whole list, listvo a single page. Ids that Town no longer finds are
    /// dropped after paging, so a page can come out shorter than the others.
    /// </summary>
    [Answers(13, 1)]
    static object List(Player player, int page_id) => new
    {
        num = Of(player).Friends.Count,
        give_num = Of(player).Friends.Count(friend => Strength.CanGive(player, friend)),
        listvo = Of(player).Friends.Page(page_id).Select(id => Town.Find(player.World, id)).OfType<Citizen>().Select(friend => new MyFriendValue
        {
            user_id = friend.Id,
            nickname = friend.Name,
            level = friend.Level,
            btscore = friend.Power,
            status = Strength.CanGive(player, friend.Id) ? 1 : 0,
            onls = friend.IsAround ? 1 : 0,
            huid = friend.Badge,
            family_name = friend.Guild,
            vip_lv = friend.Vip,
            image = friend.Hero,
        }),
    };

    [Answers(13, 3)]
    static object Remove(Player player, int del_uid)
    {
        if (!Of(player).Friends.Remove(del_uid))
            throw new Refusal("他不在你的好友列表中");
        // The other side is told to read again just when his list really held the player.
        if (player.World.Find(del_uid) is { } other && Of(other).Friends.Remove(player.Id))
            ReadAgain(other);
        return new { msg = "已从好友列表中删除" };
    }

    /// <summary>Whoever is around comes first, and the friendly ones before the others.</summary>
    [Answers(13, 4)]
    static object Suggest(Player player)
    {
        // The sort below is stable, so shuffling first leaves chance to decide within each group.
        // Players have no Person, and null != false counts them among the friendly.
        var strangers = Town.All(player.World).Where(citizen => citizen.Id != player.Id && !IsFriend(player, citizen.Id)).ToArray();
        player.World.Random.Shuffle(strangers);
        return Found(player, strangers.OrderByDescending(citizen => citizen.IsAround).ThenByDescending(citizen => citizen.Person?.IsFriendly != false).Take(Suggested));
    }

    [Answers(13, 5)]
    static object Search(Player player, string user_name)
    {
        // An empty name is contained in every name, so it has to be refused after trimming, or
        // blanks would list anybody.
        var name = user_name.Trim();
        if (name.Length == 0)
            throw new Refusal("请输入搜索的名字");
        // Friends and the player himself are not filtered out here; Request refuses them.
        return Found(player, Town.All(player.World).Where(citizen => citizen.Name.Contains(name, StringComparison.OrdinalIgnoreCase)).Take(MostFound));
    }

    /// <summary>A player finds the request among the mails; people in town take a few seconds to think.</summary>
    [Answers(13, 6)]
    static void Request(Player player, int suser_id, string content)
    {
        var asked = Town.Find(player.World, suser_id) ?? throw new Refusal("没有找到这位侠士");
        if (asked.Id == player.Id)
            throw new Refusal("不能加自己为好友");
        if (IsFriend(player, asked.Id))
            throw new Refusal("已经是你的好友了");
        // A citizen without a Person must have a Player, which the code below relies on. A second
        // request to a player is dropped silently while the first still waits in his mailbox.
        if (asked.Person is { } person)
            Habits.Ask(player, person);
        else if (!Mailbox.HasRequest(asked.Player!, player.Id))
            Mailbox.Post(asked.Player!, Mailbox.Request(player.Id, player.User.nickname, content));
    }

    /// <summary>
    /// Looks where Request has left its trace: in the other player's mailbox, or with Habits for
    /// people in town.
    /// </summary>
    static bool IsAsked(Player player, Citizen citizen) =>
        citizen.Player is { } other ? Mailbox.HasRequest(other, player.Id) : Habits.IsAsked(player, citizen.Id);

    static object Found(Player player, IEnumerable<Citizen> citizens) => new
    {
        listvo = citizens.Select(citizen => new FriendsValue
        {
            user_id = citizen.Id,
            nickname = citizen.Name,
            level = citizen.Level,
            btscore = citizen.Power,
            status = IsAsked(player, citizen) ? FriendsValue.Asked : 0,
            onls = citizen.IsAround ? 1 : 0,
            family_name = citizen.Guild,
            vip_lv = citizen.Vip,
            image = citizen.Hero,
        }),
    };
}
