/*
 * Shows the partners from the line-up held by CheckFormationModel, on two pages that exclude one
 * another: bonds by hero, and what partners lend the others. OnStart places the parts, fills the
 * groups and sets the arrows, then opens the bond page. The attribute page is filled anew each
 * time it is opened.
 */
namespace Sixfold;

/// <summary>The partners of the player who was looked at last, for screens of scripts: bonds, one hero at a time, and what partners lend the others.</summary>
[ForScripts]
[OnTemplate("CheckFormation/CheckFormationPartner")]
public sealed class UICheckFormationPartnerController : UIScriptBehaviour
{
    const int buttonsAbove = 255;
    const int attributesBelow = 248;

    public SceneObject partnerUnion;
    public SceneObject partnerHero;
    public SceneObject background;
    public Sprite mOverlay;
    public Sprite upArrow;
    public Sprite downArrow;

    [Child("PartnerControl")] SceneObject mControl;
    [Child("PartnerAttribute")] SceneObject mAttribute;
    [Child("PartnerAttribute/ScrollView/ListContent")] UIListContent mListAttribute;
    [Child("PartnerAttribute/Tips")] Label mTips;
    [Child("PartnerAttribute/Description")] Label mDescription;
    [Child("Buttons")] SceneObject mButtons;

    readonly CheckFormationModel mModel = ModelManager.GetModel<CheckFormationModel>();
    UIFormationParnerGroupItemRenderer[] mGroups = [];

    protected override void OnStart()
    {
        // Buttons hang on partnerUnion and the attribute page on the buttons, so this order
        // matters. With partnerUnion.Y at 100 the buttons stand at 355 and the page at 107.
        mButtons.Position = new Vector2(0, partnerUnion.Y + buttonsAbove);
        mAttribute.Position = new Vector2(0, mButtons.Y - attributesBelow);
        mTips.Text = ColorConfig.GrayString + "暂无属性加成";
        mDescription.Text = "[e301fe]全体上阵武将享受以下助威加成";
        mListAttribute.eventHandler = (_, data) => HeroPopup.Show(data as HeroValue, HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
        // The groups must be there before the arrows, because ShowArrows looks for the centred
        // place in mGroups.
        ShowGroups();
        if (partnerUnion.GetBelow<CentreOnChild>().FirstOrDefault() is { } centring)
        {
            centring.Finished.Add(ShowArrows);
            ShowArrows(centring.Centred);
        }

        OnClickToControl();
        base.OnStart();
    }

    public void OnClickToControl()
    {
        mControl.Active = true;
        mAttribute.Active = false;
    }

    public void OnClickToAttribute()
    {
        // The page is refused only when there is a condition row and a known lord below its level;
        // comparing a missing level gives false.
        if (XmlModel.Get<XmlOpenConditions>("PartnerAttribute") is { } row && mModel.MainHero?.hero_level < row.open_point)
        {
            LabelAlert.Show("该玩家" + row.point_out);
            return;
        }

        mControl.Active = false;
        mAttribute.Active = true;
        var partners = new ListCollection(mModel.GetPartnerAttribute());
        mListAttribute.DataProvider = partners;
        mTips.Object.Active = partners.Count == 0;
    }

    public void OnClickClose()
    {
        // Going back to the bonds first means the page is not left on the attributes after
        // closing.
        OnClickToControl();
        onTrigger?.Invoke(FormationEventType.ON_CLOSE_PARTNER, null);
    }

    void ShowGroups()
    {
        var heroes = mModel.GetLineUpHerosPartnerData();
        var groups = partnerUnion.GetBelow<UIFormationParnerGroupItemRenderer>();
        // Surplus groups are hidden by their parent, the object that is centred in scrolling.
        // Heroes beyond the number of groups are not shown.
        for (var i = 0; i < groups.Count; i++)
            groups[i].Object.Parent!.Active = i < heroes.Count;
        mGroups = [.. groups.Take(heroes.Count)];
        for (var i = 0; i < mGroups.Length; i++)
            mGroups[i].Data = heroes[i];
    }

    /// <summary>They tell where more of the heroes are.</summary>
    void ShowArrows(SceneObject? centred)
    {
        // A place that is not found is -1, which hides the up arrow. Of three groups, the middle
        // one is place 1 and shows both arrows.
        var place = Array.FindIndex(mGroups, group => group.Object.Parent == centred);
        upArrow.Object.Active = mGroups.Length > 1 && place > 0;
        downArrow.Object.Active = mGroups.Length > 1 && place < mGroups.Length - 1;
    }
}
