namespace Sixfold;

/// <summary>Panel depths that code gives out.</summary>
[ForScripts]
public static class DepthConfig
{
    /// <summary>Message boxes and toasts, each above the ones that are open.</summary>
    public const int Alert = 888;

    /// <summary>Effects over popups.</summary>
    public const int Popup = 45;

    /// <summary>The first of the battle's floating numbers.</summary>
    public const int Battle = 99;

    /// <summary>The same in the idle battle.</summary>
    public const int HandUpBattle = 30;
}
