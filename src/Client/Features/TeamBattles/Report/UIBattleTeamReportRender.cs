/*
 * Fills one row of the report and, when checked, sends the round's battle key to its event
 * handler.
 */
namespace Sixfold;

/// <summary>One duel: who met whom, and how it went for the attacker.</summary>
[ForScripts]
[OnTemplate("BattleTeam/BattleTeamReportRender")]
public sealed class UIBattleTeamReportRender : Cell<BattleTeamRoundValue>
{
    [Child("Result")] Sprite mResult;
    [Child("Attacker")] UIBattleTeamHeadRender mAttacker;
    [Child("Defender")] UIBattleTeamHeadRender mDefender;

    public void OnCheck()
    {
        if (Record is { } round)
            eventHandler?.Invoke(BattleTeamEventType.CHECK_REPORT, round.battleKey);
    }

    protected override void Show(BattleTeamRoundValue round)
    {
        mResult.Picture = round.winSide == 1 ? "win" : "lose";
        // Needs at least two entries, the attacker first; with null or fewer, both heads are left
        // as they are.
        if (round.userinfo is [var attacker, var defender, ..])
            (mAttacker.Data, mDefender.Data) = (attacker, defender);
    }
}
