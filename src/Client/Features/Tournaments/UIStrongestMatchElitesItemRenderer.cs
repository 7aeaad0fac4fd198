/*
 * Labels one elite group with its id, and hands the whole record to eventHandler when it is
 * picked.
 */
namespace Sixfold;

/// <summary>The way to one elite group.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchElitesItemRenderer")]
public sealed class UIStrongestMatchElitesItemRenderer : Cell<ElitesTeamValue>
{
    [Child("Label")] Label mLabel;
    [Child("FightIcon")] SceneObject mFightIcon;

    protected override void Show(ElitesTeamValue group)
    {
        mLabel.Text = $"精英赛 [00ff00]{group.id}[-] 组";
        // Set either way, so a cell that gets another group doesn't keep the old icon.
        mFightIcon.Active = group.isFight == TopFightStage.TakesPart;
    }

    public void OnSelect() => eventHandler?.Invoke("StrongestMatchElitesItemSelected", Record);
}
