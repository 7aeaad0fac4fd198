namespace Sixfold;

/// <summary>One of the rewards of a gift of choice.</summary>
[ForScripts]
public sealed class BagSelectRewardItemValue : ITickable
{
    /// <summary>Its place in the gift, from 0.</summary>
    public int inkey;

    /// <summary>Kind, id and count.</summary>
    public string reward = "";
    public bool isSelected;

    object ITickable.Thing => reward;
    bool ITickable.IsSelected { get => isSelected; set => isSelected = value; }
}
