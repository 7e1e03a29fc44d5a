import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/progress/Skeleton';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  loading?: boolean | undefined;
  /** Background colour, visible behind the rounded corners. */
  customBackgroundColor?: string | undefined;
};

/** The title above a list of movements, on white with rounded top corners. */
export function MovementsListHeader({ loading = false, customBackgroundColor = Colors.dodgerBlue }: Props) {
  return (
    <View style={{ backgroundColor: customBackgroundColor }}>
      <View style={styles.bar}>
        {loading ? (
          <Skeleton width={100} height={24} />
        ) : (
          <Title accessibilityRole="header" align="center" text={getText('accountMovements.lastMovements')} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 58,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
});
