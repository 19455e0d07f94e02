/*
 * Lays out the memory game and moves its cards, while the module keeps the rules. CreateImage puts
 * new cards out of sight, EnableImage slides them in, and RotateImageBackSide turns them over;
 * they must be called in that order. cardsList is filled in the order of the parts, so a card's id
 * is also its index. Cards that are replaced slide away and are destroyed a little later.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Memory;

/// <summary>The grid of cards; beside it the sample, over the stars that its find is still worth.</summary>
public sealed class PanelEventMemory : PanelBase
{
    const float Pitch = 210;
    /// <summary>
    /// Seconds per id, so the cards turn over one after the other: card 5 starts after 1.5 s.
    /// </summary>
    const float TurnDelay = 0.3f;
    const float LeavingSeconds = 2;
    const float StarSpeed = 1;
    const float LastStarSpeed = 2;
    const float DestroySeconds = 3.5f;

    static readonly Vector2 firstPlace = new(-340, 480);
    /// <summary>
    /// At the same height as firstPlace, and 1060 to its left, so each card slides in level along
    /// its own row.
    /// </summary>
    static readonly Vector2 firstHiddenPlace = new(-1400, 480);
    static readonly Vector2 sketchPlace = new(340, 25);
    static readonly Vector2 sketchHiddenPlace = new(1400, 25);
    static readonly Vector2 sketchLastPlace = new(1400, 270);

    [Set] UiRect table;
    /// <summary>
    /// Three, from left to right; the module lights and pays them by index.
    /// </summary>
    [Set] BonusStar[] starHolders;

    /// <summary>By the ids of the parts.</summary>
    readonly List<ControllerMemoryCard> cardsList = [];
    ManagerEventMemory managerEventMemory;
    ControllerMemoryCard? sketchCard;

    public event Action<ControllerMemoryCard>? OnActionCardClick;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>The table stands high, so that four rows end above the pet's face.</summary>
    internal static PanelEventMemory Build()
    {
        // The stars must exist before the table is built, for its children are made from them.
        var panel = new PanelEventMemory { starHolders = [new(), new(), new()] };
        panel.table = new(nameof(table), -24, 205)
        {
            BonusStar.Build(panel.starHolders[0], 258, -140, 84, isShown: false),
            BonusStar.Build(panel.starHolders[1], 340, -152, 84, isShown: false),
            BonusStar.Build(panel.starHolders[2], 422, -140, 84, isShown: false),
        };
        _ = new UiRect(nameof(PanelEventMemory)) { panel, panel.table }.Stretch();
        return panel;
    }

    protected override void InitializeInherit() => managerEventMemory = GetSelector().GetManager<ManagerEventMemory>();

    protected override DestroyRules DestroyInherit()
    {
        SendCardsAway();
        SendAway(sketchCard, sketchLastPlace);
        sketchCard = null;
        foreach (var star in starHolders)
        {
            star.Light(false, LastStarSpeed);
            star.ShowUnlit(false, LastStarSpeed);
        }
        // Longer than LeavingSeconds, so the cards have gone before the panel goes.
        return new() { delayTime = DestroySeconds };
    }

    public IReadOnlyList<ControllerMemoryCard> GetCardsList() => cardsList;
    public ControllerMemoryCard? GetSketchCard() => sketchCard;
    /// <summary>
    /// A new array on each call, in the order of starHolders.
    /// </summary>
    public UiRect[] GetStarsHolders() => Array.ConvertAll(starHolders, star => star.Rect);

    /// <summary>The former picture leaves, and the new one waits left of the screen.</summary>
    public void CreateImage(RepositoryManagerEventMemory.ImageHolder imageHolder)
    {
        // Also empties the list, so that the first new card gets index 0 again.
        SendCardsAway();
        foreach (var (id, material) in imageHolder.materials.Index())
        {
            var card = managerEventMemory.Create<ControllerMemoryCard>(firstHiddenPlace + GetGridOffset(id), table);
            card.SetMaterial(material);
            card.SetId(id);
            card.OnActionClick += tapped => OnActionCardClick?.Invoke(tapped);
            cardsList.Add(card);
        }
    }

    /// <summary>
    /// Rows go down, hence the minus. If there were four columns, id 5 would be column 1 of row 1,
    /// at (210, -210).
    /// </summary>
    static Vector2 GetGridOffset(int id) => Pitch * new Vector2(id % MemoryPictures.Columns, -(id / MemoryPictures.Columns));

    public void EnableImage() => cardsList.ForEach(card => card.Activate(firstPlace + GetGridOffset(card.GetId())));
    public void RotateImageBackSide() => cardsList.ForEach(card => card.ShowBackSide(TurnDelay * card.GetId()));
    public void RotateCardFrontSide(int cardId) => cardsList[cardId].ShowFrontSide(0);
    public void RotateCardBackSide(int cardId, float delay) => cardsList[cardId].ShowBackSide(delay);

    public void CreateSketchCard(Sprite material)
    {
        // Must come before the field is overwritten, or the former sample would stay on the table.
        SendAway(sketchCard, sketchHiddenPlace);
        sketchCard = managerEventMemory.Create<ControllerMemoryCard>(sketchHiddenPlace, table);
        // its rays shine behind the grid and the stars
        sketchCard.Node.SiblingIndex = 0;
        // The sample gets no id and no click handler, so a tap on it reaches nobody.
        sketchCard.ShowGlowEffect();
        sketchCard.SetMaterial(material);
        sketchCard.Activate(sketchPlace);
    }

    public void SetStarsCountAvailable(int availableCount)
    {
        foreach (var (i, star) in starHolders.Index())
        {
            // All three outlines show whatever the count; only the filling depends on it. A count
            // of 2 lights the first two, and 0 puts out all.
            star.ShowUnlit(true, StarSpeed);
            star.Light(i < availableCount, StarSpeed);
        }
    }

    void SendCardsAway()
    {
        // They all head for the one place of the first card, without the grid offset they came in
        // with.
        cardsList.ForEach(card => SendAway(card, firstHiddenPlace));
        cardsList.Clear();
    }

    /// <summary>
    /// Accepts null, since there is no sample before the first question. The delay before
    /// destroying leaves time for the slide.
    /// </summary>
    static void SendAway(ControllerMemoryCard? card, Vector2 place)
    {
        card?.Deactivate(place);
        card?.Destroy(LeavingSeconds);
    }
}
