import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ContainerParent } from '@/components/layout/ContainerParent';
import { Colors } from '@/theme/Colors';

import { type PagedListProps, PagedRows } from './PagedRows';

type Props<Row> = PagedListProps<Row> & {
  /** Covers the list while its owner is busy. */
  loading?: boolean | undefined;
};

/**
 * A history of the bank, asked page by page as it is scrolled; pulled down, it begins anew. New code takes
 * this one.
 */
export function PagedList<Row>({ loading = false, ...rest }: Props<Row>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <PagedRows
      {...rest}
      backgroundColor={Colors.white}
      endRoom={32 + bottom}
      frame={(list, covered) => (
        <ContainerParent loading={loading || covered} withPaddingBottom={false}>
          {list}
        </ContainerParent>
      )}
    />
  );
}
