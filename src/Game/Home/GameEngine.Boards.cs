using KAVRO.Events;
using KAVRO.Journey;
using KAVRO.Pet;
using KAVRO.Race;
using KAVRO.Toys;
using ButtonType = KAVRO.Home.Ui.PanelsInfosButtons.ButtonType;

namespace KAVRO.Home;

// the boards from which activities are started, and the stars on the things that lead there
partial class GameEngine
{
    /// <summary>One activity's board: what is active while it shows, its button, and how it is found and opened.</summary>
    sealed record Board(ManagerType ManagerType, ButtonType ButtonType, Func<PanelInfoBase?> Find, Action Open);

    /// <summary>With its ears spread, and a margin around it.</summary>
    static readonly Vector2 petSize = new(5.2f, 6.4f);

    readonly List<Board> boards = [];

    void InitializeBoards()
    {
        AddBoard<PanelInfoEvents>(ManagerType.PanelInfoEvents, ButtonType.Events, () => CreatePanelInfoEvents());
        AddBoard<PanelInfoGames>(ManagerType.PanelInfoGames, ButtonType.Games, () => CreatePanelInfoGames());
        AddBoard<PanelInfoJourney>(ManagerType.PanelInfoJourney, ButtonType.Journey, () => CreatePanelInfoJourney());
        AddBoard<PanelInfoOnline>(ManagerType.PanelInfoOnline, ButtonType.Online, () => CreatePanelInfoOnline());
        AddBoard<PanelInfoGuests>(ManagerType.PanelInfoGuests, ButtonType.Guests, () => CreatePanelInfoGuests());
        panelsInfosButtons.OnActionInfoShow += type => boards.Find(board => board.ButtonType == type)?.Open();
    }

    void AddBoard<T>(ManagerType managerType, ButtonType buttonType, Action open) where T : PanelInfoBase =>
        boards.Add(new(managerType, buttonType, GetBoard<T>, open));

    /// <summary>Shown or hidden, but not on its way out.</summary>
    T? GetBoard<T>() where T : PanelInfoBase =>
        canvas.GetPanel<T>() is { } board && !board.IfRequestForDestroy() ? board : null;

    /// <summary>Opens the board in place of any other, or closes it when it is showing.</summary>
    /// <param name="OnActionClose">Instead of going back to free roam.</param>
    /// <returns>The board if it is a new one, for the caller to listen to what is picked on it.</returns>
    T? CreatePanelInfo<T>(ManagerType managerType, Action? OnActionClose) where T : PanelInfoBase
    {
        if (canvas.GetPanel<T>() is { } open)
        {
            if (open.IfRequestForDestroy())
                return null;
            if (open.IfEnable())
                open.ActionClose();
            else
                ActivateManagerMock(managerType);
            return null;
        }
        DestroyAllPanelInfos();
        var panel = ActivateManagerWithPanel<T>(managerType);
        LateClicks.AwaitShortRest();
        panel.OnActionClose += () => Close(panel, OnActionClose ?? ActivateFreeRoam);
        panel.OnActionGemsMore += place => this.CreatePanelGemsMore([place]);
        return panel;
    }

    void DestroyAllPanelInfos()
    {
        foreach (var board in boards)
            board.Find()?.Destroy();
    }

    /// <summary>A board shows while its manager type is the active one, and is kept out of sight under any other.</summary>
    void UpdateViewBoards(ManagerType managerType)
    {
        InHome.Camera.Framing.Hidden = null;
        foreach (var board in boards)
        {
            var panel = board.Find();
            if (board.ManagerType != managerType)
                panel?.Disable();
            else if (panel == null)
                board.Open();
            else
            {
                panel.Enable();
                panel.Show();
                panelsInfosButtons.ActivateGlow(board.ButtonType);
                InHome.Camera.Framing.Hidden = (InHome.Pet.Node, petSize, panel.GetPlace());
            }
        }
    }

    /// <summary>Sends pet and camera to a thing that leads out; its manager reports when the camera is there.</summary>
    static void GoToExit(RoomType room, ItemType item)
    {
        if (ObjectReferences.roomSettings?.GetClosestRoom()?.type != room)
            ObjectReferences.mainCameraController?.RoomChange(room);
        ObjectReferences.itemSettings?.FindItem(item)?.ActivateItem(breakCurrentCameraTask: true);
    }

    /// <summary>Writes the stars on the things that lead out.</summary>
    void UpdateViewScore(int level)
    {
        var socCommon = GetSelector().SceneObjects<SocCommon>();
        UpdateViewScoreEvents(socCommon.GetControllerItemEventsStandBoard(), level);
        UpdateViewScoreJourney(socCommon.GetControllerJourneyMap(), level);
        UpdateViewScoreGames(socCommon.GetControllerSlotMachine(), level);
        UpdateViewScoreOnline(socCommon.GetControllerItemGlobe(), level);
    }

    /// <summary>A host's stars are made up: a share by chance, and a hundredth more for each of his levels.</summary>
    static int InventStars(int level, int max, float least = 0.25f, float most = 1) =>
        (int)((level / 100f + Chance.Real(least, most)) * max);

    static int NearlyAllStars(int max) => Math.Max(0, (int)(Chance.Real(0.9f, 0.98f) * (max - 3)));
}
