namespace QuilloSDK.Internal;

public sealed class UserVariableImplVelmar : IUserVariableImpl
{
    public required string Name { get; set; }

    public bool? BoolValue { get; set; }

    public int? IntValue { get; set; }

    public static UserVariableImplVelmar CreateBoolVariable(string name, bool? value) => new() { Name = name, BoolValue = value };

    public static UserVariableImplVelmar CreateIntVariable(string name, int? value) => new() { Name = name, IntValue = value };
}
