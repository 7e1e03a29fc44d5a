import { askPracticeBank } from './practiceBank';

/** Creates a short link that nobody can guess and that opens the app like the long one. Throws without a service. */
export async function buildShortLink(link: string): Promise<string> {
  const short = await askPracticeBank<{ link: string }>('/links', 'POST', { link });
  return short.link;
}
