namespace Sixfold;

/// <summary>A new nickname for a rename card. Whether there is one, and whether the name will do, is for the server to say.</summary>
[ForScripts]
[OnTemplate("Controls/ChangeNamePopup")]
public sealed class ChangeNamePopup : DisableBehaviour
{
    const int renameCard = 12092;

    [Child("Input")] Input mInput;
    [Child("Have")] Label mHaveItem;
    [Child("Confirm")] Button mConfirm;

    LoginModel mModel;

    public static void Show() => PopupManager.AddPopup(AssetManager.Instace.LoadAtControls("ChangeNamePopup")?.Make(), true, true);

    protected override void OnStart()
    {
        base.OnStart();
        ShowCards(null);
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, ShowCards);
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, OnAnswerLost);
        mModel = ModelManager.GetModel<LoginModel>();
        this.Observe(mModel, LoginEventType.ChangeNameSucceed, OnChanged);
    }

    public void OnRandom() => mInput.Text = GlobalModel.GetUser().sex == 1 ? RandomName.GetMaleName() : RandomName.GetFemaleName();

    public void OnConfirm()
    {
        if (mInput.Text.Length == 0)
            LabelAlert.Show("请主人输入新昵称");
        else
            mModel.DoChangeName(mInput.Text);
    }

    public void OnClose() => PopupManager.RemovePopup(Object);

    void ShowCards(object? data)
    {
        var count = ModelManager.GetModel<GlobalModel>().GetDirectCountByID(renameCard);
        mHaveItem.Text = $"[000000]当前拥有([008800]{count}[-])张更名卡[-]";
        mConfirm.IsDim = count == 0;
    }

    /// <summary>The card may be spent all the same, and then the name is taken: by the player.</summary>
    void OnAnswerLost(object? data)
    {
        if (mInput.Text == GlobalModel.GetUser().nickname)
            OnChanged(data);
    }

    void OnChanged(object? data)
    {
        Alert.Show("修改名字成功");
        OnClose();
    }
}
