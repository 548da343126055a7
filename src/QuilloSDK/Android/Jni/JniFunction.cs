namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>The places of the functions in the table that Java gives each thread.</summary>
internal enum JniFunction
{
    FindClass = 6,
    ExceptionOccurred = 15,
    ExceptionClear = 17,
    PushLocalFrame = 19,
    PopLocalFrame = 20,
    NewGlobalRef = 21,
    DeleteGlobalRef = 22,
    DeleteLocalRef = 23,
    NewObjectA = 30,
    IsInstanceOf = 32,

    GetMethodID = 33,
    CallObjectMethodA = 36,
    CallBooleanMethodA = 39,
    CallByteMethodA = 42,
    CallShortMethodA = 48,
    CallIntMethodA = 51,
    CallLongMethodA = 54,
    CallFloatMethodA = 57,
    CallDoubleMethodA = 60,
    CallVoidMethodA = 63,

    GetFieldID = 94,
    GetObjectField = 95,
    GetIntField = 100,

    GetStaticMethodID = 113,
    CallStaticObjectMethodA = 116,
    CallStaticBooleanMethodA = 119,
    CallStaticByteMethodA = 122,
    CallStaticShortMethodA = 128,
    CallStaticIntMethodA = 131,
    CallStaticLongMethodA = 134,
    CallStaticFloatMethodA = 137,
    CallStaticDoubleMethodA = 140,
    CallStaticVoidMethodA = 143,

    GetStaticFieldID = 144,
    GetStaticObjectField = 145,
    GetStaticByteField = 147,
    GetStaticShortField = 149,
    GetStaticIntField = 150,
    GetStaticLongField = 151,
    GetStaticFloatField = 152,
    GetStaticDoubleField = 153,

    NewString = 163,
    GetStringLength = 164,
    GetStringRegion = 220,

    GetArrayLength = 171,
    NewObjectArray = 172,
    GetObjectArrayElement = 173,
    SetObjectArrayElement = 174,
    NewByteArray = 176,
    NewCharArray = 177,
    GetByteArrayRegion = 200,
    GetCharArrayRegion = 201,
    GetIntArrayRegion = 203,
    SetByteArrayRegion = 208,
    SetCharArrayRegion = 209,

    RegisterNatives = 215,
}
