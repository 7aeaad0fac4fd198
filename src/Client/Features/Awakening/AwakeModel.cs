namespace Sixfold;

/// <summary>Asks the server to awaken heroes. What it answers is in the store before anybody hears of it.</summary>
[ForScripts]
public sealed class AwakeModel : Model, IAwakeModel
{
    readonly SocketManager mSocketManager = SocketManager.GetInstance();

    public AwakeModel()
    {
        Register(2, 14, (state, _) => NotifyAnObserver(AwakeEventType.AWAKE_HERO_INFO, state));
        Register(2, 15, OnDressed);
        Register(2, 19, OnDressed);
        Register(2, 16, (state, _) => NotifyAnObserver(AwakeEventType.HERO_AWAKEN_RESULT, state));
        Register(2, 17, OnWashed);
        Register(2, 18, OnReplaced);
        mSocketManager.RegisterCallback(3, 36, OnMelted, true);
    }

    public int HeroTid { get; set; }

    public void DoAddAwakenHeroRequest(ASObject arguments) => mSocketManager.Ask(2, 14, arguments);

    public void DoDressAwakenItemRequest(ASObject arguments) => mSocketManager.PushMessage(2, 15, arguments);

    public void DoHeroAwakenRequest(ASObject arguments)
    {
        arguments["keep"] = HeroLocks.Locked;
        mSocketManager.PushMessage(2, 16, arguments);
    }

    public void DoReplaceAwakenSkillRequest(ASObject arguments) => mSocketManager.PushMessage(2, 18, arguments);

    public void DoBuyDressAwakenItem(ASObject arguments) => mSocketManager.PushMessage(2, 19, arguments);

    public void DoMeltingAwakenItemRequest(ASObject arguments) => mSocketManager.PushMessage(3, 36, arguments);

    /// <summary>With "op" 0 it only asks how many tries there were.</summary>
    public void DoWashAwakenSkillRequest(ASObject arguments)
    {
        if (arguments.Int("op") == 0)
            mSocketManager.Ask(2, 17, arguments);
        else
            mSocketManager.PushMessage(2, 17, arguments);
    }

    void Register(int module, int command, Action<AwakeVO, ASObject> handler) => mSocketManager.RegisterCallback(module, command, (reply, request) =>
    {
        if (!ActionResult.Check(reply?["actionResult"], true))
            return;
        var state = ObjectHelper.Get<AwakeVO>(reply);
        if (state.heroinfo is { } hero)
            ModelManager.GetModel<GlobalModel>().UpdateHero(hero);
        handler(state, request ?? []);
    }, true);

    void OnDressed(AwakeVO state, ASObject request)
    {
        var item = state.heroinfo?.awaken_equip?.At(request.Int("place")) ?? 0;
        NotifyAnObserver(AwakeEventType.AWAKE_HERO_INFO, state);
        NotifyAnObserver(AwakeEventType.DRESS_AWAKEN_ITEM_RESULT, string.Concat(AwakeTexts.AttributesOf(item).Select(static line => line + "\n")));
    }

    void OnWashed(AwakeVO state, ASObject request)
    {
        if (request.Int("op") == 1)
        {
            NotifyAnObserver(AwakeEventType.AWAKE_HERO_INFO, state);
            NotifyAnObserver(AwakeEventType.WASH_AWAKEN_SKILL_RESULT, At(state.heroinfo?.awaken_wash_skill, request));
        }

        NotifyAnObserver(AwakeEventType.ON_OPEN_AWAKEN_SKILL_WASH, state);
    }

    void OnReplaced(AwakeVO state, ASObject request)
    {
        var skill = At(state.heroinfo?.awaken_skill, request);
        NotifyAnObserver(AwakeEventType.AWAKE_HERO_INFO, state);
        NotifyAnObserver(AwakeEventType.REPLACE_AWAKEN_SKILL_RESULT, skill);
    }

    /// <summary>The skill in the place that was asked about.</summary>
    static AwakenSkillVO? At(List<AwakenSkillVO>? skills, ASObject request)
    {
        var place = request.Int("place");
        var skill = skills?.ElementAtOrDefault(place - 1);
        skill?.place = place;
        return skill;
    }

    void OnMelted(ASObject? reply, ASObject? request)
    {
        if (ActionResult.Check(reply?["actionResult"], true))
            RewardPopup.Show(ObjectHelper.Get<List<ResourceValue>>(reply!["list"]), null, "", 95, 0, "确 定");
    }
}
