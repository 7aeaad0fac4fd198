namespace Sixfold;

/// <summary>
/// A hero on the battlefield: a figure on its stick, with name, life and rage. From the outside in lie the card, which stands in its place,
/// its root with everything visible, the body, which poses turn, and the picture.
/// </summary>
[ForScripts]
[OnTemplate("Battle/BattleHeroBodyRender")]
[OnTemplate("Battle/BattleBossBodyRender")]
[OnTemplate("HandUp/HandUpBattleHeroBodyRender")]
public partial class UIBattleHalfBodyRender : Component
{
    /// <summary>Lords of other costumes carry the player's name, too.</summary>
    static readonly int[] lords = [15034, 15035, 15038, 15039];

    public Panel panel;
    public Widget widget;
    public SceneObject root;
    public Picture image;
    public Label nickname;
    public SceneObject god;
    public SceneObject boss;
    public Sprite progressSprite;
    public Bar hpProgressBar;
    public SceneObject rage;
    public Panel ragePanel;
    public SceneObject rageOver;
    public SceneObject? stage;
    public SceneObject? top;
    public Label? mLblRelive;
    public Sprite? mSprAssociation;
    public Clips mainAnimation;
    public Clips rootAnimation;
    [Child("Root/Name")] FighterName mName;
    public Sprite mAwakeSkillEffect;
    public FrameAnimation mAwakeSkillEffectAni;

    /// <summary>Of what is shown on the figure, for those that are smaller than others.</summary>
    public float size = 1;

    BattleDirection mDirection;
    int mDepth;
    Vector2 mSavePosition;
    float mSaveYPosition;
    Colour mSaveColor = Colour.White;
    bool mIsBoss;

    /// <summary>Of the body at rest.</summary>
    Vector2 bodyPlace;

    SceneObject Body => image.Object.Parent!;

    /// <summary>The name of the picture that it shows.</summary>
    internal string Figure { get; private set; } = "";

    public bool Ghost { get; set; }

    /// <summary>Which side it fights on; figures look at each other.</summary>
    public BattleDirection Direction
    {
        get => mDirection;
        set
        {
            mDirection = value;
            image.IsFlipped = value == BattleDirection.Enemy;
            TakeClip("CardWave");
            TakeClip("CardDie");
        }
    }

    /// <summary>Of the panel at rest.</summary>
    public int Depth
    {
        get => mDepth;
        set => panel.Depth = mDepth = value;
    }

    protected override void OnCreated() => bodyPlace = Body.Position;

    /// <summary>Fills the whole card. What the army leaves empty comes from the hero's row.</summary>
    public void SetHero(BattleArmyValue army)
    {
        var row = XmlModel.Get<XmlHero>(army.hero_id);
        var user = GlobalModel.GetUser();
        var isLord = army.hero_id == user.hero_id || lords.Contains(army.hero_id);
        SetName(isLord ? user.nickname : Either(army.name, row?.name));
        SetNameColor(army.quality > 0 ? army.quality : row?.quality ?? 1);
        SetAwakenLevel(army.hero_id, army.awakenLv);
        if (mLblRelive is not null)
            mLblRelive.Text = army.hero_relive >= 1 ? $"+{army.hero_relive}" : "";
        SetFaction(army.race_type);
        ShowBody(Either(army.body_img, row?.body_img));
        god.Active = army.if_god == 1;
        boss.Active = mIsBoss = army.isBoss;
    }

    /// <summary>From top to bottom.</summary>
    public void SetName(string? name) => mName.Show(name);

    public void SetNameColor(int quality) => mName.Quality = quality;

    /// <param name="side">The one that the hero has joined; 0 for none.</param>
    public void SetFaction(int side)
    {
        if (mSprAssociation is null)
            return;
        mSprAssociation.Object.Active = side >= 1;
        mSprAssociation.Picture = $"race_type{side}";
    }

    /// <summary>Shows the effect of the highest tier that the level reaches; once one shows, it stays.</summary>
    public void SetAwakenLevel(int heroID, int level)
    {
        if (mAwakeSkillEffect.Object.Active || XmlModel.Get<XmlHero>(heroID)?.awaken_eff is not { Length: > 0 } tiers)
            return;
        foreach (var tier in tiers.Split('|'))
            if (tier.Split(',') is [var needed, var effect, ..] && int.TryParse(needed, out var least) && least <= level)
                ShowAwakening("AwakeSkill_" + effect);
    }

    public void ChangeBody(int heroID) => ShowBody(XmlModel.Get<XmlHero>(heroID)?.body_img);

    public void SetPosition(Vector2 position)
    {
        mSaveYPosition = root.Y;
        mSavePosition = Object.Position = position;
    }

    /// <summary>Where numbers, words and effects for this card belong, in the space of another object.</summary>
    public Vector2 GetPosition(SceneObject parent) => parent.FromWorld(Object.WorldPosition) + root.Position;

    /// <summary>Lifts it above all others, without name and rage.</summary>
    public void BeTopDepth()
    {
        rage.Active = nickname.Object.Active = false;
        panel.Depth = mDepth + 10;
    }

    public void ResetDepth()
    {
        rage.Active = nickname.Object.Active = true;
        panel.Depth = mDepth;
    }

    /// <param name="color">Of the picture.</param>
    /// <param name="save">It stays its colour at rest.</param>
    public void SetColor(Colour color, bool save)
    {
        image.Tint = color;
        if (save)
            mSaveColor = color;
    }

    void ShowBody(string? name)
    {
        if (string.IsNullOrEmpty(name))
            return;
        Figure = name;
        image.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(name));
    }

    void ShowAwakening(string name)
    {
        if (AssetManager.Instace.LoadUIAtlas(AssetURI.GetUIEffectsPath(name)) is not { } atlas)
            return;
        mAwakeSkillEffect.Object.Active = true;
        mAwakeSkillEffect.Atlas = atlas;
        mAwakeSkillEffect.Picture = atlas.FramesOf("").FirstOrDefault("");
        mAwakeSkillEffect.UseNaturalSize();
        mAwakeSkillEffectAni.Restart();
    }

    /// <summary>Own figures strike upwards and are pulled off downwards, foes the other way round.</summary>
    void TakeClip(string name)
    {
        if (AssetManager.Instace.LoadAnimationClip(AssetURI.GetActionPath(name + (mDirection == BattleDirection.Owner ? 1 : 2))) is not { } clip)
            return;
        mainAnimation.Add(clip, name);
        rootAnimation.Add(clip, name);
    }

    /// <summary>A later step of a motion; nothing once the card is gone.</summary>
    void After(float seconds, Action step) => UpdateManager.GetInstance().DelayCall(() =>
    {
        if (!IsDestroyed)
            step();
    }, seconds);

    static string? Either(string? wanted, string? other) => string.IsNullOrEmpty(wanted) ? other : wanted;
}
