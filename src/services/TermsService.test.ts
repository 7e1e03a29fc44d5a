import { Request } from './http/Request';
import { TyCTemplateService } from './TermsService';

test.each([
  ['accents survive', { template: 'wr9BY2VwdMOhcz8=' }, '¿Aceptás?'],
  ['an answer without a document is an empty text', {}, ''],
])('%s', async (_, answer, text) => {
  jest.spyOn(Request.prototype, 'execute').mockResolvedValue(answer);
  expect(await TyCTemplateService.getTyC('LOAN_NEW')).toBe(text);
});
