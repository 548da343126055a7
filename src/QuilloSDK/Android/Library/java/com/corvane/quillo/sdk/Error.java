package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;

/** Why something was refused. */
public class Error extends ErrorMembers {
    static {
        SERVER_ERROR = "request.internal_error";
        INVALID_REQUEST_DATA = "request.invalid_params";
        VALIDATION_ERROR_EMPTY_VALUE_NOT_ALLOWED = "validation.empty_value_not_allowed";
        VALIDATION_ERROR_VALUE_WRONG_LENGTH = "validation.value_has_wrong_length";
        VALIDATION_ERROR_INVALID_EMAIL_FORMAT = "validation.invalid_email_format";
        VALIDATION_ERROR_VALUE_OUT_OF_SET = "validation.value_out_of_set";
        VALIDATION_ERROR_VALUE_TOO_SHORT = "validation.value_too_short";
        USER_OLD_PASSWORD_IS_INVALID = "auth.old_password_is_invalid";
        USER_NAME_ALREADY_TAKEN = "user.name.already_taken";
        USER_NAME_WRONG_FORMAT = "user.name.invalid_format";
        USER_PROFILE_VARIABLE_UNKNOWN = "user_profile.variable.unknown";
        USER_PROFILE_VARIABLE_WRONG_VALUE_TYPE = "user_profile.variable.invalid_type";
        USER_EMAIL_ALREADY_IN_USE = "user_profile.email.already_in_use";
        FACEBOOK_ACCOUNT_ALREADY_CONNECTED = "user_profile.facebook.account_already_connected";
        LEADERBOARD_UNKNOWN = "leaderboard.identifier.unknown";
        INTERNAL_ERROR = "quillo.error";
        CONNECTION_ERROR = "quillo.connection_error";
    }

    private final String id, fieldName;
    private final ISFSObject params;

    public Error(ISFSObject told) { this(told.getUtfString("id"), told, null); }

    public Error(String id, ISFSObject params, String fieldName) {
        this.id = id;
        this.params = params;
        this.fieldName = fieldName;
    }

    public static Error createConnectionError() { return new Error(CONNECTION_ERROR, null, null); }
    public static Error createInternalError() { return new Error(INTERNAL_ERROR, null, null); }

    @Override public String getId() { return id; }
    @Override public String getFieldName() { return fieldName; }
    @Override public ISFSObject getParams() { return params; }
    @Override public String toString() { return "Error " + id; }
}
