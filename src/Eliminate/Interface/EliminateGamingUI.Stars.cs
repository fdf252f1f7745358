using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The star bar. On hard levels it fills twice, and each star can be lit twice.</summary>
public sealed partial class EliminateGamingUI
{
    // Where the stars stand on the bar; the third is its end.
    private const float star1rate = 0.29074344f;
    private const float star2rate = 0.7101564f;

    // Set by the template.
    public SceneObject? starRootGO;
    public float rateGrowSpeed = 1;

    private float currentRate; // 1 is a full bar, 2 the second time
    private SceneObject[][] stars = []; // each unlit, lit, and lit again
    private RectArea? starProgressNormal;
    private RectArea? starProgressHard;
    private Routine? growProgressSequence;

    private bool FillsTwice => manager.levelDifficulty != LevelDifficulty.Normal;

    private void InitializeStar()
    {
        starRootGO!.SetActive(!state.CollectsCoins);
        if (state.CollectsCoins) return;
        Part("progress_bar_background_normal").SetActive(!FillsTwice);
        Part("progress_bar_background_hard").SetActive(FillsTwice);
        stars = [.. Enumerable.Range(1, 3).Select(star => Enumerable.Range(0, 3).Select(state => Part($"star{star}{state}")).ToArray())];
        for (int star = 0; star < stars.Length; star++) Light(star, 0);
        starProgressNormal = Part("progress_bar_normal").Area;
        starProgressHard = Part("progress_bar_hard").Area;
        Fill(starProgressNormal!, 0);
        Fill(starProgressHard!, 0);
        starProgressNormal!.Object.SetActive(true);
        starProgressHard!.Object.SetActive(false);
        currentRate = 0;

        SceneObject Part(string name) => starRootGO.Find(name)!;
    }

    public bool ShouldListenScoreChangeEvent() => !state.CollectsCoins;

    public void OnScoreChanged(int[] scores, int score, int star)
    {
        float rate = StarRate(scores, score, star, FillsTwice);
        growProgressSequence?.Stop();
        growProgressSequence = null;
        if (!stars[2][FillsTwice ? 2 : 1].ActiveSelf) growProgressSequence = StartRoutine(GrowProgress(rate, star));
    }

    /// <summary>How far the bar is filled: each star's part of it is as long as it is drawn, however many points it takes.</summary>
    internal static float StarRate(int[] scores, int score, int star, bool fillsTwice)
    {
        if (star is < 0 or > 6) return 0;
        if (star >= 3 && !fillsTwice) return 1;
        if (star == 6) return 2;
        ReadOnlySpan<float> places = [0, star1rate, star2rate, 1];
        int before = star == 0 ? 0 : scores[star - 1], part = star % 3;
        return star / 3 + places[part] + (places[part + 1] - places[part]) * ((float)(score - before) / (scores[star] - before));
    }

    /// <summary>It waits while the win is announced, which covers the bar.</summary>
    private IEnumerator<Wait> GrowProgress(float rate, int star)
    {
        while (currentRate < rate || manager.AnnouncesWin)
        {
            if (manager.AnnouncesWin)
            {
                yield return Wait.Step;
                continue;
            }
            currentRate = Math.Min(currentRate + rateGrowSpeed * Scene.Clock.StepTime, rate);
            Fill(starProgressNormal!, Math.Min(currentRate, 1));
            if (currentRate < 1)
            {
                if (currentRate >= star1rate && star > 0) Light(0, 1);
                if (currentRate >= star2rate && star > 1) Light(1, 1);
            }
            else if (FillsTwice)
            {
                starProgressHard!.Object.SetActive(true);
                Fill(starProgressHard, currentRate - 1);
                if (star > 2) Light(2, 1);
                if (currentRate - 1 >= star1rate && star > 3) Light(0, 2);
                if (currentRate - 1 >= star2rate && star > 4) Light(1, 2);
            }
            else break;
            yield return Wait.Step;
        }
        if (star > 2) Light(2, star > 5 ? 2 : 1);
        growProgressSequence = null;
    }

    /// <summary>A star never goes out again.</summary>
    private void Light(int star, int state)
    {
        if (Array.FindIndex(stars[star], mark => mark.ActiveSelf) > state && state > 0) return;
        for (int i = 0; i < 3; i++) stars[star][i].SetActive(i == state);
    }

    /// <summary>The bar's left end stays where it is.</summary>
    private static void Fill(RectArea bar, float rate)
    {
        bar.AnchoredPosition = new Vector2(-94.46f + 88.91f * rate, 0.3f);
        bar.SizeDelta = new Vector2(13.4f + 177.81f * rate, 26);
    }
}
