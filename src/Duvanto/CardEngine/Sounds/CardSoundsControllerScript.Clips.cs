namespace CardEngine;

/// <summary>What each happening sounds like; the scene says so. Without a clip it is silent.</summary>
public partial class CardSoundsControllerScript
{
    public SoundClip? cardClickClip;
    public AudioSettings cardClickSettings = GetDefAudioSetting();
    public SoundClip? cardReleaseClip;
    public AudioSettings cardReleaseSettings = GetDefAudioSetting();
    public SoundClip? cardDragEnterClip;
    public AudioSettings cardDragEnterSettings = GetDefAudioSetting();
    public SoundClip? cardDragLeaveClip;
    public AudioSettings cardDragLeaveSettings = GetDefAudioSetting();
    public SoundClip? cardSelectionClip;
    public AudioSettings cardSelectionSettings = GetDefAudioSetting();
    public SoundClip? cardDragSelectionClip;
    public AudioSettings cardDragSelectionSettings = GetDefAudioSetting();
    public SoundClip? containerClickClip;
    public AudioSettings containerClickSettings = GetDefAudioSetting();
    public SoundClip? containerReleaseClip;
    public AudioSettings containerReleaseSettings = GetDefAudioSetting();
    public SoundClip? containerDragEnterClip;
    public AudioSettings containerDragEnterSettings = GetDefAudioSetting();
    public SoundClip? containerDragLeaveClip;
    public AudioSettings containerDragLeaveSettings = GetDefAudioSetting();
    public SoundClip? containerSelectionClip;
    public AudioSettings containerSelectionSettings = GetDefAudioSetting();
    public SoundClip? containerDragSelectionClip;
    public AudioSettings containerDragSelectionSettings = GetDefAudioSetting();
    public SoundClip? dragStartClip;
    public AudioSettings dragStartSettings = GetDefAudioSetting();
    public SoundClip? dragEndClip;
    public AudioSettings dragEndSettings = GetDefAudioSetting();
    public SoundClip? reArrangeStartClip;
    public AudioSettings reArrangeStartSettings = GetDefAudioSetting();
    public SoundClip? reArrangeEndClip;
    public AudioSettings reArrangeEndSettings = GetDefAudioSetting();
    public SoundClip? actionCalledClip;
    public AudioSettings actionCalledSettings = GetDefAudioSetting();

    // No happening plays it: a game's processor may.
    public SoundClip? animationStartedClip;
    public AudioSettings animationStartedSettings = GetDefAudioSetting();

    public SoundClip? cardMoveStartClip;
    public AudioSettings cardMoveStartSettings = GetDefAudioSetting();
    public SoundClip? singleCardMoveStartClip;
    public AudioSettings singleCardMoveStartSettings = GetDefAudioSetting();
    public SoundClip? cardMoveEndClip;
    public AudioSettings cardMoveEndSettings = GetDefAudioSetting();
    public SoundClip? containerMoveStartClip;
    public AudioSettings containerMoveStartSettings = GetDefAudioSetting();
    public SoundClip? singleContainerMoveStartClip;
    public AudioSettings singleContainerMoveStartSettings = GetDefAudioSetting();

    // Sounds of certain cards or piles, which go before the usual ones.
    public List<SpecificSoundSetting> cardClickSpecificSettings = [];
    public List<SpecificSoundSetting> cardReleaseSpecificSettings = [];
    public List<SpecificSoundSetting> cardDragEnterSpecificSettings = [];
    public List<SpecificSoundSetting> cardDragLeaveSpecificSettings = [];
    public List<SpecificSoundSetting> cardSelectionSpecificSettings = [];
    public List<SpecificSoundSetting> cardDragSelectionSpecificSettings = [];
    public List<SpecificSoundSetting> containerClickSpecificSettings = [];
    public List<SpecificSoundSetting> containerReleaseSpecificSettings = [];
    public List<SpecificSoundSetting> containerDragEnterSpecificSettings = [];
    public List<SpecificSoundSetting> containerDragLeaveSpecificSettings = [];
    public List<SpecificSoundSetting> containerSelectionSpecificSettings = [];
    public List<SpecificSoundSetting> containerDragSelectionSpecificSettings = [];
    public List<SpecificSoundSetting> dragStartSpecificSettings = [];
    public List<SpecificSoundSetting> dragEndSpecificSettings = [];
    public List<SpecificSoundSetting> reArrangeStartSpecificSettings = [];
    public List<SpecificSoundSetting> reArrangeEndSpecificSettings = [];
    public List<SpecificSoundSetting> actionCalledSpecificSettings = [];
    public List<SpecificSoundSetting> cardMoveStartSpecificSettings = [];
    public List<SpecificSoundSetting> singleCardMoveStartSpecificSettings = [];
    public List<SpecificSoundSetting> cardMoveEndSpecificSettings = [];
    public List<SpecificSoundSetting> singleCardMoveEndSpecificSettings = [];
    public List<SpecificSoundSetting> containerMoveStartSpecificSettings = [];
    public List<SpecificSoundSetting> singleContainerMoveStartSpecificSettings = [];
}
