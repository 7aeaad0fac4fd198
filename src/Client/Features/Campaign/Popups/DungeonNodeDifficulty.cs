namespace Sixfold;

/// <summary>One difficulty of a place: fight, or sweep what was beaten before.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonNodeDifficulty")]
public sealed class DungeonNodeDifficulty : Component
{
    const int mostSwept = 10;
    static readonly string[] names = ["简单", "普通", "困难"];

    [Child("Title")] Label mTitle;
    [Child("TitleStar")] Sprite titleStar;
    [Child("Recommend")] Label recommendNumber;
    [Child("Fight")] Button fight;
    [Child("MopUp")] Button mopUpFightButton;

    /// <summary>"Common_Fight" or "MopUp", with the difficulty.</summary>
    public TypeEventHandler? eventHandler;

    public NodeDifficultyData? Data { get; set; }

    protected override void OnCreated()
    {
        fight.Clicked.Add(() => eventHandler?.Invoke(DungeonEventType.COMMON_FIGHT, Data?.difficultyId ?? 0));
        mopUpFightButton.Clicked.Add(() => eventHandler?.Invoke(DungeonEventType.MOPUP, Data?.difficultyId ?? 0));
    }

    public void CommitData()
    {
        Object.Active = Data?.isDisplay == true;
        if (Data is null)
            return;
        mTitle.Text = names[Math.Clamp(Data.difficultyId, 1, names.Length) - 1];
        titleStar.Picture = Data.isBeat ? "star" : "star-disable";
        recommendNumber.Text = Data.isOpen ? "推荐战力 " + StringHelper.FormatNumber(Data.recommend) : "先通关前一个难度";
        fight.Usable = Data.isOpen;
        fight.Text = Data.fightCount < 1 ? "强攻" : "战斗";
        mopUpFightButton.Object.Active = Data is { isBeat: true, fightCount: > 0 };
        mopUpFightButton.Text = $"战{Math.Min(Data.fightCount, mostSwept)}次";
    }
}
