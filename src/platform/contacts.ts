import {
  Contact,
  ContactField,
  ContactsSortOrder,
  getPermissionsAsync,
  requestPermissionsAsync,
} from 'expo-contacts';
import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

export type PhoneContact = {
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

/** The phone's address book in alphabetical order, without pictures. */
export async function getContacts(): Promise<PhoneContact[]> {
  const { GIVEN_NAME, FAMILY_NAME, PHONES } = ContactField;
  const contacts = await Contact.getAllDetails([GIVEN_NAME, FAMILY_NAME, PHONES] as const, {
    sortOrder: ContactsSortOrder.GivenName,
  });
  return contacts.map(({ givenName, familyName, phones }) => ({
    givenName: givenName ?? undefined,
    familyName: familyName ?? undefined,
    phoneNumbers: phones.flatMap(({ number }) => (number ? [{ number }] : [])),
  }));
}
