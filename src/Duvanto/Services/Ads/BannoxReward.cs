/*
 * Plain pair of strings, a name and a value, both empty until set.
 */
namespace Duvanto;

public sealed class BannoxReward
{
    public string Name = "";
    public string Value = "";
}
