namespace Sixfold;

/// <summary>All suits of orbs and what they give.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineSuitDetailPopup")]
public sealed class GenuineSuitDetailPopup : SinglePopup<GenuineSuitDetailPopup>
{
    [Children("Content")] UIGenuineSuitDetailItemRenderer[] mItems = [];
    [Child("Confirm")] Button mConfirm;

    public static void Show() => OpenOne()?.InvalidNow();

    protected override void OnStart()
    {
        mConfirm.Clicked.Add(Close);
        base.OnStart();
    }

    protected override void CommitData()
    {
        var suits = XmlModel.GetAll<XmlZhenqiSuit>();
        for (var i = 0; i < mItems.Length; i++)
        {
            mItems[i].Object.Active = i < suits.Count;
            mItems[i].Data = i < suits.Count ? suits[i] : null;
        }
    }
}
