import { maskEmail } from './maskEmail';

test.each([
  ['luciaferre@mail.com', ' luc*****@mail.com'],
  ['una.direccion.muy.larga@mail.com', ' una*****@mail.com'],
  ['ab@x.y', ' ab@x.y'],
  ['sinarroba', ' sin'],
  ['', ' '],
])('%s is shown as "%s"', (email, shown) => {
  expect(maskEmail(email)).toBe(shown);
});
