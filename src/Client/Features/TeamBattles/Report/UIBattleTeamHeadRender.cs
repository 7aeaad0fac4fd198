namespace Sixfold;

/// <summary>The head and name of a player in a team.</summary>
[ForScripts]
public sealed class UIBattleTeamHeadRender : Cell<BattleTeamUserValue>
{
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mName;

    protected override void Show(BattleTeamUserValue user)
    {
        mName.WriteName(Label.LiteralLine(user.nickName), XmlModel.Get<XmlHero>(user.heroid)?.quality ?? 1);
        mHead.Show(user.heroid);
    }
}
