/*
 * Shows members and applicants, and carries out what is decided about them: accepting, refusing,
 * expelling, appointing, handing over, inviting and leaving. Apart from AnswerInvitation, where
 * the player has yet to join, the handlers start from the guild that Guilds.Own, Ruled or Led
 * returns. Applicants are struck off the guild's list right here, while joining, leaving and ranks
 * go through Guilds. Tell writes letters to the players concerned, and GuildNews records a new
 * deputy or leader.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Who belongs to the player's guild, who would like to, and what those in charge decide about them.</summary>
[Needs("ArmyGroup")]
static class GuildMembers
{
    [Answers(9, 20)]
    static object List(Player player)
    {
        var (world, guild) = (player.World, Guilds.Own(player));
        // Ranks the whole town once for the request, not once for each member. The strongest
        // citizen has place 1, and a member without a place would show 0.
        var places = PlacesOf(world);
        return new
        {
            memberInfo = from member in guild.Members
                         let citizen = Town.Find(world, member.Id)
                         where citizen is not null
                         select new
                         {
                             contribute = member.Contribution,
                             nickname = citizen.Name,
                             level = citizen.Level,
                             hero_id = citizen.Hero,
                             family_place = member.Place,
                             onls = Presence(citizen),
                             btscore = citizen.Power,
                             order_num = places.GetValueOrDefault(citizen.Id),
                             user_id = citizen.Id,
                             build_str = member.Devoted == world.Today ? "今日已建设" : "今日未建设",
                         },
        };
    }

    /// <summary>People in town come every day, players may stay away for longer.</summary>
    static int Presence(Citizen citizen) => citizen.IsAround ? 1 : (citizen.Player is { } player ? Absence.DaysOf(player) : 0) switch
    {
        >= 7 => 6,
        >= 3 => 5,
        2 => 4,
        _ => 0,
    };

    [Answers(9, 23)]
    static object Applications(Player player)
    {
        var (world, guild) = (player.World, Guilds.Ruled(player));
        var places = PlacesOf(world);
        return new
        {
            listInfo = guild.Applicants.Select(id => Town.Find(world, id)).OfType<Citizen>().Select(citizen => new
            {
                nickname = citizen.Name,
                level = citizen.Level,
                hero_id = citizen.Hero,
                btscore = Math.Min(citizen.Power, int.MaxValue),
                order_num = places[citizen.Id],
                user_id = citizen.Id,
            }),
        };
    }

    /// <summary>By strength, in all the town.</summary>
    static Dictionary<int, int> PlacesOf(World world) =>
        Town.All(world).OrderByDescending(static citizen => citizen.Power).Select(static (citizen, index) => (citizen.Id, index)).ToDictionary(static place => place.Id, static place => place.index + 1);

    [Answers(9, 7)]
    static object Accept(Player player, int apply_id)
    {
        var (world, guild) = (player.World, Guilds.Ruled(player));
        // Asked before the application is touched, so somebody who has found a guild in the
        // meantime is refused and his application stays in the list.
        if (Guilds.Of(world, apply_id) is { } own)
            throw new Refusal(own == guild ? "他已经在军团里了" : "对方已经有军团了");
        // Remove both checks and strikes off the application. The person is looked up only when it
        // succeeded, and from here on applicant is known to exist.
        if (!guild.Applicants.Remove(apply_id) || Town.Find(world, apply_id) is not { } applicant)
            throw new Refusal("对方已经撤回申请");
        // Comes after the removal, so that the list no longer holds this applicant when the others
        // are told of it.
        GuildLife.TellOfApplicants(world, guild, player.Id);
        Guilds.Join(world, guild, apply_id);
        GuildLife.Greet(world, guild, applicant);
        return new { msg = $"{applicant.Name}加入了军团" };
    }

    [Answers(9, 8)]
    static object Refuse(Player player, int apply_id, int is_batch)
    {
        var guild = Guilds.Ruled(player);
        // FindAll makes a list of its own, which still holds the ids for the letters and notices
        // after RemoveAll has emptied them out of the guild. With applicants 4, 9 and 12, an
        // apply_id of 9 refuses only 9, while is_batch 1 refuses all three. An id that is not
        // there gives an empty list and no letters.
        var refused = guild.Applicants.FindAll(applicant => is_batch == 1 || applicant == apply_id);
        guild.Applicants.RemoveAll(refused.Contains);
        Tell(player, guild, refused, "申请没有通过", "您的申请没有通过。城里还有别的军团，不妨去看看。");
        GuildLife.TellOfApplicants(player.World, guild, player.Id);
        foreach (var applicant in refused)
            player.World.Find(applicant)?.Notify("refuse_family");
        return new { msg = "已婉言谢绝" };
    }

    [Answers(9, 5)]
    static void Expel(Player player, int member_id)
    {
        var guild = Guilds.Led(player);
        // Other runs first and refuses the leader himself or somebody who is no member, before
        // anything changes. No rest begins here, unlike in Leave, and the letter's promise that he
        // may join another guild at once depends on that.
        Guilds.Leave(player.World, Other(player, guild, member_id).Id);
        Tell(player, guild, [member_id], "离开军团", "团长请您离开了军团。您现在就可以加入别的军团。");
        Guilds.GoHome(player.World, member_id, guild);
    }

    /// <summary>Players whom the leader has decided about may be away.</summary>
    static void Tell(Player leader, Guild guild, IEnumerable<int> whom, string title, string text)
    {
        // The one who decides gets no letter. Ids for which the world finds no player, such as
        // those of people in town, drop out in OfType.
        foreach (var player in whom.Where(id => id != leader.Id).Select(leader.World.Find).OfType<Player>())
            Mailbox.Post(player, new Letter { Kind = Letter.FromGuild, Sender = guild.Name, Title = title, Text = text });
    }

    /// <summary>Where people were at home before anybody led them, they stay when he goes.</summary>
    [Answers(9, 6)]
    static void Leave(Player player)
    {
        var (world, guild) = (player.World, Guilds.Own(player));
        // Has to be read before the guild is left or dissolved, since the rest at the end depends
        // on who led it until now.
        var hasLed = guild.Leader == player.Id;
        // Only a leader whose guild is not one of the OldGuilds dissolves it by going. Leaders of
        // those, and members without the lead, just leave, and the guild lives on.
        if (hasLed && !OldGuilds.IsOne(world, guild.Name))
        {
            // Stands before the letters, so that a refusal does not come after everybody has read
            // of the end.
            if (SiegeSigning.IsAtWar(world, guild))
                throw new Refusal("攻城战期间不能解散军团");
            // The ids are copied and the letters posted while the guild still has its members and
            // applicants; after Dissolve there may be nobody left to write to.
            Tell(player, guild, [.. guild.Members.Select(static member => member.Id), .. guild.Applicants], "军团解散", "团长解散了军团。您现在就可以加入别的军团。");
            Guilds.Dissolve(world, guild);
        }
        else
            Guilds.Leave(world, player.Id);
        // Nobody has told a leader of a rest.
        if (!hasLed)
            GuildList.BeginRest(player);
    }

    /// <param name="type">1 appoints the deputy.</param>
    [Answers(9, 21)]
    static object Appoint(Player player, int type, int user_id)
    {
        var (world, guild) = (player.World, Guilds.Led(player));
        // The present deputy has to be found before the appointment, or the message could not name
        // whom it replaces. If 5 is deputy and 8 is appointed, the answer says that 5 is a plain
        // member now; if 5 is appointed again, before and member are the same and the short answer
        // is given.
        var (member, before) = (Other(player, guild, user_id), guild.Members.Find(static one => one.Place == GuildMember.Deputy));
        Guilds.Appoint(world, guild, member.Id, type == 1 ? GuildMember.Deputy : GuildMember.Plain);
        if (type != 1)
            return new { msg = "已撤销副团长" };
        GuildNews.Write(world, guild, member.Id, "成为了副团长");
        return new { msg = before is null || before == member ? "已任命为副团长" : $"已任命为副团长，{Town.Find(world, before.Id)?.Name}改任成员" };
    }

    [Answers(9, 22)]
    static void HandOver(Player player, int member_id)
    {
        var guild = Guilds.Led(player);
        // Other refuses the leader's own id and strangers before the lead changes hands, so the
        // news below is written only for a real member.
        Guilds.Appoint(player.World, guild, Other(player, guild, member_id).Id, GuildMember.Leader);
        GuildNews.Write(player.World, guild, member_id, "成为了团长");
    }

    /// <summary>
    /// Gives the member on whom a leader may act: somebody else than himself who is still in the
    /// guild. Expel, Appoint and HandOver rely on it for their only check of the id they are sent.
    /// </summary>
    static GuildMember Other(Player player, Guild guild, int member) =>
        member == player.Id ? throw new Refusal("不能对自己这样做") : guild.Find(member) ?? throw new Refusal("他已经不在军团里了");

    /// <summary>Players find the invitation among their letters; people in town think for a moment.</summary>
    [Answers(9, 24)]
    static object Invite(Player player, string nickname)
    {
        var (world, guild) = (player.World, Guilds.Ruled(player));
        // The name has to match exactly, capitals included, once spaces at the ends are cut off.
        // It may belong to a player or to somebody in town.
        var asked = Town.All(world).FirstOrDefault(citizen => citizen.Name == nickname.Trim()) ?? throw new Refusal("城里没有这个人");
        if (guild.Find(asked.Id) is not null)
            throw new Refusal("他已经在军团里了");
        if (asked.Level < Guilds.LowestLevel)
            throw new Refusal("对方等级还不够");
        if (guild.IsFull)
            throw new Refusal("军团人数已满");
        if (asked.Player is { } other)
            Mailbox.Invite(other, guild.Name, player.User.nickname);
        else
            GuildLife.Invite(player, guild, asked);
        return new { msg = "邀请已送出" };
    }

    /// <summary>The letter bears the guild's name.</summary>
    /// <param name="family_id">In place of the letter, from who accepts without looking into the mailbox.</param>
    [Answers(9, 25)]
    static object AnswerInvitation(Player player, int tid = 0, int agree = Letter.Accepted, int family_id = 0)
    {
        // When family_id belongs to a guild, its invitation is looked up by the guild's name and
        // replaces whatever tid was sent. Otherwise tid itself has to name the letter.
        if (Guilds.Find(player.World, family_id) is { } inviting)
            tid = Mailbox.FindInvitation(player, inviting.Name)?.Id ?? throw new Refusal("这个军团没有邀请您");
        // The answer goes to the mailbox first, whichever it is. Declining ends there, so even a
        // player who has a guild or is resting can decline; CheckFree concerns only those who
        // accept.
        var letter = Mailbox.Take(player, tid, Letter.FromGuild, agree);
        if (agree != Letter.Accepted)
            return new { msg = "已婉言谢绝" };
        GuildList.CheckFree(player);
        // The guild is searched again by the letter's sender, as with a plain tid nothing else
        // names it. It may have been dissolved since the letter was written.
        var guild = Guilds.All(player.World).FirstOrDefault(guild => guild.Name == letter.Sender) ?? throw new Refusal("这个军团已经不在了");
        Guilds.Join(player.World, guild, player.Id);
        GuildLife.Greet(player.World, guild, Citizen.Of(player));
        return new { msg = $"您加入了{guild.Name}" };
    }
}
