namespace Sixfold;

/// <summary>
/// A page about one hero that lives in another screen: in the line-up, in the popup where a hero grows, in a look at another player.
/// The line-up finds it as the template "Formation/NAME" (see <see cref="FormationOthersViewPopup"/>).
/// </summary>
public interface IHostedView
{
    /// <summary>Called at every showing, also when only the hero is another one.</summary>
    /// <param name="slot">The slot with its hero; none when nobody is chosen.</param>
    /// <param name="type">Under which tab the page was opened: some pages stand behind two.</param>
    /// <param name="handler">Hears what the player does on the page.</param>
    /// <param name="isCheckOthers">The hero is another player's: nothing can be changed.</param>
    void ShowHosted(FormationItemValue? slot, FormationPromoteType type, TypeEventHandler? handler, bool isCheckOthers);
}
