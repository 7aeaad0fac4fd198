namespace Sixfold;

/// <summary>What people think of the player, what that costs him when he is robbed, and a better word for him.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryPublicPraisePopup")]
public sealed class FactoryPublicPraisePopup : OrchardPopup<FactoryPublicPraisePopup, OpenFactoryInfoListValue>
{
    const int item = 12168;
    const int price = 1000;

    [Child("Now/Desc")] Label mNow;
    [Child("Lost/Desc")] Label mLost;
    [Child("Cost")] UIAddSpriteAtLabel mCost;
    [Child("Has")] UIAddSpriteAtLabel mHas;

    static long Owned => ModelManager.GetModel<GlobalModel>().GetDirectCountByID(item);

    protected override void CommitData()
    {
        mData.kb = Reputation.Clamp(mData.kb);
        mNow.Text = Reputation.Write(mData.kb);
        mLost.Text = $"{(int)(StringHelper.Part(Reputation.GradeOf(mData.kb)?.loss_num) * 100)}%";
        mCost.Write($"消耗:  {IconCode.OfItem(item)} 1个或  {IconCode.OfResource(MajorType.Gold)} {price}");
        mHas.Write($"拥有{XmlModel.Get<XmlItemDirect>(item)?.name}:  {IconCode.OfItem(item)} {Owned}个");
    }

    /// <summary>Gold is not taken for want of a flower without a question.</summary>
    public void OnClickConfirm()
    {
        var model = ModelManager.GetModel<FactoryModel>();
        if (Owned > 0)
            model.DoChangePublilPraise();
        else
            Alert.Ask($"是否花费{price}元宝提升口碑？", model.DoChangePublilPraise, "提示");
    }

    public void OnClickClose() => Close();
}
