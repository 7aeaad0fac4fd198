/*
 * Takes the numbers from one static pool that all these fights share: Get lends one, Add returns
 * it, and Clear is called when a fight is finished.
 */
namespace Sixfold;

/// <summary>A number in a fight of the home screen.</summary>
[ForScripts]
[OnTemplate("HandUp/HandUpBattleNumberRenderer")]
public sealed class UIHandUpBattleNumberRenderer : FightNumber
{
    static readonly NumberPool pool = new("HandUp", "HandUpBattleNumberRenderer", 39);

    private protected override NumberPool Pool => pool;

    public static SceneObject? Get(SceneObject parent, Vector2 position) => pool.Get(parent, position);

    public static void Add(SceneObject number) => pool.Add(number);

    public static void Clear() => pool.Clear();
}
