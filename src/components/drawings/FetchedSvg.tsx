import { View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { SvgCssUri } from 'react-native-svg/css';

import { noop } from '@/utils/noop';

import type { SvgDocumentProps } from './SvgDocument.types';

type Props = SvgDocumentProps & {
  uri: string;
  /** Honours style sheets inside the document. */
  styled?: boolean;
};

/** An SVG document from an address. One that can't be fetched or read leaves its room empty. */
export function FetchedSvg({ uri, styled = false, width, height, tint, label, testID }: Props) {
  const Drawing = styled ? SvgCssUri : SvgUri;
  return (
    <View accessible={Boolean(label)} accessibilityLabel={label} testID={testID} style={{ width, height }}>
      <Drawing key={uri} uri={uri} width="100%" height="100%" fill={tint} color={tint} onError={noop} />
    </View>
  );
}
