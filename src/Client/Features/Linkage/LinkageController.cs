/*
 * Runs two tabs, one for the places of the chain and one for growing, and a selector that covers
 * both. Cells, lists and popup report to OnTrigger, which opens something here or sends a request
 * to the model. The model answers with events, whose handlers draw places, growing list and popup
 * anew from its data. The place being filled is kept in mReplacePos between opening the selector
 * and the request.
 */
namespace Sixfold;

/// <summary>The screen of the three skills that a side makes one after the other: which they are, and how they grow.</summary>
[ForScripts]
[OnTemplate("Linkage/LinkageModule")]
public sealed partial class LinkageController : Controller
{
    const int places = 3;
    const int distance = 314;

    [Child("Top/Style1")] SceneObject mStyle1;
    [Child("Top/Style1/Tab")] Grid mTab;
    [Child("Top/Style2")] SceneObject mStyle2;
    [Child("Setting")] SceneObject mSetting;
    [Child("Setting/ScrollView")] SceneObject mSettingScroll;
    [Child("ScrollView")] SceneObject mSelector;
    [Child("ScrollView/Layout")] UIListLayoutVertical mSelectorList;

    readonly List<UILinkageSettingRender> mCells = [];
    readonly ILinkageModel mModel = ModelManager.GetModel<LinkageModel>();
    UILinkageStrengthenPopup? mStrengthenPopup;
    /// <summary>
    /// Counted from 1 and set by OpenSelector; DO_SETUP brings the skill but not the place.
    /// </summary>
    int mReplacePos;

    protected override void OnStart()
    {
        mSelectorList.EventHandler = OnTrigger;
        mStrengthenList.eventHandler = OnTrigger;
        mCentre.Picked.Add(OnCenter);
        // The sign is turned: a swipe of 1 selects the entry before, a swipe of -1 the one after.
        // At either end Neighbour gives null and the picture stays.
        mSwipe.Swiped = way => Select(Neighbour(-way));
        CreateEvent();
    }

    void CreateEvent()
    {
        var setting = ToggleTabController.Show(mTab.Object, "技能配置", 1, 1, 148, 54);
        var strengthen = ToggleTabController.Show(mTab.Object, "技能提升", 2, 1, 148, 54);
        // Lit before its handler is added, so this first choice doesn't run OnChangeSetting.
        setting?.IsOn = true;
        setting?.Changed.Add(OnChangeSetting);
        strengthen?.Changed.Add(OnChangeStrengthen);
        mTab.Place();
        this.Observe(mModel, LinkageEventType.INIT_SUCCEED, _ => ShowAll());
        this.Observe(mModel, LinkageEventType.SETUP_SUCCEED, OnSetupSucceed);
        this.Observe(mModel, LinkageEventType.STRENGTHEN_SUCCEED, OnStrengthenSucceed);
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, OnAnswerLost);
        this.Hear<LevelReached>(_ => ShowPlaces());
        this.KeepAsking(mModel.DoInitialize);
    }

    public void OnClose() => ModuleManager.Back(Object);

    /// <summary>After a lost answer, skills may have risen without a word.</summary>
    void ShowAll()
    {
        ShowPlaces();
        if (mStrengthen.Active)
            ShowGrowing();
        // Goes on only for a popup that is alive, visible and about a skill the model still knows.
        if (mStrengthenPopup.Live() is not { Object.Active: true, Data: LinkageValue shown } popup || mModel.GetLinkageByID(shown.id) is not { } skill)
            return;
        // A skill that reached its limit meanwhile closes the popup; one below it gets the fresh
        // level.
        popup.Object.Active = skill.lv < XmlModel.Get<XmlLinkage>(skill.id)?.level_limit;
        popup.Data = skill;
    }

    /// <summary>A skill that has moved leaves its old place empty, so all of them are drawn anew.</summary>
    void ShowPlaces()
    {
        // Makes only the cells still missing, so later calls just refill them. They stand at 0,
        // -314 and -628. If the template can't be loaded, the loop ends instead of running on.
        while (mCells.Count < places && Load("LinkageSettingRender")?.Make(mSettingScroll).Get<UILinkageSettingRender>() is { } cell)
        {
            cell.Object.Position = new Vector2(0, -distance * mCells.Count);
            cell.onTrigger = OnTrigger;
            mCells.Add(cell);
        }

        // Cells count from 0, places from 1: cell 0 shows place 1.
        for (var i = 0; i < mCells.Count; i++)
            mCells[i].Data = mModel.GetLinkageCell(i + 1);
    }

    /// <summary>What the places, both lists and the popup want.</summary>
    void OnTrigger(string type, object? data)
    {
        // An event whose data has another type than its case expects is dropped without a word.
        switch (type)
        {
            case LinkageEventType.CLICK_REPLACE when data is LinkageCellValue cell:
                OpenSelector(cell.pos);
                break;
            case LinkageEventType.CLICK_STRENGTHEN when data is LinkageValue skill:
                ShowStrengthenPopup(skill);
                break;
            case LinkageEventType.DO_SETUP when data is LinkageValue skill:
                mModel.DoSetup(skill.id, mReplacePos);
                break;
            case LinkageEventType.DO_STRENGTHEN when data is LinkageValue skill:
                mModel.DoStrengthen(skill.id);
                break;
        }
    }

    /// <summary>The chain has no gaps.</summary>
    void OpenSelector(int pos)
    {
        // Place 3 opens only when place 2 is filled; place 1 has none before it and needs no
        // check.
        if (pos > 1 && mModel.GetLinkageByPos(pos - 1) is null)
        {
            LabelAlert.Show($"技能{pos - 1}不能为空\n请习得更多怒技后再尝试");
            return;
        }

        mReplacePos = pos;
        ShowSelector(true);
        mSelectorList.DataProvider = mModel.GetBackupLinkages();
    }

    /// <summary>
    /// The growing tab is hidden both ways, so leaving the selector leads to the places.
    /// </summary>
    void ShowSelector(bool shown)
    {
        mStyle1.Active = mSetting.Active = !shown;
        mStyle2.Active = mSelector.Active = shown;
        mStrengthen.Active = false;
    }

    void OnSetupSucceed(object? data)
    {
        ShowPlaces();
        ShowSelector(false);
    }

    /// <summary>What was chosen may have found its place.</summary>
    void OnAnswerLost(object? data)
    {
        // The request may have been carried out although its answer was lost, so the player goes
        // back to the places rather than choosing again.
        if (mSelector.Active)
            ShowSelector(false);
    }

    public void OnClickBack() => ShowSelector(false);

    void OnChangeSetting(Toggle tab) => ShowTab(tab, false);

    void OnChangeStrengthen(Toggle tab)
    {
        ShowTab(tab, true);
        // The list is filled a moment after its tab was made active.
        if (tab.IsOn)
            UIDelayCall.Begin(Object, 0.1f, ShowGrowing);
    }

    void ShowTab(Toggle tab, bool isStrengthen)
    {
        // A tab that goes out is ignored; otherwise it would switch the views against the one just
        // lit.
        if (!tab.IsOn)
            return;
        mStrengthen.Active = isStrengthen;
        mSetting.Active = !isStrengthen;
    }

    void ShowStrengthenPopup(LinkageValue skill)
    {
        // With a missing table row the comparison is false, and the popup opens.
        if (skill.lv >= XmlModel.Get<XmlLinkage>(skill.id)?.level_limit)
        {
            LabelAlert.Show("当前技能已达到满级");
            return;
        }

        // Made at the first need and then kept; closing merely makes it inactive, so later calls
        // only change its data.
        if (mStrengthenPopup == null)
        {
            mStrengthenPopup = Load("LinkageStrengthenPopup")?.Make(Object).Get<UILinkageStrengthenPopup>();
            mStrengthenPopup?.Object.Position = new Vector2(0, -Config.RealHeight / 2);
            mStrengthenPopup?.onTrigger = OnTrigger;
        }

        mStrengthenPopup?.Object.Active = true;
        mStrengthenPopup?.Data = skill;
    }

    void OnStrengthenSucceed(object? data)
    {
        ShowPlaces();
        // Data that is no list of skills counts as an empty one; the places are drawn anew even
        // then.
        foreach (var skill in data as List<LinkageValue> ?? [])
            ShowRisen(skill);
        if (mStrengthen.Active)
            ShowGrowing();
    }

    /// <summary>The popup stays for the next level, until there is none.</summary>
    void ShowRisen(LinkageValue skill)
    {
        // Several skills can arrive at once, but only the one the popup is about is announced.
        if (mStrengthenPopup.Live() is not { } popup || (popup.Data as LinkageValue)?.id != skill.id || XmlModel.Get<XmlLinkage>(skill.id) is not { } row)
            return;
        // With a limit of 10, reaching 9 keeps the popup open with the new level, and reaching 10
        // closes it and shows the alert.
        if (skill.lv < row.level_limit)
        {
            LabelAlert.Show("升级成功");
            popup.Data = skill;
            popup.PlayEffect();
            return;
        }

        popup.Object.Active = false;
        // An open_limit of 0 means that no other skill is unlocked; otherwise it is that skill's
        // id.
        var next = row.open_limit == 0 ? null : XmlModel.Get<XmlLinkage>(row.open_limit);
        Alert.Show("升级成功，该技能已达满级！" + (next is null ? "" : $"\n同时解锁新的技能{QualityName.Markup(next.quality)}{next.name}[-]！"), "", Alert.YES);
    }
}
