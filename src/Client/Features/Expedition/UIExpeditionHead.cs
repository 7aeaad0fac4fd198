namespace Sixfold;

/// <summary>The head of one of a guard's heroes.</summary>
[ForScripts]
public sealed class UIExpeditionHead : UIScriptBehaviour
{
    [Child] HeroHead mHead;

    protected override void CommitData()
    {
        if (mData is ExpeditionHeroValue hero)
            mHead.Show(hero.hero_id);
    }
}
