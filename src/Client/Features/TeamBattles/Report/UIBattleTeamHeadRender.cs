namespace Sixfold;

/// <summary>The head and name of a player in a team.</summary>
[ForScripts]
public sealed class UIBattleTeamHeadRender : UIItemRenderer
{
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mName;

    protected override void CommitData()
    {
        if (mData is not BattleTeamUserValue user)
            return;
        mName.Text = Label.LiteralLine(user.nickName);
        mHead.Show(user.heroid);
    }
}
