import { Image } from 'react-native';

import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';

import { DrawingSpace } from './DrawingSpace';
import { FetchedSvg } from './FetchedSvg';
import { Illustrated } from './Illustrated';
import { PictogramShapes } from './PictogramShapes';
import { RoundBadge } from './RoundBadge';
import type { Length } from './SvgDocument.types';
import { usePictogram } from './usePictogram';

export type AppPictureProps = {
  /** One of the app's pictures, or the URL of an image. */
  name: PictureName;
  /** Width and height. Default: 24, or an illustration's own size. */
  size?: number | undefined;
  width?: Length | undefined;
  height?: Length | undefined;
  tintColor?: string | undefined;
  /** Whether to crop an image so that it fills its space, instead of fitting it in. */
  cover?: boolean | undefined;
  /** What a screen reader says. Without it the picture is decoration. */
  accessibilityLabel?: string | undefined;
  testID?: string | undefined;
};

const isAddress = (name: string) => /^(\/|[a-z]+:)/i.test(name);
const isSvg = (address: string) => /\.svg($|\?)/i.test(address);
const phoneCompanies = ['claro', 'movistar', 'personal', 'tuenti'];

/**
 * Shows a picture by its name, or an image by its URL. An unknown name leaves the space empty. New code takes `Zivu`
 * where that has the drawing.
 */
export function AppPicture({
  name,
  size,
  width = size,
  height = size,
  tintColor: tint,
  cover = false,
  accessibilityLabel: label,
  testID,
}: AppPictureProps) {
  const pictogram = usePictogram('pictures', name);
  const room = { width: width ?? 24, height: height ?? 24 };
  const rest = { label, testID };

  if (isAddress(name)) {
    if (isSvg(name)) return <FetchedSvg uri={name} styled tint={tint} {...room} {...rest} />;
    return (
      <Image
        source={{ uri: name }}
        resizeMode={cover ? 'cover' : 'contain'}
        resizeMethod="resize" // Android would keep a photo in memory at its full size
        tintColor={tint}
        accessibilityLabel={label}
        testID={testID}
        style={room}
      />
    );
  }
  if (phoneCompanies.includes(name)) {
    return <RoundBadge size={size ?? 24} letters={name.slice(0, 3).toUpperCase()} {...rest} />;
  }
  if (pictogram) {
    const { box, shapes, color = 'mineShaft' } = pictogram;
    return <PictogramShapes box={box} shapes={shapes} tint={tint ?? Colors[color]} {...room} {...rest} />;
  }
  if (pictogram === undefined) return <DrawingSpace {...room} />;
  return <Illustrated name={name} width={width} height={height} tint={tint} {...rest} />;
}
