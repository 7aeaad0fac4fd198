namespace Sixfold;

/// <summary>The handbook: groups of treasures that give more together.</summary>
[ForScripts]
public sealed class CollectActivityModel : RemoteModel
{
    public const string CHANGED = "GET_COLLECT_HANDBOOK_DETAIL_SUCCESS";

    const int ready = 1;
    const int done = 2;

    List<HandbookOpenInfoValue> mBooks = [];
    HandbookDataValue mContent = new();

    public CollectActivityModel() : base(36)
    {
        Answer<ASObject>(8, reply => mBooks = ObjectHelper.Get<List<HandbookOpenInfoValue>>(reply["info"]));
        Answer<ASObject>(9, OnContent);
        Answer<ASObject>(10, OnActivated);
    }

    /// <summary>How many groups are complete.</summary>
    public int Completed => mContent.content.Count;

    public void DoOpenCollectHandbook() => Ask(8);

    public void DoOpenCollectHandbookDetail() => Ask(9);

    /// <param name="args">"handbook_cell_id".</param>
    public void DoHandbookActivating(ASObject args) => Send(10, args);

    public void DoGetAttributeAdd() => Ask(11);

    internal List<HandbookListCellValue> Groups() => XmlModel.GetAll<XmlHandbook>().SelectMany(GroupsOf).ToList();

    IEnumerable<HandbookListCellValue> GroupsOf(XmlHandbook book)
    {
        var isOpen = mBooks.Find(info => info.id == book.id) is { openF: 1 };
        var before = XmlModel.GetAll<XmlHandbook>().FirstOrDefault(other => other.id == book.id - 1);
        return TableText.Rows(book.couple_group).SelectMany(static ids => ids).Select(static id => XmlModel.Get<XmlHandbookCell>((int)id)).OfType<XmlHandbookCell>().Select((row, index) =>
        {
            var things = TableText.Rows(row.couple_cell);
            var reached = things.Count(thing => LevelOf((int)thing[1]) >= thing[2]);
            var state = mContent.content.Contains(row.id) ? done : isOpen && reached == things.Length ? ready : 0;
            return new HandbookListCellValue(book.info, index + 1, row, state, isOpen || before is null ? $"{reached}/{things.Length}" : $"{before.info}{before.limit}项开启");
        });
    }

    int LevelOf(int id) => mContent.data.Find(entry => entry.id == id)?.level ?? 0;

    void OnContent(ASObject reply)
    {
        mContent = ObjectHelper.Get<HandbookDataValue>(reply["info"]);
        NotifyAnObserver(CHANGED);
    }

    void OnActivated(ASObject reply)
    {
        LabelAlert.Show("恭喜！收集组合激活成功！");
        DoGetAttributeAdd();
        DoOpenCollectHandbook();
        DoOpenCollectHandbookDetail();
    }
}
