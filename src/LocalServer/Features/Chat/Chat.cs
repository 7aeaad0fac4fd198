/*
 * Checks what a player says and pushes it to those who should hear it. Say picks the listeners by
 * channel: everyone online, the online members of the same family, or through Whisper the speaker
 * and one partner. It also notes each speaker's name and id per world, which Whisper needs to find
 * someone who has since been renamed. Tell alone builds the pushed message, and Chatter and Crier
 * send theirs through it, too.
 */
using System.Runtime.CompilerServices;

namespace Sixfold.LocalServer.Features;

/// <summary>Who hears what is said. The speaker is whoever the connection belongs to, not whom the request names.</summary>
static class Chat
{
    const int Longest = 200;

    /// <summary>Players by the names under which they have spoken. Others answer what they read, whatever he is called now.</summary>
    static readonly ConditionalWeakTable<World, Dictionary<string, int>> speakers = [];

    [Answers(15, 1)]
    static void Say(Player player, int channelId, string msg, string specilId = "")
    {
        if (string.IsNullOrWhiteSpace(msg))
            throw new Refusal("请说点什么");
        if (msg.Length > Longest)
            throw new Refusal("话太长了，分几次说吧");
        var speaker = Citizen.Of(player);
        // Whoever spoke last under a name owns it here. The weak table lets the names go together
        // with their world.
        speakers.GetOrCreateValue(player.World)[speaker.Name] = speaker.Id;
        switch (channelId)
        {
            case ChatChannelType.WORLD:
                Tell(player.World.Online, speaker, channelId, msg);
                break;
            // Must stand before the plain family case: players without a family share the id 0 and
            // would otherwise hear each other as one.
            case ChatChannelType.FAMILY when player.User.family_id == 0:
                throw new Refusal("您还没有加入军团");
            case ChatChannelType.FAMILY:
                Tell(player.World.Online.Where(other => other.User.family_id == player.User.family_id), speaker, channelId, msg);
                break;
            case ChatChannelType.PRIVATE:
                Whisper(player, speaker, specilId.Trim(), msg);
                break;
            default:
                throw new Refusal("这里不能说话");
        }
    }

    static void Whisper(Player player, Citizen speaker, string name, string msg)
    {
        // Names in use now go before remembered ones. A name that nobody has spoken under gives id
        // 0, and the refusal follows when that finds nobody either.
        var partner = Town.Find(player.World, name) ?? Town.Find(player.World, speakers.GetOrCreateValue(player.World).GetValueOrDefault(name)) ?? throw new Refusal("没有找到这位玩家");
        if (partner.Id == player.Id)
            throw new Refusal("不能和自己私聊");
        if (!partner.IsAround)
            throw new Refusal("对方不在线");
        // The speaker gets a copy as well. A partner without a Player has no connection to push
        // to, so the speaker is the only listener and Chatter may queue an answer below.
        Tell(partner.Player is { } other ? [player, other] : [player], speaker, ChatChannelType.PRIVATE, msg, partner.Name);
        if (partner.Person is { } person)
            Chatter.Answer(player, person, msg);
    }

    /// <summary>
    /// The partner's name goes out in both specilId and pname, and is empty outside private talk.
    /// </summary>
    public static void Tell(IEnumerable<Player> listeners, Citizen speaker, int channel, string msg, string partner = "")
    {
        foreach (var listener in listeners)
            listener.Push(110, 1, new
            {
                channelId = channel,
                specilId = partner,
                msg,
                playerId = speaker.Id,
                playerName = speaker.Name,
                vip = speaker.Vip,
                tname = "",
                pname = partner,
                data = speaker.Card,
                huid = speaker.Badge,
                cname = speaker.Title,
                mtime = listener.World.Now,
            });
    }
}
