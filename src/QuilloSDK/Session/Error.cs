/*
 * Wraps the platform's error object and passes on its identifier. Callers tell errors apart by
 * comparing Id with the constants; an identifier that matches none of them still comes through
 * unchanged, so code that branches on Id needs a default case.
 */
using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>Why the server refused something. The constants are the identifiers it is known to give.</summary>
public sealed class Error(IErrorImpl impl)
{
    /// <summary>
    /// These texts are compared with what arrives from the server, so they must match it letter for
    /// letter. The compiler copies constants into the assemblies that use them, which therefore
    /// need rebuilding when a value changes.
    /// </summary>
    public const string ServerError = "request.internal_error";
    public const string InvalidRequestData = "request.invalid_params";
    public const string ValidationErrorEmptyValueNotAllowed = "validation.empty_value_not_allowed";
    public const string ValidationErrorValueWrongLength = "validation.value_has_wrong_length";
    public const string ValidationErrorInvalidEmailFormat = "validation.invalid_email_format";
    public const string ValidationErrorValueOutOfSet = "validation.value_out_of_set";
    public const string ValidationErrorValueTooShort = "validation.value_too_short";
    public const string UserOldPasswordIsInvalid = "auth.old_password_is_invalid";
    public const string UserNameAlreadyTaken = "user.name.already_taken";
    public const string UserNameWrongFormat = "user.name.invalid_format";
    public const string UserProfileVariableUnknown = "user_profile.variable.unknown";
    public const string UserProfileVariableWrongValueType = "user_profile.variable.invalid_type";
    public const string UserEmailAlreadyInUse = "user_profile.email.already_in_use";
    public const string FacebookAccountAlreadyConnected = "user_profile.facebook.account_already_connected";
    public const string LeaderboardUnknown = "leaderboard.identifier.unknown";
    public const string InternalError = "quillo.error";

    public IErrorImpl Impl { get; set; } = impl;

    public string Id => Impl.Id;

    /// <summary>
    /// Null gives null; the attribute lets the compiler know that a non-null argument gives a
    /// non-null error.
    /// </summary>
    [return: NotNullIfNotNull(nameof(impl))]
    public static Error? Create(IErrorImpl? impl) => impl is null ? null : new Error(impl);

    /// <summary>
    /// The platform object's own text, which need not equal Id.
    /// </summary>
    public override string? ToString() => Impl.ToString();
}
