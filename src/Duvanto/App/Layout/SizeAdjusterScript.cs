namespace Duvanto;

/// <summary>
/// Finds sizes at which labels fit after code has written into them. The labels of a group end with one size.
/// <see cref="TranslationApplyScript"/> does the same for a screen's own texts, and judges fonts of one fixed size in another way.
/// </summary>
public sealed partial class SizeAdjusterScript : Component
{
    private const int NoSizeYet = 400000;
    private const int LargestGroupSize = 9999;

    /// <summary>Unless somebody has asked for it before.</summary>
    public bool translateOnStart = true;

    /// <summary>Ends a text that had to be shortened.</summary>
    public string tooLongEnd = "...";

    public KeyText[] translationTargets = [];
    public bool inited;
    public bool translationCalled;

    public struct KeyText
    {
        public Label? Target;

        /// <summary>Keeps its own font size; its text is only cut.</summary>
        public bool SizeIgnore;

        public int SizeGroup;
        public bool DontCutTooLong;

        /// <summary>The largest limit known for its size.</summary>
        public int maxSize;

        public string defaultText;

        /// <summary>Before anything was cut.</summary>
        public string fullText;
    }

    private delegate void TargetAction(ref KeyText target, Label label);

    protected override void OnStart()
    {
        if (!inited)
        {
            ForEachTarget(static (ref target, label) =>
            {
                target.maxSize = 1;
                target.defaultText = target.fullText = label.Text;
            });
        }
        inited = true;
        if (!translationCalled && translateOnStart)
            ApplyTranslations();
    }

    /// <summary>Takes over what code has written into the labels.</summary>
    public void UpdateNoTranslationsFields() => ForEachTarget(static (ref target, label) => target.fullText = label.Text);

    public void ApplyTranslations()
    {
        translationCalled = true;
        if (!inited)
            OnStart();
        Dictionary<int, int> groupSizes = [];
        ForEachTarget((ref target, label) =>
        {
            if (!target.SizeIgnore)
            {
                label.BestFit = true;
                // An earlier fit has lowered the label's own limit.
                target.maxSize = label.BestFitMax = Math.Max(target.maxSize, label.BestFitMax);
            }
            if (!target.DontCutTooLong)
                CutTextToSize(label, tooLongEnd, target.fullText);
            if (target.SizeIgnore)
                return;
            SetTextFieldsMaxSize(label);
            label.BestFitMax--;
            groupSizes[target.SizeGroup] = Math.Min(groupSizes.GetValueOrDefault(target.SizeGroup, NoSizeYet), label.BestFitMax);
        });
        ForEachTarget((ref target, label) =>
        {
            if (target.SizeIgnore || groupSizes[target.SizeGroup] is var size && size > LargestGroupSize)
                return;
            (label.FontSize, label.BestFit) = (size, false);
        });
    }

    private void ForEachTarget(TargetAction action)
    {
        for (var i = 0; i < translationTargets.Length; i++)
        {
            if (translationTargets[i].Target.OrNone() is { } label)
                action(ref translationTargets[i], label);
        }
    }
}
