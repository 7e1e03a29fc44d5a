import { LUMONET_URL } from '@/constants/config';
import { IsCloseSession, NOTIFICATION_ID } from '@/constants/storageKeys';
import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { brand, carrier, deviceName, model, platformName, uniqueId } from '@/platform/device';
import { engagement } from '@/platform/engagement';
import { onTokenRefresh } from '@/platform/push';
import * as storage from '@/platform/storage';
import { AppActions } from '@/store/appSlice';
import SessionStore, { clearCustomer, emptyUser } from '@/store/SessionStore';
import { ShortcutsActions } from '@/store/shortcutsSlice';
import { sha1, sha512 } from '@/utils/hash';
import { noop } from '@/utils/noop';

import type * as T from './AuthService.types';
import { HttpClient } from './http/HttpClient';
import { loanProofs } from './loanProofs';
import { SecurePhoneService } from './SecurePhoneService';
import { awaitedLogin } from './session/awaitedLogin';
import { expireToken } from './session/expireToken';
import { leaveSession } from './session/leaveSession';
import { SessionTimeout } from './session/SessionTimeout';

const USER_URL = `${LUMONET_URL}api/v1/user/`;
const PHONE_URL = `${LUMONET_URL}api/v1/second-factor/phone-validation/unauthenticated/`;
const APPLICATION = 'LUMONET_APP';

/** For what the answer to a login lacks: the customer gets in without it. */
const UNKNOWN = {
  code: '',
  email: '',
  documentNumber: '',
  documentType: '',
  firstName: '',
  lastName: '',
  cuil: '',
  referralCode: '',
};

const documentOf = (dni: string) => ({ documentNumber: dni, documentType: 'DNI' });

function userOf(answer: T.LoginResponse): T.User {
  const { email, username, token, documentType, referralCode } = answer;
  if (!token) throw new Error('The bank let nobody in');
  // The bank may send the document, the CUIL and the device's code as numbers. The app hashes and compares texts.
  const documentNumber = String(answer.documentNumber);
  return {
    deviceCode: String(answer.code),
    email,
    username,
    token,
    dni: documentNumber,
    dniType: documentType,
    firstName: answer.firstName,
    lastName: answer.lastName,
    referralCode,
    taxInfo: {
      id: documentNumber,
      docId: String(answer.cuil),
      type: answer.fiscalDocumentType || 'CUIL',
      documentNumber,
    },
  };
}

/** Tells analytics and campaigns who has logged in. Crash reports only get the device's code. */
function identify({ taxInfo, dni, deviceCode, email, firstName, lastName }: T.User): void {
  analytics.setUserId(taxInfo.id);
  analytics.setUserProperty('id', taxInfo.id);
  crashReports.setUserId(deviceCode);
  const name = [firstName, lastName].filter(Boolean).join(' ');
  engagement.userLogin({ Identity: dni, Name: name, Email: email });
}

let stopListening = noop;

/** Login, logout, the biometric key, and recovery of a forgotten user name or password. */
export const AuthService = {
  /**
   * Logs in. If any step fails, nobody is logged in afterwards. Also fails when `isAwaited` says that the login was
   * cancelled meanwhile, and then revokes the new session's token.
   */
  async login(
    { userName, password, signature }: T.LoginCredentials,
    isAwaited = awaitedLogin(),
  ): Promise<T.User> {
    SessionTimeout.stop(); // the last session's timer must not end this one
    await AuthService.closeSession();
    const user = userOf(
      await AuthService.lumonetLogin({ userName, password: password && sha512(password), signature }),
    );
    if (!isAwaited()) {
      expireToken(user.token, user.taxInfo.docId).catch(noop);
      throw new Error('The login was called off');
    }
    try {
      await AuthService.saveUser(user);
    } catch (error) {
      if (isAwaited()) void leaveSession();
      throw error;
    }
    identify(user);
    SessionTimeout.start();
    await storage.setItem(IsCloseSession, 'false').catch(noop);
    stopListening();
    stopListening = onTokenRefresh((token) => void AuthService.onTokenRefresh(token));
    return user;
  },

  /** Sends the login request, without starting a session: see `login`. `password` is already hashed. */
  async lumonetLogin({ userName, password, signature }: T.LoginCredentials): Promise<T.LoginResponse> {
    const body: T.LoginRequest = {
      username: userName,
      ...(!signature && password !== undefined && { password }),
      description: deviceName,
      brand,
      carrier,
      model,
      notificationId: SessionStore.notificationId,
      operatingSystem: platformName,
      code: await uniqueId(),
      privateDataBiometric: signature ? { privateDataEncoded: signature, userName } : {},
    };
    return HttpClient.post(`${USER_URL}login`, body).record({ username: userName, ...UNKNOWN });
  },

  /** Makes `user` the current customer, and clears the data of the previous one, who may have been somebody else. */
  async saveUser(user: T.User): Promise<void> {
    AppActions.forgetCustomer();
    ShortcutsActions.forgetCustomer();
    clearCustomer();
    void loanProofs.forget();
    if (user.dni !== SessionStore.user.dni) {
      AppActions.setShowDisabledBlackCardUpgrade({ showDisabledBlackCardUpgrade: true });
      SessionStore.cryptoEnabled = false;
    }
    SessionStore.user = { ...emptyUser(), ...user };
    await SecurePhoneService.removePublicKeyIfPhoneIsUnsecure();
  },

  /** Ends the previous session if this device has it stored as still open. */
  async closeSession(): Promise<void> {
    const closed = await storage.getItem(IsCloseSession).catch(() => null);
    if (closed === 'false') void leaveSession();
  },

  expiresToken: expireToken,

  async onTokenRefresh(token: string): Promise<void> {
    await SecurePhoneService.updateNotificationId({ notificationId: token, deviceCode: await uniqueId() });
    SessionStore.notificationId = token;
    storage.setItem(NOTIFICATION_ID, token).catch(noop);
  },

  saveBioPublicKey: (publicKey: string): Promise<unknown> =>
    HttpClient.post(`${USER_URL}public-key`, { publicKeyAlgoritm: publicKey }).changesNothing().done(),
  deleteBioPublicKey: (): Promise<unknown> =>
    HttpClient.dilit(`${USER_URL}public-key`).changesNothing().done(),
  /** Whether the bank knows a biometric key of this customer. */
  checkBioKeys: (): Promise<boolean> => HttpClient.get(`${USER_URL}public-key/active`).flag(),

  /** E-mails a link to choose a new password. Returns the masked address, if the bank tells it. */
  async resetPassword({ username, dni }: { username: string; dni: string }): Promise<string> {
    const body = { ...documentOf(dni), username };
    const { email } = await HttpClient.post(`${USER_URL}forbidden/password/start`, body)
      .noLog()
      .record<T.SentTo>({ email: '' });
    return email;
  },

  /** `hidenPhone` is empty when the bank has no phone of the customer. */
  validateUserForgotPassword: ({
    username,
    dni,
  }: {
    username: string;
    dni: string;
  }): Promise<T.PhoneToValidate> =>
    HttpClient.post(`${PHONE_URL}start?checkUsername=true`, {
      ...documentOf(dni),
      username,
      application: APPLICATION,
    })
      .noLog()
      .record({ hidenPhone: '' }),

  validateUserForgotUser: ({ dni }: { dni: string }): Promise<T.PhoneToValidate> =>
    HttpClient.post(`${PHONE_URL}start?checkUsername=false`, documentOf(dni))
      .noLog()
      .record({ hidenPhone: '' }),

  async sendSms({ dni }: { dni: string }): Promise<void> {
    await HttpClient.post(`${PHONE_URL}send-sms`, { ...documentOf(dni), application: APPLICATION }).done();
  },

  /** `code`: the 4 digits that came by SMS. */
  async verifyToken({ dni, code }: { dni: string; code: string }): Promise<void> {
    await HttpClient.post(`${PHONE_URL}finish`, { dni, code }).done();
  },

  /** Sets a new password. `token` comes from the link in the e-mail. */
  async confirmNewPassword({
    password,
    username,
    dni,
    token,
  }: {
    password: string;
    username: string;
    dni: string;
    token: string;
  }): Promise<void> {
    const body = {
      ...documentOf(dni),
      username,
      password: sha512(password),
      token,
      // The bank still keeps this customer's password under the older hash, and compares with that.
      passwordOld: SessionStore.sha512 === 'ENABLED' ? sha1(password) : null,
    };
    await HttpClient.post(`${USER_URL}forbidden/password/finish`, body).noLog().done();
  },

  /** E-mails the customer their user name. Returns the masked address, if the bank tells it. */
  async forgotUsername({ dni }: { dni: string }): Promise<string> {
    const { email } = await HttpClient.post(`${USER_URL}forbidden/username`, documentOf(dni))
      .noLog()
      .record<T.SentTo>({ email: '' });
    return email;
  },
};
