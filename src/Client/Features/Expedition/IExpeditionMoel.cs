namespace Sixfold;

/// <summary>What the expedition's screen needs of the model "ExpeditionModel".</summary>
public interface IExpeditionMoel : IModel
{
    ExpeditionValue? Data { get; }

    void DoInitialize();

    void DoGetReward(int floor);

    void DoFight(int floor);

    void DoBuyTimes();

    void DoResetFight();
}
