/*
 * Shows a hero's normal and rage skills and lets up to three optional state buttons rebuild both.
 * SetSkill puts in what the opener gives; SetHero only stores the hero, which Choose reads when a
 * button is pressed.
 */
namespace Sixfold;

/// <summary>A hero's two skills. A template may bring buttons that switch from what the opener has given to what the hero itself has chosen.</summary>
[ForScripts]
public sealed class HeroSkill : Component
{
    public HeroSkillText normal;
    public HeroSkillText rage;
    public UILayoutBox layout;
    public Button? heroState1;
    public Button? heroState2;
    public Button? heroState3;
    public Sprite? highLight1;
    public Sprite? highLight2;
    public Sprite? highLight3;

    HeroValue? mHero;
    int mState;

    public void SetSkill(ASObject? normalData, ASObject? rageData)
    {
        normal.Data = normalData;
        rage.Data = rageData;
        layout.layoutNow = true;
    }

    public void SetHero(HeroValue hero) => mHero = hero;

    protected override void OnStart()
    {
        Button?[] states = [heroState1, heroState2, heroState3];
        for (var i = 0; i < states.Length; i++)
        {
            // A copy for each turn: the handlers would otherwise share i, which is 3 once the loop
            // ends.
            var state = i;
            states[i]?.Clicked.Add(() => Choose(state));
        }
    }

    void Choose(int state)
    {
        // A press before SetHero changes nothing. mState starts at 0, so the first button also
        // does nothing until another has been chosen.
        if (state == mState || mHero is not { } hero)
            return;
        mState = state;
        Sprite?[] lights = [highLight1, highLight2, highLight3];
        for (var i = 0; i < lights.Length; i++)
            lights[i]?.Object.Active = i == state;
        SetSkill(HeroSkillText.Of(hero.normalskill_id, hero), HeroSkillText.Of(hero.rageskill_id, hero));
    }
}
