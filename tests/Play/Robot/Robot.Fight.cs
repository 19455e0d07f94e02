using KAVRO.MiniGames.SpellFight;

namespace KAVRO.Play;

// steps for the spell fight
partial class Robot
{
    const float WaitForCard = 10;

    /// <summary>referee: from now on the play fails if a fighter of this match leaves the floor or is stuck.</summary>
    void DoReferee(Step step) => World.Add(new SceneNode("Referee") { new Referee() });

    /// <summary>deal LIGHTNING_HEAL: waits for the next cards, and turns the one on its side into this.</summary>
    void DoDeal(Step step)
    {
        var spell = Enum.Parse<SpellType>(step.OneOf(0, [.. RepositoryCards.spells.Select(card => $"{card.spellType}")]));
        PanelBottom? side = $"{spell}".Contains("HEAL") ? World.Find<PanelBottomRight>() : World.Find<PanelBottomLeft>();
        var card = side?.GetControllerCardUi() ?? throw new PlayException("there are no cards");
        Await(card.IfOffered, WaitForCard, () => "no card is offered");
        card.SetSpellType(spell);
        card.SetCardIcon(new RepositoryCards().GetSpell(spell)?.card);
        Frames(20);
    }

    /// <summary>aim 2: a tap at the feet of the weakest fighter of that team.</summary>
    void DoAim(Step step)
    {
        var fighter = SpellFightSkill.Team((int)step.Number(0, "the team")).MinBy(one => one.GetHealthInPercentFloat())
            ?? throw new PlayException("that team has nobody");
        var pixel = Eyes.PixelOf(SpellFightSkill.Feet(fighter));
        Input.PutButton(0, true, pixel);
        Frames(1);
        Input.PutButton(0, false, pixel);
        Frames(1);
    }
}
