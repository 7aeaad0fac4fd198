namespace Sixfold;

/// <summary>A ball of the ladder of practice. Its data is the name of an effect.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineBall")]
public sealed class GenuineBallController : Cell<string>
{
    [Child("GenuineBall")] UIAnimation mBody;

    [NotForScripts]
    public static string EffectOf(int quality) => $"zhenqi_quality_{quality}";

    protected override void Show(string effect)
    {
        if (effect.Length > 0)
            mBody.Burn(effect, "0000");
    }
}
