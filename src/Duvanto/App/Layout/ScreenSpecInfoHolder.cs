namespace Duvanto;

/// <summary>Conditions on the screen that layout descriptions can name beside the built-in ones. A settings asset.</summary>
public sealed class ScreenSpecInfoHolder
{
    public List<OrientationControllerScript.ConditionType> conditionsList = [];
}
