/*
 * Joins the two panels of one screen, the line-up and the list of choices; ShowBackup shows one
 * and hides the other. OnStart hands both their handlers. The slot, kind and place in question are
 * held in selectedHPos, mSelectedType and mSelectedMinorType, which must be right before
 * OnShowBackup passes them to the list. A pick comes back through OnOpeateBackup, which turns it
 * into a request to mFormationModel for that same slot and place, or opens a popup.
 */
namespace Sixfold;

/// <summary>
/// The line-up: the heroes who fight, and all that they wear. What is touched on its panels is decided here,
/// and here the panels hear what has come of it.
/// </summary>
[ForScripts]
[OnTemplate("Formation/FormationModule")]
public sealed partial class FormationController : Controller
{
    /// <summary>The slot that a choice is for, also while another screen is open.</summary>
    public static int selectedHPos;

    public FormationLineupController lineupController;
    public FormationBackupController backupController;

    /// <summary>Set by scripts: hears all that the pages about heroes tell.</summary>
    public TypeEventHandler? onEventHandler;

    readonly FormationModel mFormationModel = ModelManager.GetModel<FormationModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    FormationBackupType mSelectedType;

    /// <summary>The place on the slot: a kind of equipment or treasure, or the number of an orb's place.</summary>
    int mSelectedMinorType;

    static FormationHeroEquipController? Gear => FormationOthersViewPopup.FormationHeroEquipController;

    [Hears]
    static void OnLeft(GameLeft left)
    {
        // Static values outlive the screen, so without this the next game would begin with the
        // slot and opening page of the last one.
        selectedHPos = 0;
        FormationModel.openType = FormationModel.partnerOpenType = 0;
    }

    protected override void OnStart()
    {
        // MakeHeads copies this handler into each partner head, so it has to be set before the
        // heads are made; a later change wouldn't reach them.
        lineupController.onClickPartnerHead = OnClickPartnerHead;
        lineupController.OnPartnerEventType = OnPartnerEventType;
        lineupController.OnClickOtherBody = OnClickOtherBody;
        lineupController.onClickChange = OnClickChange;
        backupController.Handler = OnOpeateBackup;
        backupController.back.Clicked.Add(OnShowLineup);
        AddMasters();
        ObserveResults();
    }

    protected override void OnDestroyed() => mFormationModel.IsGetPartnerPosState = false;

    public void OnClose() => ModuleManager.Back(Object);

    public void OnShowLineup()
    {
        backupController.ResetPartnerButtonState();
        ShowBackup(false);
        // Gear may be null, and then the attributes are left alone.
        Gear?.UpdateAttribute();
    }

    public void OnShowBackup()
    {
        backupController.ChangeType(mSelectedType, selectedHPos, mSelectedMinorType);
        ShowBackup(true);
    }

    void ShowBackup(bool shown)
    {
        backupController.Object.Active = shown;
        lineupController.Object.Active = !shown;
    }

    /// <summary>What the player has chosen from a list.</summary>
    void OnOpeateBackup(string type, object? data)
    {
        // A case needs both the type and data of the right class: LINEUP_HERO without a HeroValue
        // matches nothing and is silently dropped.
        switch (type, data)
        {
            case (FormationEventType.LINEUP_HERO, HeroValue hero):
                OnShowLineup();
                mFormationModel.DoLineupHero(selectedHPos, hero.htid);
                break;
            case (FormationEventType.CHECK_HERO, HeroValue hero):
                HeroPopup.Show(hero, HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
                break;
            case (FormationEventType.SETUP_EQUIP, EquipValue equip):
                // Equipment and treasures go through the same DoSetupItem with the same slot and
                // place, so this records which of the two it is, and is set before the request.
                mFormationModel.intensifyType = equipment;
                mFormationModel.DoSetupItem(selectedHPos, equip.etid, mSelectedMinorType);
                break;
            case (FormationEventType.SETUP_TREASURE, TreasureValue treasure):
                mFormationModel.intensifyType = treasures;
                mFormationModel.DoSetupItem(selectedHPos, treasure.etid, mSelectedMinorType);
                break;
            case (FormationEventType.SETUP_GENUINE, GenuineValue orb):
                mFormationModel.DoSetupGenuine(selectedHPos, orb.etid, mSelectedMinorType);
                break;
            case (FormationEventType.SETDOWN_GENUINE, GenuineValue orb):
                mFormationModel.DoSetdownGenuine(selectedHPos, orb.etid, mSelectedMinorType);
                break;
            // The data is ignored: the list is filled again from the slot, kind and place still
            // held here.
            case (FormationEventType.UPDATE_BACKUP_GENUINE, _):
                backupController.ChangeType(mSelectedType, selectedHPos, mSelectedMinorType);
                backupController.UpdateChange();
                break;
            case ("Show_equip_item", EquipValue equip):
                EquipPopup.Show(equip, EquipPopup.None, null, EquipPopup.Type.Owner);
                break;
            case ("ClickTreasure", TreasureValue treasure):
                TreasurePopup.Show(treasure, TreasurePopup.Confirm, null);
                break;
            case ("StrengthenGenuine", GenuineValue orb):
                StrengthenOrb(orb, 1);
                break;
            // A quality_up of 0 fails the test, and so does a missing XmlZhenqi entry, since null
            // > 0 is false; both fall to the next case, which takes any data and shows the
            // message.
            case ("SuccintGenuine", GenuineValue orb) when XmlModel.Get<XmlZhenqi>(orb.item_id)?.quality_up > 0:
                StrengthenOrb(orb, 2);
                break;
            case ("SuccintGenuine", _):
                LabelAlert.Show("该真气无法进阶");
                break;
        }
    }
}
