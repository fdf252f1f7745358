using System.Numerics;
using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>
/// What one piece on the board does beyond taking hits as its template says, and what it remembers for that. The piece makes a new one
/// each time it is set up, so nothing is left over from the one before. An obstacle overrides what it cares for.
/// </summary>
internal abstract class Obstacle
{
    public EliminateItem Item { get; set; } = null!;

    protected EliminateManager Manager => Cell.manager;

    protected EliminateGrid Cell => Item.parentGrid!;

    protected Vector3 Position => Item.Object.Position;

    /// <summary>Before the piece shows its lives. It may still have no cell.</summary>
    public virtual void SetUp() { }

    /// <summary>The piece stands in its cell, and this is its picture.</summary>
    public virtual void SetUpShow(SceneObject show) { }

    /// <summary>Takes what it needs from the level's record. When it says false, the record's number of lives holds.</summary>
    public virtual bool Read(EliminateItemData record) => false;

    /// <summary>How many hits it still takes.</summary>
    public virtual int HitsLeft => Item.lifeIndex + 1;

    /// <summary>It moves by itself, and is hit all the same.</summary>
    public virtual bool IsOnTheMove => false;

    /// <summary>Whether anything may hit it at all; null when its template says that.</summary>
    public virtual bool? CanBeHit => null;

    /// <summary>Of an item of several cells: whether it accepts a hit on one of them, with what shows before the life is lost.</summary>
    /// <param name="by">A colour, a special, or All when it was removed by force.</param>
    /// <param name="listener">What was hit; none when the item itself is worn down.</param>
    /// <param name="flavour">What the life counts for, when the item has several kinds.</param>
    public virtual bool TakesHit(EliminateItemType by, EliminateItem? listener, out EliminateItemType flavour)
    {
        flavour = None;
        return true;
    }

    /// <summary>Of an item of several cells: what shows after the life is lost.</summary>
    /// <param name="listener">What was hit; none when the item itself is worn down.</param>
    public virtual void ShowHit(EliminateItem? listener) { }

    /// <summary>Does something else in place of losing a life. False when it loses one.</summary>
    public virtual bool DodgesHit() => false;

    public virtual void OnLifeLost() { }

    public virtual void OnLastLifeLost() { }

    /// <summary>It has lost its last life and gets all of them again. The answer is after how many seconds it throws what it makes.</summary>
    public virtual float Refill() => -1;

    /// <summary>It is gone: throws its parts onto the board.</summary>
    public virtual void FallApart(EliminateReact reactions) { }

    /// <summary>It is gone, or has all its lives again. False when it leaves nothing of its own behind; then the level may have a rule for it.</summary>
    public virtual bool LeaveBehind(EliminateReact reactions) => false;

    /// <summary>The display of its life was changed.</summary>
    public virtual void OnLifeShown(bool isRefilled) { }

    /// <summary>All its lives are taken at once.</summary>
    public virtual void OnForced() { }

    /// <summary>Others were matched with it in its cell.</summary>
    public virtual void OnMatchedHere(EliminateReact reactions) { }

    public virtual void OnMoveBegun() { }

    /// <summary>The reactions of a move have been started.</summary>
    public virtual void OnMoveAccepted() { }

    public virtual void OnReactionsDone() { }

    /// <summary>The board is still again, or the next move comes before it is.</summary>
    public virtual void OnMoveDone() { }

    /// <summary>The level needs no more of it. Only who asked with <see cref="EliminateItem.HearOfTargets"/> is told.</summary>
    public virtual void OnTargetMet() { }

    /// <summary>The level needs no more of what it makes.</summary>
    public virtual void OnMadeEnough() { }

    public virtual void OnClicked() { }

    /// <summary>The hammer comes down on its cell. The hit follows.</summary>
    public virtual void OnHammer(EliminateReact reactions) { }

    /// <summary>It has fallen into another cell.</summary>
    public virtual void OnFallTo(EliminateGrid cell) { }

    /// <summary>Something has landed under this cover.</summary>
    public virtual void OnLandedBelow() { }

    /// <summary>Something has left its cell.</summary>
    public virtual void OnCellCleared() { }

    /// <summary>Whether an exit lets it through.</summary>
    public virtual bool MayExit => true;

    /// <summary>It falls out of the board.</summary>
    public virtual void OnExit() { }

    /// <summary>Where its copy starts that flies to the status bar, and after how long.</summary>
    public virtual void AdjustFlight(EliminateItemType flavour, ref Vector3 position, ref float delay) { }

    /// <summary>Of an item of several cells: where the part was that went with a life, and how it looked when that isn't the goal's picture.</summary>
    /// <param name="start">Where its copy would start.</param>
    public virtual (Vector3 Place, Sprite? Look) LostPart(int life, EliminateItemType flavour, Vector3 start) => (start, null);

    /// <summary>In two rows, the last life at the lower right.</summary>
    protected Vector3 PlaceInCrate(int life)
    {
        int columns = Obstacles.Of(Item.itemType).Cells.Width;
        return Position + new Vector3(((columns - 1) / 2f - life % columns) * 0.7f, (life / columns - 0.5f) * 0.6f, 0);
    }

    /// <summary>Lays itself over the cells of its listeners. When it says false, it stands in their middle.</summary>
    public virtual bool LayOver(EliminateItemType size) => false;

    /// <summary>Begins to take pieces from all over the board.</summary>
    public virtual void Collect(EliminateItemData record) { }

    /// <summary>A collected piece has arrived. True when it was the last one.</summary>
    public virtual bool TakePiece(bool isTarget) => false;

    protected void Show(string effect, EliminateSoundType sound, int index = 0, int life = 0) => ShowAt(Position, effect, sound, index, life);

    protected void ShowAt(Vector3 position, string effect, EliminateSoundType sound, int index = 0, int life = 0)
    {
        Manager.ShowBaseParticle(effect, position, lifeIndex: life);
        Manager.PlaySound(sound, position, true, index);
    }

    /// <summary>The effect and sound of the life just lost, the last one first.</summary>
    /// <param name="effects">One for each life.</param>
    /// <param name="sounds">One for each life, or a single one with a variant for each.</param>
    protected void ShowStage(ReadOnlySpan<string> effects, params ReadOnlySpan<EliminateSoundType> sounds)
    {
        int stage = Item.dying ? 0 : Item.lifeIndex + 1;
        if (stage >= effects.Length) return;
        if (sounds.Length == 1) Show(effects[stage], sounds[0], stage);
        else Show(effects[stage], sounds[stage]);
    }
}
