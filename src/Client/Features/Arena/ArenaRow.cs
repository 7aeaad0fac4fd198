namespace Sixfold;

/// <summary>Somebody on the ladder: his figure, his heroes, how strong they are, and what his rank brings every evening.</summary>
public abstract class ArenaRow : UIItemRenderer
{
    [Child("Body")] Picture mBody;
    [Child("Shine")] SceneObject mShine;
    [Child("Name")] Label mName;
    [Child("Rank")] Label mRank;
    [Child("Power")] Label mPower;
    [Child("Heroes")] Grid mHeroes;
    [Child("Reward1")] Label mReputation;
    [Child("Reward2")] Label mGold;

    protected ArenaDefianterInfoValue? Row => Data as ArenaDefianterInfoValue;

    protected bool IsOwn => Row?.userid == GlobalModel.GetUser().id;

    protected Label NameLabel => mName;

    protected Picture Body => mBody;

    protected override void CommitData()
    {
        if (Row is not { } row)
            return;
        Show(row.nickname, row.family_name, $"第{row.order_num}名", row.btscore, row.Heroes, IsOwn);
        mReputation.Text = Count(row, MajorType.Prestige);
        mGold.Text = Count(row, MajorType.Gold);
    }

    /// <param name="heroes">The lord and who stands with him.</param>
    protected void Show(string name, string? guild, string rank, long power, List<int> heroes, bool isOwn)
    {
        mBody.Image = heroes is [var lord, ..] ? AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(XmlModel.Get<XmlHero>(lord)!.body_img)) : null;
        mShine.Active = isOwn;
        mName.Text = Label.LiteralLine(name) + (string.IsNullOrEmpty(guild) ? "" : $"　[a9b4d8]{Label.LiteralLine(guild)}[-]");
        mRank.Text = rank;
        mPower.Text = $"战力 {StringHelper.FormatNumber(power)}";
        foreach (var (index, place) in mHeroes.Object.Children.Index())
        {
            place.Active = index + 1 < heroes.Count;
            if (place.Active)
                place.Get<HeroHead>()!.Show(heroes[index + 1]);
        }
    }

    static string Count(ArenaDefianterInfoValue row, int resource) => StringHelper.Short(ResourceValue.SumOf(row.reward, resource));
}
