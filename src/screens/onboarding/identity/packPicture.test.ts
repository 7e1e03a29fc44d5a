import { packPicture } from './packPicture';

const { Buffer } = require('node:buffer');
const { gunzipSync } = require('node:zlib');

test('the bank can unpack a photo of any size', () => {
  const base64 = Buffer.from(Array.from({ length: 600_000 }, (_, at) => (at * at) % 251)).toString('base64');
  const { packed } = packPicture({ uri: 'file:///front.jpg', width: 1080, height: 713, base64 });
  expect(gunzipSync(Buffer.from(packed, 'base64')).toString()).toBe(base64);
});
