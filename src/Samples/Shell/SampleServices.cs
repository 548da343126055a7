using System.Numerics;

namespace Samples;

/// <summary>What every first scene needs: the camera, the look of things, and their sounds.</summary>
public static class SampleServices
{
    public static void Build()
    {
        new SceneObject("MainCamera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>().Object.Add<Surroundings>();
        new SceneObject(nameof(SkinsManager)).Add<SkinsManager>().skinInfoHolder = SkinsInfoHolder.Load("Pictures/skins");
        new SceneObject(nameof(AudioManager)).Add<AudioManager>().LoadClips();
    }
}
