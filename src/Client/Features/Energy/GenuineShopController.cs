/*
 * Lists the offers handed in through Data under the number of pieces left, and refreshes both
 * after an exchange. The model lowers Piece before it raises CHANGE_ENERGY_RESULT, so the label
 * reads the new number.
 */
namespace Sixfold;

/// <summary>Orbs that can be had for pieces.</summary>
[ForScripts]
public sealed class GenuineShopController : UIAutoCommitBehaviour
{
    [Child("Top/TitleBg/LabelPiece")] Label mLblPiece;
    [Child("ScrollView/ListContent")] UIListContent mShopContent;

    readonly GenuineModel mGenuineModel = ModelManager.GetModel<GenuineModel>();
    ListCollection? mData;

    public object? Data
    {
        set
        {
            // Anything but a ListCollection becomes null, and CommitData then leaves the page as
            // it is.
            mData = value as ListCollection;
            InvalidNow();
        }
    }

    protected override void OnStart()
    {
        this.Observe(mGenuineModel, GenuineEventType.CHANGE_ENERGY_RESULT, OnChangeEnergyResult);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        mLblPiece.Text = $"{mGenuineModel.Piece}";
        mShopContent.DataProvider = mData;
        mShopContent.InvalidAnimateNow(1);
    }

    void OnChangeEnergyResult(object? data)
    {
        mLblPiece.Text = $"{mGenuineModel.Piece}";
        // Walks over a copy, so that UpdateItem may touch the collection meanwhile.
        foreach (var offer in mData?.ToArray() ?? [])
            mData!.UpdateItem(offer);
        GenuineController.ShowPieces(Object.Parent!);
    }
}
