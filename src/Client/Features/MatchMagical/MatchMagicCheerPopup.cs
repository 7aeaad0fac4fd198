/*
 * Lets the player pick a side and a stake for one match and sends both as a cheer request.
 * CommitData fills the popup and preselects the left side and the first stake; later taps go
 * through Back and Choose. The request takes mWin and mCtype from here, while the name, the silver
 * and the bonus are written to the shared MatchMagicalModel, from which the bracket builds its
 * success message.
 */
namespace Sixfold;

/// <summary>Backs one of two who will meet: whom, and for how much silver.</summary>
[ForScripts]
[OnTemplate("MatchMagical/MatchMagicCheerPopup")]
public sealed class MatchMagicCheerPopup : DataPopup<MatchMagicCheerPopup, MagicBattleInfo>
{
    [Child("HeadFrameLeft")] HeroHead mHeadFrameLeft;
    [Child("HeadFrameLeft/LabelName")] Label mLblNameLeft;
    [Child("HeadFrameLeft/ImgSelect")] SceneObject mImgSelectLeft;
    [Child("HeadFrameRight")] HeroHead mHeadFrameRight;
    [Child("HeadFrameRight/LabelName")] Label mLblNameRight;
    [Child("HeadFrameRight/ImgSelect")] SceneObject mImgSelectRight;
    [Child("LabelRun")] Label mLblRun;
    [Child("BtnOK")] Button mBtnOk;
    [Child("Money")] Grid mMoney;

    readonly MatchMagicalModel mMatchMagicalModel = ModelManager.GetModel<MatchMagicalModel>();
    int mWin;
    int mCtype;

    protected override void CommitData()
    {
        Show(mHeadFrameLeft, mLblNameLeft, mData.ak_hero_id, mData.ak_name);
        Show(mHeadFrameRight, mLblNameRight, mData.df_hero_id, mData.df_name);
        mLblRun.Text = XmlModel.Get<XmlDuelRule>(mData.round)?.duel_round ?? "";
        // The bracket gives every match of a round the same stakes, so a choice made for another
        // match has to be cleared before the cells are filled.
        foreach (var stake in mData.support)
            stake.select = 0;
        mMoney.Object.ShowEach<MatchMagicalMoneyItemRenderer>(mData.support);
        mMoney.Object.GetBelow<MatchMagicalMoneyItemRenderer>().ForEach(cell => cell.eventHandler = OnCheckSelect);
        mMoney.Place();
        // Choose unlocks the button again; with an empty list of stakes it is not called here and
        // the button stays locked.
        mBtnOk.Usable = false;
        OnChickLeft();
        if (mData.support is [var first, ..])
            Choose(first);
    }

    static void Show(HeroHead head, Label name, int heroId, string text)
    {
        head.Show(heroId);
        name.WriteName(Label.LiteralLine(text), XmlModel.Get<XmlHero>(heroId)?.quality ?? 1);
    }

    public void OnChickLeft() => Back(MagicBattleInfo.LeftWins, mData.ak_name);

    public void OnChickRight() => Back(MagicBattleInfo.RightWins, mData.df_name);

    void Back(int win, string name)
    {
        (mWin, mMatchMagicalModel.Name) = (win, name);
        mImgSelectLeft.Active = win == MagicBattleInfo.LeftWins;
        mImgSelectRight.Active = win == MagicBattleInfo.RightWins;
    }

    void OnCheckSelect(string type, object? stake)
    {
        if (type == MatchMagicalMoneyItemRenderer.CheckSelect)
            Choose((MagicBattleSupport)stake!);
    }

    void Choose(MagicBattleSupport chosen)
    {
        // One pass sets the new choice and clears the old one: with bet_id 1, 2 and 3 and the
        // second chosen, select becomes 0, 1, 0.
        foreach (var stake in mData.support)
            stake.select = stake.bet_id == chosen.bet_id ? 1 : 0;
        // The stakes were changed in place, so the cells have to be told to draw themselves anew.
        mMoney.Object.GetBelow<MatchMagicalMoneyItemRenderer>().ForEach(static cell => cell.InvalidNow());
        (mCtype, mMatchMagicalModel.Sliver, mMatchMagicalModel.MoneyBack) = (chosen.bet_id, chosen.num, chosen.bonus);
        mBtnOk.Usable = true;
    }

    public void OnClickOk()
    {
        // The bracket sets sup to 0 after a successful cheer, and from then on a press sends
        // nothing.
        if (mData.sup == 1)
            mMatchMagicalModel.DoCheerBattleRequest(new ASObject { ["round_id"] = mData.round, ["id"] = mData.id, ["ctype"] = mCtype, ["win"] = mWin });
    }

    public void OnClickClose() => Close();
}
