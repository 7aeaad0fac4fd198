/*
 * Compares a skill at its level with the same skill one level up, and lists the silver and
 * materials for the step. CommitData fills both halves and the costs; ShowCosts also runs alone
 * whenever the player's data changes, so the numbers and the dimmed button keep up. OnConfirm
 * looks at the player's means again and either points to what is short or raises DO_STRENGTHEN for
 * the listener to send.
 */
namespace Sixfold;

/// <summary>A skill now and one level higher, and what that costs.</summary>
[ForScripts]
[OnTemplate("Linkage/LinkageStrengthenPopup")]
public sealed class UILinkageStrengthenPopup : UIScriptBehaviour
{
    [Child("Head1")] UILinkageIconRender mHead1;
    [Child("Head1/Level")] Label mLevel1;
    [Child("Head1/Name")] Label mName1;
    [Child("Head2")] UILinkageIconRender mHead2;
    [Child("Head2/Level")] Label mLevel2;
    [Child("Head2/Name")] Label mName2;
    [Child("Description1/Label")] Label mDescription1;
    [Child("Description2/Label")] Label mDescription2;
    [Child("Silver/Label")] Label mSilver;
    [Child("Materials/Grid")] Grid mGrid;
    [Children("Materials/Grid")] UILinkageMaterialRender[] mMaterials = [];
    [Child("Head2/Effect")] UIAnimation mEffect;
    [Child("Confirm")] Button mConfirm;

    protected override void OnStart()
    {
        // The effect hides itself at its end; PlayEffect shows it anew.
        mEffect.onFinished = () => mEffect.Object.Active = false;
        // The player's data may come before any skill is set; ShowCosts then returns at once.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowCosts());
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not LinkageValue skill || XmlModel.Get<XmlLinkage>(skill.id) is not { } row)
            return;
        Show(row, skill.lv, mHead1, mLevel1, mName1, mDescription1);
        Show(row, skill.lv + 1, mHead2, mLevel2, mName2, mDescription2);
        ShowCosts();
    }

    void Show(XmlLinkage row, int level, UILinkageIconRender head, Label levelLabel, Label name, Label description)
    {
        // Both heads get the same skill, as icon and quality do not depend on the level; only the
        // texts differ.
        head.Data = mData;
        levelLabel.Text = $"Lv.{level}";
        name.WriteName(row.name, row.quality);
        description.Text = LinkageHelper.GetDesc(row, level);
    }

    void ShowCosts()
    {
        if (mData is not LinkageValue skill || XmlModel.Get<XmlLinkage>(skill.id) is not { } row)
            return;
        // Materials are looked up by the level to be reached, silver by the present one. A skill
        // at level 4 takes the materials of 5 and the silver of 4. OnConfirm does the same, so
        // change both together.
        var needs = LinkageHelper.MaterialsOf(row, skill.lv + 1);
        mMaterials.ShowEach(needs);

        mGrid.Place();
        var silver = LinkageHelper.SilverOf(row, skill.lv);
        mSilver.Text = CostText.Silver(silver);
        // One thing that is short is enough to dim the button.
        mConfirm.IsDim = GlobalModel.GetUser().silver < silver || !needs.TrueForAll(CostText.CanPay);
    }

    public void OnConfirm()
    {
        AudioManager.GetInstance().PlaySound("xilian");
        if (mData is not LinkageValue skill || XmlModel.Get<XmlLinkage>(skill.id) is not { } row)
            return;
        var user = GlobalModel.GetUser();
        // Silver comes first: who lacks both silver and soul jade is told only of the silver.
        if (user.silver < LinkageHelper.SilverOf(row, skill.lv))
            ItemAlert.Show(ItemAlert.SILVER, 0);
        else if (LinkageHelper.MaterialsOf(row, skill.lv + 1).Exists(need => need.id == MajorType.SoulJade && user.seyen < need.num))
            DropForwardPopup.Show(DropForwardPopup.HEROGHOST);
        else
            onTrigger?.Invoke(LinkageEventType.DO_STRENGTHEN, skill);
    }

    /// <summary>It has risen by a level.</summary>
    public void PlayEffect() => mEffect.ShowAnew();

    public void Leave() => Object.Active = false;
}
