namespace Sixfold;

[ForScripts]
public sealed class BecomeStrongModel : Model
{
    /// <summary>An achievement, or a task of the day, is done.</summary>
    public void UpdateFlag(string type)
    {
    }
}
