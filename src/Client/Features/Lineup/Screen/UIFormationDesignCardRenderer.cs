namespace Sixfold;

/// <summary>
/// A hero on the grid, who can be taken to another cell. He hangs from the player's hand like a puppet from its rods: he sways with the way he is drawn.
/// </summary>
[ForScripts]
[OnTemplate("Formation/FormationDesignCardItemRenderer")]
public sealed class UIFormationDesignCardRenderer : DragItem
{
    const float landingTime = 0.2f;
    const float liftTime = 0.12f;
    const float lift = 1.08f;

    // Degrees for each unit a second, how far at most, and how fast he follows.
    const float sway = 0.025f;
    const float mostSway = 16;
    const float swing = 9;

    static readonly Vector2 inCell = new(0, 35);

    /// <summary>The card that was dragged last.</summary>
    public static UIFormationDesignCardRenderer? LastDragItem;

    public HeroValue? data;

    /// <summary>Hears the move: from which cell to which, and who was there.</summary>
    public EventHandler? eventHandler;

    public Picture body;
    public Sprite quality;
    public Sprite race;
    public Sprite relive;
    [Child("Plate/Name")] public Label name;
    public Label level;
    public HeroPowerLabel power;
    public HeroStars stars;

    UIFormationDragDropSurface? mBelow;
    Vector2 mBefore;

    public void CommitData()
    {
        if (data is not { } hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } template)
            return;
        body.Image = HeroFigure.Of(hero, template);
        quality.Picture = $"frame_color_{template.quality}";
        race.Picture = $"body_race_{template.race_new}";
        relive.Picture = $"relive_{hero.relive_level}";
        name.Text = HeroHead.NameOf(hero, template);
        level.Text = $"{hero.hero_level}";
        power.Slot = hero.hpos;
        stars.Show(hero);
    }

    protected override void OnDragStarted()
    {
        LastDragItem = this;
        base.OnDragStarted();
        mBefore = Object.Position;
        Grow.Begin(Object, liftTime, Object.Scale * lift);
    }

    protected override void OnFrame(float elapsed)
    {
        if (OldParent is null || Object.Stage is not { } stage || !ReferenceEquals(Object.Parent, stage.DragLayer))
            return;
        var speed = (Object.Position.X - mBefore.X) / elapsed;
        mBefore = Object.Position;
        Object.Turn = float.Lerp(Object.Turn, Math.Clamp(-speed * sway, -mostSway, mostSway), 1 - MathF.Exp(-swing * elapsed));
        Light(stage.Input.TargetAt(stage.Input.World)?.GetAbove<UIFormationDragDropSurface>());
    }

    void Light(UIFormationDragDropSurface? cell)
    {
        if (mBelow == cell)
            return;
        mBelow.Live()?.IsLit = false;
        mBelow = cell;
        mBelow?.IsLit = true;
    }

    protected override void OnDropped(SceneObject? target)
    {
        Light(null);
        Grow.Begin(Object, landingTime, Vector2.One);
        Turn.Begin(Object, landingTime, 0);
        var from = OldParent!.Get<UIFormationDragDropSurface>()!;
        if (target?.GetAbove<UIFormationDragDropSurface>() is not { } to || to == from)
        {
            AdjustPosition(Object);
            return;
        }

        var other = to.itemRenderer.Live()?.Get<UIFormationDesignCardRenderer>();
        Place(this, to);
        from.itemRenderer = null;
        if (other is not null)
            Place(other, from);
        AudioManager.PlayButtonSound();
        if (from.position != to.position)
            eventHandler?.Invoke(new ASObject { ["pos1"] = from.position, ["pos2"] = to.position, ["tid1"] = data!.htid, ["tid2"] = other?.data?.htid ?? 0 });
    }

    static void Place(UIFormationDesignCardRenderer card, UIFormationDragDropSurface cell)
    {
        card.Object.MoveInto(cell.Object);
        cell.itemRenderer = card.Object;
        AdjustPosition(card.Object);
    }

    /// <summary>Lets a card slide to where it stands in its cell.</summary>
    public static void AdjustPosition(SceneObject card) => Move.Begin(card, landingTime, inCell).Ease = Easing.Out;
}
