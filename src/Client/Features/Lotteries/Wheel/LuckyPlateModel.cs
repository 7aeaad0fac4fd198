/*
 * Fetches the tiers and sends turns for the wheel's view. The tiers are kept here, but a prize is
 * not: it only travels with its event.
 */
namespace Sixfold;

/// <summary>The lucky wheel.</summary>
[ForScripts]
public sealed class LuckyPlateModel : RemoteModel, ILuckyPlateModel
{
    const int Tiers = 23;
    const int Roll = 24;

    public LuckyPlateValue? Data { get; private set; }

    public LuckyPlateModel() : base(24)
    {
        Answer<LuckyPlateValue>(Tiers, tiers =>
        {
            // Set before the event, since observers read Data as soon as they hear of it.
            Data = tiers;
            NotifyAnObserver(LuckyPlateType.INIT_SUCCEED);
        });
        Answer<LuckyPlateRewardValue>(Roll, LuckyPlateType.ROLL_LUCKY_PLATE_SUCCEED);
    }

    public void DoInitialize(ASObject args) => Ask(Tiers, args);

    public void DoRollLuckyPlate(ASObject args) => Send(Roll, args);
}

/// <summary>For whoever asks for the model by its name.</summary>
public interface ILuckyPlateModel : IModel
{
    void DoInitialize(ASObject args);

    void DoRollLuckyPlate(ASObject args);

    LuckyPlateValue? Data { get; }
}
