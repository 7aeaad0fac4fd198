/*
 * Fills one row of a notes list with the note's title and its message, passed through
 * Label.Literal.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Fighting/FightingDescItemRenderer")]
public sealed class FightingDescItemRenderer : Cell<FightingMailInfoVO>
{
    [Child("Date")] Label date;
    [Child("Desc")] Label desc;

    protected override void Show(FightingMailInfoVO note) => (date.Text, desc.Text) = (note.title, Label.Literal(note.message));
}
