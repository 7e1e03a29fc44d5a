import { area } from '../frame/area.ts';
import type { Customer } from '../frame/Customer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';

type Phone = { countryCode: string; areaCode: string; phoneNumber: string };
type Start = Phone & { validationMethod: string };

const SUBJECTS = table<string>({
  sms: 'Tu código de seguridad',
  call: 'Te llamamos para decirte tu código',
});

/** The customer's phone number, which a code confirms. */
export const phone = area({
  /** The numbers that customers are confirming, by user name. */
  start: () => new Map<string, string>(),
  routes: {
    'GET api/v1/user/phone': ({ customer }) => customer.phone,
    'POST api/v1/user/phone/validation/start': (call, proving) => {
      const { validationMethod = '', ...sent } = call.body<Start>();
      const { bank, customer } = call;
      const number = written(sent);
      const subject = SUBJECTS[validationMethod];
      if (!subject || !/^54 (?=(\d ?){10}$)\d{2,4} \d{6,8}$/.test(number))
        throw new Refusal(400, 'INVALID_PHONE');
      const isTaken = bank.customers.some((other) => other !== customer && numberOf(other) === number);
      if (isTaken) throw new Refusal(409, 'ONBOARDED_PHONE');
      proving.set(customer.username, number);
      bank.codes.send(customer.username, 'SMS', subject, 'phone');
    },
    'POST api/v1/user/phone/validation/finish': (call, proving) => {
      const { code, ...sent } = call.body<Phone & { code: string }>();
      const { customer } = call;
      const number = written(sent);
      if (proving.get(customer.username) !== number) throw new Refusal(409, 'PHONE_NOT_STARTED');
      call.bank.codes.check(customer.username, 'SMS', code, 'phone');
      proving.delete(customer.username);
      const [countryCode = '', areaCode = '', digits = ''] = number.split(' ');
      customer.phone = { countryCode, areaCode, number: digits, validated: true };
    },
  },
});

const written = ({ countryCode, areaCode, phoneNumber }: Partial<Phone>) =>
  [countryCode, areaCode, phoneNumber].join(' ');

const numberOf = ({ phone: { countryCode, areaCode, number } }: Customer) =>
  written({ countryCode, areaCode, phoneNumber: number });
