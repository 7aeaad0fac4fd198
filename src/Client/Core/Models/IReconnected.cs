namespace Sixfold;

/// <summary>A model that has something to do when the player is back in the game after a lost connection.</summary>
interface IReconnected
{
    void OnReconnected();
}
