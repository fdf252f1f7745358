namespace MatchGame;

/// <summary>One stretch of a progress bar that fills: never beyond the end of a step.</summary>
/// <param name="min">Badges at its beginning.</param>
/// <param name="max">Badges at its end.</param>
/// <param name="time">Seconds.</param>
/// <param name="index">The step, or <see cref="PassCheckStage.Bank"/>.</param>
public sealed record PassCheckProgressBar(float min, float max, float time, int index);
