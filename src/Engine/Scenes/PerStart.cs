namespace KAVRO.Engine;

/// <summary>
/// What lives as long as the game runs, through all scenes. Tests and the robot player start the game several times in one
/// process: each time it begins anew.
/// </summary>
public sealed class PerStart<T>(Func<T> begin) where T : class
{
    T? value;
    int start = -1;

    public T Value
    {
        get
        {
            if (value == null || start != World.Starts)
                (value, start) = (begin(), World.Starts);
            return value;
        }
    }
}
