namespace Sixfold;

/// <summary>A cell whose length depends on its data. Its <see cref="CommitData"/> draws and sizes it first and calls this one last.</summary>
[ForScripts]
public class UIAdaptiveItemRenderer : UIItemRenderer
{
    public const string Datainvalid = "Datainvalid";

    /// <summary>The list that measures it.</summary>
    public TypeEventHandler? commitHandler;

    protected override void CommitData() => commitHandler?.Invoke(Datainvalid, Data);
}
