/*
 * Draws one collection of another player: its count, its bar, six kinds of gains and the level
 * that opens it. The type field chooses which numbers, gains and feature name are taken from the
 * shared value, so it must be set before Show runs.
 */
namespace Sixfold;

/// <summary>How far one of another player's collections has come, and what it gives.</summary>
[ForScripts]
[OnTemplate("CheckFormation/CollectionDetailItemRenderer")]
public sealed class UICollectionDetailItemRenderer : Cell<CheckFormationCollectionValue>
{
    /// <summary>
    /// The order is that of the Attribute labels, which are matched by place; more labels than
    /// entries would run past the end.
    /// </summary>
    static readonly (int Attribute, string Name)[] lines =
    [
        (AttributeId.Hp, "生命"), (AttributeId.Attack, "攻击"), (AttributeId.PhysicalDefence, "物防"),
        (AttributeId.MagicDefence, "法防"), (AttributeId.FinalDamage, "终伤"), (AttributeId.FinalImmunity, "免伤"),
    ];

    /// <summary>1 heroes, 2 equipment, 3 treasures, 4 costumes.</summary>
    public int type = 1;

    [Child("Title")] Label mTitle;
    [Child("Progress")] Bar mProgress;
    [Child("Progress/Label")] Label mCount;
    [Children("Attribute")] Label[] mAttributes;
    [Child("Unlock")] SceneObject mUnlock;
    [Child("Unlock/Label")] Label mUnlockLevel;

    protected override void Show(CheckFormationCollectionValue value)
    {
        var (title, current, most, gains, feature) = type switch
        {
            2 => ("装备收集", value.item_cur, value.item_max, value.itemlist, "EquipCollect"),
            3 => ("宝物收集", value.treasure_cur, value.treasure_max, value.treasurelist, "TreasureCollect"),
            4 => ("皮肤收集", value.dress_cur, value.dress_max, value.dresslist, ""),
            _ => ("武将收集", value.hero_cur, value.hero_max, value.herolist, ""),
        };
        mTitle.Text = title;
        mCount.Text = $"{current}/{most}";
        // 30 of 40 gives 0.75, 45 of 40 is held at 1, and a most of 0 gives 0 instead of a
        // division by zero.
        mProgress.Value = most > 0 ? Math.Min(1, (float)current / most) : 0;
        GetAttributeAdd(gains);
        // Without a row for the feature the level is 0. The lock hides as soon as the player's
        // level equals the opening level.
        var opens = XmlModel.Get<XmlOpenConditions>(feature)?.open_point ?? 0;
        mUnlock.Active = value.userLevel < opens;
        mUnlockLevel.Text = $"{opens}级开放";
    }

    void GetAttributeAdd(List<CollectionBaseAttributeValue> gains)
    {
        for (var i = 0; i < mAttributes.Length; i++)
        {
            var (attribute, name) = lines[i];
            // If an attribute occurs more than once, the last one counts and they are not added
            // up; a missing one counts as 0.
            var amount = gains.FindLast(gain => gain.type == attribute)?.value ?? 0;
            mAttributes[i].Text = $"{name}:{ColorConfig.GreenString}{XmlModel.Get<XmlNumericBaseCell>(attribute)?.Say(amount) ?? "0"}";
        }
    }
}
