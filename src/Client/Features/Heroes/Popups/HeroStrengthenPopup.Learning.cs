/*
 * The learning page: the player picks up to ten teachers, and their experience is previewed on the
 * hero. OnAutoAdd and ConfirmHandler both change mSelected and then call ShowSelected, which
 * redraws places, costs and preview from it. OnHeroStrengthen hands the choice to the handler.
 * Learn and Hit play the effects afterwards, started by PlayEffect, and Hit releases the screen
 * lock.
 */
namespace Sixfold;

// Other heroes leave, and this one knows what they knew.
public sealed partial class HeroStrengthenPopup
{
    const int mostTeachers = 10;

    /// <summary>
    /// The chosen teachers, in the order of their places; emptied on closing and whenever the page
    /// is opened.
    /// </summary>
    readonly List<HeroValue> mSelected = [];

    public void OnAutoAdd()
    {
        if (Data is not { } hero || mSelected.Count >= mostTeachers)
            return;
        // Starts with those already chosen, so the level limit counts them too. Locked heroes are
        // left out, and the first refusal ends its list while the other list is still tried.
        var total = mSelected.Sum(HeroHelper.CalculateExperience);
        // Plain ones first; those that are only there to be learned from come last.
        foreach (var candidates in (ReadOnlySpan<List<HeroValue>>)[Player.GetMaterialHeroes(hero.htid), Player.GetExpMaterialHeroes(hero.htid)])
            foreach (var candidate in candidates.Where(static candidate => candidate.isLock == 0).OrderBy(static candidate => XmlModel.Get<XmlHero>(candidate.hero_id)?.quality))
                if (!AddMaterialItem(hero, candidate, ref total))
                    break;
        ShowSelected(hero);
    }

    /// <summary>The player chooses the teachers.</summary>
    public void OnClickRender()
    {
        if (Data is { } hero)
            StrengthenMaterialPopup.Show(hero, mSelected, ConfirmHandler);
    }

    void ConfirmHandler(object? chosen)
    {
        // Without a list of objects the former choice stays.
        if (Data is not { } hero || chosen is not IEnumerable<object> teachers)
            return;
        mSelected.Clear();
        mSelected.AddRange(teachers.OfType<HeroValue>());
        ShowSelected(hero);
    }

    /// <summary>Nobody learns past the player's own level.</summary>
    bool AddMaterialItem(HeroValue hero, HeroValue candidate, ref int total)
    {
        var experience = HeroHelper.CalculateExperience(candidate);
        // The limit counts all the experience so far: at player level 30 a hero of level 28 may
        // gain 2 levels, but a teacher that would bring a third is refused.
        if (mSelected.Count >= mostTeachers || mSelected.Contains(candidate)
            || Player.User.level < hero.hero_level + HeroHelper.CalculateLevelIncrease(hero, total + experience))
            return false;
        total += experience;
        mSelected.Add(candidate);
        return true;
    }

    /// <summary>
    /// The handler gets a copy of the list, so clearing mSelected later does not empty what it
    /// holds.
    /// </summary>
    public void OnHeroStrengthen()
    {
        if (mSelected.Count == 0)
            LabelAlert.Show("请选择作为强化材料的卡牌");
        else
            Handler?.Invoke(GlobalEventType.DO_HERO_STRENGTHEN, Data, mSelected.ToList());
    }

    void ResetMaterial()
    {
        mSelected.Clear();
        if (Data is not { } hero)
            return;
        // With 30 of 120 the bar stands at 0.25; when there is no next level it is full.
        mAttribute.SetExpProgress(NeedOf(hero) is > 0 and var need ? (float)hero.exp / need : 1);
        ShowSelected(hero);
    }

    void ShowSelected(HeroValue hero)
    {
        // Places beyond the last teacher get null, which empties them.
        for (var i = 0; i < mMaterials.Length; i++)
            mMaterials[i].SetHero(mSelected.ElementAtOrDefault(i));
        var experience = mSelected.Sum(HeroHelper.CalculateExperience);
        // Learning costs as much silver as it brings experience.
        mSilverCost.Text = $"消耗铜币:    {experience}";
        mExpCount.Text = $"获得经验: {experience}";
        mAttribute.SetExpLight(experience > 0 && NeedOf(hero) is > 0 and var need ? (float)(experience + hero.exp) / need : 0);
        // A hero with no next level previews no gain, whoever is chosen.
        Preview(hero, NeedOf(hero) is null ? 0 : HeroHelper.CalculateLevelIncrease(hero, experience));
    }

    /// <summary>The teachers' strength rises from them and flies over.</summary>
    IEnumerator<Wait?> Learn(Action? onFinish)
    {
        var flying = new List<UIAnimation>();
        foreach (var place in mMaterials)
        {
            if (!place.IsTaken)
                continue;
            var release = EffectManager.Show("Strengthen", "release_", 105, place.Object, 0);
            (release.width, release.height, release.framerate) = (80, 78, 12);
            release.Play();
            AudioManager.GetInstance().PlaySound("qianghua");
            flying.Add(release);
        }

        // Lets the release effects play at their places before they fly.
        yield return Wait.Seconds(0.5f);
        foreach (var release in flying)
        {
            if (mBody.Live() is not { } body)
                continue;
            Grow.Begin(release.Object, 0.4f, new Vector2(0.6f));
            // The body lies under another parent, so its origin is converted into the coordinates
            // in which the effect moves.
            var move = Move.Begin(release.Object, 0.4f, body.Object.PointIn(release.Object.Parent!, Vector2.Zero));
            move.Ease = Easing.Out;
            move.Ended.AddOnce(release.Object.Parent!.Destroy);
        }

        // As long as the flight, so the hit begins when the effects arrive.
        yield return Wait.Seconds(0.4f);
        Hit(onFinish);
    }

    void Hit(Action? onFinish)
    {
        var hit = EffectManager.Show("Strengthen", "hit_", 105, mBody?.Object ?? Object, 0);
        (hit.width, hit.height, hit.framerate, hit.loop) = (306, 448, 18, false);
        hit.onFinished = () =>
        {
            hit.Object.Parent!.Destroy();
            mLocker.Live()?.Active = false;
            // Compares with the sum saved by the last Preview. Calling Reset before this point
            // would save the present sum instead, and the gain would be lost.
            if (mSaved is { } before && Data is { } hero)
                HeroGain.Float(before, HeroHelper.CalculateAttribute(hero));
            mSaved = null;
            // Runs after the lock is off and mSaved is cleared, so the callback may call Reset,
            // whose preview saves a new sum.
            onFinish?.Invoke();
            EffectManager.ShowName("strengthen_succ", Object, 999);
        };
        hit.Play();
    }
}
