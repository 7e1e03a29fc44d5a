import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/progress/Loader';
import { Colors } from '@/theme/Colors';

import { type PagedListProps, PagedRows } from './PagedRows';

/** `PagedList` without a background, for pages that have one. Others take `PagedList`. */
export const PagedList2 = <Row,>({ contentContainerStyle, ...rest }: PagedListProps<Row>) => (
  <PagedRows
    {...rest}
    contentContainerStyle={[styles.content, contentContainerStyle]}
    backgroundColor={Colors.transparent}
    endRoom={64}
    frame={(list, covered) => (
      <View style={styles.box}>
        {list}
        {covered ? <Loader visible testID="ContainerParent.loader" /> : null}
      </View>
    )}
  />
);

const styles = StyleSheet.create({ box: { flex: 1 }, content: { paddingHorizontal: 8 } });
