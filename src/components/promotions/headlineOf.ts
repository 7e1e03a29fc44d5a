export type Headline = { large: string; small?: string | undefined; kind: 'percent' | 'pair' | 'plain' };

/** Splits "25%OFF" or "6&cuotas" at its "%" or "&" into a large and a small part. Drops all after a second one. */
export function headlineOf(titleBanner = ''): Headline {
  const sign = ['%', '&'].find((each) => titleBanner.includes(each));
  if (!sign) return { large: titleBanner, kind: 'plain' };
  const [large = '', small] = titleBanner.split(sign);
  return sign === '%' ? { large: `${large}%`, small, kind: 'percent' } : { large, small, kind: 'pair' };
}
