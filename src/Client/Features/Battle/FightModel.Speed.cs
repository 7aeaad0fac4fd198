using System.Globalization;

namespace Sixfold;

public abstract partial class FightModel
{
    /// <summary>Until the player chooses one. Elsewhere sounds of fights are heard as they are then.</summary>
    public const float UsualSpeed = 2;

    static readonly float[] speeds = [1.3f, 2.8f, 4.2f];

    /// <summary>1 to 3.</summary>
    public int TimeStep;

    /// <summary>Every duration of a fight is divided by it.</summary>
    public float TimeScale;

    /// <summary>Of the device's preference: each player of each server has a speed of his own.</summary>
    static string SpeedKey => string.Create(CultureInfo.InvariantCulture, $"{ModelManager.GetModel<LoginModel>().Parameter?.server_id}_{GlobalModel.GetUser().id}");

    /// <summary>Takes the next step of the speed, up to a highest one, and keeps it for later fights.</summary>
    public void NextSpeed(int highest)
    {
        TimeStep = TimeStep >= highest ? 1 : TimeStep + 1;
        TimeScale = speeds[TimeStep - 1];
        Services.Preferences.Set(SpeedKey, TimeScale);
    }

    protected void RestoreSpeed()
    {
        if (ModelManager.GetModel<LoginModel>().Parameter is null || !Services.Preferences.Has(SpeedKey))
            return;
        var kept = Services.Preferences.GetFloat(SpeedKey, TimeScale);
        var step = Array.IndexOf(speeds, kept);
        if (step >= 0)
            (TimeStep, TimeScale) = (step + 1, kept);
    }
}
