/*
 * Handles the server's answers, which the constructor ties to their numbers. A handler stores what
 * later reads need, then notifies observers, so that a view finds the new state when it is called.
 * Some answers also show an alert or start a replay.
 */
namespace Sixfold;

public sealed partial class StrongestMatchModel
{
    void OnPanel(ASObject reply)
    {
        var automatic = ObjectHelper.Get<List<int>>(reply["autosign"]);
        // The first answer fixes the array's length; later ones are copied into the same array.
        // Take keeps a longer answer from overrunning it, and a shorter one leaves the remaining
        // entries as they were.
        AutoSign ??= new int[automatic.Count];
        automatic.Take(AutoSign.Length).ToArray().CopyTo(AutoSign, 0);
        var stages = ObjectHelper.Get<List<TopFightPanelValue>>(reply["listvo"]);
        // The first stage marked open counts. If none is, observers get the last row with the
        // other event, and an empty list raises nothing.
        if (stages.Find(static stage => stage.open > 0) is { } open)
        {
            mTopFightValue = open;
            // Whether somebody still waits there is known only from the list.
            if (open.id != TopFightStage.Groups)
                TopFightTusedayPanel = null;
            else if (open.sign == TopFightStage.TakesPart && TopFightTusedayPanel is null)
                DoTopFightTuseday();
            NotifyAnObserver(StrongestMatchEventType.GET_TOP_FIGHT_PANEL_SUCCESS, open);
        }
        else if (stages.Count > 0)
        {
            LabelAlert.Show(TopFightStage.NotOpen);
            NotifyAnObserver(StrongestMatchEventType.GET_TOP_FIGHT_PANEL_NO_OPEN, stages[^1]);
        }
    }

    void OnSignedUp(ASObject reply)
    {
        LabelAlert.Show("报名成功");
        // Marks the stage at once instead of waiting for the next panel, so the sign-up button and
        // CanTakePart change straight away.
        if (mTopFightValue is { id: TopFightStage.SigningUp } stage)
            stage.sign = TopFightStage.TakesPart;
        NotifyAnObserver(StrongestMatchEventType.TOP_FIGHT_SIGNUP_SUCCESS);
    }

    void OnGroup(ASObject reply)
    {
        var panel = TopFightTusedayPanel = ObjectHelper.Get<TopFightTusedayPanelVO>(reply["listvo"]);
        // Sorted before anyone is told, since the view takes the first opponent without a
        // battle_key as the next one.
        panel.challenge.Sort(StrongestPreMatchRoleComparer.Instance);
        if (panel is { selfdata.nickname.Length: > 0, challenge.Count: > 0 })
            NotifyAnObserver(StrongestMatchEventType.TOP_FIGHT_TUSEDAY_SUCCESS, panel);
        else
            LabelAlert.Show("巅峰赛出了一些小问题，请稍后");
    }

    void OnGroupFight(ASObject reply)
    {
        // An answer without a battle key starts no replay and is passed over in silence.
        if (ObjectHelper.Get<TopFightTusedayRetValue>(reply["listvo"]) is { battle_key.Length: > 0 } fight)
            StartStrongestMatchPreBattle(fight.battle_key);
    }

    void OnEliteBracket(OpenTopFightWedndayRetValue bracket, ASObject request)
    {
        OpenTopFightWedndayRet = bracket;
        // The number comes from the request: 0 means that the player's own group was asked for,
        // anything else that a bracket is to be shown.
        NotifyAnObserver(StrongestMatchEventType.TOP_FIGHT_WEDEDAY_SUCCESS, request.Int("gid"));
    }

    void OnLastBracket(OpenTopFightWedndayRetValue bracket)
    {
        OpenTopFightWedndayRet = bracket;
        NotifyAnObserver(StrongestMatchEventType.TOP_FIGHT_LAST_SUCCESS);
    }

    void OnGuessed(ASObject reply)
    {
        NotifyAnObserver(StrongestMatchEventType.CHEER_WHO_WIN_SUCCESS);
        LabelAlert.Show("竞猜成功");
    }

    void OnChampions(OpenTopFightPassTopListVO champions)
    {
        // Turned round in place, once for each answer. Repeated calls that are served from the
        // stored list do not come through here, so the order holds.
        champions.listvo.Reverse();
        // An answer at server time 1000 is kept until 1600.
        champions.validTime = TimeHelper.ServerTime + validity;
        OpenTopFightPassTopList = champions;
        NotifyAnObserver(StrongestMatchEventType.GET_TOP_PLAYER_ONE_SUCCESS);
    }

    void OnRanking(OpenTopFightSixteenTopListVO ranking)
    {
        ranking.validTime = TimeHelper.ServerTime + validity;
        OpenTopFightSixteenTopList = ranking;
        NotifyAnObserver(StrongestMatchEventType.GET_TOP_FIGHT_SIXTEEN_SUCCESS);
    }

    void OnGroupRanking(OpenTusdayTopListVO ranking)
    {
        OpenTusdayTopList = ranking;
        NotifyAnObserver(StrongestMatchEventType.GET_PRIMARY_RANK_SUCCESS);
    }

    void OnAutomatic(ASObject reply, ASObject request)
    {
        var (type, value) = (request.Int("type"), request.Int("value"));
        var told = (type, value) switch
        {
            (1, 1) => "自动报名成功",
            (1, 0) => "您已取消自动报名",
            (2, 1) => "自动挑战成功",
            (2, 0) => "您已取消自动挑战",
            _ => null,
        };
        if (told is not null)
            LabelAlert.Show(told);
        // Types count from 1 and the array from 0, so type 2 is stored at index 1. Without a panel
        // answer there is no array yet, and nothing is stored.
        if (AutoSign?.Length >= 2 && type is 1 or 2)
            AutoSign[type - 1] = value;
        NotifyAnObserver(StrongestMatchEventType.AUTO_BATTLE_SIGN_SUCCESS);
    }
}
