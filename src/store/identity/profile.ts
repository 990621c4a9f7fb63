import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { IdentityUserInfo } from '@/services/identityClaims';
import { toExpiryText } from '@/utils/dates';
import { patch } from '@/utils/patch';

export type UserType = 'personal' | 'business';

/** The signed-in customer. Signed in means that there is a token. */
export interface UserProfile {
  /** The subject at the identity provider. */
  id: string | null;
  /** A sign-in step is running. */
  isLoading: boolean;
  token: string | null;
  name: string | null;
  /** "New NRIC", "Passport", "Military", "Police", "Business Registration Number", "Company without BRN" or what the back end says. */
  idType: string | null;
  /** As shown: the number of an identity card has its hyphens. */
  idValue?: string | null;
  phone: string | null;
  email: string | null;
  isPushNotification: boolean;
  nickname: string | null;
  /** "default", or the photo that the customer chose. */
  headerImg: string;
  /** The back end found the services of this identity verified. */
  isValidated: boolean;
  /** The back end holds services for this identity. */
  isCustomer: boolean;
  /** The back-end sign-in has started or finished. */
  isLoginSB: boolean;
  /** The last back-end sign-in failed. */
  hasValidationError: boolean;
  pictureUri: string | null;
  userType: UserType;
  idaasData: IdentityUserInfo | null;
  isUpdateId: boolean;
  accountTypeMode: string;
  refreshToken: string | null;
  accessTokenExpirationDate: string | null;
  /** When the token was asked for, in milliseconds by the phone's clock. */
  tokenSince?: number;
  refreshTokenError: unknown;
  /** The day on which the mobile number was last changed or confirmed. */
  updatedDateTimeMobileNumber: string | null;
  /** The token of the mobile order journey. */
  quasorJwtToken: string | null;
  hasJwtTokenError: boolean | null;
  nricType?: string;
  businessHeaderImg?: string;
  accountMode?: 'CONSUMER' | 'BUSINESS';
  /** The device on which this customer signed in, and the device as it names itself now. */
  uniqueId?: string;
  newUniqueId?: string;
}

/** What the back end calls the kind of a customer. */
export const scopeOf = ({ userType }: UserProfile) => (userType === 'business' ? 'SME' : 'CONSUMER');

const nobody = {
  id: null,
  token: null,
  refreshToken: null,
  accessTokenExpirationDate: null,
  name: null,
  idType: null,
  idValue: null,
  phone: null,
  email: null,
  nickname: null,
  pictureUri: null,
  idaasData: null,
  quasorJwtToken: null,
  updatedDateTimeMobileNumber: null,
  isLoading: false,
  isValidated: false,
  isCustomer: false,
  isLoginSB: false,
  hasValidationError: false,
  isPushNotification: true,
} satisfies Partial<UserProfile>;

const initialState: UserProfile = {
  ...nobody,
  headerImg: 'default',
  userType: 'personal',
  isUpdateId: false,
  accountTypeMode: 'CONSUMER',
  accountMode: 'CONSUMER',
  refreshTokenError: null,
  hasJwtTokenError: null,
};

/** What is left of a customer before the next one signs in. The photo and the ids of the device outlive both. */
export const beforeSignIn = ({ headerImg }: UserProfile): Partial<UserProfile> => ({
  ...nobody,
  headerImg,
  businessHeaderImg: headerImg,
});

export const signedOut = (profile: UserProfile): Partial<UserProfile> => ({
  ...beforeSignIn(profile),
  userType: 'personal',
  accountMode: 'CONSUMER',
});

type Tokens = Pick<UserProfile, 'refreshToken' | 'accessTokenExpirationDate' | 'tokenSince'> & { accessToken: string };
type Identity = Pick<UserProfile, 'idType' | 'idValue' | 'userType' | 'nickname' | 'name' | 'idaasData'>;

export const profileSet = createAction<{ key: keyof UserProfile; value: unknown }>('persist/SET_PROFILE');
export const loggedOut = createAction<Partial<UserProfile>>('persist/LOGOUT');
/** Whatever keeps messages for the customer empties itself. */
export const optOutNotification = createAction('persist/OPTOUT_NOTIFICATION');
export const loginStarted = createAction('persist/LOGIN');
export const loginSucceeded = createAction<Partial<UserProfile>>('persist/LOGIN_SUCCESS');
export const loginFailed = createAction('persist/LOGIN_FAIL');
export const loginDataSet = createAction<Partial<UserProfile>>('persist/SET_LOGIN_DATA');
export const userTypeSelected = createAction('persist/USER_TYPE_SELECTED');
export const userProfileUpdated = createAction<Pick<UserProfile, 'id' | 'pictureUri'>>('persist/UPDATE_USER_PROFILE');
export const setHeaderImage = createAction<string>('persist/SET_HEADER_IMG');
export const resetHeaderImage = createAction('persist/RESET_HEADER_IMG');
export const profileValidated = createAction<boolean>('persist/VALIDATE_PROFILE');
export const idUpdated = createAction<Identity>('persist/UPDATE_ID_DISPATCH_SUCCESS');
export const idUpdateFailed = createAction('persist/UPDATE_ID_DISPATCH_FAILED');
export const validationStarted = createAction('persist/UPDATE_PROFILE_VALIDATION');
export const validationAnswered = createAction('persist/UPDATE_PROFILE_VALIDATION_PARTIAL');
export const validationSucceeded = createAction<Pick<UserProfile, 'isValidated' | 'isCustomer'>>(
  'persist/UPDATE_PROFILE_VALIDATION_SUCCESS',
);
export const validationFailed = createAction<Failure>('persist/UPDATE_PROFILE_VALIDATION_FAILED');
/** Sent without a payload at the start of a switch and when it fails. */
export const profileSwitched = createAction<
  Pick<UserProfile, 'userType' | 'idType' | 'idValue' | 'isValidated' | 'isCustomer' | 'accountMode'> | undefined
>('persist/SWITCH_PROFILE_SUCCESS');
export const switchUserType = createAction<UserType>('persist/SWITCH_USER_TYPE');
export const profileReset = createAction('persist/RESET_PROFILE');
export const tokenRemained = createAction('persist/REMAIN_TOKEN');
export const tokenUpdateStarted = createAction('persist/UPDATE_TOKEN');
export const tokenUpdated = createAction<Tokens>('persist/UPDATE_TOKEN_SUCCESS');
export const tokenUpdateFailed = createAction('persist/UPDATE_TOKEN_FAILED');
export const refreshTokenFailed = createAction<unknown>('persist/REFRESH_TOKEEN_FAILED');
export const newUniqueIdStarted = createAction('persist/GET_NEW_UNIQUE_ID');
export const newUniqueIdSet = createAction<string>('persist/GET_NEW_UNIQUE_ID_SUCCESS');
export const uniqueIdStarted = createAction('persist/SET_UNIQUE_ID');
export const uniqueIdSet = createAction<string>('persist/SET_UNIQUE_ID_SUCCESS');
export const mobileNumberConfirmed = createAction<string>('persist/SET_DATE_TIME_MOBILE_NUMBER_UPDATED');
export const convertStarted = createAction('persist/CONVERT_IDAAS_JWT');
export const convertSucceeded = createAction<{ token: string }>('persist/CONVERT_IDAAS_JWT_SUCCESS');
export const convertFailed = createAction<unknown>('persist/CONVERT_IDAAS_JWT_FAILED');

const fieldsGiven = isAnyOf(loggedOut, loginDataSet, userProfileUpdated, idUpdated, profileSwitched);

export const profile = createReducer(initialState, (on) =>
  on
    .addCase(profileSet, (state, { payload: { key, value } }) =>
      patch(state, { [key]: value === 'toggle' ? !state.isPushNotification : value }),
    )
    .addCase(loginSucceeded, (state, { payload }) => {
      // The device on which a customer signs in is theirs: another one later ends the session.
      patch(state, { ...payload, isLoading: true, uniqueId: state.newUniqueId });
    })
    .addCase(setHeaderImage, (state, { payload }) => patch(state, { headerImg: payload }))
    .addCase(resetHeaderImage, (state) => patch(state, { headerImg: 'default' }))
    .addCase(profileValidated, (state, { payload }) => patch(state, { isValidated: payload }))
    .addCase(validationStarted, (state) => patch(state, { isLoginSB: true, isLoading: true }))
    .addCase(validationAnswered, (state) => patch(state, { isLoading: false }))
    .addCase(validationSucceeded, (state, { payload: { isValidated, isCustomer } }) =>
      patch(state, { isValidated, isCustomer, hasValidationError: false, isLoginSB: true, isLoading: false }),
    )
    .addCase(validationFailed, (state) =>
      patch(state, { hasValidationError: true, isLoginSB: false, isLoading: false }),
    )
    .addCase(switchUserType, (state, { payload }) => patch(state, { userType: payload }))
    .addCase(profileReset, () => initialState)
    .addCase(tokenUpdated, (state, { payload }) => {
      state.token = payload.accessToken;
      state.accessTokenExpirationDate = toExpiryText(payload.accessTokenExpirationDate);
      state.tokenSince = payload.tokenSince;
      // A provider need not answer with a new refresh token: then the old one goes on.
      state.refreshToken = payload.refreshToken ?? state.refreshToken;
    })
    .addCase(refreshTokenFailed, (state, { payload }) => patch(state, { refreshTokenError: payload }))
    .addCase(newUniqueIdSet, (state, { payload }) => patch(state, { newUniqueId: payload }))
    .addCase(uniqueIdSet, (state, { payload }) => patch(state, { uniqueId: payload }))
    .addCase(mobileNumberConfirmed, (state, { payload }) => patch(state, { updatedDateTimeMobileNumber: payload }))
    .addCase(convertStarted, (state) =>
      patch(state, { hasJwtTokenError: false, isLoading: true, quasorJwtToken: null }),
    )
    .addCase(convertSucceeded, (state, { payload }) =>
      patch(state, { hasJwtTokenError: false, isLoading: false, quasorJwtToken: payload.token }),
    )
    .addCase(convertFailed, (state) => patch(state, { hasJwtTokenError: true, isLoading: false, quasorJwtToken: null }))
    .addMatcher(fieldsGiven, (state, { payload }) => patch(state, { ...payload })),
);
