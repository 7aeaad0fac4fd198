namespace Sixfold;

/// <summary>The skills of a whole side, as their screen needs them.</summary>
public interface ILinkageModel : IModel
{
    void DoInitialize();
    void DoSetup(int id, int pos);
    void DoStrengthen(int id);
    List<LinkageValue>? GetLinkages();
    ListCollection GetBackupLinkages();
    ListCollection GetStrengthenLinkages();
    LinkageValue? GetLinkageByID(int id);
    LinkageValue? GetLinkageByPos(int pos);
    LinkageCellValue GetLinkageCell(int pos);
}
