/*
 * Makes each template on the first read of its property and keeps it in the property's own field,
 * so later reads get the same object. Whoever changes a template therefore changes it for everyone
 * who reads it afterwards.
 */
using KAVRO.MiniGames.SpellFight.Hud;

namespace KAVRO.MiniGames.SpellFight;

// the older display's templates; a match never asks for them, so they are built at need
partial class CommonSettings
{
    public const float moveSpeedBattleScenePanelSpellsForSale = 1500;

    public HudSpellInfoController spellHudInfoPrefab => field ??= Template.Of(HudSpellInfoController.Build);
    public HudKillInfo hudKillInfoPrefab => field ??= Template.Of(HudKillInfo.Build);
    public DamageInfoController damageHudInfoPrefab => field ??= Template.Of(FloatingNumber.Build<DamageInfoController>);
    public PointsInfoController pointsHudInfoPrefab => field ??= Template.Of(FloatingNumber.Build<PointsInfoController>);
    public UiImage pointsIcon => field ??= Template.Of(PointsIcon);

    static UiImage PointsIcon()
    {
        var icon = new UiImage(Signs.Star);
        // The rect takes the icon in and gives it its size; the caller needs only the icon.
        _ = new UiRect("PointsIcon", 0, 0, 48, 48) { icon };
        return icon;
    }
}
