using Engine;
using static EliminateModule.EliminateDirection;

namespace EliminateModule;

/// <summary>The belt in one cell: a set of segments for each way through it. The corners are named after the side from which they come.</summary>
public sealed class EliminateConveyerBeltMove : Component
{
    public EliminateConveyerBeltSegment[] move_line_up = [];
    public EliminateConveyerBeltSegment[] move_line_down = [];
    public EliminateConveyerBeltSegment[] move_line_left = [];
    public EliminateConveyerBeltSegment[] move_line_right = [];
    public EliminateConveyerBeltSegment[] move_corner_up_left = [];
    public EliminateConveyerBeltSegment[] move_corner_up_right = [];
    public EliminateConveyerBeltSegment[] move_corner_down_left = [];
    public EliminateConveyerBeltSegment[] move_corner_down_right = [];
    public EliminateConveyerBeltSegment[] move_corner_left_up = [];
    public EliminateConveyerBeltSegment[] move_corner_left_down = [];
    public EliminateConveyerBeltSegment[] move_corner_right_up = [];
    public EliminateConveyerBeltSegment[] move_corner_right_down = [];

    /// <summary>Shows the arrows of that way. The belt doesn't turn back.</summary>
    public EliminateConveyerBeltSegment[] SetMoveSegments(EliminateDirection incoming, EliminateDirection outgoing)
    {
        var moveSegments = (incoming, outgoing) switch
        {
            (Up, Up) => move_line_up,
            (Up, Left) => move_corner_up_left,
            (Up, Right) => move_corner_up_right,
            (Down, Down) => move_line_down,
            (Down, Left) => move_corner_down_left,
            (Down, Right) => move_corner_down_right,
            (Left, Left) => move_line_left,
            (Left, Up) => move_corner_right_up,
            (Left, Down) => move_corner_right_down,
            (Right, Right) => move_line_right,
            (Right, Up) => move_corner_left_up,
            (Right, Down) => move_corner_left_down,
            _ => [],
        };
        foreach (var segment in moveSegments)
        {
            segment.arrow!.SetParent(Object);
            segment.arrow.SetActive(true);
        }
        return moveSegments;
    }
}
