export type Headline = { large: string; small?: string | undefined; kind: 'percent' | 'pair' | 'plain' };

/** "25%OFF" and "6&cuotas sin interés" are a large part and a small one. What follows a second sign isn't shown. */
export function headlineOf(titleBanner = ''): Headline {
  const sign = ['%', '&'].find((each) => titleBanner.includes(each));
  if (!sign) return { large: titleBanner, kind: 'plain' };
  const [large = '', small] = titleBanner.split(sign);
  return sign === '%' ? { large: `${large}%`, small, kind: 'percent' } : { large, small, kind: 'pair' };
}
