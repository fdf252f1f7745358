// The members of this folder that are still to be built, so that others can call them already. Move each out as it is built.
#pragma warning disable IDE0060, CA1822
using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminatePool
{
    public void InitialManager(SceneObject poolRoot, EliminateManager manager) { }
    public SceneObject GetInstance(SceneObject template) => template.Copy();
    public void ReleaseInstance(SceneObject objInstance) { }
    public void OnLowMemory() { }
    public void Clear() { }
}

public sealed partial class EliminateSound : Component
{
    public void InitialSound() { }
    public void PlaySound(EliminateSoundType soundType, Vector3 position, bool timeControl, int index) { }
    public void PlaySound(EliminateItemType itemType, Vector3 position, bool timeControl, int lifeCount) { }
    public void StopSound(EliminateSoundType soundType, int index) { }
    public void PlayBackground() { }
    public void MuteBackground() { }
    public void ClearBackground() { }
    public void Clear() { }
}

public sealed partial class EliminateAnimator
{
    public void InitialAnimator(EliminateManager manager, Animator animator) { }
    public void SetEnable(bool enable) { }
    public void OnRelease() { }
    public void SetSpeed(float speed) { }
    public void SetLife(int life) { }
    public void Born(bool isPropBorn, bool isBonusTime) { }
    public void SyntheticDestroy() { }
    public void NormalDestroy() { }
    public IEnumerator<Wait> DelayNormalDestroy(float delay) { yield break; }
    public void StartFall(bool isSpawnFall) { }
    public void FinishFall(float fallSpeed, EliminateDirection direction) { }
    public void OnFallFinishAnimaDone(bool falling) { }
    public void ShineShake() { }
    public void BubbleChangeShow() { }
    public void BubbleChangeHide() { }
    public void PlayDefaultIdle() { }
    public void Jump() { }
    public void PlayClick() { }
    public bool IsPlayClip(Animator animator, string clipName) => default;
    public void PlaySwitchFail(EliminateDirection direction) { }
    public void ReleaseAnimator() { }
}

public sealed partial class EliminateSkeleton : Component
{
    public bool shouldPlaySkeleton;

    public void InitialSkeleton(EliminateManager manager) { }
    public void InitializeFall() { }
    public bool LifeChanged(int lifeIndex, bool isDying) => default;
    public void Play(int index, bool loop) { }
    public void ActiveAnimator(bool shouldActive) { }
    public void ChangeSkin(int index) { }
    public void Fall() { }
    public void FallFinish() { }
    public void OnRelease() { }
}

public sealed partial class EliminateSortingOrder : Component
{
    public int addOrder;
    public void SetSortingOrder(int baseOrder) { }
}

public sealed partial class EliminateItemFly : Component
{
    public void SetSortingOrder(int sortingOrder) { }
}

public sealed partial class EliminateScreenShake : Component
{
    public string ShakeName(ScreenShakeArea area) => "";
}

public sealed partial class EliminatePop : Component
{
    public void WOW() { }
    public void GOOD() { }
    public void SUPER() { }
    public void InitialPop(EliminateManager manager) { }
    public void SetLanguage(EliminateLanguage language) { }
    public void OnRelease() { }
}

public static partial class EliminateUtility
{
    public static void CreateGridsMaskTexture(Camera baseCamera, Camera maskCamera, ref RenderTexture? maskTexture) { }
    public static void CreateItemMergeTexture(Camera baseCamera, Camera maskCamera, ref RenderTexture? mergeTexture) { }
}

public sealed partial class UVMove : Component
{
    public static UVMove instance => Scene.Current.Singleton<UVMove>();
    public void ClearInstance() { }
}
