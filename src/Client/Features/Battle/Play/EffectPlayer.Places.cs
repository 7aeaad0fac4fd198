/*
 * Turns the place codes in a skill cell's effect fields into positions on the stage. PlaceRelease
 * serves the effect around whoever acts, and PlaceTrack gives start and end of a flight. The
 * owner's side is at the bottom and the enemy's at the top, so the attacker's direction decides
 * which centre is its own.
 */
namespace Sixfold;

/// <summary>Where effects stand and fly.</summary>
sealed partial class EffectPlayer
{
    Vector2 CentreOf(bool isOwner) => isOwner ? screen.sceneController.GetBottomCenerPosition() : screen.sceneController.GetTopCenterPosition();

    /// <summary>None leaves the effect in the middle.</summary>
    Vector2? PlaceRelease(string[] fields, Vector2 offset, UIBattleHalfBodyRender attacker, UIBattleHalfBodyRender? defender)
    {
        var isOwner = attacker.Direction == BattleDirection.Owner;
        switch (fields[0])
        {
            case "1" or "3":
                return screen.PositionOf(attacker) + offset;
            case "2":
                return CentreOf(!isOwner) + offset;
            case "4":
                return screen.Centre + offset;
            case "5":
                return CentreOf(isOwner) + offset;
            // Has to stand before the two cases below, which read the defender's position.
            case "6" or "7" when defender is null:
                Logger.Log($"施放特效出错, Action:{fields[0]} 没有被击中的武将!!");
                return null;
            case "6":
                // Reads the offset from the fields again, so mirroring done by the caller has no
                // effect here.
                return ColumnOf(defender, fields.Place(1));
            case "7":
                return new Vector2(offset.X, screen.PositionOf(defender).Y + offset.Y);
            default:
                Logger.Log("未配置的释放特效类型:" + fields[3]);
                return null;
        }
    }

    /// <summary>At a height of its own.</summary>
    Vector2 ColumnOf(UIBattleHalfBodyRender defender, Vector2 offset) => new(screen.PositionOf(defender).X + offset.X, screen.Centre.Y + offset.Y);

    (Vector2 From, Vector2 To) PlaceTrack(string kind, UIBattleHalfBodyRender attacker, Vector2 target, int height)
    {
        var isOwner = attacker.Direction == BattleDirection.Owner;
        var (start, own, other) = (screen.PositionOf(attacker), CentreOf(isOwner), CentreOf(!isOwner));
        // Half the stage plus half the effect, so that it leaves the view entirely: heights of 960
        // and 100 give 530, or -530 for an enemy's shot.
        var outside = (Config.RealHeight + height) / 2 * (isOwner ? 1 : -1);
        switch (kind)
        {
            case "2":
                return (start, target with { Y = outside });
            case "3":
                return (own, other with { Y = outside });
            case "4":
                return (start, other);
            case "6":
                return (own, other);
            case "1" or "5":
                return (start, target);
            default:
                Logger.Log("未配置的轨迹特效类型:" + kind);
                // An unknown kind still flies to the target, so the flight has an end to report.
                return (start, target);
        }
    }
}
