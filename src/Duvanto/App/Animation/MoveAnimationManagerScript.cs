namespace CardEngine;

/// <summary>
/// Leads everything that moves, one step a frame, and calls what is to happen later. The first one stays through all scene loads;
/// one in a later scene only names the parent that the scene's objects have while they move.
/// </summary>
public sealed partial class MoveAnimationManagerScript : Component
{
    private const float SpinPerFrame = 10;

    private static readonly SingleInstance<MoveAnimationManagerScript> registered = new();

    /// <summary>Fills a canvas of this scene, and does not lie below this object.</summary>
    public SceneObject? parentForMovingObjs;

    /// <summary>Frames that lie nearer to each other are at the same place.</summary>
    public float minMoveDist = 0.05f;

    public float minScaleDist = 0.05f;
    public float minHeightDist = 0.03f;

    public List<MoveAnimationScript> objsToMove = [];
    public List<SceneObject> objsToRotate = [];
    public bool hasObjsToRotate;
    public Dictionary<string, SceneObject> sceneParentForObjsDic = [];

    public static MoveAnimationManagerScript? Instance => registered.Value;

    public void AddGameObjToSceneParentDic(string? sceneName, SceneObject? newObj)
    {
        if (!string.IsNullOrEmpty(sceneName) && newObj.Exists())
            sceneParentForObjsDic[sceneName] = newObj;
    }

    public void AddMovingObjToList(MoveAnimationScript script)
    {
        if (!objsToMove.Contains(script))
            objsToMove.Add(script);
    }

    /// <summary>It turns from now on.</summary>
    public void AddRotatingObjToList(SceneObject newObj)
    {
        objsToRotate.Add(newObj);
        hasObjsToRotate = true;
    }

    protected override void OnCreated()
    {
        // Registering takes it to another scene.
        var scene = Object.Scene.Name;
        registered.Take(this);
        Instance!.AddGameObjToSceneParentDic(scene, parentForMovingObjs);
    }

    protected override void OnFrame()
    {
        Move();
        CallDueActions();
        if (hasObjsToRotate)
            Spin();
    }

    private void Move()
    {
        // By index: what ends here may start others, which are led from this frame on.
        for (var i = 0; i < objsToMove.Count;)
        {
            if (HasEnded(objsToMove[i]))
                objsToMove.RemoveAt(i);
            else
                i++;
        }
    }

    private bool HasEnded(MoveAnimationScript script)
    {
        if (!script.Exists() || script.animType == MoveAnimationScript.AnimationType.NONE)
            return true;
        try
        {
            return SetMoveObjPos(script, updateTime: true);
        }
        catch (Exception failure)
        {
            Log.Failure(failure, $"{script}, moving");
            script.ForceStopAnimation(setLastFrameParams: false);
            return true;
        }
    }

    private void Spin()
    {
        var turn = Rotation.AboutZ(SpinPerFrame);
        foreach (var it in objsToRotate)
        {
            if (it.Exists())
                it.LocalRotation = System.Numerics.Quaternion.Normalize(it.LocalRotation * turn);
        }
    }
}
