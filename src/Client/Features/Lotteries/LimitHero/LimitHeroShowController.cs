/*
 * Plays the arrival of a recruited hero and then shows his details beside the player's standing.
 * Setting Data to a hero's number starts the show from the beginning, while Refresh only updates
 * the figures and leaves it running. OnBuy sends the next recruit, whose answer comes back as new
 * Data.
 */
namespace Sixfold;

/// <summary>Who has come, and what the next one costs. Its data is his number.</summary>
[ForScripts]
public sealed class LimitHeroShowController : UIScriptBehaviour
{
    [Child] HeroReveal mReveal;
    [Child("Infomation")] SceneObject mInfomation;
    [Child("Infomation/Quality")] Sprite mQuality;
    [Child("Infomation/Quality/Stars")] HeroStars mStars;
    [Child("Infomation/Name")] Label mName;
    [Child("Infomation/Times")] Label mTimes;
    [Child("Infomation/Rank")] Label mRank;
    [Child("Infomation/Point")] Label mPoint;
    [Child("Infomation/Price")] PriceTag mPrice;

    /// <summary>Where the player stands, also after a recruit of whom nobody has told.</summary>
    internal void Refresh(LimitHeroValue state)
    {
        mTimes.Text = state.Promise;
        (mRank.Text, mPoint.Text) = (state.Rank, state.Points);
        mPrice.Show(ResourceValue.Gold(state.gold_cost));
    }

    protected override void CommitData()
    {
        if (Data is not int id)
            return;
        // A show still running is stopped first, so that two heroes don't write into the same
        // labels.
        StopRoutines();
        mReveal.Hide();
        mInfomation.Active = false;
        StartRoutine(Reveal(id));
    }

    IEnumerator<Wait?> Reveal(int id)
    {
        foreach (var wait in mReveal.Gather())
            yield return wait;
        // The details are filled in while still hidden. A hero missing from the tables gets an
        // empty name and the picture for quality 1, and his landing is skipped.
        var hero = XmlModel.Get<XmlHero>(id);
        mName.WriteName(hero?.name ?? "", hero?.quality ?? 0);
        mQuality.Picture = $"stars_bg_{hero?.quality ?? 1}";
        mStars.Show(new HeroValue { hero_id = id });
        if (hero is not null)
            foreach (var wait in mReveal.Land(hero))
                yield return wait;
        mInfomation.Active = true;
        foreach (var wait in mReveal.LightStars(hero?.quality ?? 0))
            yield return wait;
    }

    public void OnCheck()
    {
        if (Data is int id)
            HeroPopup.Show(XmlModel.Get<XmlHero>(id), HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
    }

    public void OnBuy() => ModelManager.GetModel<LimitHeroModel>().DoBuy(2);

    public void OnClose() => Object.Active = false;
}
