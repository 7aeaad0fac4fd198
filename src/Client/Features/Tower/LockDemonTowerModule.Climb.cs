namespace Sixfold;

// From one floor to another: its guardian dissolves, the floors pass, and the next one steps out.
public sealed partial class LockDemonTowerModule
{
    const float fadeTime = 0.3f;

    /// <summary>Flights of stairs between two floors.</summary>
    const int flights = 2;

    /// <summary>Picture of the effect at which the guardian begins to fade.</summary>
    const int dissolving = 3;

    int tiPlayCount;

    /// <summary>From the victory until the next guardian stands there.</summary>
    bool mIsClimbing;

    void OnFloorCleared(object? data)
    {
        if (mModel.HasSpecialRewardByFloor(mData.max)?.status == 0)
            MarkSpecialReward(mData.max, TowerSpecialRewardData.Waiting);
        if (XmlModel.Get<XmlTower>(mData.cur) is null)
        {
            LabelAlert.Show(allCleared);
            return;
        }

        mIsClimbing = true;
        if (AssetManager.Instace.LoadAtModule("TowerDeadEffect", ModuleName.LockDemonTower)?.Make(Object).Get<UIAnimation>() is not { } effect)
        {
            FadeGuardian();
            return;
        }

        effect.Object.Position = harfBodyRender.Object.Position;
        effect.RebuildSpriteList();
        effect.AddEvent(dissolving, FadeGuardian);
        effect.ResetToBeginning();
    }

    void FadeGuardian() => Fade.Begin(harfBodyRender.Object, fadeTime, 0, from: 1).Ended.AddOnce(() =>
    {
        CommitData();
        PassFloors(1);
    });

    void PassFloors(int direction)
    {
        harfBodyRender.Object.Active = false;
        floors.Pass(direction);
        // Upside down the steps come from below.
        towerTi.Object.Scale = new Vector2(1, direction);
        tiPlayCount = 0;
        ClimbFlight();
    }

    void ClimbFlight()
    {
        tiPlayCount++;
        towerTi.ShowAnew();
    }

    void OnStairsPassed()
    {
        if (tiPlayCount < flights)
        {
            ClimbFlight();
            return;
        }

        tiPlayCount = 0;
        towerTi.Object.Active = false;
        harfBodyRender.Object.Active = true;
        Fade.Begin(harfBodyRender.Object, fadeTime, 1, from: 0);
        mIsClimbing = false;
    }

    /// <summary>Another part of the tower comes in over the present one.</summary>
    void ShowBackground(string name)
    {
        var path = AssetURI.GetTexturePath(ModuleName.LockDemonTower, name);
        if (AssetManager.Instace.LoadTexture(path) is not { } picture)
            return;
        background.Image ??= picture;
        if (ReferenceEquals(picture, background.Image))
        {
            // Also when another one was about to take its place, as after a reset.
            backgroundTween.Object.Active = false;
            return;
        }

        if (backgroundTween.Object.Active && ReferenceEquals(picture, backgroundTween.Image))
            return;

        backgroundTween.Image = picture;
        backgroundTween.Object.Active = true;
        Fade.Begin(backgroundTween.Object, PassingFloors.Time, 1, from: 0).Ended.AddOnce(() =>
        {
            background.Image = backgroundTween.Image;
            backgroundTween.Object.Active = false;
        });
    }
}
