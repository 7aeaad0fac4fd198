namespace Sixfold;

/// <summary>The handbook: chapters with groups of things that give more together.</summary>
[ForScripts]
public sealed class CollectActivityModel : RemoteModel, ICollectActivityModel
{
    List<HandbookOpenInfoValue> mBooks = [];
    HandbookDataValue mContent = new();

    public CollectActivityModel() : base(36)
    {
        Answer<ASObject>(8, reply =>
        {
            mBooks = ObjectHelper.Get<List<HandbookOpenInfoValue>>(reply["info"]);
            NotifyAnObserver(CollectActivityEventType.GET_COLLECT_HANDBOOK_OPEN_INFO_SUCCESS);
        });
        Answer<ASObject>(9, reply =>
        {
            mContent = ObjectHelper.Get<HandbookDataValue>(reply["info"]);
            NotifyAnObserver(CollectActivityEventType.GET_COLLECT_HANDBOOK_DETAIL_SUCCESS);
        });
        Answer<ASObject>(10, OnActivated, refused: _ => NotifyAnObserver(CollectActivityEventType.DO_HANDBOOK_ACTIVATING_FAILD));
    }

    public int SelectedHandbookId { get; set; }

    public void DoOpenCollectHandbook() => Ask(8);

    public void DoOpenCollectHandbookDetail() => Ask(9);

    /// <param name="args">"handbook_cell_id".</param>
    public void DoHandbookActivating(ASObject args) => Send(10, args);

    public void DoGetAttributeAdd() => Ask(11);

    /// <summary>Whether a group of an open chapter waits to be activated.</summary>
    public bool CheckHasHandbookCanActivate() => mBooks.Exists(HasReady);

    /// <summary>The groups of a chapter, each as <see cref="HandbookListCellValue"/>.</summary>
    public ListCollection GetListHandbookCellByType(int id) => new(GroupsOf(id).ToArray());

    /// <summary>What the number of active groups gives, the highest number first, each as <see cref="CollectAchievementItemValue"/>.</summary>
    public ListCollection GetListAchievementByType(int type, int id = 0)
    {
        var active = mBooks.Where(book => XmlModel.Get<XmlHandbook>(book.id)?.type == type).Sum(static book => book.curNum);
        var steps = XmlModel.GetAll<XmlHandbookTarget>().Where(target => target.type == type)
            .SelectMany(static target => target.couple_group.Split('|').Prepend(CollectAchievementItemValue.Base)).ToArray();
        return new ListCollection(steps.Select((step, place) => new CollectAchievementItemValue
        {
            activityNum = active,
            couple_group = step,
            isLast = place == steps.Length - 1,
            nextCouple_group = place < steps.Length - 1 ? steps[place + 1] : CollectAchievementItemValue.Base,
        }).Reverse().ToArray());
    }

    /// <summary>All chapters that the server tells of.</summary>
    public List<CollectHandbookOpenItemValue> GetCollectHandbookOpenItemValueByType(int type) =>
    [
        .. from row in XmlModel.GetAll<XmlHandbook>()
           join book in mBooks on row.id equals book.id
           select new CollectHandbookOpenItemValue { xmlHandbook = row, handbookOpenInfoValue = book, isHasCanActivate = HasReady(book) },
    ];

    bool HasReady(HandbookOpenInfoValue book) => book.openF == 1 && GroupsOf(book.id).Any(static group => group.isCanActivate);

    IEnumerable<HandbookListCellValue> GroupsOf(int id) => TableText.Rows(XmlModel.Get<XmlHandbook>(id)?.couple_group).SelectMany(static ids => ids)
        .Select(static group => XmlModel.Get<XmlHandbookCell>((int)group)).OfType<XmlHandbookCell>().Select(Read);

    HandbookListCellValue Read(XmlHandbookCell row, int place)
    {
        var things = TableText.Rows(row.couple_cell).Select(Read).ToList();
        var isActive = mContent.content.Contains(row.id);
        return new HandbookListCellValue
        {
            index = place + 1,
            xmlHandbookCell = row,
            listItemValue = things,
            status = isActive ? 1 : 0,
            isCanActivate = !isActive && things.TrueForAll(static thing => thing.IsReached),
        };
    }

    HandbookCellListItemValue Read(double[] thing)
    {
        var id = (int)thing[1];
        return new HandbookCellListItemValue
        {
            id = id,
            openLevel = (int)thing[2],
            level = mContent.data.Find(entry => entry.id == id)?.level ?? 0,
            itemData = new ResourceValue { bid = XmlHandbookCell.KindOf((int)thing[0]), id = id }.ToValueByBID(),
        };
    }

    void OnActivated(ASObject reply, ASObject request)
    {
        NotifyAnObserver(CollectActivityEventType.DO_HANDBOOK_ACTIVATING_SUCCESS, request.Int("handbook_cell_id"));
        LabelAlert.Show("恭喜!收集组合激活成功!");
        DoOpenCollectHandbookDetail();
        DoGetAttributeAdd();
        DoOpenCollectHandbook();
        HeroHelper.InvalidateLineupHeroAttrbuteCache();
    }
}
