namespace Sixfold;

/// <summary>The strip of those who fight, the tabs for the chosen one, and below them the page that a tab opens.</summary>
[ForScripts]
[OnTemplate("Formation/FormationModule", "Lineup")]
public sealed partial class FormationLineupController : Controller
{
    const float headWidth = 110;
    const int headsInSight = 5;

    /// <summary>The slot and the page that were open last. Who comes back finds them again, unless he is led to others.</summary>
    static (int Slot, int Page) left = (1, 0);

    public ScrollView heroHeadScrollView;
    public SceneObject designPanel;
    public SceneObject partnerHero;
    public Button enterPartner;
    public Button design;

    // Set by the screen that both panels belong to.
    public TypeEventHandler? onClickPartnerHead;
    public TypeEventHandler? OnPartnerEventType;
    public TypeEventHandler? OnClickOtherBody;
    public TypeEventHandler? onClickChange;

    [Child("HeadPanel")] SceneObject mGoHeadPanel;
    [Child("HeadPanel/ScrollView/ListContent")] UIListContent mListContent;
    [Child("HeadPanel/Partner/RedDot")] SceneObject mRedDot;
    [Child("HeadPanel/TabPanel")] Panel mTabPanel;
    [Children("HeadPanel/TabPanel")] FormationToggleTabController[] mFormationToggles;
    [Child("HeroPanel")] SceneObject mGoHeroPanel;
    [Child("FormationOthersViewPopup")] FormationOthersViewPopup mFormationOthersViewPopup;
    [Child("FormationPartner")] SceneObject mHeroPartner;

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    readonly FormationModel mFormationModel = ModelManager.GetModel<FormationModel>();
    readonly DaoHengModel mDaoHengModel = ModelManager.GetModel<DaoHengModel>();
    bool mIsInit;

    /// <summary>Where the strip of heads has been drawn to.</summary>
    float mHeadsShift;

    HeroValue? Chosen => mFormationModel.selectHero?.hero;

    protected override void OnStart()
    {
        this.Observe(mFormationModel, FormationEventType.GET_HERO_FROM_LIST_SUCCEED, OnGetHeroFormListSuccessd);
        this.Observe(mFormationModel, FormationEventType.BUY_PARTNER_POS_SUCCESS, OnBuyPartnerPosSuccessd);
        this.Observe(mFormationModel, FormationEventType.DELETE_LINEUP_HERO, OnDeleteLineupHeroSuccessd);
        this.Observe(mFormationModel, FormationEventType.UPDATE_FORMATION_REDDOT, OnUpdateFormationRedDot);
        this.Observe(mFormationModel, FormationEventType.SHOW_STONE_SELECT_RENDER, OnShowStoneSelectRender);
        this.Observe(mFormationModel, FormationEventType.RESET_TOGGLE, OnResetToggleFromLua);
        this.Observe(mFormationModel, FormationEventType.SHOW_VIEW, OnShowView);
        this.Observe(mDaoHengModel, DaoHengModel.FOOD_LISTED, mFormationModel.StrengthHeroCallback);
        this.KeepAsking(AskForPartners, atOnce: false);
        this.Hear<LevelReached>(_ => OnLevel());
        this.Hear<Change<HeroValue>>(_ => mFormationModel.UpdateLineUpHeroRedDot());
        design.Clicked.Add(OnClickDesign);
        enterPartner.Clicked.Add(OnClickEnterPantner);
        mRedDot.Active = mFormationModel.isNewPartner;
        mListContent.eventHandler = OnClickHead;
        mListContent.onValidate = ShowChosenHead;
        if (ModuleManager.IsBack && (mFormationModel.FormationOpenHPos, mFormationModel.FormationOpenType) == (1, 0))
            (mFormationModel.FormationOpenHPos, mFormationModel.FormationOpenType) = left;
        ShowHeads();
        CheckOpenType();
        mIsInit = true;
        ResetFormationToggleActive();
        foreach (var tab in mFormationToggles)
            tab.Toggle.Changed.Add(OnTab);
        // The tab opens its page when it starts itself.
        LightTab(Array.Exists(mFormationToggles, tab => tab.index == mFormationModel.FormationOpenType) ? mFormationModel.FormationOpenType : 0);
        mFormationModel.UpdateLineUpHeroRedDot();
        // Heroes are marked as long as there is food for them.
        Questions.AskAgain(mDaoHengModel.DoOpenDaohengListRequest);
    }

    void OnLevel()
    {
        mFormationModel.OpenSlots();
        mFormationModel.UpdateLineUpHeroRedDot();
        mRedDot.Active = mFormationModel.isNewPartner;
        Questions.AskAgain(AskForPartners);
    }

    /// <summary>Lists the slots anew.</summary>
    public void ShowHeads() => mListContent.DataProvider = mFormationModel.GetLineupHeroes();

    protected override void OnDestroyed()
    {
        left = mFormationModel.selectHero is { hero: not null } slot ? (slot.hpos, mFormationModel.FormationOpenType) : (1, 0);
        mFormationModel.nowAttribute.htid = 0;
        mFormationModel.ForgeEquipFormationPos = 0;
        mFormationModel.FormationOpenHPos = 1;
        mFormationModel.FormationOpenType = 0;
    }

    /// <summary>What whoever opened the line-up wants to see first.</summary>
    void CheckOpenType()
    {
        switch (FormationModel.openType)
        {
            case 1:
                mFormationModel.FormationOpenType = (int)FormationPromoteType.Genuine;
                break;
            case 2:
                mFormationModel.DoGetPartnerPosState();
                break;
            case 3:
                FormationModel.partnerOpenType = 1;
                mFormationModel.DoGetPartnerPosState();
                break;
        }

        FormationModel.openType = 0;
    }

    void OnClickHead(string type, object? data)
    {
        if (data is not FormationItemValue slot || slot.isLock)
            return;
        if (slot.hero is not { } hero)
        {
            onClickChange?.Invoke("", slot);
            return;
        }

        // The open page has to fit whoever is chosen next.
        if (Misfit(mToggleSelectedLast, hero) is { } refusal)
        {
            LabelAlert.Show(refusal);
            return;
        }

        var wasNobody = Chosen is null;
        mFormationModel.UpdateSelected(slot);
        // For nobody no page is open, and not everybody can be reborn.
        if (wasNobody || Refusal(mToggleSelectedLast, hero) is not null)
            OnChangeToggle();
        else
            FormationOthersViewPopup.UpdateHero(slot);
        OnUpdateFormationRedDot(null);
    }

    void OnDeleteLineupHeroSuccessd(object? data)
    {
        if (data is not FormationItemValue slot)
            return;
        mFormationModel.nowAttribute.htid = 0;
        mFormationModel.UpdateSelected(slot);
        ScrollerHeroHead(slot.hpos);
    }

    /// <summary>The strip begins with the first slots, which may leave the chosen one outside.</summary>
    void ShowChosenHead()
    {
        if (mFormationModel.selectHero is { hpos: > headsInSight } slot)
            ScrollerHeroHead(slot.hpos);
    }

    /// <summary>Draws the strip to a slot: the first ones only from further behind.</summary>
    void ScrollerHeroHead(int pos)
    {
        var shift = pos < 4 ? Math.Max(mHeadsShift, (pos - 1) * -headWidth + 40) : (pos - 4) * -headWidth - 10;
        var strip = heroHeadScrollView;
        var rest = strip.Object.Position.X + strip.Window.Low.X - strip.Bounds.Low.X;
        mHeadsShift = Math.Clamp(shift, Math.Min(rest, rest + strip.Window.Size.X - strip.Bounds.Size.X), rest);
        Spring.Begin(strip.Object, strip.Object.Position with { X = mHeadsShift });
    }

    /// <summary>Runes are chosen on the whole screen.</summary>
    void OnShowStoneSelectRender(object? data) => mGoHeadPanel.Active = data is not false;

    public void OnClickOneKeyIntensify(SceneObject go)
    {
        if (mFormationModel.selectHero is { } slot)
            mFormationModel.DoOneKeyIntensify(slot.hpos);
    }

    /// <summary>Buttons that are named after the module they open.</summary>
    public void OnClickheroExtraButton(SceneObject? go)
    {
        if (go.Live() is { Name.Length: > 0 } button)
            ModuleGate.Open(button.Name);
    }

    void OnClickDesign()
    {
        if (!mGoHeroPanel.Active)
            return;
        mGoHeroPanel.Active = false;
        FormationDesignPopup.Show(OnClickBack);
    }

    void OnClickBack(int code)
    {
        if (code == 1 && !IsDestroyed)
            mGoHeroPanel.Active = true;
    }
}
