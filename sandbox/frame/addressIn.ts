import type { HonoRequest } from 'hono';

/** Returns the full URL of a path of the practice bank. The proxy of a cloud environment names the host that people see. */
export function addressIn(req: HonoRequest, path: string): string {
  const host = req.header('x-forwarded-host');
  const origin = host && `${req.header('x-forwarded-proto') ?? 'https'}://${host}`;
  return new URL(path, origin || req.url).href;
}
