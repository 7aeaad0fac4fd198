namespace Sixfold;

/// <summary>One of the fights at a pass: who waits there, how strong he is, and how many stars he is worth.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleCopyIremRenderer")]
public sealed class HellBattleCopyItemRenderer : Cell<HellBattleCopyVO>
{
    public const string Start = "OnClickStart";

    /// <summary>Of the easiest one's frame, less one.</summary>
    const int plainQuality = 2;

    static readonly int[] nameQualities = [2, 3, 5];

    [Child("Head")] FramedIcon mIcon;
    [Child("LabelName")] Label mLblName;
    [Child("RecommendNumber")] Label mRecommendNumber;
    [Child("Grid")] SceneObject mStars;

    protected override void Show(HellBattleCopyVO copy)
    {
        if (XmlModel.Get<XmlHellArmy>(copy.hell_id) is not { } pass)
            return;
        mIcon.Show(copy.hell_head, copy.type_level + plainQuality);
        mLblName.WriteName(copy.name, nameQualities[copy.type_level - 1]);
        foreach (var (index, star) in mStars.Children.Index())
            star.Active = index < copy.star;
        var power = pass.PowerOf(copy.type_level);
        mRecommendNumber.Text = $"推荐战力 {(power > GlobalModel.GetUser().battle_num ? CostText.Red : "[ffff00]")}{StringHelper.FormatNumber(power)}[-]";
    }

    public void OnStartFight() => eventHandler?.Invoke(Start, Record);
}
