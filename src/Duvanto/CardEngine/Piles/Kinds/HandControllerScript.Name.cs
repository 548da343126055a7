using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace CardEngine;

/// <summary>The player's name: it slides out when the hand is touched, and back in after a while.</summary>
public partial class HandControllerScript
{
    /// <summary>Hidden while a finger is on the hand.</summary>
    public SceneObject? objToDisableWhenCardSwiping;

    public bool objToDisableWasActive = true;
    public bool onTouchShowName = true;

    /// <summary>The bar behind the name; it is there while the name comes and goes, too.</summary>
    public MoveAnimationScript? barLongAnimScript;

    /// <summary>In its place while the name is hidden.</summary>
    public MoveAnimationScript? barSmallAnimScript;

    public MoveAnimationScript? iconAnimScript;
    public SceneObject? nameObj;

    /// <summary>Parent of bar and icon; the hand unless it is set.</summary>
    public SceneObject? animParentObj;

    public float nameHideAnimTime = 0.3f;
    public float nameShowAnimTime = 0.2f;
    public float nameStayVisibleTime = 5;
    public Vector3 barLongShowScale = Vector3.One;
    public Vector3 barLongShowPos;
    public Vector3 barLongHideScale = new(0, 1, 1);
    public Vector3 barLongHidePos;
    public Vector3 iconShowScale = Vector3.One;
    public Vector3 iconShowPos = new(1.44f, 0, 0);
    public Vector3 iconHideScale = Vector3.One;
    public Vector3 iconHidePos;

    /// <summary>So long the name stays; 0 while it is hidden.</summary>
    public float nameAnimTimer;

    private SceneObject NameParent => animParentObj.OrNone() ?? Object;

    public void SetNameVisible(bool newVisible)
    {
        if (newVisible)
        {
            SetObjsActiveBeforeShowAnim();
        }
        else
        {
            nameAnimTimer = 0;
            SetObjsActiveBeforeHideAnim();
        }
        Put(barLongAnimScript, newVisible ? barLongShowPos : barLongHidePos, newVisible ? barLongShowScale : barLongHideScale);
        Put(iconAnimScript, newVisible ? iconShowPos : iconHidePos, newVisible ? iconShowScale : iconHideScale);
        if (newVisible)
            SetObjsActiveAfterShowAnim();
        else
            SetObjsActiveAfterHideAnim();
    }

    /// <param name="timeToStay">0 or less for the usual time.</param>
    public void AnimateNameVisible(bool newVisible, float timeToStay)
    {
        if (newVisible)
        {
            nameAnimTimer = Math.Max(nameAnimTimer, timeToStay > 0 ? timeToStay : nameStayVisibleTime);
            SetObjsActiveBeforeShowAnim();
            Slide(barLongAnimScript, nameShowAnimTime, barLongShowPos, barLongShowScale, SetObjsActiveAfterShowAnim);
            Slide(iconAnimScript, nameShowAnimTime, iconShowPos, iconShowScale, null);
        }
        else
        {
            nameAnimTimer = 0;
            SetObjsActiveBeforeHideAnim();
            Slide(barLongAnimScript, nameHideAnimTime, barLongHidePos, barLongHideScale, SetObjsActiveAfterHideAnim);
            Slide(iconAnimScript, nameHideAnimTime, iconHidePos, iconHideScale, null);
        }
    }

    public void SetObjsActiveBeforeShowAnim() => SetNameParts(name: false, longBar: true, smallBar: false);

    public void SetObjsActiveBeforeHideAnim() => SetNameParts(name: false, longBar: true, smallBar: false);

    public void SetObjsActiveAfterShowAnim() => SetNameParts(name: true, longBar: true, smallBar: false);

    public void SetObjsActiveAfterHideAnim() => SetNameParts(name: false, longBar: false, smallBar: true);

    public override void OnTouchStart(Vector3 touchPos)
    {
        if (objToDisableWhenCardSwiping.OrNone() is { } hidden)
        {
            objToDisableWasActive = hidden.ActiveSelf;
            hidden.SetActive(false);
        }
        if (onTouchShowName)
            AnimateNameVisible(nameAnimTimer <= 0, -1);
    }

    public override void OnTouchMiddle(Vector3 touchPos)
    {
        if (onTouchShowName && nameAnimTimer > 0)
            nameAnimTimer = Math.Max(nameAnimTimer, nameStayVisibleTime);
    }

    public override void OnTouchEnd(Vector3 touchPos) => objToDisableWhenCardSwiping.OrNone()?.SetActive(objToDisableWasActive);

    protected override void OnFrame()
    {
        if (nameAnimTimer <= 0)
            return;
        nameAnimTimer -= Time.Delta;
        if (nameAnimTimer <= 0)
            AnimateNameVisible(false, -1);
    }

    private void SetNameParts(bool name, bool longBar, bool smallBar)
    {
        nameObj.OrNone()?.SetActive(name);
        barLongAnimScript.OrNone()?.Object.SetActive(longBar);
        barSmallAnimScript.OrNone()?.Object.SetActive(smallBar);
    }

    private void Put(MoveAnimationScript? part, Vector3 position, Vector3 scale)
    {
        if (!part.Exists())
            return;
        // A move that goes on would undo it.
        if (part.animType != AnimationType.NONE)
            part.ForceStopAnimation(false);
        part.Object.SetParent(NameParent);
        (part.Object.LocalPosition, part.Object.LocalScale) = (position, scale);
    }

    private void Slide(MoveAnimationScript? part, float seconds, Vector3 position, Vector3 scale, FrameMethod? atEnd)
    {
        if (!part.Exists())
            return;
        var frame = KeyFrame.CreateNewInstance();
        (frame.time, frame.targetObj, frame.targetPos, frame.scale, frame.rotation) = (seconds, NameParent, position, scale, Rotation.None);
        if (atEnd is not null)
            frame.AddFrameAction(atEnd);
        part.animType = AnimationType.IN_DECK;
        part.InitAnimation([frame], 0, SmoothType.NONE, null, -1, null, true);
    }
}
