/*
 * Draws one difficulty panel of a place and reports its fight and sweep buttons to the owner with
 * the difficulty's number. The owner sets Data and then calls CommitData. The sweep button does
 * double duty: while the model's rest time runs it shows the countdown and its price, and a press
 * offers to end the rest for gold instead of sweeping.
 */
namespace Sixfold;

/// <summary>One difficulty of a place: fight, or sweep what was beaten before.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonNodeDifficulty")]
public sealed class DungeonNodeDifficulty : Component
{
    const int mostSwept = 10;
    /// <summary>
    /// The price of ending a rest grows by this step: 10 with a clean count of 0, 20 with 1, and 50
    /// from 4 on, where highestCost holds it.
    /// </summary>
    const int costStep = 10;
    const int highestCost = 50;
    static readonly string[] names = ["简单", "普通", "困难"];
    static readonly string[] pictures = ["simple", "normal", "hard"];

    [Child("TitleBackground")] Sprite titleBackground;
    [Child("Title")] Label mTitle;
    [Child("TitleStar")] Sprite titleStar;
    [Child("Recommend")] Label recommendNumber;
    [Child("SilverCoin/Label")] Label silverCoin;
    [Child("Soul")] SceneObject mSoul;
    [Child("Soul/Label")] Label soul;
    [Child("Fight")] Button fight;
    [Child("MopUp")] Button mopUpFightButton;
    [Child("MopUp/CleanCdGold")] SceneObject mopUpPrice;
    [Child("MopUp/CleanCdGold/Label")] Label cleanCdGold;

    readonly DungeonModel mModel = ModelManager.GetModel<DungeonModel>();

    /// <summary>"Common_Fight" or "MopUp", with the difficulty.</summary>
    public TypeEventHandler? eventHandler;

    public NodeDifficultyData? Data { get; set; }

    /// <summary>Of ending the rest between two sweeps.</summary>
    int CleanPrice => Math.Min(costStep * (mModel.mDungeonSweepNPCCleanCount + 1), highestCost);

    /// <summary>
    /// Each timer event redraws only the sweep button, so the countdown runs on without the whole
    /// panel being committed.
    /// </summary>
    protected override void OnCreated() => this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_TIMER, _ => ShowMopUp());

    public void OnFight() => eventHandler?.Invoke(DungeonEventType.COMMON_FIGHT, Data?.difficultyId ?? 0);

    /// <summary>
    /// Numbers outside the range go to the nearest name: 0 gives the first and 7 the last.
    /// </summary>
    public static string NameOf(int difficulty) => names[Math.Clamp(difficulty, 1, names.Length) - 1];

    public void CommitData()
    {
        // Missing data hides the panel as well, since null is not equal to true.
        Object.Active = Data?.isDisplay == true;
        if (Data is null)
            return;
        var picture = pictures[Math.Clamp(Data.difficultyId, 1, pictures.Length) - 1];
        Object.Get<Sprite>()!.Picture = Data.isOpen ? picture + "FightBg" : "FightBg-disable";
        titleBackground.Picture = Data.isOpen ? picture : picture + "-disable";
        mTitle.Text = NameOf(Data.difficultyId);
        silverCoin.Text = StringHelper.FormatNumber(Data.silverNum);
        mSoul.Active = Data.soulNum > 0;
        soul.Text = StringHelper.FormatNumber(Data.soulNum);
        titleStar.Picture = Data.isBeat ? "star" : "star-disable";
        recommendNumber.Text = Data.isOpen ? "推荐战力 " + StringHelper.FormatNumber((long)Data.recommend) : "先通关前一个难度";
        fight.Usable = Data.isOpen;
        // With no tries left the label changes but the button stays usable on an open difficulty,
        // because the owner answers that press by asking about more tries.
        fight.Text = Data.fightCount < 1 ? "强攻" : "战斗";
        // A sweep needs both an earlier win and at least one try left today.
        mopUpFightButton.Object.Active = Data is { isBeat: true, fightCount: > 0 };
        ShowMopUp();
    }

    /// <summary>The server may want a rest between sweeps; the model counts it down.</summary>
    void ShowMopUp()
    {
        // Set first, because the next line chooses between countdown and sweep count by it. The
        // count shown stops at ten: 14 tries read as 10.
        mopUpPrice.Active = mModel.mDungeonSweepNPCTime > 0;
        mopUpFightButton.Text = mopUpPrice.Active ? TimeHelper.GetString(mModel.mDungeonSweepNPCTime) : $"战{Math.Min(Data?.fightCount ?? 0, mostSwept)}次";
        cleanCdGold.Text = $"{CleanPrice}";
    }

    public void OnMopUp()
    {
        // Only a rest time below 1 lets the sweep through; otherwise the player confirms the price
        // and the model is asked to clear the rest.
        if (mModel.mDungeonSweepNPCTime < 1)
            eventHandler?.Invoke(DungeonEventType.MOPUP, Data?.difficultyId ?? 0);
        else
            Alert.Ask($"花费{CleanPrice}元宝可以清除当前连战冷却时间，确认清除？", mModel.DoCleanQuickProc);
    }
}
