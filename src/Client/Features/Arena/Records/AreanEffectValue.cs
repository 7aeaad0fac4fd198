namespace Sixfold;

/// <summary>Who has knocked whom out of his rank.</summary>
[ForScripts]
public sealed class AreanEffectValue
{
    public ArenaDefianterInfoValue enemyValue = new();
    public ArenaDefianterInfoValue myValue = new();
    public float height;
}
