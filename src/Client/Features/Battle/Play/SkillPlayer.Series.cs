/*
 * Runs the effects of a skill as a chain of callbacks inside one method. The release comes first,
 * then a flight if the cell has one, then the hit, and each stage starts the next when its effect
 * reports its end. The local functions share value, cell, targets and onFinish through capture.
 * The caller goes on only when onFinish is called, so each branch has to lead there.
 */
namespace Sixfold;

/// <summary>Release, flight and hit, with the moments at which damage may be due: 3, 2 and 1, each 1 before and 2 after.</summary>
sealed partial class SkillPlayer
{
    void PlaySeriesAnimation(BattleCourseValue value, XmlSkillCell cell, UIBattleHalfBodyRender attacker, Action onFinish)
    {
        // Falls back to the acting side's own changes when the other side has none, as in a skill
        // that touches only its own cards. The first array must not be null; the second is needed
        // only when the first is empty.
        var targets = value.be_killer_update!.Length > 0 ? value.be_killer_update : value.killer_update!;
        var defender = value.be_killer_update.Length > 0 ? screen.GetCard(value.be_killer_update[0]) : null;
        ShowGroup(3, 1);
        screen.Effects.PlayReleaseAnimation(attacker, defender, cell, () =>
        {
            ShowGroup(3, 2);
            // Fewer than three fields mean no flight, and the hit follows at once.
            var track = SkillText.Fields(cell.trajectory_effect_id);
            if (targets.Length == 0)
                onFinish();
            else if (track.Length < 3)
                Hit();
            else if (track[0] is "1" or "5")
                FlyToEach();
            else
                FlyToAll();
        });

        void ShowGroup(int timing, int point) => screen.Damage.ShowGroupDamage(value, cell, timing, point);

        void ShowSingle(BattleActionValue target, int timing, int point) => screen.Damage.ShowSingleDamage(target, cell, timing, point);

        void HitOne(BattleActionValue target, Action then)
        {
            ShowSingle(target, 1, 1);
            screen.Effects.PlayHittingAnimation(target, cell, () =>
            {
                ShowSingle(target, 1, 2);
                then();
            });
        }

        void Hit()
        {
            if (SkillText.Fields(cell.hit_effect_id).Word(0) == "1")
            {
                // The counter is captured by the callbacks of this one call, so they all raise the
                // same number.
                var ended = 0;
                foreach (var target in targets)
                    HitOne(target, () => CountDown(ref ended));
                return;
            }

            ShowGroup(1, 1);
            screen.Effects.PlayHittingAnimation(targets[0], cell, () =>
            {
                ShowSingle(targets[0], 1, 2);
                onFinish();
            });
        }

        // Each target has its own flight and hit, and they overlap; a target counts as done only
        // after its hit.
        void FlyToEach()
        {
            var ended = 0;
            foreach (var target in targets)
            {
                ShowSingle(target, 2, 1);
                screen.Effects.PlayTrackAnimation(attacker, target, cell, () =>
                {
                    ShowSingle(target, 2, 2);
                    HitOne(target, () => CountDown(ref ended));
                });
            }
        }

        void FlyToAll()
        {
            ShowGroup(2, 1);
            screen.Effects.PlayTrackAnimation(attacker, targets[0], cell, () =>
            {
                ShowGroup(2, 2);
                Hit();
            });
        }

        // With three targets the first two calls only count and the third calls onFinish, in
        // whatever order the effects end.
        void CountDown(ref int ended)
        {
            if (++ended == targets.Length)
                onFinish();
        }
    }
}
