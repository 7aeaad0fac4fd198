/*
 * Fills the opponent card with a player's data, the fight's rule and the points it earns; the
 * fight button sends the same record to the owner, who reads the place from it.
 */
namespace Sixfold;

/// <summary>Who stands at a place of the mirror, and after which rule he fights.</summary>
[ForScripts]
public sealed class AttributeGameUserInfo : OpponentCard
{
    static readonly string[] rules = ["", "本关规则：双方随机一名武将属性双倍", "本关规则：双方位置随机打乱"];

    [Child("Panel/LabelDesc")] Label mRule;
    [Child("Panel/LabeScore")] Label mScore;

    public void OnFight() => onTrigger?.Invoke(AttributeGameEventType.ON_CLICK_ATTRIBUTE_FIGHT, mData);

    protected override void CommitData()
    {
        if (mData is not AttributeGameBattleInfoVO opponent)
            return;
        // Indexed by the rule's number; one outside 0 to 2 leaves the line empty.
        mRule.Text = rules.ElementAtOrDefault(opponent.rule) ?? "";
        mScore.Text = $"鉴识点：{opponent.level_num}";
        Open(opponent.nickName, opponent.level, opponent.family_name, opponent.power, opponent.heroId);
    }
}
