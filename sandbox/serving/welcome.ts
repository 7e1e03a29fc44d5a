import { PASSWORD } from '../customers.ts';

export const welcome = (url: string) => `
  The app             ${url}
  Log in as           cliente / ${PASSWORD}
  Codes and mails     ${url}/sandbox
`;
