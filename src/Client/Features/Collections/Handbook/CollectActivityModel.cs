/*
 * Keeps the two answers that describe the handbook, the state of its chapters and what the player
 * has collected or activated, and joins them with the static tables when a screen asks. Whether a
 * chapter has a group ready depends on both answers, so screens ask for both and draw again after
 * either. Three flags, set before a request, choose which notice its answer raises or whether it
 * raises one. Activating a group sets two of them and asks for everything anew.
 */
namespace Sixfold;

/// <summary>The handbook: chapters with groups of things that give more together.</summary>
[ForScripts]
public sealed class CollectActivityModel : RemoteModel, ICollectActivityModel
{
    /// <summary>
    /// Empty until the first answer, so that no chapter counts as ready before then. Each answer
    /// replaces the whole list.
    /// </summary>
    List<HandbookOpenInfoValue> mBooks = [];
    HandbookDataValue mContent = new();

    public CollectActivityModel() : base(36)
    {
        Answer<ASObject>(8, reply =>
        {
            mBooks = ObjectHelper.Get<List<HandbookOpenInfoValue>>(reply["info"]);
            NotifyAnObserver(IsUpdateActivateNumber ? CollectActivityEventType.UPDATE_ACTIVATE_NUMBER : CollectActivityEventType.GET_COLLECT_HANDBOOK_OPEN_INFO_SUCCESS);
            // Holds for one answer only. It is cleared after the observers have run, so they can
            // still read it.
            IsUpdateActivateNumber = false;
        });
        Answer<ASObject>(9, reply =>
        {
            mContent = ObjectHelper.Get<HandbookDataValue>(reply["info"]);
            NotifyAnObserver(IsOpenHandbookDetail ? CollectActivityEventType.GET_COLLECT_HANDBOOK_DETAIL_SUCCESS : CollectActivityEventType.GET_COLLECT_HANDBOOK_DETAIL_RED_DOT);
            IsOpenHandbookDetail = false;
        });
        Answer<ASObject>(10, OnActivated, refused: _ => NotifyAnObserver(CollectActivityEventType.DO_HANDBOOK_ACTIVATING_FAILD));
        Answer<ASObject>(11, _ =>
        {
            // The answer that follows an activation stays silent; the next one is announced again.
            if (!AfterHandbookActivating)
                NotifyAnObserver(CollectActivityEventType.GET_HANDBOOK_ATTRIBUTES_SUCCESS, ListHandbookAttributesDataValue);
            AfterHandbookActivating = false;
        });
    }

    public int SelectedHandbookId { get; set; }

    public int SelectedHandbookType { get; set; }

    public bool IsOpenHandbookDetail { get; set; }

    public bool AfterHandbookActivating { get; set; }

    public bool IsUpdateActivateNumber { get; set; }

    /// <summary>By chapter, whether one of its groups waits to be activated.</summary>
    public Dictionary<int, bool> TypeActivate => XmlModel.GetAll<XmlHandbook>().ToDictionary(static row => row.id, row => mBooks.Exists(book => book.id == row.id && HasReady(book)));

    /// <summary>What the active groups give. The player's store has taken it before anybody hears of it.</summary>
    public List<HandbookAttributesDataValue> ListHandbookAttributesDataValue => ModelManager.GetModel<GlobalModel>().HandbookAttributes;

    public void DoOpenCollectHandbook() => Ask(8);

    public void DoOpenCollectHandbookDetail() => Ask(9);

    /// <param name="args">"handbook_cell_id".</param>
    public void DoHandbookActivating(ASObject args) => Send(10, args);

    public void DoGetAttributeAdd() => Ask(11);

    public Dictionary<int, bool> CheckHasHandbookCanActivate() => TypeActivate;

    /// <summary>Whether a group of an open chapter waits to be activated.</summary>
    internal bool CanActivate() => mBooks.Exists(HasReady);

    /// <summary>The groups of a chapter, each as <see cref="HandbookListCellValue"/>.</summary>
    public ListCollection GetListHandbookCellByType(int id) => new(GroupsOf(id).ToArray());

    /// <summary>What the number of active groups gives, the highest number first, each as <see cref="CollectAchievementItemValue"/>.</summary>
    public ListCollection GetListAchievementByType(int type, int id = 0)
    {
        // Counts the active groups of all chapters of this type together. A chapter that is
        // missing from the table adds nothing.
        var active = mBooks.Where(book => XmlModel.Get<XmlHandbook>(book.id)?.type == type).Sum(static book => book.curNum);
        // Each number is followed by its gains, and the base step with number 0 goes in front.
        // From "2:1,100|4:1,200" come the steps 0, 2 and 4; with 3 active, step 2 has a progress
        // of (3 - 2) / (4 - 2) = 0.5. The result is turned round to 4, 2, 0.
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

    /// <summary>
    /// A closed chapter is never ready, even when its groups have all they ask for.
    /// </summary>
    bool HasReady(HandbookOpenInfoValue book) => book.openF == 1 && GroupsOf(book.id).Any(static group => group.isCanActivate);

    /// <summary>
    /// Ids without a row are dropped before Read gets its place, so the groups are numbered from 1
    /// without gaps.
    /// </summary>
    IEnumerable<HandbookListCellValue> GroupsOf(int id) => TableText.Rows(XmlModel.Get<XmlHandbook>(id)?.couple_group).SelectMany(static ids => ids)
        .Select(static group => XmlModel.Get<XmlHandbookCell>((int)group)).OfType<XmlHandbookCell>().Select(Read);

    /// <summary>
    /// An active group cannot be activated again. Otherwise each thing must have reached its level:
    /// one at level 2 that needs 3 holds the group back. A group that lists no things passes this
    /// test.
    /// </summary>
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

    /// <summary>
    /// The row holds kind, id and needed level, in this order: 1,205,3 asks for thing 205 of kind 1
    /// at level 3. A thing that the player's data does not list counts as level 0.
    /// </summary>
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
        // Told before anything is asked anew, so that screens can still find the group in what
        // they show. The id comes from the request.
        NotifyAnObserver(CollectActivityEventType.DO_HANDBOOK_ACTIVATING_SUCCESS, request.Int("handbook_cell_id"));
        LabelAlert.Show("恭喜!收集组合激活成功!");
        DoOpenCollectHandbookDetail();
        // Set before the request that it is meant for. The flag is not tied to that request: the
        // next answer 11 uses it up.
        AfterHandbookActivating = true;
        DoGetAttributeAdd();
        // Makes the next list of chapters arrive as UPDATE_ACTIVATE_NUMBER.
        IsUpdateActivateNumber = true;
        DoOpenCollectHandbook();
        // The active groups count towards the line-up's attributes, so values cached before are
        // out of date.
        HeroHelper.InvalidateLineupHeroAttrbuteCache();
    }
}
