namespace Sixfold;

/// <summary>A popup about a costume that the player may not have.</summary>
[ForScripts]
public abstract class AboutDress<T> : SinglePopup<T> where T : AboutDress<T>
{
    [Child("Name")] Label mName;

    protected XmlDress Dress { get; private set; }

    public static void Show(XmlDress dress)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.Dress = dress;
        popup.InvalidNow();
    }

    protected override void CommitData() => mName.WriteName(Dress.name, Dress.quality);
}
