namespace Sixfold;

[ForScripts]
[OnTemplate("VipOnly/VipOnlyModule")]
public sealed class VipOnlyContoller : Controller
{
    const string hidden = "isHideVipOnly";
    const string secret = "********";

    [Child("Center/Tips")] Label mTips;
    [Child("Center/Desc")] Label mAbout;
    [Child("Center/Image")] Picture mPerson;
    [Child("Center/Condition")] Label mCondition;
    [Child("Center/Contact")] Label mContact;
    [Child("Center/Copy")] Button mCopy;
    [Child("Center/Hide")] Toggle mHide;

    readonly VipOnlyModel mModel = ModelManager.GetModel<VipOnlyModel>();
    VipOnlyValue? mData;

    /// <summary>Money that is still to be paid before the name is told.</summary>
    int Missing => int.TryParse(mData?.money, out var money) ? Math.Max(money - Paid, 0) : 0;

    /// <summary>In money, as far as this edition says what a point costs.</summary>
    static int Paid => Config.ChargeRate > 0 ? (GlobalModel.GetUser().vip_point - Config.VipScore) / Config.ChargeRate : 0;

    public void OnClose() => ModuleManager.Back(Object);

    public void OnCharge() => RechargePopup.Show(1);

    public void OnCopy()
    {
        Services.Desktop.Copy(mContact.Text);
        LabelAlert.Show("已复制");
    }

    public void OnHide()
    {
        Services.Preferences.Set(hidden, mHide.IsOn ? 1 : 0);
        ModelManager.GetModel<CityModel>().UpdateVisible(ModuleName.VipOnly, !mHide.IsOn);
    }

    protected override void OnStart()
    {
        mHide.IsOn = Services.Preferences.GetInt(hidden) == 1;
        this.Observe(mModel, VipOnlyModel.GET_VIP_ONLY_MESSAGE_SUCCEED, contact =>
        {
            mData = (VipOnlyValue)contact!;
            Draw();
        });
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => Draw());
        Draw();
        mModel.DoGetVipOnlyMessage();
    }

    void Draw()
    {
        mCopy.Usable = mData is not null && Missing == 0;
        if (mData is null)
            return;
        mTips.Text = $"累计充值 {mData.money} 元即可\n  加美女客服领取神秘大礼包!";
        mAbout.Text = mData.content;
        mPerson.Image = mData.imageid.Length > 0 ? AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(mData.imageid)) : null;
        mCondition.Text = Missing > 0 ? $"您当前还需充值[ffff00]{Missing}元[-]，即可显示[00ff00]联系号[-]:\n{mData.message}" : mData.message;
        mContact.Text = Missing > 0 ? secret : mData.wx;
    }
}
