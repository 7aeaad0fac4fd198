namespace Sixfold;

/// <summary>
/// Plays the fights that the line-up has by itself, in a window of the home screen. It is the battle screen's stage with smaller figures,
/// without a sound, and gone when what the fight has brought is on its way to the counters.
/// </summary>
[ForScripts]
[OnTemplate("HandUp/HandUpBattleView")]
public sealed partial class HandUpBattleController : FightController
{
    /// <summary>The battle screen lies over everything, this one under the buttons around it.</summary>
    const int lowered = 60;

    /// <summary>The name of a skill lies over them: it begins where the first column stands. They don't darken with the field.</summary>
    const int announced = 45;

    [Child("Foreground/Bottom/Speed")] Sprite mSpeedSprite;

    HandUpModel mModel = null!;
    BattleFightValue? record;
    bool mIsInit;
    bool mIsShowBattle;

    /// <summary>Hears "Dorpout" with each gain that has reached its counter.</summary>
    public TypeEventHandler? Handler { get; set; }

    internal override FightModel Model => mModel;

    internal override bool IsSilent => true;

    internal override string LinkageScene => "starspace";

    internal override Vector2 Centre => new(0, 173);

    internal override float Size => 0.75f;

    protected override float HeroOffset => 60;

    protected override float AppearOffset => 30;

    protected override int LowestCard => 20;

    protected override string HeroTemplate => "HandUpBattleHeroBodyRender";

    /// <summary>Shows the fight that the model has ready. It can be asked as soon as the screen is there.</summary>
    public void BattleStart()
    {
        if (!mIsInit)
        {
            mIsShowBattle = true;
            return;
        }

        mModel.IsInBattle = true;
        record = mModel.BattleFightValue;
        Open();
    }

    /// <summary>Nothing is dimmed: the player may be busy around it.</summary>
    public override void CreateOverlay(int depth, float duration)
    {
    }

    internal override SceneObject? Make(string template, SceneObject parent, string module = "Battle")
    {
        var made = base.Make(template, parent, module);
        foreach (var panel in made?.GetBelow<Panel>() ?? [])
            panel.Depth -= template == "BattleSplashInk" && panel.Object == made ? announced : lowered;
        return made;
    }

    protected override void OnCreated()
    {
        mModel = ModelManager.GetModel<HandUpModel>();
        base.OnCreated();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Object.Find("Foreground/Bottom/Skip")?.Active = mModel.Skipable;
        mIsInit = true;
        if (mIsShowBattle)
            BattleStart();
    }

    protected override void OnDestroyed()
    {
        // Closed in the middle of a fight, too: the next one can be shown.
        mModel.IsInBattle = false;
        base.OnDestroyed();
    }

    protected override void ShowSpeed(int step) => mSpeedSprite.Picture = $"speed_x{step}";

    protected override SceneObject? MakeCard(string template, SceneObject parent) =>
        template == HeroTemplate ? AssetManager.Instace.LoadAtModule(template, "HandUp")?.Make(parent) : base.MakeCard(template, parent);

    protected override FightNumber? TakeNumber(Vector2 position) => UIHandUpBattleNumberRenderer.Get(effectTransform, position)?.Get<FightNumber>();
}
