/*
 * Runs the costume screen: the form with the worn costume, and the list and the house, of which
 * one is shown at a time. Requests go to DressModel, and its events lead back to ChangeDress,
 * which reads the worn costume again and redraws the form. Nothing on the form changes before such
 * an event comes.
 */
namespace Sixfold;

/// <summary>What the player's own hero wears. Beside it hang the costumes that he has, and all that there are.</summary>
[ForScripts]
[OnTemplate("Dress/DressModule")]
public sealed class DressController : Controller
{
    [Child("DressForm")] SceneObject mForm;
    [Child("DressList")] SceneObject mList;
    [Child("DressHouse")] SceneObject mHouse;
    [Child("DressForm/Center/HeroBody")] Picture mBody;
    [Child("DressForm/Center/DressItem")] UIGoodsItemRenderer mItem;
    [Child("DressForm/Center/Add")] SceneObject mAdd;
    [Child("DressForm/Center/Name")] Label mName;
    [Children("DressForm/Bottom/Attribute")] Label[] mAttributes;
    [Child("DressForm/Strengthen")] Button mStrengthen;

    readonly DressModel mModel = ModelManager.GetModel<DressModel>();
    /// <summary>
    /// The worn costume as ChangeDress last read it, null if there is none.
    /// </summary>
    EquipDressValue? mDress;

    public void OnClose() => ModuleManager.Back(Object, ModuleName.Formation);

    public void OnDescription() => ExplainPopup.Show("1.主角可以穿着皮肤改变外观并获得额外属性加成。\n\n2.收集不同的皮肤可以获得额外属性加成，可以在“皮肤阁”中查看您拥有的皮肤和收集的加成属性。\n\n"
        + $"3.皮肤可以使用“{XmlModel.Get<XmlItemDirect>(DressRules.Brocade)?.name}”进行升级，升级后的皮肤属性将会获得提升。\n\n4.皮肤可以在“分解”系统中重铸，拿回大部分的云锦。");

    public void OnForm() => Open(mForm);

    public void OnList() => Open(mList);

    public void OnHouse() => Open(mHouse);

    /// <summary>
    /// Needs a worn costume. ChangeDress makes the button usable only when it found a row for one,
    /// and the popup that also leads here is opened only with one.
    /// </summary>
    public void OnStrengthen() => DressStrengthenPopup.Show(mDress!);

    protected override void OnStart()
    {
        mModel.Clear();
        mItem.eventHandler = (_, _) => OnItem();
        // Putting on is mostly started from the list, so this event also goes back to the form;
        // the others leave the open area as it is.
        this.Observe(mModel, DressEventType.SETUP_SUCCEED, _ =>
        {
            LabelPopup.Show("装备成功");
            ChangeDress();
            OnForm();
        });
        this.Observe(mModel, DressEventType.SETDOWN_SUCCEED, _ => ChangeDress());
        this.Observe(mModel, DressEventType.STRENGTHEN_SUCCEED, _ => ChangeDress());
        this.Observe(mModel, DressModel.ARRIVED, _ => ChangeDress());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_IMAGE, _ => ChangeDress());
        ChangeDress();
        OnForm();
    }

    void Open(SceneObject area)
    {
        foreach (var other in new[] { mForm, mList, mHouse })
            other.Active = other == area;
    }

    /// <summary>
    /// An empty place leads to the list to choose from, a filled one to the popup with its three
    /// actions.
    /// </summary>
    void OnItem()
    {
        if (mDress is null)
            OnList();
        else
            DressPopup.Show(mDress, DressPopup.Replace | DressPopup.Strengthen | DressPopup.Setdown, OnAnswer);
    }

    /// <summary>
    /// Every answer except replacing and strengthening takes the costume off, so a new button in
    /// the popup needs its own branch before the last one.
    /// </summary>
    void OnAnswer(string answer, object? dress)
    {
        if (answer == GlobalEventType.DRESS_REPLACE)
            OnList();
        else if (answer == GlobalEventType.DRESS_STRENGTHEN)
            OnStrengthen();
        else
            mModel.DoSetdown(((EquipDressValue)dress!).etid);
    }

    /// <summary>
    /// With nothing worn, id 0 is looked up and row is expected to be null, which brings the add
    /// sign, the plain name and a disabled button.
    /// </summary>
    void ChangeDress()
    {
        mDress = mModel.GetSetupDress();
        var row = XmlModel.Get<XmlDress>(mDress?.item_id ?? 0);
        mBody.Image = HeroFigure.OfLord();
        mItem.Data = mDress;
        mItem.GoodName.Object.Active = false;
        mAdd.Active = row is null;
        // A levelup_id of 0 means that the costume can't be strengthened.
        mStrengthen.Usable = row is { levelup_id: not 0 };
        if (row is null)
            mName.WriteName("还没有穿皮肤", 1);
        else
            mName.WriteName($"{row.name} +{mDress!.level}", row.quality);
        // Two in each column: attack and the first defence, life and the second, the final ones.
        var values = DressRules.Values(row ?? new XmlDress(), mDress?.level ?? 0);
        (int First, int Second)[] columns = [(1, 2), (0, 3), (4, 5)];
        // The label's place picks a pair: label 1 shows values 0 and 3. There may be at most three
        // labels, and Values must give at least six entries in a fixed order.
        for (var i = 0; i < mAttributes.Length; i++)
            mAttributes[i].Text = DressText.Lines([values[columns[i].First], values[columns[i].Second]], ColorConfig.GreenString, " ");
    }
}
