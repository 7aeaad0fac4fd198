namespace Sixfold;

/// <summary>Says who wears a thing: "@赵铁山". Hidden while it lies in the bag.</summary>
public sealed class WearerLabel : Component
{
    /// <returns>Whether somebody wears it.</returns>
    public bool Show(int hpos)
    {
        var wearer = ModelManager.GetModel<GlobalModel>().GetHeroByHPos(hpos);
        Object.Active = wearer is not null;
        Object.Get<Label>()!.Text = wearer is null ? "" : "@" + HeroHead.NameOf(wearer, XmlModel.Get<XmlHero>(wearer.hero_id));
        return wearer is not null;
    }
}
