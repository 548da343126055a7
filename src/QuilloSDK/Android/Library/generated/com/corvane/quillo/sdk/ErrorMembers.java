// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;

abstract class ErrorMembers {
    public static String AUTHENTICATION_ERROR;
    public static String AUTHENTICATION_ERROR_API_VERSION_OBSOLETE;
    public static String AUTHENTICATION_ERROR_USER_NAME_NOT_RECOGNIZED;
    public static String AUTHENTICATION_ERROR_WRONG_PASSWORD_FOR_USER;
    public static final String CONNECTION_ERROR = "quillo.connection_error";
    public static final String FACEBOOK_ACCOUNT_ALREADY_CONNECTED = "user_profile.facebook.account_already_connected";
    public static final String INTERNAL_ERROR = "quillo.error";
    public static final String INVALID_REQUEST_DATA = "request.invalid_params";
    public static final String LEADERBOARD_UNKNOWN = "leaderboard.identifier.unknown";
    public static final String SERVER_ERROR = "request.internal_error";
    public static String SMARTFOX_ERROR;
    public static String SMARTFOX_ERROR_PARAM_ERROR_CODE;
    public static String SMARTFOX_ERROR_PARAM_ERROR_MSG;
    public static final String USER_EMAIL_ALREADY_IN_USE = "user_profile.email.already_in_use";
    public static final String USER_NAME_ALREADY_TAKEN = "user.name.already_taken";
    public static final String USER_NAME_WRONG_FORMAT = "user.name.invalid_format";
    public static final String USER_OLD_PASSWORD_IS_INVALID = "auth.old_password_is_invalid";
    public static final String USER_PROFILE_VARIABLE_UNKNOWN = "user_profile.variable.unknown";
    public static final String USER_PROFILE_VARIABLE_WRONG_VALUE_TYPE = "user_profile.variable.invalid_type";
    public static final String VALIDATION_ERROR_EMPTY_VALUE_NOT_ALLOWED = "validation.empty_value_not_allowed";
    public static final String VALIDATION_ERROR_INVALID_EMAIL_FORMAT = "validation.invalid_email_format";
    public static final String VALIDATION_ERROR_VALUE_OUT_OF_SET = "validation.value_out_of_set";
    public static final String VALIDATION_ERROR_VALUE_TOO_SHORT = "validation.value_too_short";
    public static final String VALIDATION_ERROR_VALUE_WRONG_LENGTH = "validation.value_has_wrong_length";
    public static Error createAuthenticationError() { throw new UnsupportedOperationException("createAuthenticationError"); }
    public static Error createAuthenticationError(short errorCode) { throw new UnsupportedOperationException("createAuthenticationError"); }
    public static Error createConnectionError() { throw new UnsupportedOperationException("createConnectionError"); }
    public static Error createInternalError() { throw new UnsupportedOperationException("createInternalError"); }
    public static Error createSmartFoxError(Short errorCode, String errorMsg) { throw new UnsupportedOperationException("createSmartFoxError"); }
    public static Error createValueTooShortError(int minLength, String fieldName) { throw new UnsupportedOperationException("createValueTooShortError"); }
    public String getDump(boolean format) { throw new UnsupportedOperationException("getDump"); }
    public String getFieldName() { throw new UnsupportedOperationException("getFieldName"); }
    public String getId() { throw new UnsupportedOperationException("getId"); }
    public Integer getIntParam(String name) { throw new UnsupportedOperationException("getIntParam"); }
    public ISFSObject getParams() { throw new UnsupportedOperationException("getParams"); }
    public Short getShortParam(String name) { throw new UnsupportedOperationException("getShortParam"); }
    public boolean isValid() { throw new UnsupportedOperationException("isValid"); }
}
