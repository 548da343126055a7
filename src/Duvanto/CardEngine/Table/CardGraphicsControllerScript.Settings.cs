using System.Numerics;

namespace CardEngine;

/// <summary>What the scene says about the table.</summary>
public partial class CardGraphicsControllerScript
{
    /// <summary>Every card is a copy of it.</summary>
    public SceneObject? cardTemplate;

    public Label? fpsText;

    /// <summary>The drag pile: it lies below the finger and lists the cards that it drags. They keep their owners.</summary>
    public CardContainerScript? sweepSelectionContainer;

    public SceneObject? debugBall;

    /// <summary>The faces, one set for each version of the cards.</summary>
    public List<CardSpriteSetInfo>? cardSprites;

    public List<CardSpriteSetInfo>? cardBackSprites;

    /// <summary>It is seen at an angle: places come from what a ray through the finger meets.</summary>
    public bool isIn3D;

    public bool takeInput = true;

    /// <summary>A click counts when the finger leaves.</summary>
    public bool applyActionsOnRelease;

    public float maxSweepDist = 0.1f;

    /// <summary>How near the drag pile is; how high, on a table seen at an angle.</summary>
    public float cardDefaultZ;

    public float dragStartAnimTime = 0.3f;
    public float dragEndAnimTime = 0.3f;

    // What still counts as a short click: units, across and up together, and seconds.
    public float shortTouchMaxMoveDist = 1;
    public float shortTouchTime = 0.3f;

    // How high cards fly: at the point where they are dealt, and half-way on straight ways.
    public float cardDealMidHeight;
    public float cardDefaultHeight;

    /// <summary>Parent of all shadows; none for each item its own.</summary>
    public SceneObject? parentForShadows;

    // Where all shadows lie and how they are turned, in the world, axis by axis.
    public bool applyShadowsConstPosX;
    public float shadowConstPosX;
    public bool applyShadowsConstPosY;
    public float shadowConstPosY;
    public bool applyShadowsConstPosZ;
    public float shadowConstPosZ;
    public bool applyShadowsConstRotX;
    public float shadowConstRotX;
    public bool applyShadowsConstRotY;
    public float shadowConstRotY;
    public bool applyShadowsConstRotZ;
    public float shadowConstRotZ;

    /// <summary>Half-way on straight ways, on the axes that apply it.</summary>
    public Vector3 cardsGeneralMidPos;

    public Vector3 cardDealMidPos;
    public bool cardsGeneralMidPosApplyX;
    public bool cardsGeneralMidPosApplyY;
    public bool cardsGeneralMidPosApplyZ = true;

    public float defaultCardAnimTime = 1;
    public float defaultCardPosUpdateTime = 0.5f;
    public float defaultCardFlipTime = 0.5f;

    // What holds while no settings of the game say otherwise. Counters are numbered from 1; 0 is none.
    public int defaultCounterDisplay;
    public int defaultPointsDisplay;
    public int defaultPilePointsDisplay;
    public bool defaultCardSweeping = true;
    public bool defaultForceOnTouchAction = true;
    public bool defaultScrollableMelds;

    /// <summary>Items take these switches from the settings.</summary>
    public bool setCardsSweepSelections;

    public bool setCardsOnTouchActions;

    public SnapConditions generalSnapConditions;

    public bool showBaseDebugLogs = true;
    public bool showExtraDebugLogs;
    public bool showErrorLogs = true;

    public float dealCardDelay = 1;
    public int dealCardsPerHand = 10;
}
