namespace Sixfold;

/// <summary>Damage or healing that jumps out of a card. Numbers are kept and used again.</summary>
[ForScripts]
[OnTemplate("Battle/BattleNumberRenderer")]
public sealed class UIBattleNumberRenderer : Component
{
    const int lowestDepth = 99;

    public static int count;

    /// <summary>Those that rest.</summary>
    public static List<SceneObject>? list;

    public Panel panel;
    public NumberSprite numberSprite;
    public Sprite? critical;

    bool isCounted;

    public static SceneObject? Get(SceneObject parent, Vector2 position)
    {
        list ??= [];
        SceneObject? number = null;
        while (number == null && list.Count > 0)
        {
            number = list[^1];
            list.RemoveAt(list.Count - 1);
        }

        if (number == null)
            number = AssetManager.Instace.LoadAtModule("BattleNumberRenderer", "Battle")?.Make(parent, "DamageNumber");
        if (number is null)
            return null;
        // It may have faded before it had risen all the way.
        number.Get<Move>()?.Stop();
        number.Scale = Vector2.One;
        number.Position = position;
        number.Active = true;
        return number;
    }

    public static void Add(SceneObject number) => (list ??= []).Add(number);

    /// <summary>Forgets them; they go with their screen.</summary>
    public static void Clear() => list?.Clear();

    /// <summary>In front of each character in the pictures' names.</summary>
    public void SetPrefix(string value) => numberSprite.prefix = value;

    public void SetNumber(string value) => numberSprite.Number = value;

    public void StartTween(float ts)
    {
        panel.Alpha = 1;
        var swell = Grow.Begin(Object, 0.03f / ts, new Vector2(2.5f), new Vector2(2));
        Object.Scale = new Vector2(2);
        (swell.Delay, swell.Ease) = (0.01f, Easing.In);
        swell.Ended.Clear();
        swell.Ended.AddOnce(() =>
        {
            var shrink = Grow.Begin(Object, 0.05f / ts, Vector2.One);
            shrink.Ease = Easing.Out;
            shrink.Ended.AddOnce(() => Rise(ts));
        });
    }

    protected override void OnStart()
    {
        isCounted = true;
        panel.Depth = lowestDepth + count++;
    }

    protected override void OnDestroyed() => count -= isCounted ? 1 : 0;

    void Rise(float ts)
    {
        Move.Begin(Object, 0.3f, Object.Position + new Vector2(0, 50)).Delay = 0.5f / ts;
        var fade = Fade.Begin(Object, 0.3f / ts, 0);
        fade.Delay = 0.5f / ts;
        fade.Ended.Clear();
        fade.Ended.AddOnce(() =>
        {
            Object.Active = false;
            Add(Object);
        });
    }
}
