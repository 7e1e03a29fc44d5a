import { StyleSheet } from 'react-native';

import { ListItem2, RetryLink, StepPage } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { DebitCardActions } from '../DebitCardActions';
import { PictureTile } from '../PictureTile';
import type { KnownAddress } from './knownAddresses';

type Props = {
  /** The customer's addresses at the bank; `undefined` until they are loaded. */
  addresses: readonly KnownAddress[] | undefined;
  onPress: (address: KnownAddress) => void;
  goToEnterAddress: () => void;
  onRetry: () => void;
};

const titleOf = ({ street, gateNumber, floor, apartment }: KnownAddress) =>
  `${street} ${gateNumber} ${apartment ? `- ${floor} / ${apartment}` : ''}`;

/** The first step of the request: choose a known delivery address, or go on to enter another one. */
export const StepSelectAdress = ({ addresses, onPress, goToEnterAddress, onRetry }: Props) => (
  <StepPage title={getText('debit.whereToShip')}>
    {addresses?.map((address) => (
      <DebitCardActions key={address.addressType}>
        <ListItem2
          chevron
          title={titleOf(address)}
          subtitle={address.addressDescription}
          subtitleStyle={styles.kind}
          onPress={() => onPress(address)}
        />
      </DebitCardActions>
    ))}
    {addresses ? (
      <DebitCardActions>
        <ListItem2
          chevron
          left={<PictureTile name="gps" />}
          title={getText('debit.otherAddress')}
          onPress={goToEnterAddress}
          style={styles.other}
        />
      </DebitCardActions>
    ) : (
      <RetryLink onPress={onRetry} />
    )}
  </StepPage>
);

const styles = StyleSheet.create({
  kind: { fontSize: FontSizes.fontMin, color: Colors.greenGoal2 },
  other: { paddingLeft: 12 },
});
