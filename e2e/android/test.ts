import { expect, test as journey } from '../fixtures.ts';
import { Phone } from './Phone.ts';

/** `test` with phones: `newPhone()` starts the app on one. Its crashes and faults in layouts fail the journey. */
export const test = journey.extend<{ newPhone: () => Phone }>({
  newPhone: async ({ bank }, use) => {
    const phones: Phone[] = [];
    await use(() => {
      const phone = new Phone(bank.url);
      phones.push(phone);
      return phone;
    });
    for (const phone of phones) phone.switchOff();
    expect(phones.flatMap(({ crashes }) => crashes)).toEqual([]);
  },
});
