namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>The arguments of one call, eight bytes each.</summary>
public readonly record struct Args(long[] JArgs)
{
    public static Args Empty => new([]);

    /// <summary>Fills exactly the announced number of arguments, in the order of the Java signature.</summary>
    public sealed class Builder(int numArgs)
    {
        private readonly long[] jArgs = new long[numArgs];
        private int jArgsIdx;

        public static Builder New(int numArgs) => new(numArgs);
        public Builder addBoolean(bool value) => Add(value ? 1 : 0);
        public Builder addByte(sbyte value) => Add((byte)value);
        public Builder addShort(short value) => Add((ushort)value);
        public Builder addInt(int value) => Add((uint)value);
        public Builder addLong(long value) => Add(value);
        public Builder addFloat(float value) => Add((uint)BitConverter.SingleToInt32Bits(value));
        public Builder addDouble(double value) => Add(BitConverter.DoubleToInt64Bits(value));
        public Builder addInstanceHandle(InstanceHandle instanceHandle) => Add(instanceHandle.Ptr);
        public Builder addString(string? value) => Add(InstanceHandle.FromText(value).Ptr);
        public Args build() => new(jArgs);

        private Builder Add(long slot)
        {
            jArgs[jArgsIdx] = slot;
            jArgsIdx++;
            return this;
        }
    }
}
