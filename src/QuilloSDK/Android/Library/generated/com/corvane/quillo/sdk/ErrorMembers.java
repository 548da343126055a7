// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;

abstract class ErrorMembers {
    public static String AUTHENTICATION_ERROR;
    public static String AUTHENTICATION_ERROR_API_VERSION_OBSOLETE;
    public static String AUTHENTICATION_ERROR_USER_NAME_NOT_RECOGNIZED;
    public static String AUTHENTICATION_ERROR_WRONG_PASSWORD_FOR_USER;
    public static String CONNECTION_ERROR;
    public static String FACEBOOK_ACCOUNT_ALREADY_CONNECTED;
    public static String INTERNAL_ERROR;
    public static String INVALID_REQUEST_DATA;
    public static String LEADERBOARD_UNKNOWN;
    public static String SERVER_ERROR;
    public static String SMARTFOX_ERROR;
    public static String SMARTFOX_ERROR_PARAM_ERROR_CODE;
    public static String SMARTFOX_ERROR_PARAM_ERROR_MSG;
    public static String USER_EMAIL_ALREADY_IN_USE;
    public static String USER_NAME_ALREADY_TAKEN;
    public static String USER_NAME_WRONG_FORMAT;
    public static String USER_OLD_PASSWORD_IS_INVALID;
    public static String USER_PROFILE_VARIABLE_UNKNOWN;
    public static String USER_PROFILE_VARIABLE_WRONG_VALUE_TYPE;
    public static String VALIDATION_ERROR_EMPTY_VALUE_NOT_ALLOWED;
    public static String VALIDATION_ERROR_INVALID_EMAIL_FORMAT;
    public static String VALIDATION_ERROR_VALUE_OUT_OF_SET;
    public static String VALIDATION_ERROR_VALUE_TOO_SHORT;
    public static String VALIDATION_ERROR_VALUE_WRONG_LENGTH;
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
