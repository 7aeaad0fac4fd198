namespace Sixfold;

/// <summary>A page on which gear grows. Its host hands it the piece at every showing, and when another one is chosen.</summary>
public interface IGrowthPage
{
    /// <summary>A copy of the stored record.</summary>
    object? Data { set; }

    /// <summary>Hears "UpdateEquipItemCell" with the number of a piece that has grown.</summary>
    TypeEventHandler? Handler { set; }
}
