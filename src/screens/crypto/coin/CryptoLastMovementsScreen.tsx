import { FlatList, StyleSheet } from 'react-native';

import { BodyText, BorderRadiusCard, ContainerParent } from '@/components';
import { getText } from '@/i18n/getText';

import type { CryptoScreenProps } from '../CryptoStackParams';
import { CryptoMovementRow } from './CryptoMovementRow';

/** All movements of a coin, as the coin's page has loaded them. */
export const CryptoLastMovementsScreen = ({ route }: CryptoScreenProps<'CryptoLastMovementsScreen'>) => (
  <ContainerParent testID="CryptoLastMovementsScreen">
    <BorderRadiusCard>
      <FlatList
        data={route.params.movementsCrypto}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <CryptoMovementRow movement={item} />}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          <BodyText
            medium
            align="center"
            accessibilityRole="header"
            style={styles.title}
            text={getText('crypto.coin.lastMovements')}
          />
        }
        contentContainerStyle={styles.list}
      />
    </BorderRadiusCard>
  </ContainerParent>
);

const styles = StyleSheet.create({ title: { marginBottom: 8 }, list: { padding: 16 } });
