namespace Sixfold;

/// <summary>The head and name of a player in a team.</summary>
[ForScripts]
public sealed class UIBattleTeamHeadRender : UIItemRenderer
{
    [Child("Icon")] Sprite mIcon;
    [Child("Border")] Sprite mBorder;
    [Child("Color")] Sprite mColor;
    [Child("Name")] Label mName;

    protected override void CommitData()
    {
        if (mData is not BattleTeamUserValue user)
            return;
        mName.Text = Label.LiteralLine(user.nickName);
        HeroHead.Show(XmlModel.Get<XmlHero>(user.heroid), mColor, mBorder, mIcon);
    }
}
