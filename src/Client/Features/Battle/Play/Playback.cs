namespace Sixfold;

/// <summary>
/// One wave, from the walk-in to its end. Everything that is to happen later goes through it, and is forgotten once the wave is over,
/// skipped or replaced, or the screen is gone.
/// </summary>
sealed class Playback(FightController screen, Playback.Phase phase)
{
    public enum Phase
    {
        WalkingIn,
        Waiting,
        Playing,
        Ended,
    }

    PlayedCourse? course;

    public Phase State { get; set; } = phase;

    /// <summary>Hears of a step that failed, so that the fight can go on without the rest of it.</summary>
    public Action<PlayedCourse>? Broken { get; init; }

    bool IsOpen => State != Phase.Ended && !screen.IsDestroyed;

    /// <summary>True for the first call only.</summary>
    public bool End()
    {
        if (State == Phase.Ended)
            return false;
        State = Phase.Ended;
        return true;
    }

    public PlayedCourse Begin(BattleCourseValue value) => course = new PlayedCourse(value);

    /// <summary>The change is on its way; what ends the course early leaves it alone.</summary>
    public void Settle(BattleActionValue change) => course?.Settled.Add(change);

    /// <summary>A step to hand to whatever ends later. It runs only while the present course does.</summary>
    public Action Then(Action step)
    {
        var begun = course;
        return () =>
        {
            if (!IsOpen || begun is { IsBroken: true })
                return;
            try
            {
                step();
            }
            catch (InvalidDataException exception) when (begun is not null)
            {
                Log.Warning(exception.Message);
                TellFailure(exception);
                Broken?.Invoke(begun);
            }
            catch (Exception exception) when (begun is not null)
            {
                Log.Error($"A step of round {begun.Value.round + 1} failed", exception);
                TellFailure(exception);
                Broken?.Invoke(begun);
            }
        };
    }

    /// <summary>The fight goes on without the rest of the course.</summary>
    static void TellFailure(Exception exception)
    {
        if (Config.IsDebugVersion)
            Alert.Show("战斗数据出错:" + exception.Message, "提示");
    }

    /// <summary>The same after some seconds.</summary>
    public void After(float seconds, Action step) => screen.Clock.Call(seconds, Then(step));

    /// <summary>For blows under way: they land whatever becomes of their course.</summary>
    public void Land(float seconds, Action step) => screen.Clock.Call(seconds, () =>
    {
        if (IsOpen)
            step();
    });
}
