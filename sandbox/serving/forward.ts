import { type IncomingMessage, request, type ServerResponse } from 'node:http';

/** Forwards a request to another server on this machine, and returns its answer. */
export function forward(to: string, incoming: IncomingMessage, outgoing: ServerResponse) {
  const { hostname, port } = new URL(to);
  const onward = request(
    { hostname, port, method: incoming.method, path: incoming.url, headers: incoming.headers },
    (answer) => {
      outgoing.writeHead(answer.statusCode ?? 502, answer.rawHeaders);
      answer.pipe(outgoing);
    },
  );
  // If the other server fails to answer, the caller's connection is closed without an answer, too.
  onward.on('error', () => outgoing.destroy());
  incoming.pipe(onward);
}
