import { View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { SvgCssUri } from 'react-native-svg/css';

import { noop } from '@/utils/noop';

import type { SvgDocumentProps } from './SvgDocument.types';

type Props = SvgDocumentProps & {
  uri: string;
  /** Whether to apply style sheets inside the document. */
  styled?: boolean;
};

/** Shows an SVG document from a URL. If it can't be loaded or read, its space stays empty. */
export function FetchedSvg({ uri, styled = false, width, height, tint, label, testID }: Props) {
  const Drawing = styled ? SvgCssUri : SvgUri;
  const colours = tint ? { fill: tint, color: tint } : {}; // `undefined` would erase those of the document
  return (
    <View accessible={Boolean(label)} accessibilityLabel={label} testID={testID} style={{ width, height }}>
      <Drawing key={uri} uri={uri} width="100%" height="100%" {...colours} onError={noop} />
    </View>
  );
}
