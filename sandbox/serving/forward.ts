import { type IncomingMessage, request, type ServerResponse } from 'node:http';

/** Hands a call on to another server on this machine, and its answer back. */
export function forward(to: string, incoming: IncomingMessage, outgoing: ServerResponse) {
  const { hostname, port } = new URL(to);
  const onward = request(
    { hostname, port, method: incoming.method, path: incoming.url, headers: incoming.headers },
    (answer) => {
      outgoing.writeHead(answer.statusCode ?? 502, answer.rawHeaders);
      answer.pipe(outgoing);
    },
  );
  // An end without an answer stays one.
  onward.on('error', () => outgoing.destroy());
  incoming.pipe(onward);
}
