// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class ErrorMembers {
public static java.lang.String AUTHENTICATION_ERROR;
public static java.lang.String AUTHENTICATION_ERROR_API_VERSION_OBSOLETE;
public static java.lang.String AUTHENTICATION_ERROR_USER_NAME_NOT_RECOGNIZED;
public static java.lang.String AUTHENTICATION_ERROR_WRONG_PASSWORD_FOR_USER;
public static java.lang.String CONNECTION_ERROR;
public static java.lang.String FACEBOOK_ACCOUNT_ALREADY_CONNECTED;
public static java.lang.String INTERNAL_ERROR;
public static java.lang.String INVALID_REQUEST_DATA;
public static java.lang.String LEADERBOARD_UNKNOWN;
public static java.lang.String SERVER_ERROR;
public static java.lang.String SMARTFOX_ERROR;
public static java.lang.String SMARTFOX_ERROR_PARAM_ERROR_CODE;
public static java.lang.String SMARTFOX_ERROR_PARAM_ERROR_MSG;
public static java.lang.String USER_EMAIL_ALREADY_IN_USE;
public static java.lang.String USER_NAME_ALREADY_TAKEN;
public static java.lang.String USER_NAME_WRONG_FORMAT;
public static java.lang.String USER_OLD_PASSWORD_IS_INVALID;
public static java.lang.String USER_PROFILE_VARIABLE_UNKNOWN;
public static java.lang.String USER_PROFILE_VARIABLE_WRONG_VALUE_TYPE;
public static java.lang.String VALIDATION_ERROR_EMPTY_VALUE_NOT_ALLOWED;
public static java.lang.String VALIDATION_ERROR_INVALID_EMAIL_FORMAT;
public static java.lang.String VALIDATION_ERROR_VALUE_OUT_OF_SET;
public static java.lang.String VALIDATION_ERROR_VALUE_TOO_SHORT;
public static java.lang.String VALIDATION_ERROR_VALUE_WRONG_LENGTH;
public static com.corvane.quillo.sdk.Error createAuthenticationError() { throw new UnsupportedOperationException(); }
public static com.corvane.quillo.sdk.Error createAuthenticationError(short a0) { throw new UnsupportedOperationException(); }
public static com.corvane.quillo.sdk.Error createConnectionError() { throw new UnsupportedOperationException(); }
public static com.corvane.quillo.sdk.Error createInternalError() { throw new UnsupportedOperationException(); }
public static com.corvane.quillo.sdk.Error createSmartFoxError(java.lang.Short a0, java.lang.String a1) { throw new UnsupportedOperationException(); }
public static com.corvane.quillo.sdk.Error createValueTooShortError(int a0, java.lang.String a1) { throw new UnsupportedOperationException(); }
public java.lang.String getDump(boolean a0) { throw new UnsupportedOperationException(); }
public java.lang.String getFieldName() { throw new UnsupportedOperationException(); }
public java.lang.String getId() { throw new UnsupportedOperationException(); }
public java.lang.Integer getIntParam(java.lang.String a0) { throw new UnsupportedOperationException(); }
public com.smartfoxserver.v2.entities.data.ISFSObject getParams() { throw new UnsupportedOperationException(); }
public java.lang.Short getShortParam(java.lang.String a0) { throw new UnsupportedOperationException(); }
public boolean isValid() { throw new UnsupportedOperationException(); }
}
