namespace Sixfold;

[ForScripts]
public sealed class FormationModel : Model
{
    /// <summary>A place for a partner has opened and was not looked at yet.</summary>
    public bool isNewPartner;
}
