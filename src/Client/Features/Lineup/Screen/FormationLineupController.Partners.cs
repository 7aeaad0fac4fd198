namespace Sixfold;

// The partners, who lie over the strip of heads and the page.
public sealed partial class FormationLineupController
{
    const int plainPlaces = 6;
    const int extraPlaces = 5;

    [Child("FormationPartner")] UIFormationPartnerController mFormationPartnerController;

    List<UIPartnerHeadItemRenderer> mPartnerHead = [];

    void OnClickEnterPantner() => mFormationModel.DoGetPartnerPosState();

    /// <summary>Brings their page up to date, if it is open: a new level or VIP level opens more places.</summary>
    void AskForPartners()
    {
        if (mHeroPartner.Active)
            mFormationModel.DoGetPartnerPosState();
    }

    /// <summary>The server has told which places are open.</summary>
    void OnGetHeroFormListSuccessd(object? data)
    {
        // Who has left meanwhile isn't led back.
        if (SocketManager.IsUnasked && !mHeroPartner.Active)
            return;
        mRedDot.Active = mFormationModel.isNewPartner = false;
        NavigationHelper.RemoveFlag(ModuleName.Formation);
        ShowPartners(true);
        mFormationPartnerController.onTrigger = OnPartnerEventType;
        mFormationPartnerController.CommitData();
        CreatePartnerHero();
        if (mFormationPartnerController.OpenType != 1)
            return;
        mFormationPartnerController.OpenType = 0;
        mFormationPartnerController.OpenAttribute();
    }

    void ShowPartners(bool shown)
    {
        mHeroPartner.Active = shown;
        mGoHeadPanel.Active = !shown;
        mFormationOthersViewPopup.Object.Active = !shown;
    }

    void CreatePartnerHero()
    {
        mFormationModel.InitPartnerHeroItemData();
        if (mPartnerHead.Count == 0 && LoadAtModule("PartnerHeadItemRenderer", ModuleName.Formation) is { } template)
            mPartnerHead = [.. MakeHeads(template, "ScrollView/Grid", plainPlaces), .. MakeHeads(template, "ExtraHeadScrollView/Grid", extraPlaces)];
        UpdatePartnerHead();
    }

    IEnumerable<UIPartnerHeadItemRenderer> MakeHeads(Template template, string place, int count)
    {
        var grid = partnerHero.Find<Grid>(place)!;
        var heads = Enumerable.Range(0, count).Select(_ => template.Make(grid.Object).Get<UIPartnerHeadItemRenderer>()!).ToArray();
        foreach (var head in heads)
            head.eventHandler = onClickPartnerHead;
        grid.Place();
        return heads;
    }

    /// <summary>Writes the partners into their places; places that the tables lack stay away.</summary>
    public void UpdatePartnerHead()
    {
        mRedDot.Active = mFormationModel.isNewPartner;
        if (mPartnerHead.Count == 0)
            return;
        mPartnerHead.GetRange(0, plainPlaces).ShowEach(mFormationModel.GetPartnerHerosData());
        mPartnerHead.GetRange(plainPlaces, extraPlaces).ShowEach(mFormationModel.GetExtraPartnerHerosData());
    }

    void OnBuyPartnerPosSuccessd(object? data)
    {
        if (data is FormationItemValue slot)
            mPartnerHead.Find(head => (head.Data as FormationItemValue)?.hpos == slot.hpos)?.Data = slot;
    }

    public void UpdatePartnerUnion() => mFormationPartnerController.CommitData();

    /// <summary>Back from the growth of a partner: what the partners add has changed.</summary>
    public void UpdatePartnerAttribute()
    {
        mFormationPartnerController.OpenType = 1;
        OnGetHeroFormListSuccessd(null);
    }

    /// <param name="isStrength">A popup opens next that needs the place of the tabs.</param>
    public void OnClickOutPantner(bool isStrength)
    {
        mFormationPartnerController.OnClickToControl();
        ShowPartners(false);
        mTabPanel.Object.Active = !isStrength;
        FormationOthersViewPopup.UpdateHero(mFormationModel.selectHero);
    }
}
