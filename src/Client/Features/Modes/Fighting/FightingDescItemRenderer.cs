/*
 * Writes a note's title and message into a list row, and leaves the row as it was when Data is
 * anything else.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Fighting/FightingDescItemRenderer")]
public sealed class FightingDescItemRenderer : UIItemRenderer
{
    [Child("Date")] Label date;
    [Child("Desc")] Label desc;

    protected override void CommitData()
    {
        if (Data is FightingMailInfoVO note)
            (date.Text, desc.Text) = (note.title, Label.Literal(note.message));
    }
}
