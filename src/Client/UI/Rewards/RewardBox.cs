namespace Sixfold;

/// <summary>A box that opens when something is reached. Its look is "rewardBox".</summary>
public sealed class RewardBox : Component
{
    [Child] Button mButton;
    [Child("Light")] SceneObject mLight;
    [Child("Label")] Label mLabel;

    /// <summary>What it is made of: "copper", "silver" or "gold".</summary>
    public string kind = "copper";

    /// <param name="state">0 is not reached yet, 1 can be opened, 2 has been.</param>
    public void Show(int state, string text)
    {
        mButton.Normal = $"{kind}_normal{state}";
        mLight.Active = state == 1;
        mLabel.Text = text;
    }
}
