namespace Sixfold;

/// <summary>What the player's own hero wears. Beside it hang the costumes that he has, and all that there are.</summary>
[ForScripts]
[OnTemplate("Dress/DressModule")]
public sealed class DressController : Controller
{
    const string help = "主角可以穿着时装，获得额外属性。\n\n收集到的每件时装，都会永久加强上阵的全部武将；在时装阁里还能提升收集等级。\n\n时装用云锦强化，强化后属性更高。";

    [Child("DressForm")] SceneObject mForm;
    [Child("DressList")] SceneObject mList;
    [Child("DressHouse")] SceneObject mHouse;
    [Child("DressForm/Center/HeroBody")] Picture mBody;
    [Child("DressForm/Center/DressItem")] UIGoodsItemRenderer mItem;
    [Child("DressForm/Center/Name")] Label mName;
    [Child("DressForm/Bottom/Attribute")] Label mAttribute;
    [Child("DressForm/Strengthen")] Button mStrengthen;

    readonly DressModel mModel = ModelManager.GetModel<DressModel>();
    EquipDressValue? mDress;

    public void OnClose() => ModuleManager.Hide(Object, true);

    public void OnDescription() => ExplainPopup.Show(help);

    public void OnForm() => Open(mForm);

    public void OnList() => Open(mList);

    public void OnHouse() => Open(mHouse);

    public void OnStrengthen() => DressStrengthenPopup.Show(mDress!);

    protected override void OnStart()
    {
        SubUserInfoController.Show(Object);
        mModel.Clear();
        mItem.eventHandler = (_, _) => OnItem();
        this.Observe(mModel, DressEventType.SETUP_SUCCEED, _ =>
        {
            LabelAlert.Show("装备成功");
            ChangeDress();
            OnForm();
        });
        this.Observe(mModel, DressEventType.SETDOWN_SUCCEED, _ => ChangeDress());
        this.Observe(mModel, DressEventType.STRENGTHEN_SUCCEED, _ => ChangeDress());
        this.Observe(ModelManager.GetModel<GlobalModel>(), "UpdateUserImage", _ => ChangeDress());
        ChangeDress();
        OnForm();
    }

    void Open(SceneObject area)
    {
        foreach (var other in new[] { mForm, mList, mHouse })
            other.Active = other == area;
    }

    void OnItem()
    {
        if (mDress is null)
            OnList();
        else
            DressPopup.Show(mDress, DressPopup.Replace | DressPopup.Strengthen | DressPopup.Setdown, OnAnswer);
    }

    void OnAnswer(string answer, object? dress)
    {
        if (answer == "DressReplace")
            OnList();
        else if (answer == "DressStrengthen")
            OnStrengthen();
        else
            mModel.DoSetdown(((EquipDressValue)dress!).etid);
    }

    void ChangeDress()
    {
        mDress = mModel.GetSetupDress();
        if (XmlModel.Get<XmlHero>(GlobalModel.GetUser().hero_id) is { } lord)
            mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(lord.body_img));
        var row = XmlModel.Get<XmlDress>(mDress?.item_id ?? 0);
        mItem.Data = mDress;
        mItem.GoodName.Object.Active = false;
        mStrengthen.Usable = row is not null;
        if (row is null)
            mName.Text = "还没有穿时装";
        else
            mName.WriteName($"{row.name} +{mDress!.level}", row.quality);
        mAttribute.Text = row is null ? "点右边的空格，挑一件穿上" : DressText.Lines(row, mDress!.level, "[00ff00]");
    }
}
