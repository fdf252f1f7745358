using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateReact
{
    /// <summary>One copy that is to fly to the target display or to a collector.</summary>
    public sealed class FlyInfo
    {
        public EliminateItemType itemType;
        public EliminateItemType targetType;
        public EliminateItemType subType;
        public Vector3 position;
        public Vector3 eulerAngle;
        public Vector3 scale;
        public float delay = -1;
        public EliminateFlyType flyType;

        /// <summary>The copy's picture when it is not that of the target's type.</summary>
        public Sprite? sprite;

        /// <summary>How the piece looked: kinds without a copy of their own fly like this, or like the goal's picture.</summary>
        public Sprite? look;

        /// <summary>From a piece in the life that it is about to lose.</summary>
        public FlyInfo SetFlyInfo(EliminateItem item, EliminateItemType targetType, float delay = -1, EliminateItemType subType = EliminateItemType.None)
        {
            (this.delay, this.targetType, this.subType, flyType) = (delay, targetType, subType, item.FlyType());
            look = item.showGO?.Get<SpriteRenderer>()?.Sprite;
            item.GetTargetFlyInfo(out position, out scale, out eulerAngle, ref this.delay, subType);
            return this;
        }

        public FlyInfo SetFlyInfo(Vector3 position, Vector3 scale, Vector3 angle, EliminateItemType targetType, EliminateFlyType flyType, float delay = -1)
        {
            (this.position, this.scale, eulerAngle, this.targetType, this.flyType, this.delay) = (position, scale, angle, targetType, flyType, delay);
            return this;
        }
    }
}
