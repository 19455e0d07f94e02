using static KAVRO.MiniGames.Platformer.CloudBehaviorsType;
using static KAVRO.MiniGames.Platformer.ModifierChaoticMovement;

namespace KAVRO.MiniGames.Platformer;

public enum CloudBehaviorsType
{
    HORIZONTAL_SIMPLE, HORIZONTAL_BIG, VERTICAL_SIMPLE, HORIZONTAL_VERTICAL_SIMPLE, HORIZONTAL_VERTICAL_BIG,
}

/// <summary>One way to drift, and its chance in percent, which grows each time that it is passed over.</summary>
/// <param name="minCreatedCloudIncrementer">It comes only when more things than this were made before.</param>
public sealed class CloudBehaviors(
    CloudBehaviorsType cloudBehaviorsType, int minCreatedCloudIncrementer, int currCahnce, int cahnceIncrementer)
{
    const int minCahnce = 0;
    const int maxCahnce = 100;

    /// <summary>A shorter way is none.</summary>
    const float LeastWay = 0.3f;

    /// <summary>The big ways keep so far from the band's edges, and go so far up and down.</summary>
    const float BigWay = 2;

    public static CloudBehaviors[] AllKinds() =>
    [
        new(HORIZONTAL_SIMPLE, 0, 100, 8),
        new(VERTICAL_SIMPLE, 6, 0, 8),
        new(HORIZONTAL_VERTICAL_SIMPLE, 8, 0, 8),
        new(HORIZONTAL_BIG, 4, 0, 4),
        new(HORIZONTAL_VERTICAL_BIG, 4, 0, 4),
    ];

    public static CloudBehaviors[] SimpleKinds() =>
    [
        new(HORIZONTAL_SIMPLE, 0, 100, 4),
        new(VERTICAL_SIMPLE, 6, 0, 4),
        new(HORIZONTAL_VERTICAL_SIMPLE, 8, 0, 4),
    ];

    /// <summary>The first whose chance comes up, or none: then the thing doesn't drift.</summary>
    public static CloudBehaviors? Pick(CloudBehaviors[] behaviors, int createdCount)
    {
        foreach (var behavior in behaviors)
            if (behavior.Draw(createdCount))
                return behavior;
        return null;
    }

    bool Draw(int createdCount)
    {
        var isChosen = Chance.Happens(currCahnce) && createdCount > minCreatedCloudIncrementer;
        currCahnce = isChosen ? minCahnce : Math.Min(currCahnce + cahnceIncrementer, maxCahnce);
        return isChosen;
    }

    /// <param name="leastSpeed">It drifts up to twice as fast.</param>
    public Settings GetSettings(float minPosX, float maxPosX, float posY, float leastSpeed = 1)
    {
        var left = Chance.Real(minPosX, maxPosX);
        var right = Chance.Real(left, maxPosX);
        var settings = new Settings
        {
            moveType = cloudBehaviorsType switch
            {
                HORIZONTAL_SIMPLE or HORIZONTAL_BIG => MoveType.HORIZONTAL,
                VERTICAL_SIMPLE => MoveType.VERTICAL,
                _ => MoveType.HORIZONTAL_VERTICAL,
            },
            minX = right - left < LeastWay ? right : left,
            maxX = right,
            minY = Chance.Real(posY - 2, posY - 1),
            maxY = Chance.Real(posY + 1, posY + 2),
            speedX = Chance.Real(leastSpeed, 2 * leastSpeed),
            speedY = Chance.Real(leastSpeed, 2 * leastSpeed),
            changeXDirrectionByTimer = true,
            changeXDirrectionByTimerDelay = Chance.Real(2, 4),
            changeYDirrectionByTimer = true,
            changeYDirrectionByTimerDelay = Chance.Real(2, 4),
        };
        if (cloudBehaviorsType is HORIZONTAL_BIG or HORIZONTAL_VERTICAL_BIG)
        {
            settings.minX = minPosX + BigWay;
            settings.maxX = maxPosX - BigWay;
            settings.minY = posY - BigWay;
            settings.maxY = posY + BigWay;
        }
        return settings;
    }
}
