import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { getText } from '@/i18n/getText';

type Props = { navigation: { navigate(screen: 'ExitScreen'): void } };

/** The cross in a header that asks whether to leave the operation. */
export function RightCross({ navigation }: Props) {
  return (
    <Touchable
      accessibilityLabel={getText('exit')}
      hitSlop={{ top: 12, right: 10, bottom: 12, left: 12 }} // no further than the edge of the screen
      onPress={() => navigation.navigate('ExitScreen')}
      style={{ marginRight: 10 }}
    >
      <AppPicture name="ic_cross" width={30} height={20} />
    </Touchable>
  );
}
