/*
 * Shows one opponent of a dojo and lets the player challenge him. Show opens the popup, stores
 * opponent and handler, fills the view from what is already known, and then asks WarFamilyModel
 * for the points of an opponent with a positive userid. The observers set in OnStart do the rest:
 * they add the points, switch the battle button when the time left changes, and close the popup
 * once the opponent has been beaten or is no longer in the dojo's list. The fight itself is left
 * to the handler, which gets FIGHT and the opponent.
 */
namespace Sixfold;

/// <summary>An opponent before the fight: whom he brings, and what he has won this week.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleSelectDetailPopup")]
public sealed class WarFamilyBattleSelectDetailPopup : SinglePopup<WarFamilyBattleSelectDetailPopup>
{
    /// <summary>
    /// The type handed to the handler, by which it can tell this event from others.
    /// </summary>
    public const string FIGHT = "OnClickBattle";

    [Child("Name")] Label mName;
    [Child("Body")] Picture mBody;
    [Child("About")] Label mAbout;
    [Child("Heroes")] Grid mHeroes;
    [Child("Battle")] Button mBattle;

    /// <summary>
    /// Stays the opponent given to Show. Fresher data from OnPoints is only displayed, so the
    /// handler gets this object.
    /// </summary>
    HeroInfoValue mOpponent;
    TypeEventHandler? mHandler;

    static WarFamilyModel Model => ModelManager.GetModel<WarFamilyModel>();

    /// <param name="handler">Hears when he is to be fought.</param>
    public static void Show(HeroInfoValue opponent, TypeEventHandler? handler)
    {
        // Without a popup nothing is filled and no points are asked for.
        if (OpenOne() is not { } popup)
            return;
        (popup.mOpponent, popup.mHandler) = (opponent, handler);
        // Filled before the question is sent, so 0 points are shown until the answer comes.
        popup.Fill();
        // Those whom nobody plays have no points.
        if (opponent.userid > 0)
            Model.DoGetWarFamilyBattleUserScore(Model.WarJodo, opponent.accountid);
    }

    protected override void OnStart()
    {
        this.Observe(Model, WarFamilyEventType.GET_WAR_FAMILY_BATTLE_USRE_SCORE, detail => OnPoints((WarFamilyCheckUserDetailValue)detail!));
        // This answer has just renewed Model.EndTime, on which the button depends.
        this.Observe(Model, WarFamilyEventType.OPEN_WAR_FAMILY_INFO, _ => ShowWhetherOpen());
        this.Observe(Model, WarFamilyEventType.OPEN_WAR_FAMILY_BATTLE_INFO, dojo => CloseIfGone((WarHeroInfoValue)dojo!));
        base.OnStart();
    }

    void Fill()
    {
        // The first hero id gives the large picture; the heads below take the ids after it.
        if (XmlModel.Get<XmlHero>(mOpponent.heroId.FirstOrDefault()) is { } hero)
            mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        // Head 0 shows heroId[1], head 1 heroId[2], and so on. With ids 7, 3, 0, 5 the body is 7,
        // the heads show 3 and 5, and the one between is hidden. A place beyond the end of the
        // list counts as 0 and is hidden too.
        foreach (var (place, head) in mHeroes.Object.GetBelow<HeroHead>(true).Index())
        {
            head.Object.Active = mOpponent.heroId.ElementAtOrDefault(place + 1) != 0;
            if (head.Object.Active)
                head.Show(mOpponent.heroId[place + 1]);
        }

        // Comes after the loop, because only then is it settled which heads are active.
        mHeroes.Place();
        ShowAbout(mOpponent, 0);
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

    /// <summary>He may have grown since he was drawn.</summary>
    void OnPoints(WarFamilyCheckUserDetailValue detail) =>
        ShowAbout(detail.heroInfo is { userid: > 0 } fresh ? fresh : mOpponent, detail.actionResult?.cold_time ?? 0);

    void ShowAbout(HeroInfoValue opponent, int points)
    {
        mName.Text = Label.LiteralLine(opponent.nickName);
        mAbout.Text = $"[ffc900]军团：[-]{Label.LiteralLine(opponent.family_name)}\n[ffc900]战力：[-]{StringHelper.FormatNumber(opponent.power)}\n[ffc900]拥有积分: [-]{points}";
    }

    public void OnBattle() => mHandler?.Invoke(FIGHT, mOpponent);

    public void OnClickClose() => Close();
}
