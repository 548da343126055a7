/*
 * Holds target values for one object or rectangle, each paired with a flag, and blends two such
 * sets into a third. Position, Scale and Angles take the present vector and exchange only the
 * flagged axes, so ApplyLayoutData can write a whole vector back without disturbing the rest.
 * MergeTwoLayoutDatas makes the set for a progress between two layouts, and its result is applied
 * like one that was entered by hand.
 */
using System.Numerics;

namespace Corvane.GUI;

public sealed partial class ParamLayouterScript
{
    /// <summary>Values of an object, each with whether it counts.</summary>
    public struct LayoutData
    {
        public SceneObject? myObj;

        /// <summary>An object of which only the rectangle is meant.</summary>
        public SceneObject? myRTransform;

        public bool applyXPos;
        public float newXPos;
        public bool applyYPos;
        public float newYPos;
        public bool applyZPos;
        public float newZPos;
        public bool applyXScale;
        public float newXScale;
        public bool applyYScale;
        public float newYScale;
        public bool applyZScale;
        public float newZScale;
        /// <summary>
        /// Euler angles. A merge blends them as plain numbers, so 350 and 10 meet at 180 halfway,
        /// not at 0.
        /// </summary>
        public bool applyXRot;
        public float newXRot;
        public bool applyYRot;
        public float newYRot;
        public bool applyZRot;
        public float newZRot;
        /// <summary>
        /// Top and bottom end up in the y of the rectangle's OffsetMax and OffsetMin. Like width
        /// and height they need myRTransform; myObj alone is not enough for them.
        /// </summary>
        public bool applyTop;
        public float newTop;
        public bool applyBot;
        public float newBot;
        public bool applyWidth;
        public float newWidth;
        public bool applyHeight;
        public float newHeight;

        internal readonly bool AppliesPosition => applyXPos || applyYPos || applyZPos;

        internal readonly bool AppliesScale => applyXScale || applyYScale || applyZScale;

        internal readonly bool AppliesRotation => applyXRot || applyYRot || applyZRot;

        /// <summary>
        /// An unflagged axis keeps its present value: with only applyYPos set and newYPos 5, (1, 2,
        /// 3) becomes (1, 5, 3).
        /// </summary>
        internal readonly Vector3 Position(Vector3 now) => new(
            applyXPos ? newXPos : now.X, applyYPos ? newYPos : now.Y, applyZPos ? newZPos : now.Z);

        internal readonly Vector3 Scale(Vector3 now) => new(
            applyXScale ? newXScale : now.X, applyYScale ? newYScale : now.Y, applyZScale ? newZScale : now.Z);

        internal readonly Vector3 Angles(Vector3 now) => new(
            applyXRot ? newXRot : now.X, applyYRot ? newYRot : now.Y, applyZRot ? newZRot : now.Z);
    }

    /// <summary>
    /// A value flagged in both is interpolated: 0 and 100 at progress 0.25 give 0.75 * 0 + 0.25 *
    /// 100 = 25. One flagged on a single side is taken unblended for the whole way between, so it
    /// jumps there as soon as progress leaves the other end.
    /// </summary>
    public static LayoutData MergeTwoLayoutDatas(LayoutData data1, LayoutData data2, float progress)
    {
        // At either end one side is returned untouched, so flags set only in the other side have
        // no effect there.
        if (progress <= 0)
            return data1;
        if (progress >= 1)
            return data2;
        var between = new LayoutData
        {
            myObj = Choose(data1.myObj.OrNone(), data2.myObj.OrNone()),
            myRTransform = Choose(data1.myRTransform.OrNone(), data2.myRTransform.OrNone()),
        };
        (between.applyXPos, between.newXPos) = Mix(data1.applyXPos, data1.newXPos, data2.applyXPos, data2.newXPos);
        (between.applyYPos, between.newYPos) = Mix(data1.applyYPos, data1.newYPos, data2.applyYPos, data2.newYPos);
        (between.applyZPos, between.newZPos) = Mix(data1.applyZPos, data1.newZPos, data2.applyZPos, data2.newZPos);
        (between.applyXScale, between.newXScale) = Mix(data1.applyXScale, data1.newXScale, data2.applyXScale, data2.newXScale);
        (between.applyYScale, between.newYScale) = Mix(data1.applyYScale, data1.newYScale, data2.applyYScale, data2.newYScale);
        (between.applyZScale, between.newZScale) = Mix(data1.applyZScale, data1.newZScale, data2.applyZScale, data2.newZScale);
        (between.applyXRot, between.newXRot) = Mix(data1.applyXRot, data1.newXRot, data2.applyXRot, data2.newXRot);
        (between.applyYRot, between.newYRot) = Mix(data1.applyYRot, data1.newYRot, data2.applyYRot, data2.newYRot);
        (between.applyZRot, between.newZRot) = Mix(data1.applyZRot, data1.newZRot, data2.applyZRot, data2.newZRot);
        (between.applyTop, between.newTop) = Mix(data1.applyTop, data1.newTop, data2.applyTop, data2.newTop);
        (between.applyBot, between.newBot) = Mix(data1.applyBot, data1.newBot, data2.applyBot, data2.newBot);
        (between.applyWidth, between.newWidth) = Mix(data1.applyWidth, data1.newWidth, data2.applyWidth, data2.newWidth);
        (between.applyHeight, between.newHeight) = Mix(data1.applyHeight, data1.newHeight, data2.applyHeight, data2.newHeight);
        return between;

        // The nearer side names the object, and exactly 0.5 still belongs to the first. If that
        // side has none, the other side's object is used, so an entry needs its reference in only
        // one of the lists.
        SceneObject? Choose(SceneObject? one, SceneObject? other) => progress <= 0.5f ? one ?? other : other ?? one;

        // What only one of them says counts in full.
        (bool, float) Mix(bool applies1, float value1, bool applies2, float value2) =>
            (applies1 || applies2, applies1 && applies2 ? (1 - progress) * value1 + progress * value2 : applies1 ? value1 : applies2 ? value2 : 0);
    }
}
