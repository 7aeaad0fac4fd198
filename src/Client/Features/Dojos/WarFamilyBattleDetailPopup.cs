/*
 * Shows the standing of the guilds in a dojo, the first place's reward and the player's own guild.
 * Show stores the data and the handler in the popup, and CommitData draws from them. The dojo's id
 * isn't in that data but comes from the model's WarJodo, so this must already name the same dojo.
 * OnFight hands the stored data back to the handler.
 */
namespace Sixfold;

/// <summary>How the guilds stand in the dojo that was entered last, and what its first place brings.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleDetailPopup")]
public sealed class WarFamilyBattleDetailPopup : SinglePopup<WarFamilyBattleDetailPopup>
{
    public const string FIGHT = "OnClickFight";

    [Child("Title")] Label mLblTitle;
    [Child("FamilyName")] Label mlblFamilyName;
    [Child("FamilySum")] Label mLblFamilySum;
    [Child("Rewards")] Grid mRewards;
    [Child("ScrollView/ListContent")] UIListContent mListContentRank;
    [Child("Item")] UIWarFamilyBattleDetaiRankItemRenderer mMyRank;

    WarHeroInfoValue? mDojo;
    TypeEventHandler? mHandler;

    static int Dojo => ModelManager.GetModel<WarFamilyModel>().WarJodo;

    /// <param name="handler">Hears when the player wants to fight there.</param>
    public static void Show(WarHeroInfoValue data, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mDojo, popup.mHandler) = (data, handler);
        // Both fields are set by now, as CommitData draws nothing while mDojo is null.
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        if (mDojo is not { selfInfo: var own } || XmlModel.Get<XmlAllTeamFight>(Dojo) is not { } dojo)
            return;
        // Places and the own mark must be set before the list and the player's row read them.
        own.Number();
        mLblTitle.Text = dojo.name;
        // The first guild counts as the best, so this relies on the list's order; an empty list
        // leaves the name blank.
        mlblFamilyName.Text = $"[ffc900]最强军团：[-]{(own.info is [var best, ..] ? Label.LiteralLine(best.familyName) : "")}";
        mLblFamilySum.Text = "本轮军团积分榜: " + (own.info.Count > 0 ? "" : "(0队军团参加)");
        // Index 0 is the first place.
        RewardCells.Fill(mRewards, RewardCells.ByNumber(ResourceValue.ParseAll(dojo.reward_[0])));
        mListContentRank.DataProvider = new ListCollection(own.info);
        mMyRank.Data = own.familyVO;
    }

    public void OnCheck() => WarFamilyBattleRankRewardPopup.Show(Dojo);

    public void OnFight()
    {
        mHandler?.Invoke(FIGHT, mDojo);
        OnClickClose();
    }

    public void OnClickClose() => Close();
}
