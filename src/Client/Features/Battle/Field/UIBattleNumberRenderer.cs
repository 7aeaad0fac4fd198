/*
 * Forwards to one static NumberPool, so that Get, Add, Clear and the Pool of each instance work on
 * the same numbers.
 */
namespace Sixfold;

/// <summary>A number on the battle screen.</summary>
[ForScripts]
[OnTemplate("Battle/BattleNumberRenderer")]
public sealed class UIBattleNumberRenderer : FightNumber
{
    static readonly NumberPool pool = new("Battle", "BattleNumberRenderer", 99);

    private protected override NumberPool Pool => pool;

    public static SceneObject? Get(SceneObject parent, Vector2 position) => pool.Get(parent, position);

    public static void Add(SceneObject number) => pool.Add(number);

    public static void Clear() => pool.Clear();
}
