using System.Numerics;

namespace CardEngine;

/// <summary>Says where whole piles belong, as a pile does for cards. An arrangement of piles derives from it; here all lie at its origin.</summary>
public class ContainerContainerScript : Component
{
    public List<ContainerMovementObj> containerList = [];

    public struct ContainerMovementObj
    {
        public CardContainerScript? containerScript;
        public MoveAnimationScript? moveScript;
    }

    public virtual Vector3 CalcContainerLocalScale(SceneObject container) => Vector3.One;

    public virtual Vector3 CalcContainerLocalScale(int containerNr) => Vector3.One;

    public virtual Quaternion CalcContainerLocalRotation(int containerNr) => Rotation.None;

    public virtual Vector3 CalcContainerGlobalScale(SceneObject container) => CalcContainerLocalScale(container) * Object.WorldScale;

    public virtual Vector3 CalcContainerGlobalScale(int containerNr) => CalcContainerLocalScale(containerNr) * Object.WorldScale;

    /// <summary>Whoever turns piles overrides this one, too.</summary>
    public virtual Quaternion CalcContainerGlobalRotation(int containerNr) => Object.WorldRotation;

    public virtual Vector3 CalcContainerLocalPos(int containerNr) => Vector3.Zero;

    public virtual Vector3 CalcContainerGlobalPos(int containerNr) => Object.ToWorld(CalcContainerLocalPos(containerNr));

    public virtual Vector3 GetBaseSize() => Vector3.One;
}
