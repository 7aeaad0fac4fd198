/*
 * Draws an opponent and passes a touch on as CHOSEN. isWin has to be set before the cell is
 * filled, as it greys the picture, shows the mark and stops the touch.
 */
namespace Sixfold;

/// <summary>One of six opponents.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleSelectItemRender")]
public sealed class UIWarFamilyBattleSelectItemRenderer : Cell<HeroInfoValue>
{
    public const string CHOSEN = "OnClickBody";

    [Child("Body")] Picture mBody;
    [Child("Win")] SceneObject mWin;
    [Child("Name")] Label mName;
    [Child("Guild")] Label mGuild;
    [Child("Server")] Label mServer;
    [Child("Power")] Label mPower;

    protected override void Show(HeroInfoValue opponent)
    {
        // An empty list gives id 0. If no hero is found, the picture is left as it is.
        if (XmlModel.Get<XmlHero>(opponent.heroId.FirstOrDefault()) is { } hero)
            mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        mBody.Tint = opponent.isWin ? ColorConfig.Gray : Colour.White;
        mWin.Active = opponent.isWin;
        mName.Text = Label.LiteralLine(opponent.nickName);
        mGuild.Text = UserText.Guild(opponent.family_name);
        // Server numbers below 1 show nothing.
        mServer.Text = opponent.serverid < 1 ? "" : Label.LiteralLine($"[s{opponent.serverid}服]");
        mPower.Text = $"战力 {StringHelper.FormatNumber(opponent.power)}";
    }

    protected override void OnClick()
    {
        // The pattern also fails on null, so an empty cell stays silent too.
        if (Record is not { isWin: false })
            return;
        eventHandler?.Invoke(CHOSEN, Record);
    }
}
