namespace Duvanto;

/// <summary>Takes orders, and leads the runs: one step, then a pause in which the screen settles.</summary>
public sealed partial class ScreenshotScript
{
    protected override void OnFrame()
    {
        if (isLayoutDue)
        {
            // Its own look at the screen would wait for game time, which stands still in a run.
            isLayoutDue = false;
            OrientationControllerScript.Instance?.OnScreenResChange(Screen.Size);
        }
        // A screen that opens later hasn't heard of it.
        if (currentLanguageNr >= 0 && toldScreen != Scenes.Active)
            TellLanguage(languageNames[currentLanguageNr]);
        if (busyTimer > 0)
            busyTimer -= Time.RealDelta;
        if (!isBusy)
        {
            if (Time.Scale == 0 && !IsRunning)
                Time.Scale = 1;
            SetControlPanelDisplay(true);
            if (!IsRunning)
                TakeOrders();
            if (IsRunning)
                GoOn();
        }
        inputNextRes = inputPrevRes = inputNextLang = inputPrevLang = false;
        inputTakeScreenshot = inputTakeAllScreenshots = inputTakeLanguageScreenshots = inputTakeUltScreenshots = false;
    }

    private void TakeOrders()
    {
        var size = Turn(currentScreenSize, screenSizes.Length, inputPrevRes || Keys.WentDown(prevSizeKey), inputNextRes || Keys.WentDown(nextSizeKey));
        if (size is { } newSize)
            SwitchResolution(newSize);
        var language = Turn(
            currentLanguageNr, languageNames.Length, inputPrevLang || Keys.WentDown(prevLangKey), inputNextLang || Keys.WentDown(nextLangKey));
        if (language is { } newLanguage)
            SwitchLanguage(newLanguage);
        if (inputTakeScreenshot || Keys.WentDown(takeScreenshotKey))
            MakeScreenshot();
        var takesAll = inputTakeUltScreenshots || Keys.WentDown(takeUltimateScreenshotsKey);
        if (takesAll || inputTakeAllScreenshots || Keys.WentDown(takeAllScreenshotsKey))
            autoScreenSizeId = 0;
        // Without languages there is nothing to go through.
        if (languageNames.Length > 0 && (takesAll || inputTakeLanguageScreenshots || Keys.WentDown(takeLangScreenshotsKey)))
            autoLanguageId = 0;
    }

    /// <summary>The index before or after, round and round; none when nobody asks for one.</summary>
    private static int? Turn(int current, int count, bool back, bool forth)
    {
        if (count == 0 || !back && !forth)
            return null;
        if (back)
            current = current <= 0 ? count - 1 : current - 1;
        return forth ? (current + 1) % count : current;
    }

    /// <summary>The next language, size or picture of a run.</summary>
    private void GoOn()
    {
        Time.Scale = 0;
        if (autoLanguageId >= 0 && autoLanguageId != currentLanguageNr)
        {
            SwitchLanguage(autoLanguageId);
            return;
        }
        if (autoScreenSizeId >= 0 && autoScreenSizeId != currentScreenSize)
        {
            SwitchResolution(autoScreenSizeId);
            return;
        }
        if (!MakeScreenshot())
            return;
        if (autoLanguageId >= 0 && ++autoLanguageId < languageNames.Length)
            return;
        var hasLanguages = autoLanguageId >= 0;
        if (autoScreenSizeId < 0 || ++autoScreenSizeId >= screenSizes.Length)
            EndRun();
        else if (hasLanguages)
            autoLanguageId = 0;
    }

    private void EndRun() => autoLanguageId = autoScreenSizeId = None;
}
