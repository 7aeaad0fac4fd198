namespace Sixfold;

public sealed partial class GlobalModel
{
    /// <summary>Whether all fragments of some treasure are there. Not before the snatching screen has loaded its list.</summary>
    public bool CheckTreasureFargmentCompose =>
        ModelManager.GetModel<SnatchTreasureModel>().snatchTreasureValue?.fragment.Exists(static treasure => treasure.Complete > 0) == true;
}
