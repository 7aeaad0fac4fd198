namespace Sixfold;

/// <summary>Lets a popup be heard as it opens.</summary>
public sealed class OpeningSound : Component
{
    /// <summary>Name of the sound.</summary>
    public string sound = "";

    protected override void OnStart() => AudioManager.GetInstance().PlaySound(sound);
}
