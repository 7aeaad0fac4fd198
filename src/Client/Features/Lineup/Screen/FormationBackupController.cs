/*
 * Lists what could fill a place and reports touches on its rows through Handler. ChangeType comes
 * first: it sets the kind and fetches the matching collection without drawing anything. OnShown
 * then takes title, row template and buttons for that kind from looks, and UpdateChange fills the
 * list or shows a tip when it is empty. UpdateChange alone changes neither title nor row template,
 * so after a change of kind the list has to be shown anew.
 */
namespace Sixfold;

/// <summary>Everything that could take a place in the line-up. The screen around it decides what a choice does.</summary>
[ForScripts]
[OnTemplate("Formation/FormationModule", "Backup")]
public sealed class FormationBackupController : Controller
{
    const string allPartners = "所有助威伙伴";
    const string fittingPartners = "筛选助威伙伴";

    /// <summary>How each kind of list looks, and where one gets more when it is empty.</summary>
    static readonly Dictionary<FormationBackupType, (string Title, string Row, string Tip, string Way)> looks = new()
    {
        [FormationBackupType.Hero] = ("选择伙伴", "FormationBackupHeroItemRenderer", "可在商城获得更多的伙伴", "shangcheng"),
        [FormationBackupType.Equip] = ("选择装备", "FormationBackupEquipItemRenderer", "可在过关斩将获得装备", "HellBattle"),
        [FormationBackupType.Treasure] = ("选择宝物", "FormationBackupTreasureItemRenderer", "可在夺宝中获得更多的宝物", "SnatchTreasure"),
        [FormationBackupType.Genuine] = ("选择真气", "FormationBackupGenuineItemRenderer", "当前未有真气", ""),
        [FormationBackupType.Parner] = ("选择助威伙伴", "FormationBackupHeroItemRenderer", "当前未有合适的伙伴", ""),
    };

    public Label title;
    public Panel scrollPanel;
    public Button back;

    [Child("ScrollPanel/ListContent")] UIListContent mListContent;
    [Child("Top/FilterPartner")] Button mFilterPartner;
    [Child("Top/FilterPartner/Label")] Label mFilterPartnerLabel;
    [Child("JumpTipsView")] SceneObject jumpTipsView;
    [Child("JumpTipsView/Label")] Label lblJumpTips;
    [Child("JumpTipsView/Sprite")] Button btnJumpTips;
    [Child("TipsPopup")] SceneObject mTipsPopup;
    [Child("TipsPopup/Label")] Label mTipsLabel;

    readonly FormationModel mFormationModel = ModelManager.GetModel<FormationModel>();
    FormationBackupType mType;
    ListCollection mDataProvider = new();

    /// <summary>Only partners whom a bond misses are shown.</summary>
    bool isFiltered;

    public TypeEventHandler? Handler { get; set; }

    public void ChangeType(FormationBackupType type, int hpos, int minorType)
    {
        mType = type;
        // Heroes and partners share one source and ignore hpos and minorType; orbs need only the
        // slot. A type without a case keeps the previous collection.
        mDataProvider = type switch
        {
            FormationBackupType.Hero or FormationBackupType.Parner => mFormationModel.GetBackupHeroes(),
            FormationBackupType.Equip => mFormationModel.GetBackupEquips(hpos, minorType),
            FormationBackupType.Treasure => mFormationModel.GetBackupTreasure(hpos, minorType),
            FormationBackupType.Genuine => mFormationModel.GetBackupGenuines(hpos),
            _ => mDataProvider,
        };
    }

    public void UpdateChange()
    {
        // The indexer throws for a kind that has no entry, so a new FormationBackupType needs one
        // in looks.
        var (isEmpty, look) = (mDataProvider.Count == 0, looks[mType]);
        // An empty list shows exactly one of the two tips and a filled one neither; both labels
        // get the words, whichever is visible.
        mTipsPopup.Active = isEmpty && look.Way == "";
        jumpTipsView.Active = isEmpty && look.Way != "";
        mTipsLabel.Text = lblJumpTips.Text = look.Tip;
        mListContent.DataProvider = mDataProvider;
    }

    public void ResetPartnerButtonState()
    {
        // Only the flag and the label go back. The collection stays as it is, so the list matches
        // the button again only after ChangeType has fetched it.
        isFiltered = false;
        mFilterPartnerLabel.Text = fittingPartners;
    }

    /// <summary>
    /// Handler is read at each touch, so the host may set or replace it after the start.
    /// </summary>
    protected override void OnStart() => mListContent.eventHandler = (type, data) => Handler?.Invoke(type, data);

    protected override void OnShown() => UpdateBackup();

    void UpdateBackup()
    {
        var look = looks[mType];
        title.Text = look.Title;
        // The row template is set before UpdateChange assigns the data, so that the rows are made
        // from the right one.
        mListContent.ItemRenderer = LoadAtModule(look.Row, ModuleName.Formation);
        mFilterPartner.Object.Active = mType == FormationBackupType.Parner;
        // Way is only the picture on the button; OnClickJumpTips finds the target by mType.
        btnJumpTips.Normal = look.Way;
        UpdateChange();
    }

    public void OnClickFilterPartner()
    {
        isFiltered = !isFiltered;
        // The label names what the next touch will bring: while the list is filtered it offers all
        // partners.
        mFilterPartnerLabel.Text = isFiltered ? allPartners : fittingPartners;
        // Leaving the filter asks GetBackupHeroes again, the same source that ChangeType uses for
        // partners.
        mDataProvider = isFiltered ? mFormationModel.allPartnersCollection : mFormationModel.GetBackupHeroes();
        UpdateChange();
    }

    public void OnClickJumpTips()
    {
        // Orbs and partners have no case, so a touch leads nowhere for them.
        switch (mType)
        {
            case FormationBackupType.Treasure:
                ModuleGate.Open(ModuleName.SnatchTreasure);
                break;
            case FormationBackupType.Equip:
                ModuleGate.Open(ModuleName.HellBattle);
                break;
            case FormationBackupType.Hero:
                ModuleGate.Open(ModuleName.Shop);
                break;
        }
    }
}
