/*
 * Shows a stone's level, main attribute and experience, with the food of the chosen stones added
 * as a preview. The food is kept in mFood, so SetExp may come before or after the stone:
 * CommitData draws the bar with whatever was set last. PlayEffect starts the upgrade animation,
 * and its end brings up the word for success.
 */
namespace Sixfold;

/// <summary>The stone that eats, and how far it is to its next level.</summary>
[ForScripts]
[OnTemplate("Stone/StoneUpgradeRender", "Strength/StoneUpgradeDesc")]
public sealed class StoneDescUpgradeRender : UIScriptBehaviour
{
    [Child("Attribute")] Label mAttribute;
    [Child("Level")] Label mLevel;
    [Child("Exp")] Bar mExp;
    [Child("Exp/Label")] Label mExpText;
    [Child("IconRender")] UIStoneIconRender mRender;
    [Child("Effect")] UIAnimation mUpgradeEffect;

    public TypeEventHandler? eventHandler;

    int mFood;

    /// <summary>What the chosen stones would feed it with.</summary>
    public void SetExp(int expNum)
    {
        mFood = expNum;
        if (mData is not StoneValue stone)
            return;
        // No further step, or one that needs 0, counts as the top: the bar is full, the text says
        // Max, and nothing is divided by 0.
        var needed = StoneRules.Step(XmlModel.GetInstance(), stone)?.need_exp ?? 0;
        // With exp 30, food 50 and 100 needed the bar stands at 0.8; food 90 would give 1.2 and is
        // cut to 1, though the text still says +90.
        mExp.Value = needed == 0 ? 1 : Math.Min(1, (float)(stone.exp + mFood) / needed);
        mExpText.Text = needed == 0 ? "Max" : $"{stone.exp}{(mFood > 0 ? $"[7dff5a]+{mFood}[-]" : "")}/{needed}";
    }

    public void PlayEffect() => mUpgradeEffect.ShowAnew();

    protected override void OnStart()
    {
        mUpgradeEffect.onFinished = () =>
        {
            mUpgradeEffect.Object.Active = false;
            EffectManager.ShowName("strengthen_succ", Object, 999);
        };
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not StoneValue stone)
            return;
        mRender.Data = stone;
        mLevel.Text = $"Lv.{stone.level}";
        mAttribute.Text = StoneText.MainOf(stone) ?? "";
        // The food isn't reset with a new stone; it holds until the owner calls SetExp again.
        SetExp(mFood);
    }
}
