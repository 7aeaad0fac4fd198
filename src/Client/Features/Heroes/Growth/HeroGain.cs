namespace Sixfold;

/// <summary>What a hero's growth adds to its four main attributes.</summary>
static class HeroGain
{
    public static AttributeValue Between(AttributeValue before, AttributeValue after) => new()
    {
        hp = after.hp - before.hp,
        damage = after.damage - before.damage,
        phyDefend = after.phyDefend - before.phyDefend,
        magDefend = after.magDefend - before.magDefend,
    };

    /// <summary>Lets everything that has risen float up over the screen.</summary>
    public static void Float(AttributeValue before, AttributeValue after)
    {
        var gain = Between(before, after);
        LabelPopup.Show(new AttributeValue
        {
            hp = Math.Max(0, gain.hp),
            damage = Math.Max(0, gain.damage),
            phyDefend = Math.Max(0, gain.phyDefend),
            magDefend = Math.Max(0, gain.magDefend),
        });
    }
}
