import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent, PagedList2 } from '@/components';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { getText } from '@/i18n/getText';
import { showGenericError } from '@/store/showGenericError';

import { type FundLine, loadFundLines } from './fundLines';

type Props = { loading?: boolean; renderLine: (line: FundLine) => ReactElement; testID: string };

/** Every settled order, month by month, the latest first. */
export const FundLineList = ({ loading = false, renderLine, testID }: Props) => (
  <ContainerParent loading={loading} withPaddingBottom={false} testID={testID}>
    <BorderRadiusCard>
      <PagedList2<FundLine>
        service={loadFundLines}
        onFailure={showGenericError}
        pageSize={1} // only an empty page ends the list: the bank may send shorter pages than it was asked for
        customOnEndReachedThreshold={0.5}
        withSeparator={false}
        emptyText={getText('noMovements')}
        keyExtractor={(_, index) => String(index)} // orders may come without an `id`
        getItemType={({ title }) => (title ? 'titled' : 'plain')}
        renderItem={({ item }) => (
          <>
            {item.title ? <SectionTitle title={item.title} /> : null}
            {renderLine(item)}
          </>
        )}
        contentContainerStyle={styles.list}
      />
    </BorderRadiusCard>
  </ContainerParent>
);

const styles = StyleSheet.create({ list: { paddingHorizontal: 0 } });
