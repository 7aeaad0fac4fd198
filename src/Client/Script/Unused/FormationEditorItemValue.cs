namespace Sixfold;

/// <summary>For scripts that show a grid of their own.</summary>
[ForScripts]
public sealed class FormationEditorItemValue
{
    public string smallHero_resName = "";
    public int hero_tid;
    public int level;
    public int hero_pos;
}
