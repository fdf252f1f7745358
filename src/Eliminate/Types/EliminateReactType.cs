namespace EliminateModule;

/// <summary>What a reaction does: a match, one special alone, or a pair of specials.</summary>
public enum EliminateReactType
{
    none = 0,
    synthetic = 1,
    targetFly = 2,
    missle = 3,
    trippleMissle = 4,
    horizon = 5,
    vertical = 6,
    cross = 7,
    horizonMissle = 8,
    verticalMissle = 9,
    bomb = 10,
    bigBomb = 11,
    bombMissle = 12,
    lineBomb = 13,
    exchangeBall = 14,
    ruinBall = 15,
    missleBall = 16,
    lineBall = 17,
    bombBall = 18,
}
