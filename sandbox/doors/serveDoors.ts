import { randomUUID } from 'node:crypto';
import { readFile } from 'node:fs/promises';

import type { HttpBindings } from '@hono/node-server';
import type { Context, Hono } from 'hono';

import { flows } from '../areas/flows.ts';
import type { Fault, FlowSwitch, InboxMessage, TrackedEvent } from '../doors.ts';
import { addressIn } from '../frame/addressIn.ts';
import type { Bank } from '../frame/Bank.ts';
import { Refusal } from '../frame/Refusal.ts';
import { POLICY } from '../serving/appFiles.ts';
import { chatPage, chatScript } from './chatPage.ts';
import { chatWidget } from './chatWidget.ts';
import { pictureOf } from './pictures.ts';
import { startPage, startScript } from './startPage.ts';

type App = Hono<{ Bindings: HttpBindings }>;

/** The folder of the pictures that the app requests by a fixed name. `FILMS` is that of the videos. */
const PICTURES = new URL('../pictures/', import.meta.url);
const FILMS = new URL('../films/', import.meta.url);
/** How far the clock can be set from the real time: ten years, since the bank simulates every day on the way. */
const FARTHEST = 3652 * 86_400_000;

/** Serves the pages and endpoints that `sandbox/doors.ts` lists. */
export function serveDoors(app: App, current: () => Bank, reset: (start?: Date) => void) {
  const doors = app.basePath('/sandbox');
  app.onError((error, context) =>
    error instanceof Refusal || error instanceof SyntaxError
      ? context.json({ message: error.message }, 400)
      : context.json({ message: String(error) }, 500),
  );
  doors.use(async (context, next) => {
    current().clock.runDue();
    context.header('Content-Security-Policy', POLICY);
    await next();
    context.header('Cache-Control', 'no-store');
    context.header('Date', current().clock.now().toUTCString()); // the app sets its clock by it
  });

  const script = (text: string) => (context: Context) =>
    context.body(text, 200, { 'Content-Type': 'text/javascript; charset=utf-8' });

  doors.get('/', (context) => context.html(startPage(current())));
  doors.get('/page.js', script(startScript));
  doors.get('/pictures/:file{[a-z]+\\.png}', async (context) => {
    const picture = await readFile(new URL(context.req.param('file'), PICTURES)).catch(() => undefined);
    if (!picture) return context.notFound();
    return context.body(new Uint8Array(picture), 200, { 'Content-Type': 'image/png' });
  });
  doors.get('/films/:file{[a-z]+\\.webm}', async (context) => {
    const film = await readFile(new URL(context.req.param('file'), FILMS)).catch(() => undefined);
    if (!film) return context.notFound();
    // Video players request parts of a film, and can only rewind if the server supports that.
    const [asked, from = 0, to = film.length - 1] =
      /^bytes=(\d+)-(\d+)?$/.exec(context.req.header('Range') ?? '') ?? [];
    const part = film.subarray(Number(from), Number(to) + 1);
    return context.body(new Uint8Array(part), asked ? 206 : 200, {
      'Content-Type': 'video/webm',
      'Accept-Ranges': 'bytes',
      ...(asked && { 'Content-Range': `bytes ${from}-${Number(from) + part.length - 1}/${film.length}` }),
    });
  });
  doors.get('/pictures/:kind/:file{[a-z-]+\\.svg}', async (context) => {
    const { kind, file } = context.req.param();
    const picture = await pictureOf(kind, file.replace('.svg', ''));
    if (!picture) return context.notFound();
    context.header('Access-Control-Allow-Origin', '*');
    return context.body(picture, 200, { 'Content-Type': 'image/svg+xml' });
  });
  doors.get('/chat', (context) => context.html(chatPage));
  doors.get('/chat/page.js', script(chatScript));
  doors.get('/chat/widget/:workspace', script(chatWidget));
  doors.post('/reset', (context) => {
    reset();
    return context.body(null, 204);
  });

  doors.delete('/sessions', (context) => {
    current().sessions.open.clear();
    return context.body(null, 204);
  });

  doors.get('/outbox', (context) => {
    const customer = context.req.query('customer');
    return context.json(
      current().outbox.messages.filter((message) => !customer || message.customer === customer),
    );
  });
  doors.get('/requests', (context) => {
    const path = context.req.query('path');
    return context.json(current().requests.filter((request) => !path || request.path === path));
  });

  doors.get('/events', (context) => context.json(current().events));
  doors.post('/events', async (context) => {
    const { sink, name, params = {} } = await context.req.json<Partial<TrackedEvent> & { sink?: string }>();
    if (typeof sink !== 'string' || typeof name !== 'string')
      throw new Refusal(400, 'A sink and a name, please');
    const { events, clock } = current();
    const tracked = events[sink] ?? [];
    events[sink] = tracked;
    tracked.unshift({ name, params, at: clock.now().toISOString() });
    return context.body(null, 204);
  });

  const ownerOf = (context: Context) => context.req.query('customer') ?? 'cliente';
  const inboxOf = (context: Context) => current().inboxOf(ownerOf(context));
  doors.get('/inbox', (context) => context.json(inboxOf(context)));
  doors.post('/inbox', async (context) => {
    const { title, message, link } = await context.req.json<Partial<InboxMessage>>();
    const sent = current().notify(ownerOf(context), {
      title: String(title),
      message: String(message),
      ...(link && { link: String(link) }),
    });
    return context.json(sent, 201);
  });
  doors.post('/inbox/:id/read', (context) => {
    const message = inboxOf(context).find(({ id }) => id === context.req.param('id'));
    if (message) message.isRead = true;
    return context.body(null, 204);
  });
  doors.delete('/inbox/:id', (context) => {
    const inbox = inboxOf(context);
    const index = inbox.findIndex(({ id }) => id === context.req.param('id'));
    if (index >= 0) inbox.splice(index, 1);
    return context.body(null, 204);
  });

  doors.get('/settings', (context) => context.json(current().settings));
  doors.post('/settings', async (context) => {
    Object.assign(current().settings, await context.req.json<Record<string, unknown>>());
    return context.body(null, 204);
  });

  doors.post('/links', async (context) => {
    const { link = '' } = await context.req.json<{ link?: string }>();
    if (!URL.canParse(link)) throw new Refusal(400, `"${link}" is no link`);
    const code = randomUUID().replaceAll('-', '');
    current().shortLinks.set(code, link);
    return context.json({ link: addressIn(context.req, `/sandbox/links/${code}`) }, 201);
  });
  doors.get('/links/:code', (context) => {
    const link = current().shortLinks.get(context.req.param('code'));
    const { pathname, search } = new URL(link ?? '/', context.req.url);
    return context.redirect(pathname.replace(/^\/+/, '/') + search); // leads to the app, whatever the link's host
  });

  doors.get('/flows', (context) => context.json(flows.of(current())));
  doors.post('/flows', async (context) => {
    const { flow, enabled, title, body } = await context.req.json<FlowSwitch>();
    const known = flows.of(current()).find((entry) => entry.flow === flow);
    if (!known) throw new Refusal(400, `No flow "${flow}"`);
    Object.assign(known, { enabled, ...(title && { title }), ...(body && { body }) });
    return context.body(null, 204);
  });

  doors.post('/switches', async (context) => {
    const { name, on } = await context.req.json<{ name?: string; on?: boolean }>();
    const { guides, switchedOn } = current();
    if (!name || !guides.some(({ switches }) => switches?.some((known) => known.name === name)))
      throw new Refusal(400, `No switch "${name}"`);
    if (on) switchedOn.add(name);
    else switchedOn.delete(name);
    return context.body(null, 204);
  });

  doors.get('/clock', (context) => context.json({ now: current().clock.now().toISOString() }));
  doors.post('/clock', async (context) => {
    const { now } = await context.req.json<{ now?: string }>();
    const { clock } = current();
    const before = clock.now();
    const moment = now ? new Date(now) : new Date();
    if (!(Math.abs(moment.getTime() - Date.now()) < FARTHEST))
      throw new Refusal(400, `"${now}" is no date, or too far away`);
    if (moment < before) reset(moment);
    else clock.set(moment);
    return context.json({ now: moment.toISOString() });
  });

  doors.get('/faults', (context) => context.json(current().faults));
  doors.post('/faults', async (context) => {
    const fault = await context.req.json<Fault>();
    if (typeof fault.path !== 'string') throw new Refusal(400, 'A fault needs a path');
    current().faults.push(fault);
    return context.body(null, 204);
  });
  doors.delete('/faults', (context) => {
    current().faults.length = 0;
    return context.body(null, 204);
  });
}
