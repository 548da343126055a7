namespace Duvanto.Tests.App;

public sealed class StartOptionsTests
{
    [Theory]
    [InlineData("--help", "There is no option --help.")]
    [InlineData("--phone yes", "There is no option yes.")]
    [InlineData("--scene", "--scene needs a value.")]
    [InlineData("--data --phone", "--data needs a value.")]
    public void What_is_wrong_is_named(string arguments, string answer) =>
        Assert.Equal(answer, Assert.Throws<ArgumentException>(() => StartOptions.Read(arguments.Split(' '))).Message);
}
