namespace Sixfold;

/// <summary>What two, four and six stones of each suit give.</summary>
[ForScripts]
[OnTemplate("Stone/StoneSuitDescPopup")]
public sealed class UIStoneSuitDescPopup : SinglePopup<UIStoneSuitDescPopup>
{
    [Children("Grid")] UIStoneSuitDescItemRender[] mSuits = [];

    public static void Show() => OpenOne()?.InvalidNow();

    protected override void CommitData()
    {
        var rows = XmlModel.GetAll<XmlFushiSet>();
        mSuits.ShowEach(rows);
    }
}
