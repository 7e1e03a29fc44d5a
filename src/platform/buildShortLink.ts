import { askPracticeBank } from './practiceBank';

/** A short link that nobody can guess and that opens the app where the long one leads. Fails without a service. */
export async function buildShortLink(link: string): Promise<string> {
  const short = await askPracticeBank<{ link: string }>('/links', 'POST', { link });
  return short.link;
}
