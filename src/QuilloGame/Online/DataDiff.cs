using System.Globalization;
using QuilloSDK;
using QuilloSDK.Sfs;

namespace QuilloGame;

/// <summary>
/// The difference between two trees, itself a tree, and the way to patch a tree with it. Each key of a difference is the
/// key it speaks of behind a prefix. A changed array is written like a tree whose keys are the indexes, marked by <see cref="TypeKey"/>.
/// </summary>
/// <remarks>Nested trees and arrays are copied wherever they are put, so that a patch never reaches a tree that someone else holds.</remarks>
public static class DataDiff
{
    public const string PrefixAdded = "+";
    public const string PrefixRemoved = "-";
    public const string PrefixChanged = "~";
    public const string TypeKey = "$t";
    public const byte TypeData = 0;
    public const byte TypeDataArray = 1;

    /// <summary>Far more than the tree of any state has. Patching a tree with ten thousands of entries would take minutes.</summary>
    private const int MostEntries = 4096;

    private static readonly Logger logger = new(typeof(DataDiff));

    /// <summary>What turns the old tree into the new one; empty when they are equal.</summary>
    public static Data CreateDiff(Data oldData, Data newData)
    {
        logger.Verbose("Creating diff. oldData: {0}, newData: {1}", oldData, newData);
        var diff = new Data();

        foreach (var key in newData.GetKeys())
        {
            if (oldData.ContainsKey(key))
                AddChange(diff, key, oldData, newData);
            else
                diff.Put(PrefixAdded + key, Copy(newData.Get(key)));
        }

        foreach (var key in oldData.GetKeys())
        {
            if (!newData.ContainsKey(key))
                diff.PutString(PrefixRemoved + key, null);
        }

        logger.Verbose("Diff created: {0}", diff);
        return diff;
    }

    /// <summary>Patches the tree in place with a difference made against an equal one, and returns it.</summary>
    public static Data ApplyDiff(Data data, Data diffData)
    {
        logger.Verbose("Apply diff. data: {0}, diffData: {1}", data, diffData);
        if (data.Count + diffData.Count > MostEntries)
            throw new InvalidDataException($"{data.Count} and {diffData.Count} entries are no state and its change.");

        foreach (var prefixedKey in diffData.GetKeys())
        {
            if (prefixedKey.StartsWith(PrefixAdded, StringComparison.Ordinal))
                data.Put(prefixedKey[1..], Copy(diffData.Get(prefixedKey)));
            else if (prefixedKey.StartsWith(PrefixRemoved, StringComparison.Ordinal))
                data.RemoveElement(prefixedKey[1..]);
            else if (prefixedKey.StartsWith(PrefixChanged, StringComparison.Ordinal))
                ApplyChange(data, prefixedKey[1..], diffData, prefixedKey);
        }

        logger.Verbose("Data after applying diff: {0}", data);
        return data;
    }

    /// <summary>The array as a tree: each element under its index.</summary>
    public static Data DataArrayToData(DataArray dataArray)
    {
        var data = new Data();
        for (var i = 0; i < dataArray.Count; i++)
            data.Put(IndexKey(i), Copy(dataArray.Get(i)));
        return data;
    }

    /// <summary>The way back from <see cref="DataArrayToData"/>.</summary>
    public static DataArray DataArrayFromData(Data data)
    {
        var dataArray = new DataArray();
        for (var i = 0; i < data.Count; i++)
            dataArray.Add(Copy(data.Get(IndexKey(i))));
        return dataArray;
    }

    private static string IndexKey(int index) => index.ToString(CultureInfo.InvariantCulture);

    private static void AddChange(Data diff, string key, Data oldData, Data newData)
    {
        var (oldElement, newElement) = (oldData.Get(key), newData.Get(key));
        if (oldElement.Type != newElement.Type)
        {
            diff.Put(PrefixChanged + key, Copy(newElement));
            return;
        }

        switch (newElement.Type)
        {
            case Data.ElementTypeNull:
                break;

            // Typed arrays compare by identity: one that was built anew is always sent, whatever it holds.
            case >= Data.ElementTypeBool and <= Data.ElementTypeStringArray:
                if (!Equals(oldElement.Data, newElement.Data))
                    diff.Put(PrefixChanged + key, newElement);
                break;

            case Data.ElementTypeDataArray:
                var arrayDiff = CreateDiff(DataArrayToData(oldData.GetDataArray(key)!), DataArrayToData(newData.GetDataArray(key)!));
                if (arrayDiff.Count > 0)
                {
                    arrayDiff.PutByte(TypeKey, TypeDataArray);
                    diff.PutData(PrefixChanged + key, arrayDiff);
                }
                break;

            case Data.ElementTypeData:
                var treeDiff = CreateDiff(oldData.GetData(key)!, newData.GetData(key)!);
                if (treeDiff.Count > 0)
                    diff.PutData(PrefixChanged + key, treeDiff);
                break;

            default:
                throw new NotSupportedException($"Unsupported type {newElement.Type}");
        }
    }

    /// <summary>Fails when the element isn't there or is no array where one changed: the two sides are out of step.</summary>
    private static void ApplyChange(Data data, string key, Data diffData, string prefixedKey)
    {
        var oldType = data.GetElementType(key);
        var change = diffData.Get(prefixedKey);

        switch (change.Type)
        {
            case Data.ElementTypeData when diffData.GetData(prefixedKey)!.ContainsKey(TypeKey):
                var array = data.GetDataArray(key) ?? throw new InvalidDataException($"The changed array '{key}' is null.");
                data.PutDataArray(key, DataArrayFromData(ApplyDiff(DataArrayToData(array), diffData.GetData(prefixedKey)!)));
                break;

            case Data.ElementTypeData when oldType == Data.ElementTypeData:
                ApplyDiff(data.GetData(key)!, diffData.GetData(prefixedKey)!);
                break;

            case >= Data.ElementTypeNull and <= Data.ElementTypeData:
                data.Put(key, Copy(change));
                break;

            default:
                throw new NotSupportedException($"Unsupported change in type {change.Type}");
        }
    }

    private static DataWrapper Copy(DataWrapper element)
    {
        switch (element.Data)
        {
            case ISFSObject sfsObject:
                var (tree, treeCopy) = (new Data(sfsObject), new Data());
                foreach (var key in tree.GetKeys())
                    treeCopy.Put(key, Copy(tree.Get(key)));
                return new(element.Type, treeCopy.SfsObject);

            case ISFSArray sfsArray:
                var (array, arrayCopy) = (new DataArray(sfsArray), new DataArray());
                for (var i = 0; i < array.Count; i++)
                    arrayCopy.Add(Copy(array.Get(i)));
                return new(element.Type, arrayCopy.SfsArray);

            default:
                return element;
        }
    }
}
