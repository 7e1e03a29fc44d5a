import { createHash } from 'node:crypto';
import { readFile, realpath } from 'node:fs/promises';
import { extname, join, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import type { Context } from 'hono';

import { giveXsrf } from '../frame/xsrf.ts';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.ico': 'image/x-icon',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
  '.mp4': 'video/mp4',
};
const PACKED = /^\.(png|jpg|webp|woff2|mp4)$/;

/** The `Content-Security-Policy` of the app's pages. The server of a release must send the same. */
export const POLICY = [
  "default-src 'self'",
  "script-src 'self' 'wasm-unsafe-eval'", // for the readers of barcodes and faces
  "connect-src 'self'", // the bank
  "img-src 'self' data: blob:", // photos just taken
  "media-src 'self'", // video guides about cryptocurrencies
  "style-src 'self' 'unsafe-inline'",
  "frame-src 'self' blob:", // the chat, and documents that the app shows
  "object-src 'none'",
  "base-uri 'none'",
  "form-action 'none'",
  "frame-ancestors 'self'", // with 'none', Safari wouldn't show the documents
].join('; ');

const compressions = {
  br: (content: Buffer) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (content: Buffer) => promisify(gzip)(content, { level: 9 }),
};

/** Serves the exported app like a release: compressed, and with long caching for files whose content never changes. */
export function appFiles(folder: string) {
  const compressed = new Map<string, Promise<Buffer>>();

  return async (context: Context) => {
    const { path } = context.req;
    const isAsset = /^\/(_expo|assets|fonts)\//.test(path);
    const asked = await fileIn(folder, path);
    if (!asked && isAsset) return context.notFound();
    // Any other path is a page inside the app.
    const file = asked ?? (await fileIn(folder, '/index.html'));
    if (!file) return context.text(`There is no app in ${folder}: npm run export:web makes it.`, 404);

    // A new browser's first calls go out together. If each answer set its own cookie, the bank could refuse a call in between.
    if (!asked) giveXsrf(context);

    const extension = extname(file);
    context.header('Content-Type', TYPES[extension] ?? 'application/octet-stream');
    context.header('Cache-Control', isAsset ? 'public, max-age=31536000, immutable' : 'no-cache');
    context.header('X-Content-Type-Options', 'nosniff');
    context.header('Content-Security-Policy', POLICY);
    context.header('Strict-Transport-Security', 'max-age=31536000'); // a year; ignored without https
    const accepted = context.req.header('accept-encoding') ?? '';
    const encoding = (['br', 'gzip'] as const).find((name) => accepted.includes(name));
    if (!encoding || PACKED.test(extension)) return send(context, await readFile(file));

    context.header('Content-Encoding', encoding);
    context.header('Vary', 'Accept-Encoding');
    const key = `${encoding} ${file}`;
    const known = compressed.get(key) ?? readFile(file).then(compressions[encoding]);
    if (isAsset) compressed.set(key, known);
    return send(context, await known);
  };
}

/**
 * Sends a file with its ETag. Without one, the middleware `etag` would clone the response, and Node 22 sometimes sends
 * nothing of a cloned one.
 */
function send(context: Context, content: Buffer) {
  context.header('ETag', `"${createHash('sha1').update(content).digest('hex')}"`);
  return context.body(new Uint8Array(content));
}

/** Returns the file for a path, or `undefined` if there is none inside the folder. */
async function fileIn(folder: string, path: string) {
  try {
    const root = await realpath(folder);
    const file = await realpath(join(root, decodeURIComponent(path)));
    return file.startsWith(root + sep) && extname(file) ? file : undefined;
  } catch {
    return undefined;
  }
}
