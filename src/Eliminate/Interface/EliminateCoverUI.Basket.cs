/*
 * Shows the basket and flies its specials to their cells. ShowBasket keeps the cells, turns on a
 * piece for each one given and sets the animator going; the clip then calls OnBasketShowDone,
 * which starts MovePropToGrid. That routine moves the pieces, hides the basket, has the manager
 * place the specials and gives control back to the player.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>A basket that brings up to three specials before the first move.</summary>
public sealed partial class EliminateCoverUI
{
    private const float BasketSpeedGain = 0.2f; // a step

    // Set by the template.
    public SceneObject? basketGO;
    public SceneObject? basketMissleGO;
    public SceneObject? basketBombGO;
    public SceneObject? basketExchangeGO;

    private EliminateGrid? missleGrid;
    private EliminateGrid? bombGrid;
    private EliminateGrid? exchangeGrid;

    public void ShowBasket(EliminateManager manager, bool shoudDelay, EliminateGrid? missleGrid, EliminateGrid? bombGrid, EliminateGrid? exchangeGrid)
    {
        this.manager = manager;
        (this.missleGrid, this.bombGrid, this.exchangeGrid) = (missleGrid, bombGrid, exchangeGrid);
        basketMissleGO!.SetActive(missleGrid is not null);
        basketBombGO!.SetActive(bombGrid is not null);
        basketExchangeGO!.SetActive(exchangeGrid is not null);
        basketGO!.SetActive(true);
        var animator = basketGO.Get<Animator>()!;
        // The last cell present decides, so the count fits the pieces only if they are filled in
        // the order missile, bomb, exchange.
        animator.SetInt("count", exchangeGrid is not null ? 3 : bombGrid is not null ? 2 : missleGrid is not null ? 1 : 0);
        animator.SetBool("delay", shoudDelay);
    }

    /// <summary>The basket's clip calls it.</summary>
    public void OnBasketShowDone()
    {
        (SceneObject Piece, EliminateGrid? Grid)[] all = [(basketMissleGO!, missleGrid), (basketBombGO!, bombGrid), (basketExchangeGO!, exchangeGrid)];
        var flying = all.Where(one => one.Grid is not null).ToArray();
        // Targets are worked out once, before the flight, so the pieces would not follow a board
        // that moves meanwhile.
        StartRoutine(MovePropToGrid([.. flying.Select(one => one.Piece)], [.. flying.Select(one => MainToCoverPosition(one.Grid!.Object.Position))]));
    }

    /// <summary>From the board's world to the overlay's.</summary>
    public Vector3 MainToCoverPosition(Vector3 position) => coverCamera!.ScreenToWorld(manager.baseCamera!.WorldToScreen(position));

    private IEnumerator<Wait> MovePropToGrid(SceneObject[] props, Vector3[] targetPositions)
    {
        var from = Array.ConvertAll(props, prop => prop.Position);
        float speed = 0;
        // The pieces speed up: the rate grows by 0.2 a second after the first step, 0.4 after the
        // second, and so on.
        for (float rate = 0; rate < 1; rate += Scene.Clock.StepTime * speed)
        {
            for (int i = 0; i < props.Length; i++) props[i].Position = Vector3.Lerp(from[i], targetPositions[i], rate);
            speed += BasketSpeedGain;
            yield return Wait.Step;
        }
        // The loop ends once the rate reaches 1 without drawing that position, so the pieces are
        // put exactly on target here.
        for (int i = 0; i < props.Length; i++) props[i].Position = targetPositions[i];
        basketGO!.SetActive(false);
        manager.BasketPropToGrid(missleGrid, bombGrid, exchangeGrid);
        manager.enableInteraction = true;
    }
}
