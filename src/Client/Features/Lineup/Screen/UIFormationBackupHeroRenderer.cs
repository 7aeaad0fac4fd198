/*
 * Shows a hero as a row to choose from, with two buttons of the hero's cell hidden by the base
 * class, which also draws level and bonds.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Formation/FormationBackupHeroItemRenderer")]
public sealed class UIFormationBackupHeroRenderer : UIFormationBackupRenderer
{
    protected override (string Module, string Template, string[] Hidden) Inner => (ModuleName.Hero, "HeroItemRenderer", ["ButtonRelive", "ButtonOperate"]);

    protected override int Unions => (mData as HeroValue)?.unionactivenum ?? 0;

    /// <summary>
    /// Decides between green and grey; with no bonds to count, the label is empty either way.
    /// </summary>
    protected override bool CompletesUnion => mData is HeroValue hero && HeroHelper.CompletesBond(hero);

    protected override int Level => (mData as HeroValue)?.hero_level ?? 0;

    public void OnClickLineup() => Choose(FormationEventType.LINEUP_HERO);

    protected override void OnClickHead() => Raise(FormationEventType.CHECK_HERO, mData);
}
