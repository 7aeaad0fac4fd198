namespace Sixfold;

/// <summary>A worn piece with the ladder of masters that it is looked at for.</summary>
[ForScripts]
public sealed class FormationIntensifyMasterItemValue
{
    public object? data;
    public int type;
}
