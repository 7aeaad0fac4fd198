/*
 * Sends the awakening requests and turns the answers into messages for observers. Each command
 * sent here has its answer registered in the constructor, under the same number. Answers with an
 * AwakeVO pass through OnState, which updates the hero in GlobalModel first and then calls the
 * handler of that command, so observers already find the new hero there.
 */
namespace Sixfold;

/// <summary>Asks the server to awaken heroes. What it answers is in the store before anybody hears of it.</summary>
[ForScripts]
public sealed class AwakeModel : RemoteModel, IAwakeModel
{
    public AwakeModel() : base(2, ActionResult.Type.ALERT)
    {
        OnState(14, (state, _) => NotifyAnObserver(AwakeEventType.AWAKE_HERO_INFO, state));
        OnState(15, OnDressed);
        // Buying an item and putting it in at once is answered like putting in an owned one.
        OnState(19, OnDressed);
        OnState(16, (state, _) => NotifyAnObserver(AwakeEventType.HERO_AWAKEN_RESULT, state));
        OnState(17, OnWashed);
        OnState(18, OnReplaced);
        Answer<ASObject>(36, static reply => RewardPopup.Show(ObjectHelper.Get<List<ResourceValue>>(reply["list"])), of: 3);
    }

    public int HeroTid { get; set; }

    public void DoAddAwakenHeroRequest(ASObject arguments) => Ask(14, arguments);

    public void DoDressAwakenItemRequest(ASObject arguments) => Send(15, arguments);

    public void DoHeroAwakenRequest(ASObject arguments)
    {
        // Written into the caller's own arguments, replacing a "keep" that was there.
        arguments["keep"] = HeroLocks.Locked;
        Send(16, arguments);
    }

    public void DoReplaceAwakenSkillRequest(ASObject arguments) => Send(18, arguments);

    public void DoBuyDressAwakenItem(ASObject arguments) => Send(19, arguments);

    public void DoMeltingAwakenItemRequest(ASObject arguments) => Send(36, arguments, of: 3);

    /// <summary>With "op" 0 it only asks how many tries there were.</summary>
    public void DoWashAwakenSkillRequest(ASObject arguments)
    {
        if (arguments.Int("op") == 0)
            Ask(17, arguments);
        else
            Send(17, arguments);
    }

    void OnState(int command, Action<AwakeVO, ASObject> take) => Answer<AwakeVO>(command, (state, request) =>
    {
        // An answer without a hero changes nothing in the store, but its handler is still called.
        if (state.heroinfo is { } hero)
            ModelManager.GetModel<GlobalModel>().UpdateHero(hero);
        take(state, request);
    });

    void OnDressed(AwakeVO state, ASObject request)
    {
        // Without a hero or its equipment in the answer the item is 0.
        var item = state.heroinfo?.awaken_equip?.At(request.Int("place")) ?? 0;
        NotifyAnObserver(AwakeEventType.AWAKE_HERO_INFO, state);
        // Each line ends with a line break, the last one too: "攻击 +60" becomes "攻击 +60\n".
        NotifyAnObserver(AwakeEventType.DRESS_AWAKEN_ITEM_RESULT, string.Concat(AwakeTexts.AttributesOf(item).Select(static line => line + "\n")));
    }

    void OnWashed(AwakeVO state, ASObject request)
    {
        // Only op 1 was a try, so only then is there a new hero state and a result to tell. The
        // count of tries below goes out for each op.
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
        // Places count from 1: place 2 reads index 1, and place 0 or one beyond the list gives
        // null.
        var place = request.Int("place");
        var skill = skills?.ElementAtOrDefault(place - 1);
        // Views compare this place with the one they show, to drop results meant for another.
        skill?.place = place;
        return skill;
    }
}
