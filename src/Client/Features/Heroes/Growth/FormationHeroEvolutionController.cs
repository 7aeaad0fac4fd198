/*
 * Hosts a hero's jointed figure with the info view around it. A slot arrives through ShowHosted or
 * Data, and CommitData replaces the figure and passes the slot on. Events of the info view go to
 * whatever Handler is set at that moment.
 */
namespace Sixfold;

/// <summary>Shows a hero whose skills may change places. Nothing in the game opens it; it stands ready.</summary>
[OnTemplate("Formation/HeroEvolution")]
public sealed class FormationHeroEvolutionController : Controller, IHostedView
{
    static readonly Vector2 feet = new(0, -118);

    [Child("Center/Body")] SceneObject mPlace;
    [Child("Center/Tips")] Label mTips;
    [Child("Center/HeroInfo")] FormationHeroInfoController mHeroInfo;

    FormationItemValue? mData;
    HeroBodyBonar? mBody;
    bool mIsInit;

    public FormationItemValue? Data
    {
        get => mData;
        set
        {
            mData = value;
            // Before OnStart the slot is only stored; OnStart draws it later.
            if (mIsInit)
                CommitData();
        }
    }

    public TypeEventHandler? Handler { get; set; }

    void IHostedView.ShowHosted(FormationItemValue? slot, FormationPromoteType type, TypeEventHandler? handler, bool isCheckOthers)
    {
        Handler = handler;
        Data = slot;
    }

    protected override void OnStart()
    {
        mTips.Text = "星数达到5星时武将可进化";
        mHeroInfo.Handler = (type, data) => Handler?.Invoke(type, data);
        mHeroInfo.ShowsPower = false;
        mIsInit = true;
        CommitData();
    }

    void CommitData()
    {
        // Each drawing makes a new figure, so the old one has to go first or the two would stand
        // together.
        mBody.Live()?.Object.Destroy();
        mBody = null;
        mHeroInfo.Object.Active = mData?.hero is not null;
        if (mData?.hero is not { } hero)
            return;
        // Type comes before Data, because setting Data draws at once and reads the type.
        mHeroInfo.Type = FormationPromoteType.Evolution;
        mHeroInfo.Data = mData;
        mBody = HeroBodyBonar.Show(mPlace, hero.hero_id, 1, 1);
        mBody?.Object.Position = feet;
    }

    public void OnClickBody()
    {
        if (mData is { } slot)
            Handler?.Invoke("OnClickBody", slot);
    }
}
