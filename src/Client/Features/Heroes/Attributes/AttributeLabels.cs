namespace Sixfold;

static class AttributeLabels
{
    /// <summary>The four values as screens list them.</summary>
    public static (string Label, float Value)[] Labelled(this AttributeValue value) =>
        [("生命: +", value.hp), ("攻击: +", value.damage), ("物防: +", value.phyDefend), ("法防: +", value.magDefend)];
}
