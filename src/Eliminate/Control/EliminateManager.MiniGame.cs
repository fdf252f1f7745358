using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The care mini game of a level, when its host has attached one.</summary>
public sealed partial class EliminateManager
{
    private EliminateMiniGame? miniGame;
    private readonly Dictionary<EliminateItemType, List<EliminateGrid>> clearedCareItems = [];

    /// <summary>None in most levels.</summary>
    public EliminateMiniGame? CareGame => miniGame;

    /// <summary>Puts the mini game beside the running level's board, until the level is closed.</summary>
    /// <param name="templateName">Of an object with an <see cref="EliminateMiniGame"/>.</param>
    public void AttachMiniGame(string templateName)
    {
        ReleaseMiniGame();
        if (!isShowing || GetInstance(templateName) is not { } item || item.Get<EliminateMiniGame>() is not { } game) return;
        miniGame = game;
        game.Initialize(this);
        game.StartPage();
    }

    public void MiniGameGenerateAndFly(EliminateItemType itemType, Vector3 position, EliminateGrid[] itemGrids, float delay) =>
        miniGame?.GenerateAndFly(itemType, position, itemGrids, delay);

    /// <summary>Pieces that one reaction clears in the same step gather together.</summary>
    internal void OnCareItemCleared(EliminateItemType itemType, EliminateGrid cell)
    {
        if (miniGame is null) return;
        if (clearedCareItems.Count == 0) StartRoutine(SendCareItems());
        if (!clearedCareItems.TryGetValue(itemType, out var cells)) clearedCareItems[itemType] = cells = [];
        cells.Add(cell);
    }

    private IEnumerator<Wait> SendCareItems()
    {
        yield return Wait.Step;
        foreach (var (type, cells) in clearedCareItems)
            MiniGameGenerateAndFly(type, cells.Aggregate(Vector3.Zero, (sum, cell) => sum + cell.Object.Position) / cells.Count, [.. cells], 0.01f);
        clearedCareItems.Clear();
    }

    private void ReleaseMiniGame()
    {
        miniGame?.Release();
        miniGame?.Object.Destroy();
        miniGame = null;
        clearedCareItems.Clear();
    }
}
