/*
 * Shows a hero's figure and keeps it walking by a looping clip on its root. Giving the cell a hero
 * runs Show, which sets picture, awakening light and walk; StartWalk and EndWalk let the walk be
 * changed afterwards.
 */
namespace Sixfold;

/// <summary>One hero who walks on the spot, while the road goes by.</summary>
[ForScripts]
[OnTemplate("HandUp/HandUpHeroJumpBodyRender")]
public sealed class UIHandUpHeroJumpBodyRender : Cell<HeroValue>
{
    const string walk = "CardMove";
    const float usualSpeed = 0.5f;

    public Picture image;
    public SceneObject root;
    public Clips rootAnimation;

    [Child("Root/Puppet/Image/Effect/Sprite")] UIAnimation mEffect;

    public void StartWalk(float speed)
    {
        rootAnimation.Speed = speed;
        rootAnimation.Start(walk);
    }

    public void EndWalk()
    {
        rootAnimation.Stop();
        // Puts the figure back to its plain size, wherever in the walk the clip was stopped.
        root.Scale = Vector2.One;
    }

    public void SetAwakenLevel(int heroID, int level)
    {
        if (XmlModel.Get<XmlHero>(heroID) is { } row)
            AwakenLight.Show(mEffect, row, level);
    }

    protected override void Show(HeroValue hero)
    {
        // A hero without a table row leaves the cell as it was.
        if (XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        image.Image = HeroFigure.Of(hero, row);
        SetAwakenLevel(hero.hero_id, hero.awaken_lv);
        StartWalk(usualSpeed);
    }
}
