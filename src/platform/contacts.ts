import {
  Contact,
  ContactField,
  ContactsSortOrder,
  getPermissionsAsync,
  requestPermissionsAsync,
} from 'expo-contacts';
import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

export type PhoneContact = {
  /** With any second names. */
  givenName: string | undefined;
  familyName: string | undefined;
  phoneNumbers: { number: string }[];
};

/** Whether the app may read the phone's address book, without asking the customer. */
export const hasPermission = (): Promise<boolean> =>
  getPermissionsAsync().then(
    ({ granted }) => granted,
    () => false,
  );

/** Asks the customer for permission. Android shows the reason to customers who refused before. */
export async function requestPermission(reason?: Rationale): Promise<boolean> {
  if (Platform.OS !== 'android') return (await requestPermissionsAsync()).granted;
  const answer = await PermissionsAndroid.request('android.permission.READ_CONTACTS', reason);
  return answer === 'granted';
}

/** The contacts in the phone's address book that have a number, in alphabetical order and without pictures. */
export async function getContacts(): Promise<PhoneContact[]> {
  const { GIVEN_NAME, MIDDLE_NAME, FAMILY_NAME, PHONES } = ContactField;
  const contacts = await Contact.getAllDetails([GIVEN_NAME, MIDDLE_NAME, FAMILY_NAME, PHONES] as const, {
    sortOrder: ContactsSortOrder.GivenName,
  });
  return contacts
    .map(({ givenName, middleName, familyName, phones }) => ({
      // Android keeps second names apart. Without them, María Elena and María Luz would look the same.
      givenName: [givenName, middleName].filter(Boolean).join(' ') || undefined,
      familyName: familyName ?? undefined,
      phoneNumbers: phones.flatMap(({ number }) => (number ? [{ number }] : [])),
    }))
    .filter(({ phoneNumbers }) => phoneNumbers.length > 0);
}
