namespace Sixfold;

/// <summary>A hero on a guard's card. It is added to a head by its name; scripts can do so, too.</summary>
[ForScripts]
public sealed class UIExpeditionHead : UIScriptBehaviour
{
    protected override void CommitData()
    {
        if (mData is ExpeditionHeroValue hero)
            Object.GetOrAdd<HeroHead>().Show(hero.hero_id);
    }
}
