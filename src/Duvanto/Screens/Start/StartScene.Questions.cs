using System.Numerics;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>What the start menu asks.</summary>
public static partial class StartScene
{
    private const float QuestionHeight = 500;

    private static void BuildQuestions(SceneObject it, TranslationApplyScript texts, ZelStartMenuController menu)
    {
        (menu.tutorialPopUp, _, _, _) =
            Question("TutorialPopUp", "rules", TUTORIAL_QUESTION, menu.PlayDefaultNewGameBtnClick, menu.ToTutorial);
        (menu.surePopUp, _, _, _) =
            Question("SurePopUp", "new", SURE_GAME_TERMINATED_QUESTION_KEY, null, menu.PlayDefaultOfflineBtnClick);
        (menu.feedbackPopUp, menu.feedbackTitleText, menu.feedbackNoText, menu.feedbackYesText) =
            Question("FeedbackPopUp", "message", RTG_QUESTION_A6_GIVE_FEEDBACK_KEY, null, menu.SendFeedback);
        (menu.ratePopUp, menu.rateTitleText, menu.rateNoText, menu.rateYesText) =
            Question("RatePopUp", "star", RTG_QUESTION_A5_HOW_ABOUT_KEY, null, menu.OpenRateSite);

        (SceneObject Root, Label Question, Label No, Label Yes) Question(
            string name, string sign, LanguageKeyConstants.KeyName question, Action? no, Action yes)
        {
            var frame = Ask(it, texts, name, sign, question);
            var noText = Answer("No", NO_KEY, no, primary: false);
            var yesText = Answer("Yes", YES_KEY, yes, primary: true);
            return (frame.PopUp.Object, frame.Text, noText, yesText);

            Label Answer(string answer, LanguageKeyConstants.KeyName key, Action? operation, bool primary)
            {
                var button = frame.AddButton(answer, "", primary).Translated(texts, key, Buttons + 1);
                button.Clicked.Bind(frame.PopUp.Close);
                if (operation is not null)
                    button.Clicked.Bind(operation);
                return button.TextLabel();
            }
        }
    }

    /// <summary>
    /// Asks now and then, by itself, whether the player likes the game, and then for a rating or for a letter. The back key puts it off.
    /// </summary>
    private static void BuildOpinion(SceneObject it, TranslationApplyScript texts, ZelRTGPanelScript opinion)
    {
        var like = Question("LikePopUp", "thumb", RTG_QUESTION_A1_DO_YOU_LIKE_KEY, opinion.OnStartLaterPress,
            (RTG_ANSWER_A3_NOT_REALLY_KEY, opinion.OnStartNoPress), (RTG_ANSWER_A2_YES_KEY, opinion.OnStartYesPress));
        AddQuietAnswer(like, texts, RTG_ANSWER_A4_ASK_ME_LATER_KEY, opinion.OnStartLaterPress);
        opinion.startMessageObj = like.PopUp.Object;
        opinion.rateMessageObj = Question("StorePopUp", "star", RTG_QUESTION_A5_HOW_ABOUT_KEY, opinion.OnRateNoPress,
            (RTG_ANSWER_A8_NO_THANKS_KEY, opinion.OnRateNoPress), (RTG_ANSWER_A7_OK_SURE_KEY, opinion.OnRateYesPress)).PopUp.Object;
        opinion.feedbackMessageObj = Question("LetterPopUp", "message", RTG_QUESTION_A6_GIVE_FEEDBACK_KEY, opinion.OnFeedbackNoPress,
            (RTG_ANSWER_A8_NO_THANKS_KEY, opinion.OnFeedbackNoPress), (RTG_ANSWER_A7_OK_SURE_KEY, opinion.OnFeedbackYesPress)).PopUp.Object;
        it.Get<StartEvent>()!.Started.Add(() => RTGGlobalScript.Instance.TryToShowRTGDialog(opinion.startMessageObj, playerInited: false));

        DialogFrame Question(
            string name, string sign, LanguageKeyConstants.KeyName question, Action back,
            params (LanguageKeyConstants.KeyName Text, Action Operation)[] answers)
        {
            var frame = Ask(it, texts, name, sign, question);
            frame.PopUp.GoBack = back;
            foreach (var (i, (text, operation)) in answers.Index())
                frame.AddButton(text.ToString(), "", primary: i == answers.Length - 1).Translated(texts, text, Buttons + 1).Clicked.Bind(operation);
            return frame;
        }
    }

    /// <summary>Below the others, for who doesn't want to answer now.</summary>
    private static void AddQuietAnswer(DialogFrame frame, TranslationApplyScript texts, LanguageKeyConstants.KeyName answer, Action operation)
    {
        const float height = 112;
        var row = frame.Panel.Child("Buttons")!.Rect!;
        frame.Panel.Rect!.SizeDelta += new Vector2(0, height);
        row.AnchoredPosition += new Vector2(0, height);
        frame.Text.Rect.OffsetMin += new Vector2(0, height);
        var button = Make.PictureButton(answer.ToString(), frame.Panel);
        button.Object.Rect!.Place(Theme.Bottom, new Vector2(0, DialogFrame.ShadowWidth + 20 + height / 2), new Vector2(600, height));
        var text = Make.Label("Text", button.Object, "").Translated(texts, answer);
        text.Color = Theme.QuietText;
        text.Rect.Fill(20, 0, 20, 0);
        button.Clicked.Bind(operation);
    }

    private static DialogFrame Ask(
        SceneObject it, TranslationApplyScript texts, string name, string sign, LanguageKeyConstants.KeyName question)
    {
        var frame = new DialogFrame(Make.Box(name, it), QuestionHeight).Signed(sign);
        frame.Text.Translated(texts, question);
        return frame;
    }
}
