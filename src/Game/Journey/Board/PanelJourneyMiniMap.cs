/*
 * Shows the explored tiles of one island level in a window, with a pin over the player's tile.
 * Build makes the panel hidden, InitializeInherit fetches the settings and the tile pool, and
 * CreateMap then fills the window for one level. CreateMap also sets the corners min and max,
 * which OnPointerDrag reads to keep the dragged map within reach. DisableInherit destroys the
 * tiles; CreateMap itself clears nothing, so without a disable in between a second map would be
 * added to the first.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Journey;

/// <summary>What has been seen of an island, around the dog and without its secrets. It can be dragged.</summary>
public sealed class PanelJourneyMiniMap : PanelBase, IPointerDrag
{
    const float GlintWidth = 70;

    static readonly Vector2 markerAboveCell = new(0, 75);

    [Set] ButtonControllerScalable buttonClose;
    [Set] Animator animator;
    [Set] UiImage sea;
    [Set] UiRect mapContainerRoot;
    [Set] UiRect tilesContainer;
    [Set] UiRect playerRectTransform;

    readonly UiImage[] glints = new UiImage[20];
    RepositoryJourneyMapCreate repositoryJourneyMapCreate;
    SettingsJourney settingsJourney;

    /// <summary>The corners of what is drawn.</summary>
    Vector2 min;
    Vector2 max;

    public event Action? OnButtonCloseClickAction;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelJourneyMiniMap Build()
    {
        var panel = new PanelJourneyMiniMap();
        // Made ahead of the tree because tilesContainer takes it as a child, so that the pin moves
        // along with a dragged map.
        panel.playerRectTransform = new("playerRectTransform")
        {
            new UiRect("Pin", 0, -16, 100, 120) { new UiImage(JourneyPictures.Pin), new Animator(PanelMotions.Bob) },
        };
        var whole = new UiRect(nameof(PanelJourneyMiniMap))
        {
            panel,
            (panel.animator = new(PanelMotions.Pop)),
            new UiDimmer(),
            new UiRect("Container")
            {
                new UiGroup(),
                new UiBoard("Board", 0, 0, 1000, 1100, "Map", Palette.Blue, panel.buttonClose = new())
                {
                    new UiRect(panel.sea = new(Plates.Slot(Palette.Blue)), 0, -22, 916, 970),
                    new UiRect("Window", 0, -22, 900, 954)
                    {
                        new UiClip(),
                        panel.Sky(),
                        (panel.mapContainerRoot = new("mapContainerRoot")
                        {
                            (panel.tilesContainer = new("tilesContainer") { panel.playerRectTransform }),
                        }),
                    },
                    new UiRect("Frame", 0, -22, 924, 978) { new UiImage(HubPictures.WindowFrame) },
                },
            },
        }.Stretch();
        whole.Object.Active = false;
        return panel;
    }

    /// <summary>Glints all over, and clouds around the edge: at first the land is only a few tiles.</summary>
    UiRect Sky()
    {
        var sky = new UiRect("Sky");
        for (var i = 0; i < glints.Length; i++)
        {
            // Four to a row, each second row moved by 110. Glint 5 is in row 1, column 1: x = 220
            // - 380 + 110 = -50 and y = 190 - 400 + 52 = -158. Sizes stay 0 until CreateMap knows
            // the picture.
            var x = i % 4 * 220 - 380 + i / 4 % 2 * 110;
            var y = i / 4 * 190 - 400 + i % 3 * 26;
            sky.Add(new UiRect(glints[i] = new(), x, y, 0, 0, "Glint"));
        }
        sky.Add(new UiSign(HubPictures.Cloud, -310, 370, 340));
        sky.Add(new UiSign(HubPictures.Cloud, 360, 290, 240));
        sky.Add(new UiSign(HubPictures.Cloud, -380, -250, 220));
        sky.Add(new UiSign(HubPictures.Cloud, 270, -390, 380));
        return sky;
    }

    protected override void InitializeInherit()
    {
        settingsJourney = GetSelector().GetSettings<SettingsJourney>();
        repositoryJourneyMapCreate = GetSelector().Repository<RepositoryJourneyMapCreate>();
        buttonClose.OnClickAction += _ => OnButtonCloseClickAction?.Invoke();
        AddControllerForCreate(repositoryJourneyMapCreate.GetControllerTileUi(), tilesContainer, usePool: true);
    }

    protected override void EnableInherit() => animator.SetShown(true);

    protected override DisableRules? DisableInherit()
    {
        Object.Active = false;
        GetEnabledObjects<ControllerTileUi>().ForEach(cell => cell.Destroy());
        return null;
    }

    /// <summary>For a panel that is new, or has just been enabled.</summary>
    public void CreateMap(TJourney tJourney, int level)
    {
        var explored = settingsJourney.GetTilesExploredList(tJourney, level);
        // The order decides which tile covers which, as CreateCell turns the index in this list
        // into the sorting order.
        var shown = settingsJourney.GetMap(tJourney, level).GetCells()
            .Where(cell => settingsJourney.IfTileExplored(cell.Tile.GetSid(), explored))
            .OrderBy(cell => cell.Row)
            .ThenByDescending(cell => cell.Column)
            .ToList();
        var cells = shown.Select(CreateCell).ToList();
        var backdrop = RepositoryManagerJourneyBackground.Of(settingsJourney.GetLevelHolder(tJourney, level));
        sea.Sprite = Plates.Slot(backdrop.Colours);
        foreach (var glint in glints)
        {
            glint.Sprite = backdrop.Glint;
            // One factor for both sides keeps the proportions: 140 by 100 becomes 70 by 50.
            glint.Rect.SizeDelta = backdrop.Glint.Size * (GlintWidth / backdrop.Glint.Size.X);
        }

        var places = shown.ConvertAll(cell => cell.Place * ControllerTileUi.Units);
        // Aggregate throws on an empty list, so DefaultIfEmpty supplies one zero vector when
        // nothing is explored. The lift of a tile is not counted in the corners.
        min = places.DefaultIfEmpty().Aggregate(Vector2.Min);
        max = places.DefaultIfEmpty().Aggregate(Vector2.Max);
        // The origin counts even when all tiles lie to one side of it: corners (100, -50) and
        // (400, 200) span 400 by 250, which gives 480 by 500.
        mapContainerRoot.SizeDelta = (Vector2.Max(max, default) - Vector2.Min(min, default)) * new Vector2(1.2f, 2);

        var sid = settingsJourney.GetPlayerTileSid(tJourney, level);
        // Null when the player's tile is not among the explored ones; the pin is then hidden and
        // the map stays at the origin.
        var dog = cells.Find(cell => cell.GetSid() == sid)?.Rect.AnchoredPosition;
        playerRectTransform.Object.Active = dog != null;
        // Each new cell has made itself the last sibling, so the pin has to do so after them.
        playerRectTransform.SiblingIndex = int.MaxValue;
        playerRectTransform.AnchoredPosition = dog.GetValueOrDefault() + markerAboveCell;
        // The negated place brings the dog to the middle: for a dog at (300, 120) the pin goes to
        // (300, 195) and the root to (-300, -120).
        mapContainerRoot.AnchoredPosition = -dog.GetValueOrDefault();
    }

    ControllerTileUi CreateCell(JourneyMapConstructorBase.Cell place, int order)
    {
        var slot = place.Tile;
        var ground = slot.GetTJourneyMapTile();
        var standing = slot.GetTJourneyMapTileObstacle();
        var lift = GetLift(ground, slot.GetTileSpriteIndex());
        // Kinds below Bush get no obstacle picture, and their index falls back to 0.
        var looks = standing >= TJourneyMapTileObstacle.Bush
            ? repositoryJourneyMapCreate.GetObstacleDefaultIfNull(standing)
            : null;
        var index = looks?.GetSpriteIndex(slot.GetObstacleSpriteIndex()) ?? 0;

        var cell = CreateControllerTileUi(new(place.Place * ControllerTileUi.Units + new Vector2(0, lift), 0));
        cell.SetSid(slot.GetSid());
        cell.SetSortingOrder(order);
        cell.SetParameters(
            repositoryJourneyMapCreate.GetTileDefaultIfNull(ground).GetTileSprite(slot.GetTileSpriteIndex()),
            looks?.GetObstaclesSprite(index));
        cell.Arrange(Placement.Of(ground, slot.GetTileSpriteIndex()), Placement.Of(standing, index), lift);
        cell.Node.SiblingIndex = int.MaxValue;
        return cell;
    }

    /// <summary>
    /// The first match wins, so picture 3 of a sky rock is tested before the dirt tile.
    /// </summary>
    static float GetLift(TJourneyMapTile ground, int spriteIndex) => (ground, spriteIndex) switch
    {
        (_, 3) when Placement.IsSkyRock(ground) => -4,
        (TJourneyMapTile.DirtTileWithGrassAndObstacle, 0) => 7,
        (TJourneyMapTile.DirtTileWithGrassAndObstacle, _) => 9,
        _ => 0,
    };

    public ControllerTileUi CreateControllerTileUi(Vector3 position) => Create<ControllerTileUi>(position);

    /// <summary>
    /// A root at -p shows point p in the middle, so the limits are the corners negated and swapped:
    /// map x from -200 to 500 lets the root go from -500 to 200.
    /// </summary>
    public void OnPointerDrag(PointerEvent e) =>
        mapContainerRoot.AnchoredPosition = Vector2.Clamp(mapContainerRoot.AnchoredPosition + e.Delta, -max, -min);
}
