import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { noop } from '@/utils/noop';

import type { SvgDocumentProps } from './SvgDocument.types';

/** Draws an SVG document from its source text. */
export function SvgDocument({
  source,
  width,
  height,
  tint,
  label,
  testID,
}: SvgDocumentProps & { source: string }) {
  return (
    <View accessible={Boolean(label)} accessibilityLabel={label} testID={testID} style={{ width, height }}>
      <SvgXml xml={source} width="100%" height="100%" color={tint} onError={noop} />
    </View>
  );
}
