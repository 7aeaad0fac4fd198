namespace Sixfold;

/// <summary>A bonus that stars buy.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleWinBuffItemRenderer")]
public sealed class HellBattleWinBuffItemRenderer : UIItemRenderer
{
    public const string ClickBuff = "onClickBuff";

    [Child("Label")] Label mLbl;
    [Child("Star/Label")] Label mStar;
    [Child("Btn")] Button mBtn;

    protected override void CommitData()
    {
        if (Data is not HellBattleWinBuffVO bonus)
            return;
        mLbl.Text = bonus.Text;
        mStar.Text = $"{bonus.star}";
        if (bonus.cc == 0)
            mBtn.Refuse("星数不足");
        else
            mBtn.Offer("激活");
    }

    public void OnChoose() => eventHandler?.Invoke(ClickBuff, Data);
}
