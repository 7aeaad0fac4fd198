namespace Sixfold;

/// <summary>The line-up on its way: every hero at his place, until a fight begins.</summary>
[ForScripts]
[OnTemplate("HandUp/HandUpModule", "Foreground/HandUpHeroJumpView")]
public sealed class HandUpHeroJumpController : Controller
{
    const float size = 0.7f;
    const float gap = 160;

    /// <summary>Nobody hurries.</summary>
    const float speed = 0.5f;

    [Child("Owner")] SceneObject mOwner;

    readonly List<UIHandUpHeroJumpBodyRender> mRenders = [];

    /// <summary>Where the own side stands in the fights of the road.</summary>
    public static Vector2 GetBottomCardPosition(int pos) => new((pos - 1) % 3 * gap - gap, gap - (pos - 1) / 3 * gap);

    public void StartWalk() => mRenders.ForEach(static hero => hero.StartWalk(speed));

    public void StopWalk() => mRenders.ForEach(static hero => hero.EndWalk());

    protected override void OnStart()
    {
        this.Observe(ModelManager.GetModel<HandUpModel>(), HandUpEventType.UPDATE_HAND_UP_OWNER_HERO, _ => Enabled = true);
        this.Hear<Change<HeroValue>>(_ => Enabled = true);
        this.Hear<Change<EquipDressValue>>(_ => Enabled = true);
    }

    /// <summary>Once for all that has changed in a tick, and not before they are seen again.</summary>
    protected override void OnFrame(float elapsed)
    {
        Enabled = false;
        InitCards();
    }

    void InitCards()
    {
        mRenders.ForEach(static hero => hero.Object.Destroy());
        mRenders.Clear();
        if (AssetManager.Instace.LoadAtModule("HandUpHeroJumpBodyRender", ModuleName.HandUp) is not { } template)
            return;
        foreach (var hero in ModelManager.GetModel<GlobalModel>().GetLineupHeroes())
        {
            var walker = template.Make(mOwner).Get<UIHandUpHeroJumpBodyRender>()!;
            walker.Object.Scale = new Vector2(size);
            walker.Object.Position = GetBottomCardPosition(hero.form_id);
            walker.Data = hero;
            mRenders.Add(walker);
        }
    }
}
