import { LUMONET_URL } from '@/constants/config';
import { HttpClient } from '@/services/http/HttpClient';

/** Asks the bank to end a session. It has ended here already, so the call brings the token along itself. */
export async function expireToken(token: string, docId: string): Promise<void> {
  const url = `${LUMONET_URL}api/v1/user/logout/${encodeURIComponent(docId)}`;
  await HttpClient.post(url, { token }, { Authorization: `Bearer ${token}` })
    .noLog()
    .done();
}
