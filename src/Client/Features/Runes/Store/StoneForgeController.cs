/*
 * Adds melting in bulk to what StoneMelter does with three places. A single melt plays the compose
 * effect and then calls the given action, which sends the stones; a bulk melt skips the places and
 * sends only the quality. Both successes arrive in the inherited OnForgeSucceed, which shows the
 * first new stone and empties the places.
 */
namespace Sixfold;

/// <summary>The page for smelting, where all stones of a quality can be melted at once, too.</summary>
[ForScripts]
[OnTemplate("Stone/StoneModule", "Forge")]
public sealed class StoneForgeController : StoneMelter
{
    const int firstQuality = 2;

    const string rules = """
        1.放入3个同品质符石可熔炼出1个更高品质符石。
        2.符石最高等级为6级，6级符石熔炼最多获得6级符石。但6级符石熔炼后的新符石属性条数最少为2条，材料符石属性条数越多熔炼后更容易获得更多的属性条数。
        """;

    [Child("Effect")] SceneObject mEffect;

    public static string GetQualityString(int quality) => StoneText.Numeral(quality) is { Length: > 0 } number ? number + "星符石" : "";

    protected override string Say(int quality) => QualityName.Markup(quality) + GetQualityString(quality) + "▼";

    protected override void Melt(Action finished)
    {
        SnatchTreasureComposeEffectController.Show(mStones.Length, _ => finished(), mEffect);
        SnatchTreasureComposeEffectController.GetInstance()?.Position = Vector2.Zero;
    }

    /// <summary>The first stands for all of them.</summary>
    protected override void Show(List<StoneValue> made) => StoneRewardPopup.Show(made[0]);

    protected override void OnStart()
    {
        this.Observe(mModel, StoneEventType.MULTI_FORGE_SUCCEED, OnForgeSucceed);
        base.OnStart();
        // Comes last, since it sets the model's ForgeQuality, which the other melter reads too,
        // and so replaces what was chosen there before.
        ChangeQuality(firstQuality);
    }

    public void OnDescription() => ExplainPopup.Show(rules);

    public void OnClickMultiForge()
    {
        var quality = mModel.ForgeQuality;
        // Counts only plain stones, those that are free, at level 1 without experience and
        // unwashed. With three places, two such stones are refused and three are enough.
        if (ModelManager.GetModel<GlobalModel>().Stones.Count(stone => stone.quality == quality && StoneRules.IsPlain(stone)) < mStones.Length)
            LabelAlert.Show("没有足够的符石");
        else
            Alert.Ask($"是否批量熔炼背包中所有{GetQualityString(quality)}？\n最多可熔炼30个。", () => mModel.DoMultiSmeltStone(quality));
    }
}
