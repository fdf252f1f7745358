namespace Engine;

/// <param name="Clip">Null rests.</param>
/// <param name="Final">Only <see cref="Animator.Play"/> leads out of it, whatever the parameters say.</param>
internal sealed record AnimatorState(string Name, AnimationClip? Clip, float Speed, bool Final, AnimatorTransition[] Transitions);
