/*
 * Lists the line-up heroes on the left and the chosen one's bonds on the right, with a second page
 * for what the partners lend. CommitData fetches the records, finds the earlier choice again and
 * hands them to the list; a touch comes back through Handler and selects another record.
 * IsCheckOthers switches the model reads between the player's own data and another player's, so it
 * has to be set before CommitData runs. The host hears of closing, of touched heads and of partner
 * details through onTrigger.
 */
namespace Sixfold;

/// <summary>
/// The partners' screen within another one: which bonds each of those who fight could have, and on a second page what the partners lend them.
/// </summary>
[ForScripts]
[OnTemplate("Formation/FormationPartner")]
public sealed class UIFormationPartnerController : UIScriptBehaviour
{
    [Child("Content/PartnerControl")] SceneObject mControl;
    [Child("Content/PartnerControl/PartnerUnion/LeftInfo/ScrollView/ListContent")] UIListContent mListLineup;
    [Child("Content/PartnerControl/PartnerUnion/RightInfo/PartnerList/FormationParnerGroupItemRenderer")] UIFormationParnerGroupItemRenderer mGroups;
    [Child("Content/PartnerControl/PartnerUnion/RightInfo/Nobody")] SceneObject mNobody;
    [Children("Content/PartnerControl/PartnerUnion/RightInfo/PartnerAttributeGrid")] UIFormationPartnerAttributeListItemRenderer[] mRows;
    [Child("Content/PartnerAttribute")] SceneObject mAttribute;
    [Child("Content/PartnerAttribute/ScrollView")] ScrollView mAttributeScroll;
    [Child("Content/PartnerAttribute/ScrollView/ListContent")] UIListContent mListAttribute;
    [Child("Content/PartnerAttribute/Tips")] Label mAttributeTips;
    [Child("Title/Buttons/ToControl")] Toggle mToControl;
    [Child("Title/Buttons/ToAttribute")] Toggle mToAttribute;
    [Child("Title/Buttons/Tips")] SceneObject mTips;

    readonly FormationModel mFormationModel = ModelManager.GetModel<FormationModel>();
    readonly CheckFormationModel mCheckFormationModel = ModelManager.GetModel<CheckFormationModel>();
    FormationPartnerItemValue? mSelectedHero;

    /// <summary>Shows another player's partners.</summary>
    public bool IsCheckOthers { get; set; }

    /// <summary>1 has the host open the second page.</summary>
    public int OpenType { get; set; }

    protected override void OnStart()
    {
        mListLineup.eventHandler = Handler;
        mListAttribute.eventHandler = (_, data) => onTrigger?.Invoke(FormationEventType.SHOW_HERO_FROM_PARTNER, data);
        mToControl.Changed.Add(OnClickToControl);
        mToAttribute.Changed.Add(OnClickToAttribute);
        // CommitData returns at once until this is set, so the flag has to go up before the first
        // call.
        mIsStart = true;
        CommitData();
        if (FormationModel.partnerOpenType == 1)
            OpenAttribute();
        // The request is static and used up here, so the next opening starts on the first page
        // unless somebody asks again.
        FormationModel.partnerOpenType = 0;
    }

    public new void CommitData()
    {
        if (!mIsStart)
            return;
        var heroes = IsCheckOthers ? mCheckFormationModel.GetLineUpHerosPartnerData() : mFormationModel.GetLineUpHerosPartnerData();
        var records = heroes.Cast<FormationPartnerItemValue>().ToArray();
        // The choice is matched by hero_id, so it survives when the model hands out new records.
        // Without a match the first record is taken, and an empty list selects null, which
        // UpdateInfo shows as mNobody.
        Select(Array.Find(records, record => record.hero!.hero_id == mSelectedHero?.hero!.hero_id) ?? records.FirstOrDefault(), records);
        // Comes after Select, so the cells find isSelected already set when the list gets its
        // data.
        mListLineup.DataProvider = heroes;
        if (mAttribute.Active)
            ShowAttribute();
    }

    void Select(FormationPartnerItemValue? selected, IEnumerable<FormationPartnerItemValue> records)
    {
        foreach (var record in records)
            record.isSelected = record == selected;
        mSelectedHero = selected;
        UpdateInfo();
    }

    /// <summary>The bonds of whoever is selected.</summary>
    void UpdateInfo()
    {
        mGroups.Object.Active = mSelectedHero is not null;
        mNobody.Active = mSelectedHero is null;
        foreach (var row in mRows)
            row.Object.Active = false;
        if (mSelectedHero is not { hero: { } hero } selected)
            return;
        mGroups.Data = selected;
        var ids = selected.unions.Split('|', StringSplitOptions.RemoveEmptyEntries);
        // Zip ends with the shorter side: three rows and the ids "12|15" fill two rows, and the
        // third stays hidden by the loop above. Ids beyond the last row are not shown.
        foreach (var (row, id) in mRows.Zip(ids))
        {
            row.Object.Active = true;
            row.IsActive = IsActive(TypeHelper.ToInt32(id), hero.hpos);
            row.Desc = (row.IsActive ? ColorConfig.WhiteString : ColorConfig.GrayString2) + BondText.Of(id) + "[-]";
        }
    }

    bool IsActive(int bond, int hpos) => IsCheckOthers ? mCheckFormationModel.CheckUnion(bond, hpos) : HeroHelper.CheckUnion(bond, hpos);

    void Handler(string type, object? data)
    {
        // A head that a bond asks for is no line-up hero, so it goes to the host unchanged and the
        // selection stays.
        if (data is ParnerHeadItemValue)
        {
            onTrigger?.Invoke(type, data);
            return;
        }

        if (data is not FormationPartnerItemValue touched || mListLineup.DataProvider is not { } heroes)
            return;
        Select(touched, heroes.Cast<FormationPartnerItemValue>());
        // The mark lies on the records and not in the cells, so both the cell that lost it and the
        // one that gained it must be told to redraw.
        foreach (var hero in heroes)
            heroes.UpdateItem(hero);
    }

    public void OnClickToControl()
    {
        if (mToControl.IsOn)
            ShowPage(mToControl);
    }

    public void OnClickToAttribute()
    {
        if (!mToAttribute.IsOn)
            return;
        // The toggle has already moved when the gate refuses, so ShowPage puts the first page's
        // toggle back on together with its page. Another player's partners are shown without
        // asking the gate.
        if (!IsCheckOthers && !ModuleGate.IsOpen("PartnerAttribute"))
        {
            ShowPage(mToControl);
            return;
        }

        ShowPage(mToAttribute);
        ShowAttribute();
    }

    public void OpenAttribute()
    {
        // Has to come first, because OnClickToAttribute returns at once while the toggle is off.
        mToAttribute.SetSilently(true);
        OnClickToAttribute();
    }

    void ShowPage(Toggle page)
    {
        page.SetSilently(true);
        mControl.Active = mTips.Active = page == mToControl;
        mAttribute.Active = page == mToAttribute;
    }

    void ShowAttribute()
    {
        var partners = new ListCollection(IsCheckOthers ? mCheckFormationModel.GetPartnerAttribute() : mFormationModel.GetPartnerAttribute());
        mAttributeScroll.KeepPlace(() => mListAttribute.DataProvider = partners);
        mAttributeTips.Object.Active = partners.Count == 0;
    }

    public void OnClickClose() => onTrigger?.Invoke(FormationEventType.ON_CLOSE_PARTNER, null);
}
