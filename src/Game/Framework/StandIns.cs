namespace KAVRO.Framework;

// whoever writes one of these classes takes it out here

public abstract class ModifierBase : Component;
public class ModifierScaleChange : Component;
public class ModifierColorChange : Component;
public class ModifierColorAlphaChange : Component;
public class MoveTo3D : Component;
public class MoveToUi : Component;
