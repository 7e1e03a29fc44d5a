import { View } from 'react-native';

import { SectionTitle } from '@/components/texts/SectionTitle';
import type { SavingAccount } from '@/services/SavingAccountService.types';

import { MovementRow } from './MovementRow';
import type { MovementLine } from './movementLines';

type Props = { line: MovementLine; isFirst: boolean; account: SavingAccount };

/** A row of the list of all movements. The first one of a month has the month's title above it. */
export const MovementLineRow = ({ line: { title, movement }, isFirst, account }: Props) => (
  <>
    {title ? (
      <View style={{ paddingTop: isFirst ? 0 : 8 }}>
        <SectionTitle title={title} />
      </View>
    ) : null}
    <MovementRow item={movement} account={account} />
  </>
);
