import type { Face } from '@/components/cameras/Camera.types';

import {
  CLOSE_EYE_LEFT,
  checkLifeTestConditions,
  checkSelfieConditions,
  getRandomLifeTest,
  SMILE,
} from './lifeTests';
import { parseDniBarcode } from './parseDniBarcode';

const person = {
  documentOrderId: '00123456789',
  lastNames: 'Muñoz García',
  names: 'José',
  gender: 'M',
  number: '30111222',
  birthDate: '14/03/1990',
};

describe('the barcode of a document', () => {
  test.each([
    ['the newer format', '00123456789@MUÑOZ GARCÍA@JOSÉ@M@30111222@A@14/03/1990@01/02/2020@200'],
    [
      'the older format',
      '@30111222    @A@1@MUÑOZ GARCÍA@JOSÉ@ARGENTINA@14/03/1990@M@01/02/2010@00123456789 @1',
    ],
    ['a letter after the document number', '00123456789@MUÑOZ GARCÍA@JOSÉ@m@30111222M@A@14/03/1990'],
  ])('identifies the person if it has %s', (_, text) => {
    expect(parseDniBarcode(text)).toEqual(person);
  });

  test.each([
    ['too few fields', '00123456789@MUÑOZ@JOSÉ@M'],
    ['a short order number', '0012345678@MUÑOZ@JOSÉ@M@30111222@A@14/03/1990'],
    ['a name with a digit', '00123456789@MUÑOZ@JOS3@M@30111222@A@14/03/1990'],
    ['a date without leading zeros', '00123456789@MUÑOZ@JOSÉ@M@30111222@A@1/2/1990'],
    ['a blank before the gender', '00123456789@MUÑOZ@JOSÉ@ M@30111222@A@14/03/1990'],
    ['no text', ''],
  ])('is rejected if it has %s', (_, text) => {
    expect(parseDniBarcode(text)).toBeUndefined();
  });
});

describe('a face', () => {
  const face: Face = {
    width: 101,
    height: 200,
    yaw: 30,
    roll: -20,
    smilingProbability: 0.6,
    leftEyeOpenProbability: 0.1,
    rightEyeOpenProbability: 1,
  };
  const SIDE = 316; // a fifth of its square is 19 971

  test('is photographed once it is large enough and looks ahead', () => {
    expect(checkSelfieConditions(face, SIDE)).toBe(true);
    expect(checkSelfieConditions({ ...face, width: 99 }, SIDE)).toBe(false);
    expect(checkSelfieConditions({ ...face, yaw: 31 }, SIDE)).toBe(false);
  });

  test('passes the life test with its gesture, but not while the detector can’t see the eye', () => {
    expect(checkLifeTestConditions(face, SMILE)).toBe(true);
    expect(checkLifeTestConditions(face, CLOSE_EYE_LEFT)).toBe(true);
    expect(checkLifeTestConditions({ ...face, leftEyeOpenProbability: 0.05 }, CLOSE_EYE_LEFT)).toBe(false);
  });

  test('is asked for another gesture than the last one', () => {
    for (let tries = 0; tries < 20; tries++) expect(getRandomLifeTest(SMILE)).not.toBe(SMILE);
  });
});
