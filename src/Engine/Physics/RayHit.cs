using System.Numerics;

namespace Engine;

/// <summary>What a ray met first, how far away and where.</summary>
public readonly record struct RayHit(BoxCollider Collider, float Distance, Vector3 Point);
