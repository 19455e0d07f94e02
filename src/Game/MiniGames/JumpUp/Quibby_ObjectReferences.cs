namespace KAVRO.MiniGames.JumpUp;

/// <summary>Where the pieces of the jump-up game find each other; each writes itself in when it wakes.</summary>
public static class Quibby_ObjectReferences
{
    public static Quibby_GameManager? gameManager { get => field.OrNone(); set; }
    public static Quibby_PlatformSettings? platformSettings { get => field.OrNone(); set; }
    public static Quibby_GameManagerSettings? gameManagerSettings { get => field.OrNone(); set; }
    public static Quibby_PlayerSettings? playerSettings { get => field.OrNone(); set; }
    public static Quibby_PlayerController? playerController { get => field.OrNone(); set; }
    public static Quibby_StarAnimation? starAnimation { get => field.OrNone(); set; }
}

public static class MG_ObjectReferences
{
    public static MG_CommonSettings? commonSettings { get => field.OrNone(); set; }
}
