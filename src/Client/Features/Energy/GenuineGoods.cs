namespace Sixfold;

/// <summary>Orbs that were tapped among other goods.</summary>
static class GenuineGoods
{
    [TellsAbout]
    static void Tell(GenuineValue orb)
    {
        orb = ObjectHelper.Copy(orb);
        orb.level = Math.Max(1, orb.level);
        GenuineAlert.Show(orb, null, "", "关闭", false, "");
    }
}
