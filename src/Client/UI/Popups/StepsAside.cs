namespace Sixfold;

/// <summary>Fights have the screen to themselves: a popup that stands open when one begins is there again after it.</summary>
sealed class StepsAside : Component
{
    bool mIsAside;

    protected override void OnCreated() => this.Hear<CityShown>(city =>
    {
        if (city.IsShown ? !mIsAside : !Object.Active)
            return;
        mIsAside = !city.IsShown;
        Object.Active = city.IsShown;
    });
}
