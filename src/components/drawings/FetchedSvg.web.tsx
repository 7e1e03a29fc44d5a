import { useEffect, useState } from 'react';

import { noop } from '@/utils/noop';

import { EmptyRoom } from './EmptyRoom';
import { readSvg } from './readSvg';
import { SvgDocument } from './SvgDocument';
import type { SvgDocumentProps } from './SvgDocument.types';

type Props = SvgDocumentProps & {
  uri: string;
  /** Whether to apply style sheets inside the document. */
  styled?: boolean;
};

/** Shows an SVG document from a URL. If it can't be loaded or read, its space stays empty. */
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
