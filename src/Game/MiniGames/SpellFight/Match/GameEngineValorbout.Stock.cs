namespace KAVRO.MiniGames.SpellFight;

// the pools are filled behind the splash, with what the fullest level has in use at once, and don't grow in the fight
partial class GameEngineValorbout
{
    const int StockOfBolts = 20;
    const int StockOfBalls = 3;
    const int StockOfBooks = 50;
    const int StockOfNumbers = 32;
    const int StockOfBars = 12;
    const int StockOfHands = 6;
    const int StockOfPoints = 10;

    void StockPools()
    {
        // the fallen lie for a while, so their replacements need bodies of their own
        var enemies = levelSettings.CountAtStart(Theirs) + levelSettings.Reserve;
        foreach (var row in levelSettings.AfterDeath)
            managerHumanoid.Stock(row.gameObjectType, row.team, enemies);
        managerBullets.Stock(BulletType.FIRE_BULLET, StockOfBolts);
        managerBullets.Stock(BulletType.FALL_FIRE_BULLET, StockOfBalls);
        managerBullets.Stock(BulletType.FALL_HEAL_BULLET, StockOfBalls);
        ObjectReferences.spellsManager.Stock(StockOfBooks);
        Stock(StockOfNumbers, () => managerCharacterWorldInfo.CreateControllerCharacterDamageInfo(Vector3.Zero));
        Stock(StockOfBars, managerCharacterWorldInfo.CreateControllerCharacterHealth);
        Stock(StockOfHands, () => managerHandHelper.GetControllerHandHelper(Vector3.Zero));
        Stock(StockOfPoints, Panel<PanelGamesMainHorizontal>().CreatePointMark);
    }

    /// <summary>All are borrowed before the first is given back.</summary>
    static void Stock(int count, Func<ControllerBase?> borrow)
    {
        foreach (var controller in Enumerable.Range(0, count).Select(_ => borrow()).ToArray())
            controller?.Destroy();
    }
}
