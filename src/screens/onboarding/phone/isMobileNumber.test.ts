import { isMobileNumber } from './isMobileNumber';

test.each([
  ['11', '44556677', true],
  ['351', '5550142', true],
  ['2954', '445566', true],
  ['11', '15445566', false], // 15 44556677, not typed to the end
  ['11', '1544556677', false],
  ['351', '155550142', false],
  ['011', '44556677', false],
])('area code %s with %s: a mobile number? %s', (areaCode, number, isValid) => {
  expect(isMobileNumber({ countryCode: '54', areaCode, number })).toBe(isValid);
});
