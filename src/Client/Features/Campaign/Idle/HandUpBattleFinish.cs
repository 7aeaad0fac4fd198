/*
 * Shows the outcome of a fight when the cell draws its record: Show passes the result to
 * InitTitle, which sets the title and starts a timer that raises FINISH_CONFIRM through
 * eventHandler after two seconds. Only a victory goes on to the reward text, built from the record
 * by GetRewardLabel and FormatRewardStr.
 */
using System.Text;

namespace Sixfold;

/// <summary>Ends a fight of the road: how it went, what it brought, and on with the walk.</summary>
[ForScripts]
[OnTemplate("HandUp/HandUpBattleFinish")]
public sealed class HandUpBattleFinish : Cell<BattleRewardValue>
{
    const float lifetime = 2;

    [Child("Title/Text")] FightTitle mText;
    [Child("Rewards")] SceneObject mRewards;

    public static string FormatRewardStr(IEnumerable<ResourceValue> rewards)
    {
        var text = new StringBuilder();
        // A reward with DressBid adds an empty line in place of a name, and one for which
        // GoodsLook finds nothing is left out.
        foreach (var reward in rewards)
            if (reward.bid == ResourceType.DressBid)
                text.Append('\n');
            else if (GoodsLook.Of(reward.ToValueByBID()) is { } look)
                text.Append(Line(look.Name, reward.num, look.Quality)).Append('\n');
        return text.ToString();
    }

    public string GetRewardLabel()
    {
        var reward = Record!;
        var text = FormatRewardStr(reward.rewards ?? []);
        // Experience needs no line break before it, as the text so far is empty or ends with one.
        return reward.exp == 0 ? text : text + Line(XmlModel.Get<XmlResourceBaseCell>(MajorType.Experience)?.name ?? "", reward.exp, 5);
    }

    public void InitTitle(BattleResult result)
    {
        mText.Show(result);
        // Started before the check for victory, so that a lost fight is confirmed too.
        UIDelayCall.Begin(Object, lifetime, () => eventHandler?.Invoke(HandUpEventType.FINISH_CONFIRM, null));
        if (result != BattleResult.Victory)
            return;
        LabelPopup.Show(GetRewardLabel(), mRewards);
        // Over the fight, but below what the player has opened meanwhile.
        mRewards.Find<Panel>("LabelPopup")?.Depth = Object.Get<Panel>()!.Depth + 1;
    }

    protected override void Show(BattleRewardValue reward) => InitTitle(reward.result);

    static string Line(string name, long number, int quality) => ColorConfig.FormatText($"{name} +{number}", ColorConfig.GetColorStr(quality));
}
