/*
 * Lets the player fill a team of three and hands it on for the battle. Show sorts the members by
 * power, puts the player into place 0 of mTeam and fills the other places; later ticks in the
 * member cells reach EventHandler, which takes or frees a place, and ShowTeam draws the result. A
 * member's selected flag and his place in mTeam have to agree, as EventHandler finds out what
 * changed by comparing them. OnPlay sends GO_PLAY once no place is free.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>Where the player chooses two of his guild who go along.</summary>
[ForScripts]
[OnTemplate("GrabPearl/GrabPearlModule", "GrabTeamWin")]
public sealed class GrabTeamWin : Cell<List<MyCrewInfoValue>>
{
    const int mates = 2;

    [Child("ScrollView/ListContent")] UIListContent mMemberList;
    [Child("Team")] Grid mTeamList;

    List<MyCrewInfoValue> mMembers = [];

    /// <summary>The player first; a free place has none.</summary>
    readonly MyCrewInfoValue?[] mTeam = new MyCrewInfoValue?[1 + mates];

    protected override void Show(List<MyCrewInfoValue> members)
    {
        // Who was chosen stays so when the members are asked for again.
        var chosen = SocketManager.IsUnasked ? Array.ConvertAll(mTeam, static member => member?.user_id ?? 0) : [];
        mMembers = [.. members.OrderByDescending(static member => member.battle_num)];
        Array.Clear(mTeam);
        // GrabPearlModel takes the player out of the crew list and keeps him here, so he is not
        // among the members below.
        mTeam[0] = GrabPearlModel.mine;
        // The sort is stable: those chosen before come first, and within both groups the stronger
        // ones lead. Places that are left go to the strongest who need no payment.
        foreach (var member in mMembers.OrderByDescending(member => chosen.Contains(member.user_id)))
        {
            var place = member.have_call ? -1 : Array.IndexOf(mTeam, null);
            member.selected = place > 0 ? 1 : 0;
            if (place > 0)
                mTeam[place] = member;
        }

        mMemberList.eventHandler = EventHandler;
        mMemberList.DataProvider = new ListCollection(mMembers);
        ShowTeam();
    }

    void ShowTeam()
    {
        // The grid must not have more cells than mTeam has places, or the index runs out of range.
        foreach (var (place, cell) in mTeamList.Object.GetBelow<UIPlayCanvasItemRenderer>(true).Index())
            cell.Data = mTeam[place];
    }

    void EventHandler(string type, object? data)
    {
        if (type != GrabPearlEventType.SELECTED_TEAMMATE || data is not MyCrewInfoValue member)
            return;
        var place = Array.IndexOf(mTeam, member);
        // Compares (selected == 1) with (place > 0). When flag and place agree already, there is
        // nothing to change.
        if (member.selected == 1 == place > 0)
            return;
        if (member.selected == 0)
        {
            // The place is above 0 here, since an unselected member without one was turned away by
            // the check before.
            mTeam[place] = null;
        }
        else if (Array.IndexOf(mTeam, null, 1) is > 0 and var free)
        {
            mTeam[free] = member;
        }
        else
        {
            LabelAlert.Show("最多只能召集两位队员");
            // The cell set the flag before it sent the event, so a full team has to take it back
            // and have the cell drawn again.
            member.selected = 0;
            mMemberList.DataProvider!.UpdateItem(member);
        }

        ShowTeam();
    }

    /// <summary>Somebody was paid to come once more.</summary>
    /// <param name="request">Names him as "cuser_id".</param>
    public void OnSetBuyData(ASObject request)
    {
        // Only makes him available again; he joins the team when he is ticked.
        foreach (var member in mMembers.Where(member => member.user_id == request.Int("cuser_id")))
        {
            member.have_call = false;
            mMemberList.DataProvider!.UpdateItem(member);
        }
    }

    public void OnPlay()
    {
        if (Array.IndexOf(mTeam, null) >= 0)
            LabelAlert.Show("请组织好一个3人队伍再开战");
        else
            eventHandler?.Invoke(GrabPearlEventType.GO_PLAY, new ASObject { ["fight_ids"] = string.Join('|', mTeam.Select(static member => member!.user_id.ToString(CultureInfo.InvariantCulture))) });
    }

    public void OnReturn() => Object.Active = false;
}
