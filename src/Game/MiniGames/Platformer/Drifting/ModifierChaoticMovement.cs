namespace KAVRO.MiniGames.Platformer;

/// <summary>Lets a thing drift to and fro between bounds. Its owner calls <see cref="Update"/> once a frame.</summary>
public sealed class ModifierChaoticMovement(SceneNode hashTransform)
{
    public enum MoveType { HORIZONTAL, VERTICAL, HORIZONTAL_VERTICAL }

    /// <summary>In the coordinates of the thing's parent. With a timer it also turns back after so many seconds.</summary>
    public sealed class Settings
    {
        public MoveType moveType;
        public float speedX;
        public float minX;
        public float maxX;
        public float speedY;
        public float minY;
        public float maxY;
        public bool changeXDirrectionByTimer;
        public float changeXDirrectionByTimerDelay;
        public bool changeYDirrectionByTimer;
        public float changeYDirrectionByTimerDelay;
    }

    /// <summary>Counts its own seconds, which so stand still while its owner does.</summary>
    struct Axis
    {
        int direction;
        float? delay;
        float secondsLeft;

        public void Begin(bool hasTimer, float seconds)
        {
            direction = Chance.Int(10) < 5 ? 1 : -1;
            if (hasTimer)
                delay = secondsLeft = seconds;
        }

        public float Move(float value, float speed, float min, float max)
        {
            var wanted = value + direction * speed * Clock.Delta;
            var next = wanted < min ? min : Math.Min(wanted, max);
            secondsLeft -= Clock.Delta;
            if (next != wanted || delay != null && secondsLeft <= 0)
            {
                direction = -direction;
                secondsLeft = delay ?? 0;
            }
            return next;
        }
    }

    Settings? settings;
    Axis x;
    Axis y;

    public SceneNode GetTransform() => hashTransform;

    public void EnableMove(Settings settings)
    {
        this.settings = settings;
        x.Begin(settings.changeXDirrectionByTimer, settings.changeXDirrectionByTimerDelay);
        y.Begin(settings.changeYDirrectionByTimer, settings.changeYDirrectionByTimerDelay);
    }

    /// <summary>What is outside its bounds is put on the nearer one at once.</summary>
    public void Update()
    {
        if (settings == null)
            return;
        var place = hashTransform.LocalPosition;
        if (settings.moveType != MoveType.VERTICAL)
            place.X = x.Move(place.X, settings.speedX, settings.minX, settings.maxX);
        if (settings.moveType != MoveType.HORIZONTAL)
            place.Y = y.Move(place.Y, settings.speedY, settings.minY, settings.maxY);
        hashTransform.LocalPosition = place;
    }
}
