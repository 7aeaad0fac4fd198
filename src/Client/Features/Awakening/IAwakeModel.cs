namespace Sixfold;

/// <summary>What others need of the model "AwakeModel".</summary>
public interface IAwakeModel : IModel
{
    /// <summary>The hero that the awakening screens show.</summary>
    int HeroTid { get; set; }

    void DoMeltingAwakenItemRequest(ASObject arguments);

    void DoAddAwakenHeroRequest(ASObject arguments);

    void DoDressAwakenItemRequest(ASObject arguments);

    void DoHeroAwakenRequest(ASObject arguments);

    void DoWashAwakenSkillRequest(ASObject arguments);

    void DoReplaceAwakenSkillRequest(ASObject arguments);

    void DoBuyDressAwakenItem(ASObject arguments);
}
