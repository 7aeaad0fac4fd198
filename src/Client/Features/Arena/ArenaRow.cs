namespace Sixfold;

/// <summary>Somebody on a ladder: his figure, his heroes and how strong they are.</summary>
public abstract class ArenaRow<T> : Cell<T>
{
    [Child("Body")] Picture mBody;
    [Child("Shine")] SceneObject mShine;
    [Child("Name")] Label mName;
    [Child("Rank")] Label mRank;
    [Child("Power")] Label mPower;
    [Child("Heroes")] HeroHeads mHeroes;

    protected Label NameLabel => mName;

    protected Picture Body => mBody;

    /// <param name="heroes">The lord and who stands with him.</param>
    protected void Show(string name, string? guild, string rank, long power, List<int> heroes, bool isOwn)
    {
        mBody.Image = heroes is [var lord, ..] ? AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(XmlModel.Get<XmlHero>(lord)!.body_img)) : null;
        mShine.Active = isOwn;
        mName.Text = Label.LiteralLine(name) + UserText.Guild(guild, "[a9b4d8]");
        mRank.Text = rank;
        mPower.Text = $"战力 {StringHelper.FormatNumber(power)}";
        mHeroes.Show(heroes);
    }
}
