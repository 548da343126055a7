using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>Keeps the records that Java holds a number for, until Java gives the number back.</summary>
public static unsafe class DelegateCallbackMemory
{
    private static readonly Internal.Utils.Logger logger = new(typeof(DelegateCallbackMemory));
    private static readonly ConcurrentDictionary<nint, object> records = new();
    private static long last;

    /// <summary>How many records Java still holds.</summary>
    public static int Count => records.Count;

    internal static long FreeEntry => (nint)(delegate* unmanaged<nint, void>)&FreeDelegateDataGCHandle;

    public static nint AllocDelegateDataGCHandle(object delegateData)
    {
        // Never used twice, so that a number that comes too late finds nothing.
        var handle = (nint)Interlocked.Increment(ref last);
        records[handle] = delegateData;
        logger.Verbose("Alloc. delegateData: {0}, delegateDataGCHandlePtr: {1}", delegateData, handle);
        return handle;
    }

    internal static void Silence(nint handle)
    {
        if (Find(handle) is ISubscription subscription)
            subscription.IsOver = true;
    }

    internal static object? Find(nint handle) => records.GetValueOrDefault(handle);

    /// <summary>Finds the record and calls it. No failure may reach Java.</summary>
    internal static void Notify<CallbackType>(Internal.Utils.Logger logger, nint handle, Action<CallbackType> call)
    {
        var record = Find(handle) as DelegateCallbackData<CallbackType>;
        try
        {
            logger.Verbose("Notify. delegateData: {0}, delegateDataGCHandlePtr: {1}", record, handle);
            if (record is not null)
                call(record.Callback);
        }
        catch (Exception failure)
        {
            logger.Error("Failed to notify delegate. delegateData: {0}, exception: {1}", record, failure);
        }
    }

    [UnmanagedCallersOnly]
    private static void FreeDelegateDataGCHandle(nint delegateDataGCHandlePtr)
    {
        logger.Verbose("Free. delegateDataGCHandlePtr: {0}", delegateDataGCHandlePtr);
        records.TryRemove(delegateDataGCHandlePtr, out _);
    }
}
