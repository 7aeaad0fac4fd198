namespace Sixfold;

/// <summary>The way to one elite group.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchElitesItemRenderer")]
public sealed class UIStrongestMatchElitesItemRenderer : UIItemRenderer
{
    [Child("Label")] Label mLabel;
    [Child("FightIcon")] SceneObject mFightIcon;

    protected override void CommitData()
    {
        if (Data is not ElitesTeamValue group)
            return;
        mLabel.Text = $"精英赛 [00ff00]{group.id}[-] 组";
        mFightIcon.Active = group.isFight == StrongestMatchModel.TakesPart;
    }

    public void OnSelect() => eventHandler?.Invoke("StrongestMatchElitesItemSelected", Data);
}
