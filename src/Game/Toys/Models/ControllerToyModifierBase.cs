namespace KAVRO.Toys;

/// <summary>A mark that halves one hit: the toy's own next one, or the next one that it takes.</summary>
public enum TToyModifier { None, AttackReduce, Protection }

/// <summary>The sign over a toy that carries a mark.</summary>
public abstract class ControllerToyModifierBase : Controller3DBase
{
    const float ShowSeconds = 0.3f;

    TToyModifier tToyModifier;

    public static T Build<T>(SceneNode sign) where T : ControllerToyModifierBase, new()
    {
        var marker = new T();
        _ = new SceneNode(typeof(T).Name) { marker, sign };
        return marker;
    }

    protected override void EnableInherit()
    {
        Node.LocalScale = Vector3.Zero;
        ActionShow();
    }

    public void ActionShow() => GetModifier<ModifierScaleChangeTime>().Activate(Vector3.One, ShowSeconds);

    public void ActionHide() =>
        GetModifier<ModifierScaleChangeTime>().Activate(Vector3.Zero, ShowSeconds, OnActionComplete: _ => Destroy());

    public TToyModifier GetTToyModifier() => tToyModifier;
    public void SetTToyModifier(TToyModifier value) => tToyModifier = value;
}

public sealed class ControllerToyModifierAttackReduce : ControllerToyModifierBase;
public sealed class ControllerToyModifierProtection : ControllerToyModifierBase;
