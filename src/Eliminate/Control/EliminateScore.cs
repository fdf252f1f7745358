/*
 * Turns matches and fired specials into points, and points into stars. The constructor fills a
 * table from move keys to points, in which CountInteractionScore looks up a player's move;
 * CountAutoScore and CountReactionScore multiply fixed points by running counters instead. Each
 * count ends in Tell, which hands thresholds, score and stars to the listeners. Call
 * InitializeScore first, since it drops earlier listeners and sets the thresholds, then add
 * listeners; the score itself goes back to 0 only through ResetScore.
 */
using Engine;

namespace EliminateModule;

/// <summary>The level's score and stars.</summary>
public sealed class EliminateScore
{
    public const int ScoreMatch = 30;
    public const int ScoreSyntheticMissle = 60;
    public const int ScoreSyntheticLine = 60;
    public const int ScoreSyntheticBomb = 90;
    public const int ScoreSyntheticExchange = 90;
    public const int ScoreReactionMissleMissle = 180;
    public const int ScoreReactionMissleLine = 180;
    public const int ScoreReactionMissleBomb = 180;
    public const int ScoreReactionMissleExchange = 2000;
    public const int ScoreReactionLineLine = 300;
    public const int ScoreReactionLineBomb = 1000;
    public const int ScoreReactionLineExchange = 2000;
    public const int ScoreReactionBombBomb = 300;
    public const int ScoreReactionBombExchange = 2000;
    public const int ScoreReactionExchangeExchange = 3000;

    /// <summary>For each move left at the win.</summary>
    public const int ScoreStep = 3000;

    private const int SecondBase = 10000;
    /// <summary>
    /// Also the length of the stored threshold array, however many thresholds the caller passes.
    /// </summary>
    private const int ThresholdCount = 6;
    private const int MaxNormalStars = 3;

    private static readonly SyntheticType[] syntheses =
        [SyntheticType.Match, SyntheticType.Missle, SyntheticType.Line, SyntheticType.Bomb, SyntheticType.Exchange];

    private static readonly EliminateReactType[] singleReactions =
        [EliminateReactType.missle, EliminateReactType.horizon, EliminateReactType.vertical, EliminateReactType.bomb, EliminateReactType.exchangeBall];

    // Two matches of one swap, by what each makes: nothing, a missile or line, a bomb or colour ball.
    private static readonly int[,] doubleSynthesis = { { 90, 150, 210 }, { 150, 180, 240 }, { 210, 240, 270 } };

    /// <summary>Logs every step.</summary>
    public bool enableDebug;

    /// <summary>
    /// Filled once by the constructor. It holds single syntheses, pairs of syntheses, and a
    /// synthesis with a fired special in both orders.
    /// </summary>
    private readonly Dictionary<int, int> InteractionScoreMap = [];
    private int score;
    private int[]? scores;
    /// <summary>
    /// Keeps growing over successive CountAutoScore calls until ResetCounter, so a long cascade
    /// pays more with each match.
    /// </summary>
    private int matchOrSyntheticCounter = 1;
    private int reactionCounter;
    private EliminateManager? manager;
    private Action<int[], int, int>? OnScoreChanged;

    public EliminateScore()
    {
        // A synthesis beside another takes its points from doubleSynthesis by rank: a line with a
        // bomb is row 1, column 2, so 240. Beside a fired special it counts twice, so a plain
        // match with a bomb gives 2 * 30 = 60.
        foreach (var first in syntheses)
        {
            InteractionScoreMap[(int)first] = Points(first);
            foreach (var second in syntheses)
                InteractionScoreMap[Key((int)first, (int)second)] = doubleSynthesis[Rank(first), Rank(second)];
            foreach (var reaction in singleReactions)
                InteractionScoreMap[Key((int)first, (int)reaction)] = InteractionScoreMap[Key((int)reaction, (int)first)] = 2 * Points(first);
        }
        // Storing 0 makes a move of one special a known one, so it is not logged as unknown. The
        // loop follows the numeric order of the enum, so a member added outside this range gets no
        // entry.
        for (var reaction = EliminateReactType.missle; reaction <= EliminateReactType.bombBall; reaction++)
            InteractionScoreMap[(int)reaction] = 0; // scored when it fires
    }

    /// <summary>What a match makes, as a part of the key of a move.</summary>
    private enum SyntheticType { None = 0, Match = 110, Missle = 120, Line = 130, Bomb = 140, Exchange = 150 }

    /// <summary>Takes the star thresholds. One that does not rise becomes the one before plus 1.</summary>
    public void InitializeScore(int[] scores, EliminateManager manager)
    {
        // Kept because the difficulty is read anew at each star count, not fixed here.
        this.manager = manager;
        // Listeners of the level before must not hear this one, so new ones have to be added after
        // this call.
        OnScoreChanged = null;
        this.scores = new int[ThresholdCount];
        int last = 0;
        // Thresholds end up strictly rising and at least 1, so a score of 0 earns no star. Given
        // 1000, 800 and 3000, the six become 1000, 1001, 3000, 3001, 3002 and 3003, as missing
        // ones are filled in the same way.
        for (int i = 0; i < ThresholdCount; i++)
            last = this.scores[i] = i < scores.Length && scores[i] > last ? scores[i] : last + 1;
    }

    public void AddOnScoreChanged(Action<int[], int, int> listener) => OnScoreChanged += listener;

    /// <summary>
    /// Does not tell the listeners, so a display keeps its old number until the next count.
    /// </summary>
    public void ResetScore()
    {
        if (enableDebug) Log.Info("<color=cyan>关卡开始，重置分数</color>");
        score = 0;
    }

    public void ResetCounter()
    {
        if (enableDebug) Log.Info("<color=green>新的一轮操作，重置计数器</color>");
        (matchOrSyntheticCounter, reactionCounter) = (1, 0);
    }

    /// <summary>A player's move: its first two reactions decide the points.</summary>
    public void CountInteractionScore(List<EliminateReactInfo> reactions)
    {
        ResetCounter();
        // A lone reaction has 0 as its second part, and a third or later one is ignored. Swapping
        // the first two changes the key but not the points, because the table holds both orders
        // with equal values.
        int key = reactions.Count == 0 ? 0 : Key(Code(reactions[0]), reactions.Count > 1 ? Code(reactions[1]) : 0);
        // A key without an entry adds nothing and is logged even with enableDebug off. Listeners
        // are told either way.
        if (InteractionScoreMap.TryGetValue(key, out int points))
        {
            if (enableDebug) Log.Info($"操作分：{string.Join(" 和 ", reactions.Take(2).Select(NameOf))}  分数：{score}+{points}={score + points}");
            score += points;
        }
        else Log.Info($"<color=red>当前操作被判定为未知操作，么有分数，操作映射下标为{key}</color>");
        Tell();
    }

    /// <summary>One step of a cascade: each match counts once more than the one before it.</summary>
    public void CountAutoScore(List<EliminateReactInfo> reactions)
    {
        foreach (var reaction in reactions)
        {
            // The counter starts at 1 and rises before use, so the first plain match after a move
            // gives 30 * 2 = 60 and the next 30 * 3 = 90. A type that Made does not know adds 0
            // but still raises the counter.
            int points = Points(Made(reaction.syntheticType)) * ++matchOrSyntheticCounter;
            if (enableDebug) Log.Info($"自动下落消除|合成：{NameOf(reaction)}  分数：{score}+{points}={score + points}  累计消除|合成计数={matchOrSyntheticCounter}");
            score += points;
        }
        Tell();
    }

    /// <summary>A special that fires. The second of a move counts double, the third triple, and so on.</summary>
    public void CountReactionScore(EliminateReactType reactionType, bool shouldCountReactionStep)
    {
        // Without the step the special counts once, and the counter stays as it was for the next
        // one.
        int factor = shouldCountReactionStep ? ++reactionCounter : 1;
        // The switch binds tighter than the product, so factor multiplies the chosen points: a
        // bomb that fires second gives 2 * 90 = 180.
        int points = factor * reactionType switch
        {
            EliminateReactType.missle or EliminateReactType.horizon or EliminateReactType.vertical => ScoreSyntheticLine,
            EliminateReactType.bomb or EliminateReactType.exchangeBall => ScoreSyntheticBomb,
            EliminateReactType.trippleMissle => ScoreReactionMissleMissle,
            EliminateReactType.horizonMissle or EliminateReactType.verticalMissle => ScoreReactionMissleLine,
            EliminateReactType.bombMissle => ScoreReactionMissleBomb,
            EliminateReactType.cross => ScoreReactionLineLine,
            EliminateReactType.bigBomb => ScoreReactionBombBomb,
            EliminateReactType.lineBomb => ScoreReactionLineBomb,
            EliminateReactType.missleBall => ScoreReactionMissleExchange,
            EliminateReactType.lineBall => ScoreReactionLineExchange,
            EliminateReactType.bombBall => ScoreReactionBombExchange,
            EliminateReactType.ruinBall => ScoreReactionExchangeExchange,
            _ => 0,
        };
        if (enableDebug) Log.Info($"道具反应：{reactionType}  分数：{score}+{points}={score + points}  当前反应计数={factor}  累计道具反应计数={reactionCounter}");
        score += points;
        Tell();
    }

    /// <summary>
    /// Adds all moves left in one go: five of them give 5 * 3000 = 15000, and listeners are told
    /// once.
    /// </summary>
    public void CountBonusTimeStepScore(int stepCount)
    {
        if (enableDebug) Log.Info($"剩余步数分数计算：{score}+{ScoreStep * stepCount}={score + ScoreStep * stepCount}  剩余步数={stepCount}");
        score += ScoreStep * stepCount;
        Tell();
    }

    /// <summary>
    /// Before InitializeScore it yields an empty array, 0 points and no stars. Afterwards the array
    /// is the stored one, not a copy, so a caller that writes to it moves the thresholds.
    /// </summary>
    public void Score(out int[] scores, out int score, out int star)
    {
        (scores, score, star) = (this.scores ?? [], this.scores is null ? 0 : this.score, 0);
        // A score of 4500 against 1000, 2000, 3000, 4000 and 5000 gives three stars on Normal and
        // four otherwise. Counting stops at the first threshold not reached, which is right only
        // because they rise.
        int most = manager?.levelDifficulty == LevelDifficulty.Normal ? MaxNormalStars : ThresholdCount;
        while (star < Math.Min(most, scores.Length) && score >= scores[star]) star++;
    }

    private static string NameOf(EliminateReactInfo reaction) => reaction.reactType != EliminateReactType.synthetic ? reaction.reactType.ToString()
        : reaction.syntheticType switch
        {
            EliminateItemType.Missle => "合成飞机",
            EliminateItemType.Vertical => "合成竖消",
            EliminateItemType.Horizon => "合成横消",
            EliminateItemType.Bomb => "合成炸弹",
            EliminateItemType.Exchange => "合成彩球",
            _ => "三消",
        };

    /// <summary>
    /// A match followed by a missile gives 110 + 10000 * 120 = 1200110, the reverse 1100120. Codes
    /// must stay below SecondBase, or two moves could share a key.
    /// </summary>
    private static int Key(int first, int second) => first + SecondBase * second;

    /// <summary>
    /// Two enums feed one key here, so a reaction type numbered like a SyntheticType would clash
    /// with it.
    /// </summary>
    private static int Code(EliminateReactInfo reaction) =>
        reaction.reactType == EliminateReactType.synthetic ? (int)Made(reaction.syntheticType) : (int)reaction.reactType;

    private static SyntheticType Made(EliminateItemType type) => type switch
    {
        EliminateItemType.None => SyntheticType.Match,
        EliminateItemType.Missle => SyntheticType.Missle,
        EliminateItemType.Vertical or EliminateItemType.Horizon => SyntheticType.Line,
        EliminateItemType.Bomb => SyntheticType.Bomb,
        EliminateItemType.Exchange => SyntheticType.Exchange,
        _ => SyntheticType.None,
    };

    private static int Points(SyntheticType made) => made switch
    {
        SyntheticType.Match => ScoreMatch,
        SyntheticType.Missle => ScoreSyntheticMissle,
        SyntheticType.Line => ScoreSyntheticLine,
        SyntheticType.Bomb => ScoreSyntheticBomb,
        SyntheticType.Exchange => ScoreSyntheticExchange,
        _ => 0,
    };

    /// <summary>
    /// Row and column in doubleSynthesis. The last case is meant for bomb and exchange; None would
    /// land there too, but syntheses leaves it out.
    /// </summary>
    private static int Rank(SyntheticType made) => made switch
    {
        SyntheticType.Match => 0,
        SyntheticType.Missle or SyntheticType.Line => 1,
        _ => 2,
    };

    private void Tell()
    {
        if (OnScoreChanged is null) return;
        Score(out var scores, out int score, out int star);
        OnScoreChanged(scores, score, star);
    }
}
