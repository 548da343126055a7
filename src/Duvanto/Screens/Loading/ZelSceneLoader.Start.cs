using System.Collections;

namespace Duvanto;

/// <summary>
/// The start of the program: the first set behind the splash panel, then perhaps an advertisement. An invitation can bring another set
/// meanwhile, which then stays.
/// </summary>
public sealed partial class ZelSceneLoader
{
    private const int PROMO_SHOWING_ATTEMPS_NUMBER = 4;
    private const float PROMO_FIRST_ATTEMP_START_IN_SEC = 0.05f;
    private const float PROMO_NEXT_ATTEMP_START_IN_SEC = 1;
    private const float ACTIVATE_FIRST_SCENE_WITH_DELAY_IN_SEC = 5;

    private void BeginFirstLoad()
    {
        if (startExecuted)
            return;
        startExecuted = true;
        var scenesConfigs = InitialScenes();
        useSplashLoadingScene = true;
        if (BannoxManager.GetFirstConsentPopUpShown())
            LoadScenesWithPromo(scenesConfigs);
        else
            LoadScenesWithDelay(scenesConfigs);
    }

    private void LoadScenesWithPromo(List<SceneConfig> scenesConfigs) =>
        LoadFirstScenes(scenesConfigs, () => TryToShowPromo(scenesConfigs));

    private void LoadScenesWithDelay(List<SceneConfig> scenesConfigs) =>
        LoadFirstScenes(scenesConfigs, () => PreparePromoWithDelayActivationAtStart(scenesConfigs));

    private void LoadFirstScenes(List<SceneConfig> scenesConfigs, Action whenLoaded) =>
        StartRoutine(PushScenesAndUpdateProgress(
            scenesConfigs,
            () =>
            {
                // It may stay for some seconds more.
                UpdateLoadingScene(1);
                useSplashLoadingScene = false;
                whenLoaded();
            },
            firstSceneIsActive: false));

    private void TryToShowPromo(List<SceneConfig> scenesConfigs)
    {
        if (PrepareAds(nameof(TryToShowPromo)))
            StartRoutine(ShowPromoAtStart(PROMO_FIRST_ATTEMP_START_IN_SEC, scenesConfigs));
        else
            ActivateFirstScene(scenesConfigs);
    }

    /// <summary>Nobody has been asked for consent yet: time for that dialog, and no advertisement.</summary>
    private void PreparePromoWithDelayActivationAtStart(List<SceneConfig> scenesConfigs)
    {
        if (PrepareAds("ShowDelayAtStart"))
            StartRoutine(ActivateFirstSceneWithDelayAtStart(ACTIVATE_FIRST_SCENE_WITH_DELAY_IN_SEC, scenesConfigs));
        else
            ActivateFirstScene(scenesConfigs);
    }

    private static bool PrepareAds(string operation)
    {
        if (BannoxManager.Instance is not { } ads)
        {
            logger.Warning("{0}: Bannox Instance is null", operation);
            return false;
        }
        ads.PromoWasShown = false;
        ads.PromoCounter = 0;
        return true;
    }

    private IEnumerator ShowPromoAtStart(float waitTime, List<SceneConfig> scenesConfigs)
    {
        yield return Wait.Seconds(waitTime);
        if (!IsLatest(scenesConfigs))
            yield break;
        if (BannoxManager.Instance is { } ads)
        {
            ads.PromoWasShown = ads.ShowStartInterstitial();
            ads.PromoCounter++;
            logger.Debug("PromoAtStart: WasShown - {0} PromoCounter - {1}", ads.PromoWasShown, ads.PromoCounter);
            if (!ads.PromoWasShown && ads.PromoCounter <= PROMO_SHOWING_ATTEMPS_NUMBER)
            {
                StartRoutine(ShowPromoAtStart(PROMO_NEXT_ATTEMP_START_IN_SEC, scenesConfigs));
                yield break;
            }
        }
        ActivateFirstScene(scenesConfigs);
    }

    private IEnumerator ActivateFirstSceneWithDelayAtStart(float waitTime, List<SceneConfig> scenesConfigs)
    {
        yield return Wait.Seconds(waitTime);
        if (IsLatest(scenesConfigs))
            ActivateFirstScene(scenesConfigs);
    }
}
