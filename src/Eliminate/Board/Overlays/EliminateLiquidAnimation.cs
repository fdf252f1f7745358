using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// Liquid flowing into a cell, or out of it, from those neighbours that hold it already. The pieces bear the way the liquid takes:
/// "up" comes from below, "up_left" from below and from the right, "fill" from three sides and more; the digits tell whether the cells
/// beside the source hold it too.
/// </summary>
public sealed class EliminateLiquidAnimation : Component
{
    public SceneObject? up_l0_r0, up_l0_r1, up_l1_r0, up_l1_r1;
    public SceneObject? down_l0_r0, down_l0_r1, down_l1_r0, down_l1_r1;
    public SceneObject? left_u0_d0, left_u0_d1, left_u1_d0, left_u1_d1;
    public SceneObject? right_u0_d0, right_u0_d1, right_u1_d0, right_u1_d1;
    public SceneObject? up_left_u0_l0, up_left_u0_l1, up_left_u1_l0, up_left_u1_l1;
    public SceneObject? up_right_u0_r0, up_right_u0_r1, up_right_u1_r0, up_right_u1_r1;
    public SceneObject? down_left_d0_l0, down_left_d0_l1, down_left_d1_l0, down_left_d1_l1;
    public SceneObject? down_right_d0_r0, down_right_d0_r1, down_right_d1_r0, down_right_d1_r1;
    public SceneObject? fill_up_l0_r0, fill_up_l0_r1, fill_up_l1_r0, fill_up_l1_r1;
    public SceneObject? fill_down_l0_r0, fill_down_l0_r1, fill_down_l1_r0, fill_down_l1_r1;
    public SceneObject? fill_Left_u0_d0, fill_Left_u0_d1, fill_Left_u1_d0, fill_Left_u1_d1;
    public SceneObject? fill_right_u0_d0, fill_right_u0_d1, fill_right_u1_d0, fill_right_u1_d1;
    public SceneObject? fill_left_up, fill_left_down, fill_right_up, fill_right_down;
    public SceneObject? fill_center;

    /// <summary>Without any neighbour.</summary>
    public SceneObject? single;

    /// <summary>What may swim at a corner of the cell.</summary>
    public SceneObject[] bubbles = [];
    public SceneObject? bubbleRoot;

    private readonly SceneObject[,][] bubblesList = new SceneObject[2, 2][];
    private SceneObject? playing;
    private Action? onAnimationComplete;

    /// <param name="position">The cell's place in the world.</param>
    /// <param name="state">The neighbours that hold the liquid: 256, 128, 64 above from the left, 32 and 8 at the sides, 4, 2, 1 below.</param>
    /// <param name="bubbleIndexes">The bubble at each corner, the lower row first.</param>
    /// <param name="onAnimationComplete">Called at the end, or at once when nothing is there to be played.</param>
    public void PlayAnimation(Vector3 position, int state, int[,]? bubbleIndexes, Action? onAnimationComplete)
    {
        Object.Position = position;
        this.onAnimationComplete = onAnimationComplete;
        if (bubbles.Length > 0 && bubblesList[0, 0] is null) MakeBubbles();
        HideAll();
        if (PieceFor(state) is { } piece && piece.Get<Animator>() is { } animator)
        {
            playing = piece;
            piece.SetActive(true);
            animator.Play(piece.Name);
        }
        else onAnimationComplete?.Invoke();

        if (bubbles.Length == 0 || bubbleIndexes is null) return;
        for (int row = 0; row < 2; row++)
            for (int column = 0; column < 2; column++) bubblesList[row, column][bubbleIndexes[row, column]].SetActive(true);
    }

    public void HideAll()
    {
        playing?.SetActive(false);
        playing = null;
        foreach (var group in bubblesList)
            foreach (var bubble in group ?? []) bubble.SetActive(false);
    }

    /// <summary>The pieces' clips end with it.</summary>
    public void OnAnimationDone()
    {
        HideAll();
        onAnimationComplete?.Invoke();
    }

    private void MakeBubbles()
    {
        for (int row = 0; row < 2; row++)
            for (int column = 0; column < 2; column++)
            {
                var group = new SceneObject($"bubble_group_{row}_{column}", bubbleRoot ?? Object)
                {
                    LocalPosition = new Vector3(column - 0.5f, row - 0.5f, 0) * EliminateConstant.GRID_SIDE_SIZE,
                };
                bubblesList[row, column] = Array.ConvertAll(bubbles, bubble => bubble.Copy(group));
                foreach (var copy in bubblesList[row, column])
                {
                    copy.LocalPosition = Vector3.Zero;
                    copy.SetActive(false);
                }
            }
    }

    // Neighbours that touch the cell only with a corner have no piece.
    private SceneObject? PieceFor(int state) => state switch
    {
        0 => single,
        2 or 10 or 34 or 42 or 66 or 98 or 106 or 130 or 170 or 258 or 266 or 322 => up_l0_r0,
        3 or 35 or 67 or 99 or 131 or 163 or 195 or 227 or 259 or 291 or 323 or 355 or 387 => up_l0_r1,
        6 or 14 or 70 or 78 or 134 or 142 or 198 or 262 or 270 or 326 or 334 or 390 or 398 => up_l1_r0,
        7 or 71 or 135 or 199 or 263 or 327 or 391 or 455 => up_l1_r1,
        128 or 129 or 132 or 133 or 136 or 140 or 160 or 161 or 168 => down_l0_r0,
        >= 192 and <= 194 or 196 or 197 or >= 224 and <= 226 => down_l0_r1,
        >= 384 and <= 386 or 388 or 389 or 392 or 394 or 396 or 397 => down_l1_r0,
        >= 448 and <= 454 => down_l1_r1,
        8 or 12 or 33 or 40 or 138 or 264 or 268 => left_u0_d0,
        9 or 13 or 41 or 45 or 137 or 141 or 169 or 265 or 269 or 393 => left_u0_d1,
        72 or 74 or 76 or 104 or 108 or 328 or 330 or 332 => left_u1_d0,
        73 or 77 or 105 or 109 or 329 or 333 or 361 => left_u1_d1,
        32 or 96 or 97 or 162 => right_u0_d0,
        36 or 37 or 44 or 100 or 101 or 164 or 165 or 172 or 173 or 228 or 229 => right_u0_d1,
        >= 288 and <= 290 or >= 296 and <= 298 or >= 352 and <= 354 or 360 or 362 => right_u1_d0,
        292 or 293 or 300 or 301 or 356 or 357 or 364 or 365 => right_u1_d1,
        11 or 43 or 139 or 171 or 267 or 299 or 395 or 427 => up_left_u0_l0,
        15 or 143 or 271 or 399 => up_left_u0_l1,
        75 or 107 or 331 or 363 => up_left_u1_l0,
        79 or 335 => up_left_u1_l1,
        38 or 46 or 102 or 110 or 166 or 174 or 230 or 238 => up_right_u0_r0,
        39 or 103 or 167 or 231 => up_right_u0_r1,
        294 or 302 or 358 or 366 => up_right_u1_r0,
        295 or 359 => up_right_u1_r1,
        200 or 202 or 204 or 206 or 232 or 234 or 236 => down_left_d0_l0,
        456 or 458 or 460 or 462 => down_left_d0_l1,
        201 or 205 or 233 or 237 => down_left_d1_l0,
        457 or 461 => down_left_d1_l1,
        >= 416 and <= 419 or >= 424 and <= 426 => down_right_d0_r0,
        >= 480 and <= 483 => down_right_d0_r1,
        420 or 421 or 428 or 429 => down_right_d1_r0,
        484 or 485 => down_right_d1_r1,
        47 or 175 => fill_up_l0_r0,
        111 => fill_up_l0_r1,
        303 => fill_up_l1_r0,
        367 => fill_up_l1_r1,
        488 or 490 => fill_down_l0_r0,
        489 => fill_down_l0_r1,
        492 => fill_down_l1_r0,
        493 => fill_down_l1_r1,
        203 or 235 => fill_Left_u0_d0,
        207 => fill_Left_u0_d1,
        459 => fill_Left_u1_d0,
        463 => fill_Left_u1_d1,
        422 or 430 => fill_right_u0_d0,
        423 => fill_right_u0_d1,
        486 => fill_right_u1_d0,
        487 => fill_right_u1_d1,
        239 => fill_left_up,
        491 => fill_left_down,
        431 => fill_right_up,
        494 => fill_right_down,
        495 => fill_center,
        _ => null,
    };
}
