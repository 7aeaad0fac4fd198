/*
 * Shows what a stone has now beside ten results of a wash, and lets the player choose one. Scripts
 * fill it through CommitProperyData and may point out a result with SetRecommendTips. The choice
 * is kept in mCurSelectIndex, counted from 1, and goes out through eventHandler with Replace. The
 * stone has to be in mData before the lines are filled, or they show as empty.
 */
namespace Sixfold;

/// <summary>Ten results of one wash, to be filled and answered by scripts.</summary>
[ForScripts]
[OnTemplate("Stone/StoneWash10ReplacePopup")]
public sealed class StoneWash10ReplacePopup : UIScriptBehaviour
{
    [Child("MainAttr")] StoneLineView mMain;
    [Children("Background2/Grid")] StoneLineView[] mLines = [];
    [Child("Continue/Cost")] StoneCost mCost;

    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();
    int mCurSelectIndex;

    public TypeEventHandler? eventHandler;

    public bool IsGold { get; set; }

    /// <summary>Chooses a line, 1 to 10, and says that it is the best.</summary>
    public void SetRecommendTips(int n)
    {
        // Choose hides every recommendation, so it has to run before this one is shown.
        Choose(n);
        mLines[n - 1].Object.Find("Recommend")?.Active = true;
    }

    /// <summary>Green when the new value fills more of its line than the old one.</summary>
    public string GetColorString(StoneAddWashValue? old, StoneAddWashValue? washed) => Share(old) < Share(washed) ? "[00ff00]" : "[ff0000]";

    /// <param name="n">0 for what the stone has now.</param>
    public void CommitProperyData(int n, StoneAddWashValue? entry, string colour)
    {
        // Results count from 1 and the array from 0, so 3 fills mLines[2].
        var view = n == 0 ? mMain : mLines[n - 1];
        if (entry is null || mData is not StoneValue stone || !view.Show(stone, entry, colour, withPercent: true))
            view.Show("空属性");
    }

    protected override void OnStart()
    {
        for (var i = 1; i <= mLines.Length; i++)
        {
            // A copy for each pass. The handlers would otherwise share i, which stands one past
            // the last line when a click comes.
            var line = i;
            mLines[i - 1].Object.Clicked.Add(_ => Choose(line));
        }

        base.OnStart();
    }

    protected override void CommitData()
    {
        // Exactly three prices are expected. With any other count the cost stays as it was.
        if (mData is not StoneValue stone || mModel.GetWashCost(stone) is not [var silver, var board, var gold])
            return;
        if (IsGold)
            mCost.Show(gold * 10);
        else
            mCost.Show(silver * 10, board * 10);
    }

    public void OnContinue() => AudioManager.GetInstance().PlaySound("xilian");

    public void OnCancel() => eventHandler?.Invoke("Cancel", null);

    public void OnClose() => PopupManager.RemovePopup(Object);

    /// <summary>
    /// Gives the part of the maximum that is reached: 30 of 120 is 0.25 and 45 of 150 is 0.3, which
    /// makes the second green. Lines of different types can so be compared. A missing line, or a
    /// maximum of 0, gives 0 and avoids the division.
    /// </summary>
    float Share(StoneAddWashValue? line) =>
        line is not null && mData is StoneValue stone && mModel.GetStoneProperyMaxByType(stone, line.type) is [_, > 0 and var most] ? (float)StoneText.ValueOf(line) / most : 0;

    void Choose(int line)
    {
        mCurSelectIndex = line;
        for (var i = 0; i < mLines.Length; i++)
        {
            mLines[i].Object.Find("Tip")?.Active = i + 1 == line;
            mLines[i].Object.Find("Recommend")?.Active = false;
        }
    }

    public void OnReplace()
    {
        // 0 means that no line has been chosen yet.
        if (mCurSelectIndex == 0)
            LabelAlert.Show("请选择需要替换的属性");
        else
            eventHandler?.Invoke("Replace", mCurSelectIndex);
    }
}
