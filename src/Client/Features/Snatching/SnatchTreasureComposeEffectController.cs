namespace Sixfold;

/// <summary>The parts of something light up where they lie and fly together. Smelting rune stones shows it, too.</summary>
[ForScripts]
[OnTemplate("SnatchTreasure/SnatchTreasureComposeEffectPopup")]
public sealed class SnatchTreasureComposeEffectController : Component
{
    const float gathering = 0.25f;
    const float flight = 0.3f;

    static SnatchTreasureComposeEffectController? mInstance;

    [Children("Effect/EffectStart")] UIAnimation[] effects1 = [];
    [Children("Effect/EffectMove")] Sprite[] effects2 = [];
    [Child("Effect/EffectEnd")] UIAnimation effect3;

    Vector2[] mPlaces = [];

    public EventHandler? CloseHandler { private get; set; }

    /// <summary>One that still plays begins anew, and tells whoever has shown it first.</summary>
    /// <param name="closeHandler">Called once, when the parts have come together.</param>
    public static void Show(int treasureCount, EventHandler? closeHandler, SceneObject parent)
    {
        if (mInstance == null)
        {
            mInstance = AssetManager.Instace.LoadAtModule("SnatchTreasureComposeEffectPopup", ModuleName.SnatchTreasure)?.Make(parent, "ComposeEffectPanel").Get<SnatchTreasureComposeEffectController>();
            mInstance?.CloseHandler = closeHandler;
            mInstance?.mPlaces = FragmentPlaces.Of(treasureCount);
        }

        mInstance?.Play();
    }

    /// <summary>To put it where the parts lie.</summary>
    public static SceneObject? GetInstance() => mInstance.Live()?.Object;

    protected override void OnCreated()
    {
        foreach (var spark in effects1)
            spark.onFinished = () => spark.Object.Active = false;
        effect3.onFinished = Finish;
    }

    void Play()
    {
        effect3.Object.Active = false;
        for (var i = 0; i < mPlaces.Length; i++)
        {
            effects1[i].Object.Position = mPlaces[i];
            effects1[i].ShowAnew();
            effects2[i].Object.Active = false;
        }

        UIDelayCall.Begin(Object, gathering, Gather);
    }

    void Gather()
    {
        for (var i = 0; i < mPlaces.Length; i++)
        {
            var light = effects2[i].Object;
            light.Active = true;
            // It flies head first.
            light.Turn = float.RadiansToDegrees(MathF.Atan2(mPlaces[i].X, -mPlaces[i].Y));
            Move.Begin(light, flight, Vector2.Zero, mPlaces[i]).Ease = Easing.In;
        }

        UIDelayCall.Begin(Object, flight, Join);
    }

    void Join()
    {
        foreach (var light in effects2)
            light.Object.Active = false;
        effect3.ShowAnew();
    }

    void Finish()
    {
        mInstance = null;
        CloseHandler?.Invoke(null);
        Object.Destroy();
    }
}
