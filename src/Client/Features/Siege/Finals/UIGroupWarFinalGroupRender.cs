/*
 * Draws one guild, or the lack of one, in a bracket or as the holder of a building. The states
 * SetNormal, SetEmpty and SetUnknown each switch on their own parts and hide the rest, while
 * SetWinStatus adds the winner's mark or greys the pattern. Callers set the normal state first and
 * then the data and any other state.
 */
namespace Sixfold;

/// <summary>A guild's place in a fight for a town or the palace.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarFinalGroupRender")]
public sealed class UIGroupWarFinalGroupRender : Cell<GroupWarGroupInfoValue>
{
    [Child("Pattern")] UIPatternItemRenderer mPattern;
    [Child("Name")] Label mName;
    [Child("Server")] Label mServer;
    [Child("Empty")] SceneObject mEmpty;
    [Child("Unknown")] SceneObject mUnknown;
    [Child("Win")] SceneObject mWin;

    /// <summary>
    /// Also takes back what SetWinStatus has done: the mark is hidden with the other parts, and the
    /// tint returns to white.
    /// </summary>
    public void SetNormal()
    {
        Show(mPattern.Object, mName.Object, mServer.Object);
        Colour(ColorConfig.White);
    }

    /// <summary>Nobody came.</summary>
    public void SetEmpty() => Show(mEmpty);

    /// <summary>Not decided yet.</summary>
    public void SetUnknown() => Show(mUnknown);

    /// <param name="status">1 it has won, else lost.</param>
    public void SetWinStatus(int status)
    {
        mWin.Active = status == 1;
        Colour(status == 1 ? ColorConfig.White : ColorConfig.Gray);
    }

    /// <summary>Who holds a building, if anybody.</summary>
    internal void ShowHolder(GroupWarBuildingInfoValue? building)
    {
        // Also true when there is no building at all. Without a guild's name, a decided building
        // counts as empty, and everything else as unknown.
        if (building is not { family_name.Length: > 0 })
        {
            if (building is { flag: GroupWarBuildingInfoValue.Decided })
                SetEmpty();
            else
                SetUnknown();
            return;
        }

        SetNormal();
        // The cell draws guilds, so the building's holder is turned into one with the three values
        // that Show reads.
        Data = new GroupWarGroupInfoValue { pattern = building.pattern, family_name = building.family_name, platformid = building.platformid };
    }

    protected override void Show(GroupWarGroupInfoValue guild)
    {
        mPattern.Data = guild.pattern;
        mName.Text = Label.LiteralLine(guild.family_name);
        mServer.Text = Label.LiteralLine($"[{guild.platformid}]");
    }

    void Show(params ReadOnlySpan<SceneObject> shown)
    {
        // Goes through every part, so whatever isn't asked for is hidden and no earlier state
        // lingers.
        foreach (var part in (ReadOnlySpan<SceneObject>)[mPattern.Object, mName.Object, mServer.Object, mEmpty, mUnknown, mWin])
            part.Active = shown.Contains(part);
    }

    void Colour(Colour colour)
    {
        foreach (var part in mPattern.Object.GetBelow<Sprite>(true))
            part.Tint = colour;
    }
}
