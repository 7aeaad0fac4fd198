namespace Sixfold;

[ForScripts]
public sealed class MailModel : Model
{
    /// <summary>The list is out of date.</summary>
    public bool invalidate;
}
