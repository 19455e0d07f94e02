/*
 * Hands out pooled flowers that change tint without end. The manager registers the repository's
 * drawn template, and GetControllerFlowersYard places one flower from it. Nothing glows until the
 * caller runs ActivateGlow, which sets the speed and starts the first change; from then on each
 * finished change starts the next.
 */
namespace KAVRO.Managers.ManagerFlowersYard;

/// <summary>The flowers around the home.</summary>
public sealed class ManagerFlowersYard : ManagerBase
{
    protected override void InitializeInherit()
    {
        var managerFlowersYardContainer = CreateContainer("ManagerFlowersYardContainer");
        AddControllerForCreate(GetSelector().Repository<RepositoryFlowersYard>().controllerFlowersYard, managerFlowersYardContainer, usePool: true);
    }

    public ControllerFlowersYard GetControllerFlowersYard(Vector3 localPosition) => Create<ControllerFlowersYard>(localPosition);
}

/// <summary>Goes from tint to tint, for ever.</summary>
public sealed class ControllerFlowersYard : Controller2DBase
{
    [Set] internal SpriteRenderer spriteRenderer;
    int curColorId;
    float glowSpeed;

    protected override void InitializeInherit()
    {
        curColorId = Chance.Int(Palette.Glow.Length);
        // Subscribed here and not in ActivateGlow, where a second call would add a second handler
        // and skip tints.
        GetModifierColorChange().OnFinishAction += Glow;
    }

    /// <summary>
    /// Picks a new random start, so that flowers lit together needn't run through the tints in
    /// step.
    /// </summary>
    public void ActivateGlow(float glowSpeed)
    {
        (this.glowSpeed, curColorId) = (glowSpeed, Chance.Int(Palette.Glow.Length));
        Glow();
    }

    void Glow() => GetModifierColorChange().Enable(spriteRenderer, GetNextColor(), glowSpeed);

    /// <summary>
    /// Moves the index on with every call, so a mere look at the colour skips a tint. After the
    /// last index, Length - 1, the remainder brings it back to 0.
    /// </summary>
    public Colour GetNextColor() => Palette.Glow[curColorId = (curColorId + 1) % Palette.Glow.Length];
}

[FullName("KAVRO.Managers.ManagerFlowersYard.RepositoryFlowersYard")]
public sealed class RepositoryFlowersYard : RepositoryBase
{
    public readonly ControllerFlowersYard controllerFlowersYard = Template.Of(() =>
    {
        var flower = new ControllerFlowersYard { spriteRenderer = new(picture) };
        _ = new SceneNode("Flower") { flower, flower.spriteRenderer };
        return flower;
    });

    /// <summary>Three white heads between leaves: the tint shows on them.</summary>
    static readonly Sprite picture = Drawing.Sprite("YardFlower", 170, 125, d =>
    {
        foreach (var (x, lean) in new[] { (-46f, 30f), (-16, 12), (18, -14), (48, -32) })
            d.Clay(Shape.Blob((-7, 0), (-9, 22), (0, 46), (9, 22), (7, 0)).Turn(lean).At(x, -56), Colour.Hex("6DB85D"), 0);
        foreach (var (x, y, size) in new[] { (-44f, -2f, 0.85f), (44, 2, 0.8f), (0, 22, 1.1f) })
        {
            d.Clay(Shape.Line(x, y, x * 0.5f, -56, 5), Colour.Hex("63AE58"), 0);
            // Five petals, 72 degrees apart, close the circle. Each is moved out by 17 before it
            // is turned, so it goes round the head's centre and not its own.
            for (var petal = 0; petal < 5; petal++)
                d.Clay(Shape.Oval(11, 15).At(0, 17).Turn(petal * 72).Scale(size).At(x, y), (Colour.White, Colour.Hex("F0E0EA")), 0, rim: 0.2f);
            d.Clay(Shape.Circle(9 * size).At(x, y), Palette.Coin, 0);
        }
        return d;
    });
}
