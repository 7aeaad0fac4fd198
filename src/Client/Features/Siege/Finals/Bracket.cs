namespace Sixfold;

/// <summary>The guilds that fight for a town or the palace, by how far they have come.</summary>
sealed class Bracket(List<GroupWarGroupInfoValue> guilds)
{
    public List<GroupWarGroupInfoValue> Entrants { get; } = guilds.FindAll(static guild => guild is { pos: 4, place: 0 });

    public List<GroupWarGroupInfoValue> Finalists { get; } = guilds.FindAll(static guild => guild.pos == 2);

    public GroupWarGroupInfoValue? Winner { get; } = guilds.FindLast(static guild => guild.pos == 1);

    /// <summary>Whether an entrant has won his first fight.</summary>
    public bool IsThrough(GroupWarGroupInfoValue entrant) =>
        entrant.finish == GroupWarGroupInfoValue.Decided && Finalists.Exists(finalist => finalist.unique == entrant.unique);
}
