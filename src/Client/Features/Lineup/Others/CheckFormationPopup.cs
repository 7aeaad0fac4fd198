/*
 * Shows another player's line-up, either asked for by user id, account and server or handed over
 * as a finished record. Both ways go through Open, which keeps a single popup and sets its
 * handler. Answers come back as events of the shared CheckFormationModel: the line-up redraws the
 * popup, while stones, tactics and collection are shown as they arrive. Clicks on the heads go
 * through OnClickHead, which asks the server or reads the record depending on mIsComplete. The
 * model's selectHero is the hero whom the tabs, the detail view and the scripts' callback work
 * with.
 */
namespace Sixfold;

/// <summary>The line-up of another player, with all that his heroes wear. Nothing can be changed here.</summary>
[ForScripts]
[OnTemplate("CheckFormation/CheckFormationPopup")]
public sealed partial class CheckFormationPopup : UIAutoCommitBehaviour
{
    static CheckFormationPopup? mInstance;

    /// <summary>Set by scripts: hears whom the player looks at, with the popup's object.</summary>
    public static Action<SceneObject, HeroValue?>? CheckFormationPopupShow;

    [Child("Lineup")] SceneObject mGoLineup;
    [Child("Lineup/HeadPanel/ScrollView/ListContent")] UIListContent mListContent;
    [Children("Lineup/HeadPanel/TabPanel")] FormationToggleTabController[] mFormationToggles;
    [Child("Lineup/FormationOthersViewPopup")] FormationOthersViewPopup mFormationOthersViewPopup;
    [Child("Lineup/FormationPartner")] UIFormationPartnerController mFormationPartnerController;
    [Child("Collection")] SceneObject mCollection;
    [Children("Collection/Grid")] UICollectionDetailItemRenderer[] mCollectionItems;

    readonly CheckFormationModel mCheckFormationModel = ModelManager.GetModel<CheckFormationModel>();
    TypeEventHandler? mHandler;
    int mUserId;

    /// <summary>The record tells everything: nobody is asked.</summary>
    bool mIsComplete;

    /// <summary>A player of this server by id, one of another by account and server.</summary>
    public static void Show(int userId, string accountId, string serverId, TypeEventHandler? handler)
    {
        // Without a popup nothing is asked, as there would be nothing to show the answer in.
        if (Open(handler) is not { } popup)
            return;
        popup.mUserId = userId;
        // Only "" and "0" leave the record incomplete, so tactics and collection are asked for by
        // user id later on. With any other server they are read from the record.
        popup.mIsComplete = serverId is not ("" or "0");
        // An empty record takes the place of the last player's before the redraw and the request,
        // so his data does not stand in for an answer still on its way.
        popup.mCheckFormationModel.checkFormationValue = new CheckFormationValue();
        popup.InvalidNow();
        popup.mCheckFormationModel.DoCheckOthersFormation(userId, accountId, serverId);
    }

    /// <summary>Shows a record that somebody else has got.</summary>
    public static void Show(CheckFormationValue data, TypeEventHandler? handler)
    {
        if (Open(handler) is not { } popup)
            return;
        popup.mIsComplete = true;
        // The model needs the record before the redraw, because CommitData reads heroes, stones
        // and the selection from it.
        popup.mCheckFormationModel.CheckRoleFormation(data);
        popup.InvalidNow();
    }

    static CheckFormationPopup? Open(TypeEventHandler? handler)
    {
        // The template is loaded and made only while no instance is held; if either step fails,
        // the callers get null and stop.
        if (mInstance == null && AssetManager.Instace.LoadAtModule("CheckFormationPopup", "CheckFormation")?.Make() is { } made)
        {
            mInstance = made.Get<CheckFormationPopup>();
            PopupManager.AddScreen(made);
        }

        // Each opening replaces the handler, even by null, so a former caller no longer hears of
        // this popup.
        mInstance.Live()?.mHandler = handler;
        return mInstance.Live();
    }

    protected override void OnStart()
    {
        mListContent.eventHandler = OnClickHead;
        foreach (var tab in mFormationToggles)
            tab.Toggle.Changed.Add(OnChangeToggle);
        this.Observe(mCheckFormationModel, FormationEventType.CHECK_OTHERS_FORMATION_SUCCEED, _ => CommitData());
        this.Observe(mCheckFormationModel, FormationEventType.CHECK_OTHERS_STONE_SUCCEED, _ => FormationOthersViewPopup.UpdateHero(mCheckFormationModel.selectHero));
        this.Observe(mCheckFormationModel, FormationEventType.CHECK_OTHERS_TACTICS_SUCCEED, data => ShowTactics(data as TacticsValue));
        this.Observe(mCheckFormationModel, FormationEventType.CHECK_OTHERS_FORMATION_COLLECTION_SUCCEED, data => ShowCollection(data as CheckFormationCollectionValue));
        mHandler?.Invoke("OnOpenCheckFormation", null);
        base.OnStart();
    }

    /// <summary>Everything anew, from the first hero on.</summary>
    protected override void CommitData()
    {
        ShowCollection(false);
        ShowPartners(false);
        var heads = mCheckFormationModel.GetLineupHeroes();
        // Before he is there nobody knows what is open to him.
        mListContent.DataProvider = mCheckFormationModel.MainHero is null ? new ListCollection() : heads;
        // A stone without wash_add gets a list of just its property_add. Filled lists are left
        // alone, so a second redraw adds nothing twice.
        foreach (var stone in mCheckFormationModel.checkFormationValue.fushi ?? [])
            stone.wash_add ??= [stone.property_add];
        foreach (var tab in mFormationToggles)
            tab.Set(tab.index == 0);
        ShowView();
        if (mCheckFormationModel.selectHero is { hero: { } hero })
            CheckFormationPopupShow?.Invoke(Object, hero);
    }

    public void OnBackCollection() => ShowCollection(false);

    /// <summary>
    /// The entries for tactics, stones and collection are told apart by their flags first; what is
    /// left is a hero. Stones are asked for even when the record is complete.
    /// </summary>
    void OnClickHead(string type, object? data)
    {
        if (data is not FormationItemValue head)
            return;
        var value = mCheckFormationModel.checkFormationValue;
        if (head.isTactics && !mIsComplete)
            mCheckFormationModel.DoCheckOthersTactics(mUserId);
        else if (head.isTactics)
            ShowTactics(value.formList?.FirstOrDefault());
        else if (head.isStone)
            mCheckFormationModel.DoCheckOthersStone(mUserId);
        else if (head.isCollection && !mIsComplete)
            mCheckFormationModel.DoCheckOthersCollection(mUserId);
        else if (head.isCollection)
            ShowCollection(value.collect);
        else
            Choose(head);
    }

    void Choose(FormationItemValue head)
    {
        // The model learns of the choice first, since ShowView takes the hero from there at the
        // next change of tab.
        mCheckFormationModel.UpdateSelected(head);
        FormationOthersViewPopup.UpdateHero(head);
        CheckFormationPopupShow?.Invoke(Object, head.hero);
    }

    void OnChangeToggle(Toggle toggle)
    {
        // The toggle that goes out is passed over; the view is drawn for the lit one.
        if (toggle.IsOn)
            ShowView();
    }

    void ShowView()
    {
        // No lit tab gives null here and ends in Others, as does an index without a case of its
        // own.
        var type = Array.Find(mFormationToggles, static tab => tab.Toggle.IsOn)?.index switch
        {
            0 => FormationPromoteType.Equip,
            (int)FormationPromoteType.Stone => FormationPromoteType.Stone,
            (int)FormationPromoteType.Genuine => FormationPromoteType.Genuine,
            _ => FormationPromoteType.Others,
        };
        mFormationOthersViewPopup.Show(mCheckFormationModel.selectHero is null ? FormationPromoteType.Others : type, mCheckFormationModel.selectHero, Object.Parent, OnClickOtherBody, true);
    }

    void ShowTactics(TacticsValue? tactic)
    {
        // Null stands both for an empty formList and for an event whose data is no TacticsValue.
        if (tactic is null)
        {
            LabelAlert.Show("该玩家没有出战阵法");
            return;
        }

        TacticsCheckOthersPopup.Show(tactic, mUserId, null);
    }

    void ShowCollection(CheckFormationCollectionValue? value)
    {
        if (value is null)
            return;
        // The lord's level is written into the record before the rows get it, as they all share
        // this one object. Without a lord it is 0.
        value.userLevel = mCheckFormationModel.MainHero?.hero_level ?? 0;
        foreach (var row in mCollectionItems)
            row.Data = value;
        ShowCollection(true);
    }

    void ShowCollection(bool shown)
    {
        // Collection and line-up take turns: showing one always hides the other.
        mCollection.Active = shown;
        mGoLineup.Active = !shown;
    }

    public void OnClickCloseCheckFormation()
    {
        // The handler is told before the popup is removed.
        mHandler?.Invoke("OnCloseCheckFormation", null);
        PopupManager.RemovePopup(Object);
    }
}
