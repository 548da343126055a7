namespace Duvanto.Tests.Services;

/// <summary>A test whose world has a <see cref="TestPhone"/>.</summary>
public abstract class PhoneTest : WorldTest
{
    protected PhoneTest(WorldOptions? options = null) : base(options) => Phone = new TestPhone();

    protected TestPhone Phone { get; }
}
