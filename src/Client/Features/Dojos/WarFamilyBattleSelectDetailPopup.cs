namespace Sixfold;

/// <summary>An opponent before the fight: whom he brings, and what he has won this week.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleSelectDetailPopup")]
public sealed class WarFamilyBattleSelectDetailPopup : SinglePopup<WarFamilyBattleSelectDetailPopup>
{
    public const string FIGHT = "OnClickBattle";

    [Child("Name")] Label mName;
    [Child("Body")] Picture mBody;
    [Child("About")] Label mAbout;
    [Child("Heroes")] Grid mHeroes;
    [Child("Battle")] Button mBattle;

    HeroInfoValue mOpponent;
    TypeEventHandler? mHandler;

    static WarFamilyModel Model => ModelManager.GetModel<WarFamilyModel>();

    /// <param name="handler">Hears when he is to be fought.</param>
    public static void Show(HeroInfoValue opponent, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mOpponent, popup.mHandler) = (opponent, handler);
        popup.Fill();
        // Those whom nobody plays have no points.
        if (opponent.userid > 0)
            Model.DoGetWarFamilyBattleUserScore(Model.WarJodo, opponent.accountid);
    }

    protected override void OnStart()
    {
        this.Observe(Model, WarFamilyEventType.GET_WAR_FAMILY_BATTLE_USRE_SCORE, detail => ShowAbout(((WarFamilyCheckUserDetailValue)detail!).actionResult?.cold_time ?? 0));
        this.Observe(Model, WarFamilyEventType.OPEN_WAR_FAMILY_INFO, _ => ShowWhetherOpen());
        this.Observe(Model, WarFamilyEventType.OPEN_WAR_FAMILY_BATTLE_INFO, dojo => CloseIfGone((WarHeroInfoValue)dojo!));
        base.OnStart();
    }

    void Fill()
    {
        mName.Text = Label.LiteralLine(mOpponent.nickName);
        if (XmlModel.Get<XmlHero>(mOpponent.heroId.FirstOrDefault()) is { } hero)
            mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        foreach (var (place, head) in mHeroes.Object.GetBelow<HeroHead>(true).Index())
        {
            head.Object.Active = mOpponent.heroId.ElementAtOrDefault(place + 1) != 0;
            if (head.Object.Active)
                head.Show(mOpponent.heroId[place + 1]);
        }

        mHeroes.Place();
        ShowAbout(0);
        ShowWhetherOpen();
    }

    /// <summary>He was beaten, though the answer was lost, or others have come with the new week.</summary>
    void CloseIfGone(WarHeroInfoValue dojo)
    {
        if (dojo.selfInfo.failHeroId.Contains(mOpponent.id) || !dojo.heroInfo.Exists(foe => foe.id == mOpponent.id))
            Close();
    }

    void ShowWhetherOpen()
    {
        if (Model.IsDecided)
            mBattle.Refuse(ButtonState.Over);
        else
            mBattle.Offer("挑战");
    }

    void ShowAbout(int points) =>
        mAbout.Text = $"[ffc900]军团：[-]{Label.LiteralLine(mOpponent.family_name)}\n[ffc900]战力：[-]{StringHelper.FormatNumber(mOpponent.power)}\n[ffc900]道场积分：[-]{points}";

    public void OnBattle() => mHandler?.Invoke(FIGHT, mOpponent);

    public void OnClickClose() => Close();
}
