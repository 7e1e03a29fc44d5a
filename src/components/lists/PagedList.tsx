import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ContainerParent } from '@/components/layout/ContainerParent';
import { Colors } from '@/theme/Colors';

import { type PagedListProps, PagedRows } from './PagedRows';

type Props<Row> = PagedListProps<Row> & {
  /** Whether to cover the list with a loader, while its parent is busy. */
  loading?: boolean | undefined;
};

/**
 * A long list from the bank, loaded page by page while scrolling. Pulling it down reloads it. New code takes this one.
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
