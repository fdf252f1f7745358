using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Shrinks both columns of entrances when the left one, always the longer, comes too near to what lies below.</summary>
public sealed class ColumnScale : Component, IUpdate, IChecked
{
    private const float Smallest = 0.5f;

    /// <summary>As near as the columns may come to the middle of <see cref="_Obj"/>, and half its height.</summary>
    public float _Higth;
    public RectArea _LeftObj = null!;
    public RectArea _RightObj = null!;
    public RectArea _Obj = null!;

    void IUpdate.Update()
    {
        float left = DistanceBottom(_LeftObj), scale = 1;
        if (left < _Higth || DistanceBottom(_RightObj) < _Higth)
        {
            float edge = _LeftObj.Rect.Y; // below the pivot, so negative
            float wanted = (edge + _Higth - left) / edge;
            if (wanted <= 1) scale = Math.Max(wanted, Smallest);
        }
        foreach (var column in (ReadOnlySpan<SceneObject>)[_LeftObj.Object, _RightObj.Object])
            if (column.LocalScale.X != scale) column.LocalScale = new Vector3(scale, scale, 1);
    }

    IEnumerable<string> IChecked.Check(Assets assets) => new[] { _LeftObj, _RightObj }.SelectMany(static column => column.Object.GetAll<EntranceSlot>())
        .Where(static slot => slot.Get<BaseItem>() is null).Select(static slot => $"'{slot.Object.Name}' stays invisible: no component of its event shows its tile.");

    /// <summary>Of a column in its full size.</summary>
    private float DistanceBottom(RectArea column)
    {
        float place = _Obj.Object.ToLocal(column.Object.Position).Y;
        return place - column.Pivot.Y * column.Height + _Obj.Height * (1 - _Obj.Pivot.Y);
    }
}
