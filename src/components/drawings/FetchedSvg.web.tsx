import { useEffect, useState } from 'react';

import { noop } from '@/utils/noop';

import { EmptyRoom } from './EmptyRoom';
import { readSvg } from './readSvg';
import { SvgDocument } from './SvgDocument';
import type { SvgDocumentProps } from './SvgDocument.types';

type Props = SvgDocumentProps & {
  uri: string;
  /** Honours style sheets inside the document. */
  styled?: boolean;
};

/** An SVG document from an address. One that can't be fetched or read leaves its room empty. */
export function FetchedSvg({ uri, styled = false, ...drawing }: Props) {
  const { tint, width, height } = drawing;
  const wanted = `${uri} ${tint}`;
  const [read, setRead] = useState({ wanted: '', source: '' });

  useEffect(() => {
    let gone = false;
    readSvg(uri, tint, styled).then((source) => gone || setRead({ wanted, source }), noop);
    return () => {
      gone = true;
    };
  }, [uri, tint, styled, wanted]);

  if (read.wanted !== wanted) return <EmptyRoom width={width} height={height} />;
  return <SvgDocument source={read.source} {...drawing} />;
}
