/*
 * Plays the fight's older display as a user would: cards are dealt, tapped and aimed, signs are
 * earned and spent, and panels are hidden, with the outcome read from texts, pictures and
 * fighters. Most tests begin with OpenOld, which leaves both teams standing still, so that what
 * changes comes from the test's own steps. Deal puts a further card in the hand, and Tap turns a
 * widget or a place into a pixel to press. The small widgets need no fight: their checks sit in a
 * dictionary of named actions, and one theory runs each on a fresh canvas.
 */
using KAVRO.Framework;
using KAVRO.MiniGames.SpellFight;
using KAVRO.MiniGames.SpellFight.Hud;
using KAVRO.Play;
using KAVRO.Workshop;
using static KAVRO.MiniGames.SpellFight.GameObjectType;
using static KAVRO.MiniGames.SpellFight.SpellType;

namespace KAVRO.Tests.MiniGames;

/// <summary>The fight's older display, its shop, and the player who casts from it.</summary>
public class OldDisplayTests : OldFightTest
{
    /// <summary>
    /// Looked up at each use, so it follows the scene that is open now and must not be used before
    /// one is opened.
    /// </summary>
    static PanelPlayerSpells Hand => Part<PanelPlayerSpells>();

    /// <summary>
    /// Needs room in the hand, since a full hand yields null instead of a card. The second of
    /// waiting lets the new card settle before anything taps it.
    /// </summary>
    static HudSpellInfoController Deal(SpellType spell)
    {
        var card = Hand.CreateHudSpellInfoController(spell)!;
        Seconds(1);
        return card;
    }

    static void Tap(Component widget) => Tap(Finder.PixelOf(widget.Node));
    static SceneNode Node(string name) => Finder.Find(name)!;
    static Sprite? Picture(string name) => Node(name).Object.Get<UiImage>()!.Sprite;

    // --- casting

    [Theory]
    [InlineData(FALL_ICE_BULLET, true, "9")]
    [InlineData(FORCE_MASS_PUSH, true, "9")]
    [InlineData(FORCE_MASS_PULL, true, "9")]
    [InlineData(LIGHTNING_ELECTRIC, true, "9")]
    [InlineData(MASS_POISON, false, "12")]
    public void A_card_is_cast_where_the_field_is_tapped_or_at_once(SpellType spell, bool isAimed, string countdown)
    {
        // An aimed spell only glows after the tap on its card and is spent by the tap on the
        // field. MASS_POISON is spent by the first tap, so its card is no longer ready before the
        // field is touched.
        OpenOld();
        var card = Deal(spell);
        // Choosing the first card and then another must move the choice: the first loses its glow
        // and, after the cast, is still ready because it was never spent.
        Tap(Hand.GetFirstHudSpell());
        Tap(card);
        Assert.False(Hand.GetFirstHudSpell().IfGlowActivated());
        Assert.Equal(isAimed, card.IfSpellReady());
        // The tap lands one unit beside the first foe, not on it, and the foe must still lose
        // health within two seconds.
        Tap(PixelOf(Theirs(0).GetPosition() + Vector3.UnitZ));
        Assert.Equal(countdown, Finder.TextOf(card.Node));
        Assert.True(Hand.GetFirstHudSpell().IfSpellReady());
        Seconds(2);
        Assert.True(Lost(Theirs(0))[0] > 0);
    }

    [Fact]
    public void Nothing_is_cast_in_a_pause_without_a_target_or_by_the_dead()
    {
        OpenOld();
        var card = Deal(LIGHTNING_ELECTRIC);
        // The three refusals come in order on one card: paused, it does not even glow; with no foe
        // near the tapped spot, it stays chosen and ready for another tap; with its caster dead,
        // it is disabled. The resume between them is needed, or the second tap would be refused
        // for the first reason.
        Ours(0).Pause();
        Tap(card);
        Assert.False(card.IfGlowActivated());
        Ours(0).Resume();
        Tap(card);
        Line(Team(2), 6, 6, 1.2f);
        Tap(PixelOf(new(-1, 0, -7)));
        Assert.True(card.IfGlowActivated() && card.IfSpellReady() && Ours(0).GetPlayer()!.IfUseSpellByClick());
        Kill(Ours(0));
        Tap(card);
        Assert.False(card.IfGlowActivated() || card.IfEnable());
    }

    [Fact]
    public void A_pause_holds_a_cards_countdown()
    {
        OpenOld();
        var card = Deal(MASS_SHILD_INCREASE);
        // Twenty seconds pass in the pause and only 1.5 outside it. Had the pause been counted,
        // the label would be well below 12 by now.
        Tap(card);
        Hand.Pause();
        Seconds(20);
        Hand.Resume();
        Seconds(1.5);
        Assert.Equal("12", Finder.TextOf(card.Node));
    }

    [Fact]
    public void A_countdown_shows_each_second_from_nine_and_never_ten()
    {
        OpenOld();
        var card = Deal(LIGHTNING_ELECTRIC);
        card.PrepareSpell();
        List<string?> shown = [];
        // The label is read in each frame until the card is ready, and Distinct keeps the first
        // showing of each text in order. A 10 shown for even one frame would put 10 before the 9
        // and fail the comparison.
        while (!card.IfSpellReady())
        {
            shown.Add(Finder.TextOf(card.Node));
            Frames(1);
        }
        Assert.Equal("987654321", string.Concat(shown.Distinct()));
    }

    [Fact]
    public void An_avatar_lives_and_dies_in_a_fight_without_the_display()
    {
        // This fight is opened without the older display, so the avatar settings have to be added
        // by hand before a player is created. Living and dying must then log no error.
        Open(0);
        World.Add(new SceneNode("Avatars") { new AvatarsSettings(new(0), new(1)) });
        var avatar = (BotController)Match.GetSelector().GetManager<ManagerHumanoid>().CreatePlayer(1)!;
        avatar.Activate(Vector3.Zero);
        avatar.SetHealth(10);
        Seconds(0.5);
        Kill(avatar);
        Assert.Equal("Avatar0", avatar.GetRank());
        Assert.True(avatar.IfDead());
        Assert.Empty(Errors);
    }

    [Fact]
    public void Only_a_free_avatar_is_drawn_and_the_chosen_one_is_kept()
    {
        // Sets 0, 1 and 4 are given, and index 2 is a position, so it disables set 4. With set 0
        // busy only set 1 is left, which nine random draws must confirm.
        var avatars = new AvatarsSettings(new(0), new(1), new(4));
        avatars.MakeBusySet(0);
        avatars.GetAvatarByIndex(2).Disable();
        Assert.All(Enumerable.Range(0, 9), _ => Assert.Equal(1, avatars.GetRandomSetId()));
        // Drawing a set does not reserve it; this call does. With none left, both ways of asking
        // answer -1.
        avatars.MakeBusySet(1);
        Assert.Equal([-1, -1], [avatars.GetRandomSetId(), avatars.GetMainTeamSetId(false)]);
        avatars.SaveMainTeamSetId(4, false);
        Assert.Equal(4, PrefsObject.GetInstance().GetPref("TEAM_SELECTquickMatchMyTeam", 0, useEncrypt: false));
    }

    // --- the shop

    [Fact]
    public void A_shelf_without_widgets_sells_four_cards_and_a_seventh_card_is_refused()
    {
        OpenOld();
        // The cards lose their widgets first, so buying has to work from the shelf's data alone.
        // Four cards cost 1400 of the 1500 signs, and the fifth purchase finds an empty shelf and
        // takes nothing. The lifetime total stays at 1500, because spending lowers only the
        // current count.
        var shelf = Shop.GetCardsContainer(1, PLAYER)!;
        shelf.GetActiveCards().ForEach(card => card.hudSpellInfoController = null);
        Part<SignsPanel>().AddValue(1, 1500);
        for (var i = 0; i < 5; i++)
            shelf.BuyCardRandom(1);
        Assert.Empty(shelf.GetActiveCards());
        Assert.Equal([100, 1500], [Part<SignsPanel>().GetSingsCount(1), Part<SignsPanel>().GetTotalSingsCount(1)]);
        // Two cards at the start and four bought make six, which fills the hand; a seventh is
        // refused with null.
        Assert.Null(Hand.CreateHudSpellInfoController(MASS_HEAL));
        Assert.Equal(6, Hand.GetActiveSpellsCount());
    }

    [Fact]
    public void An_offer_is_grey_until_it_can_be_paid_and_leaves_with_the_last_purchase()
    {
        OpenOld();
        var shelf = Shop.GetCardsContainer(1, PLAYER)!;
        var offer = shelf.GetActiveCards()[0].hudSpellInfoController!;
        // The offer turns from grey at exactly its price: 199 signs are one too few, and 199 + 1 =
        // 200 are enough.
        Part<SignsPanel>().AddValue(1, 199);
        Assert.EndsWith("_disabled", offer.GetSpellIcon().Sprite!.Name);
        Part<SignsPanel>().AddValue(1, 1);
        Assert.DoesNotContain("_disabled", offer.GetSpellIcon().Sprite!.Name);
        // Buying from the back of the list leaves the watched offer, at index 0, to the last of
        // the four purchases.
        for (var i = 0; i < 4; i++)
            shelf.BuyCard(shelf.GetActiveCards()[^1]);
        Seconds(1);
        Assert.False(offer.Alive());
    }

    [Theory]
    [InlineData("yesButton", 1)]
    [InlineData("noButton", 0)]
    public void A_question_that_is_leaving_takes_no_second_answer(string first, int purchases)
    {
        OpenOld();
        var popup = Part<BuyProvementPopup>();
        var told = 0;
        popup.OnButtonYesClickEvent += () => told++;
        popup.Activate(Hand.GetFirstHudSpell());
        Seconds(1);
        // After the first answer the popup is still active while it leaves. The second answer is
        // given by calling the button directly, so it reaches the handler wherever the popup
        // stands on the screen by then.
        Tap(first);
        Assert.True(popup.Object.Active);
        Node("yesButton").Object.Get<HudButton>()!.OnClick();
        Assert.Equal(purchases, told);
    }

    [Fact]
    public void A_bonus_reaches_the_team_on_the_field_and_those_who_come_later()
    {
        OpenOld();
        foreach (var bonus in (SpellType[])[PASSIVE_HELTH_INCREASE, PASSIVE_STRENGTH_INCREASE, PASSIVE_SHILD_INCREASE])
            Shop.BuyCard(bonus, 2, ALL_HUMANOIDS);
        // This fighter is created after the purchases and must still have the same shield and
        // strength as those who were on the field. The last check shows the other side: a foe has
        // 1030 health, while our own avatar keeps 1000.
        OldFightScene.Open.Fighters.CreateSolder(2)!.Activate(Vector3.Zero);
        Assert.All(Team(2), fighter => Assert.Equal(0.56f, fighter.GetShild(), 0.001f));
        Assert.All(Team(2), fighter => Assert.Equal(1.85f, fighter.GetStrength(), 0.001f));
        Assert.Equal([1030, 1000], [Theirs(0).GetHealth(), Ours(0).GetHealth()]);
    }

    [Fact]
    public void Every_card_has_its_icon()
    {
        // Except works on sets, so a name shared by several spells counts once, and what remains
        // is each name without an icon. Only the one in the expected list may be left over.
        var names = Enum.GetValues<SpellType>().Select(CommonSettings.GetHudSpriteName);
        Assert.Equal([""], names.Except(HudIcons.Names));
    }

    // --- panels

    [Theory]
    [InlineData(false, "-35")]
    [InlineData(true, "+35")]
    public void A_number_stays_over_its_place_while_the_camera_moves_and_goes(bool heals, string text)
    {
        OpenOld();
        var place = Theirs(0).GetPosition();
        // The prefab is made at a default position, and the place in the world is given only to
        // Activate. The camera is then shifted by 2, so the number must be projected anew to stay
        // within 3 pixels of its place.
        var number = KAVRO_Helper.Instantiate(ObjectReferences.commonSettings2.damageHudInfoPrefab, Node("Numbers"), default);
        number.Activate(35, heals, place);
        ObjectReferences.cameraController.GetTarget()!.Position += new Vector3(2, 0, 0);
        Seconds(1.4);
        Assert.Equal(text, Finder.TextOf(number.Node));
        Assert.True(Vector2.Distance(PixelOf(place), Finder.PixelOf(number.Node)) < 3);
        // At 1.4 seconds the number is still shown, and by 1.6 it must be inactive and back in its
        // pool.
        Seconds(0.2);
        Assert.False(number.PoolIfObjectActive() || number.Object.Active);
    }

    [Fact]
    public void The_corner_buttons_tell_of_their_taps_and_slide_away()
    {
        OpenOld();
        var extra = Part<ExtraPanel>();
        var told = "";
        extra.OnPauseButtonClick += () => told += "pause ";
        extra.OnRestartButtonClick += () => told += "restart ";
        extra.OnSettingsButtonClick += () => told += "settings";
        // Each handler adds its own word, so the joined text proves that each button told once and
        // in the order of the taps.
        Array.ForEach(["pauseButton", "restartButton", "settingsButton"], name => Tap(name));
        Assert.Equal("pause restart settings", told);
        extra.ShowResumeButton();
        Assert.Equal(HudIcons.Get("ButtonPlay"), Picture("pauseButton"));
        extra.HideGiveUpButton();
        extra.HideSettingsButton();
        Part<PanelTeam1SingsCount>().HidePanel();
        Seconds(0.5);
        // These two buttons slide away but can still be found, so their pixels are tested against
        // the screen. The signs panel is checked by whether it shows at all.
        Assert.False(Finder.OnScreen(Finder.PixelOf(Node("giveUpButton"))) || Finder.OnScreen(Finder.PixelOf(Node("settingsButton"))));
        Assert.False(Shows("PanelTeam1SingsCount"));
    }

    [Fact]
    public void The_signs_flash_red_three_times_and_a_help_button_names_its_card()
    {
        OpenOld();
        var label = Node("Count").Object.GetBelow<UiText>()!;
        Part<PanelTeam1SingsCount>().PointsAlarm();
        var seen = "";
        // Starting 0.1 seconds in and sampling at steps of 0.2 reads the label away from the
        // moments of change. Red falls at 0.1, 0.5 and 0.9 seconds; from 1.1 on it stays white,
        // which gives rwrwrwww.
        Seconds(0.1);
        for (var i = 0; i < 8; i++)
        {
            seen += label.Colour == Colour.White ? "w" : "r";
            Seconds(0.2);
        }
        Assert.Equal("rwrwrwww", seen);

        HudSpellInfoController? asked = null;
        Hand.OnSpellFaqClick += card => asked = card;
        Hand.ShowSpellsFaqButton();
        Tap(Finder.PixelOf(Hand.GetSecondHudSpell().Node.Find("faqButton")!));
        Assert.Same(Hand.GetSecondHudSpell(), asked);
    }

    [Fact]
    public void A_card_shrinks_when_bought_charges_shortly_in_a_lesson_and_ends_when_it_falls()
    {
        OpenOld();
        // The lesson mode must be set before the charge begins. The card is then enabled again
        // within 2.1 seconds, where other cards count down from 9 or 12.
        var lesson = Hand.GetFirstHudSpell();
        lesson.TaskTutorial();
        lesson.PrepareSpell();
        Hand.GetSecondHudSpell().TaskShowBoughtSpell(new(0, 200, 0), 0);
        var falling = Deal(MASS_HEAL);
        // A falling card leaves the hand when its fall ends, so the count goes back from three to
        // the two cards of the start.
        falling.TaskFallDown(new(0, -300, 0), 1000);
        Seconds(2.1);
        Assert.True(lesson.IfEnable());
        Assert.Equal(new(48, 50), Hand.GetSecondHudSpell().GetSpellIcon().Rect.Size);
        Assert.Equal(2, Hand.GetActiveSpellsCount());
    }

    // --- the small widgets

    static readonly Dictionary<string, Action> widgets = new()
    {
        ["a button shrinks while it is held"] = () =>
        {
            // The sku is gathered by adding, so a click that was told twice would read bonebone.
            // Both scales are exact because 0.55 seconds is enough for the button to finish
            // shrinking or growing.
            var said = "";
            var button = Node("Button").Object.Get<HudButton>()!;
            button.SetSku("bone");
            button.OnClickAction2 += (sku, _) => said += sku;
            Input.PutButton(0, true, Finder.PixelOf(button.Node));
            Seconds(0.55);
            Assert.Equal(new(0.75f, 0.75f, 1), button.Node.LocalScale);
            Input.PutButton(0, false, Finder.PixelOf(button.Node));
            Seconds(0.55);
            Assert.Equal(Vector3.One, button.Node.LocalScale);
            Assert.Equal("bone", said);
        },
        ["a button pulses until it is told to stop"] = () =>
        {
            // 2.43 seconds after the start the pulse is near its peak of 1.2, so changing its
            // tempo moves this moment. Once stopped, the button must come back to exactly one
            // instead of staying at the size it had.
            var button = Part<ButtonHudQuestController>();
            button.AttractAttentionAnimationStart(2);
            Seconds(2.43);
            Assert.Equal(1.2, button.Node.LocalScale.X, 0.03);
            button.AttractAttentionAnimationStop();
            Seconds(2);
            Assert.Equal(Vector3.One, button.Node.LocalScale);
        },
        ["a button gets a hand"] = () =>
        {
            Part<ButtonHudQuestController>().ActivateTrainMode(useUiHand: true, default);
            Assert.True(Shows("Quest/TrainingHand"));
            Part<ButtonHudQuestController>().DeactivateTrainMode(animated: false);
            Seconds(1);
            Assert.False(Shows("Quest/TrainingHand"));
        },
        ["a size stops within 3 though 2 is asked"] = () =>
        {
            // Growth ends as soon as the size is within 3 of its target, so 300 - 3 = 297 is where
            // it stays, whatever smaller distance was passed in.
            var image = Node("Removed").Object.Get<UiImage>()!;
            image.Object.Add<UiSpriteModifier>().SetUiSprite(image).Activate(new(300), 2, 2);
            Seconds(4);
            Assert.Equal(297, image.Rect.Size.X);
        },
        ["pages come in turn"] = () =>
        {
            // The first tap brings page 0 and the fourth wraps round to it. Single also fails if
            // two pages are ever active together or none is.
            foreach (var page in (int[])[0, 1, 2, 0])
            {
                Tap("Pages");
                Assert.Equal(Node("Pages").Children[page], Node("Pages").Children.Single(child => child.Object.Active));
            }
        },
        ["the alarm throbs"] = () =>
        {
            // Blue near 0 means red and blue near 1 means white, about 23 frames apart. The ranges
            // reach a little past 0 and 1 to allow for overshoot.
            Frames(23);
            Assert.InRange(Node("Alarm").Object.Get<UiText>()!.Colour.B, -0.05f, 0.1f);
            Frames(23);
            Assert.InRange(Node("Alarm").Object.Get<UiText>()!.Colour.B, 0.9f, 1.05f);
        },
        ["coins fade and go"] = () =>
        {
            Seconds(0.5);
            Assert.Equal(0.5, Node("Coins").Object.Get<UiText>()!.Colour.A, 0.05);
            Seconds(0.6);
            Assert.False(Shows("Coins"));
        },
        ["the hand fades in, goes to the card and taps"] = () =>
        {
            var hand = Part<HudHandController>();
            // The tap is chained to the arrival, so it must be subscribed before the hand sets
            // out. Half faded in at 0.25 seconds, the hand is pressed at 0.75 and open again at
            // 1.5.
            hand.OnMoveToFinished += hand.ActivateClickAnimation;
            hand.Activate(showFromAlpha: true);
            hand.TaskMoveToCard(1000);
            Seconds(0.25);
            Assert.Equal(0.5, hand.Get<UiImage>()!.Colour.A, 0.05);
            Seconds(0.5);
            Assert.Equal(Signs.HandPressed, Picture("Hand"));
            Seconds(0.75);
            Assert.Equal(Signs.Hand, Picture("Hand"));
        },
        ["icons go by name"] = () =>
        {
            // One icon is asked for by its name and the other through a spell, whose name is
            // looked up first; both must end at the same picture.
            Part<HudAchievementController>().SetSprite("Spells4");
            Part<HudValorbout3DPlayerRemovedCardController>().SetSpellIcon(MASS_SHILD_INCREASE);
            Assert.All([Picture("Achievement"), Picture("Removed")], icon => Assert.Equal(HudIcons.Get("Spells4"), icon));
        },
        ["the density is told"] = () => Assert.Equal("info: 96", Finder.TextOf(Node("Density"))),
        ["a point flies to its counter"] = () =>
        {
            // The icon starts at a height of -380 and is near -130 after half a second, so it is
            // caught on its way; by 1.1 seconds it has arrived and is hidden.
            Part<PointsDeathMatchCollector>().Activate(new(300, -380, 0), 500, Node("Widgets"));
            Seconds(0.5);
            Assert.Equal(-130, Node("PointsIcon").LocalPosition.Y, 20f);
            Seconds(0.6);
            Assert.False(Shows("PointsIcon"));
        },
    };

    /// <summary>
    /// The theory takes its cases from the dictionary's keys, so a new entry there becomes a test
    /// without further change.
    /// </summary>
    public static TheoryData<string> WidgetCases => [.. widgets.Keys];

    [Theory]
    [MemberData(nameof(WidgetCases))]
    public void A_small_widget_does_its_one_thing(string name)
    {
        // The canvas is built for each case, so no widget carries state over from another. The
        // frame run here comes before the action and counts towards any timing it checks.
        World.Add(UiCanvas.New("Canvas")).Add(OldFightExhibits.SmallWidgets());
        Frames(1);
        widgets[name]();
    }
}
