/*
 * Shows a guild's strength, its pearls and whether it has raided the player's own. OnSnatch hides
 * the window and passes the guild on with OPEN_TEAM_WIN, upon which GrabPearlController opens the
 * team window. The controller sets CanRaid when it opens this window and again with each answer
 * that comes while it is open.
 */
namespace Sixfold;

/// <summary>A guild before it is raided.</summary>
[ForScripts]
[OnTemplate("GrabPearl/GrabPearlModule", "SnatchWin")]
public sealed class SnatchWin : Cell<FamilyDragonInfValue>
{
    [Child("About")] Label mAbout;
    [Child("Icon")] Sprite mGrabPearlIcon;
    [Child("Icon/Label")] Label mNumLabel;
    [Child("Hostile")] SceneObject mHostileLabel;
    [Child("Addition")] Label mAdditionLabel;
    [Child("Snatch")] Button mSnatch;

    /// <summary>Whoever has no raid left needs no team, for which he may have to pay.</summary>
    internal bool CanRaid
    {
        set => mSnatch.IsDim = !value;
    }

    protected override void Show(FamilyDragonInfValue guild)
    {
        // Levels count from 1 and the array from 0, so level 5 reads lv[4]. A level outside the
        // array gives 0 instead of an exception.
        var room = XmlModel.GetAll<XmlBpMenbers>().First().lv.ElementAtOrDefault(guild.level - 1);
        mAbout.Text = $"[ffc900]军团名称：[-]{Label.LiteralLine(guild.family_name)}\n[ffc900]军团等级：[-]{guild.level}级\n[ffc900]军团战力：[-]{StringHelper.FormatNumber((long)guild.battle_num)}\n[ffc900]军团人数：[-]{guild.crew_num}/{room}";
        // The guild's record names no kind of pearl, so the one asked for last decides the
        // picture.
        mGrabPearlIcon.Picture = GrabPearlModel.PictureOf(GrabPearlModel.dragon_type);
        mNumLabel.Text = $"X{guild.pearl_num}";
        mAdditionLabel.Text = $"该军团防守加成为:[42FF00]{guild.defend_rate}%[-]";
        mHostileLabel.Active = GrabPearlModel.hostile_list.Contains(guild.family_id);
    }

    public void OnSnatch()
    {
        OnClose();
        eventHandler?.Invoke(GrabPearlEventType.OPEN_TEAM_WIN, Record);
    }

    public void OnClose() => Object.Active = false;
}
