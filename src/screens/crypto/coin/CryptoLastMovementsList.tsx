import { useNavigation } from '@react-navigation/native';

import { BodyText, MyButton } from '@/components';
import type { EnumCryptocurrencySymbols } from '@/constants/EnumCrypto';
import { getText } from '@/i18n/getText';
import type { CryptoMovement } from '@/services/CryptoService.types';
import { Colors } from '@/theme/Colors';
import { numbered } from '@/utils/numbered';

import type { CryptoNavigation } from '../CryptoStackParams';
import { getCoin } from '../getCoin';
import { CryptoMovementRow } from './CryptoMovementRow';

export type CryptoLastMovementsProps = { movements: CryptoMovement[]; symbol: EnumCryptocurrencySymbols };

const SHOWN = 2;
const kindOf = (movement: CryptoMovement) => Object.values(movement).join(' ');

/** The last two movements of a coin, with a link to all of them. */
export function CryptoLastMovementsList({ movements, symbol }: CryptoLastMovementsProps) {
  const navigation = useNavigation<CryptoNavigation>();
  const showAll = () =>
    navigation.navigate('CryptoLastMovementsScreen', {
      title: getCoin(symbol),
      symbol,
      movementsCrypto: movements,
    });
  return (
    <>
      {movements.length === 0 ? <BodyText align="center" text={getText('crypto.coin.noMovements')} /> : null}
      {numbered(movements.slice(0, SHOWN), kindOf).map(({ name, ...movement }) => (
        <CryptoMovementRow key={name} movement={movement} />
      ))}
      {movements.length > SHOWN ? (
        <MyButton
          inverted
          fontColor={Colors.greenGoal2}
          label={getText('crypto.coin.seeAll')}
          onPressButton={showAll}
        />
      ) : null}
    </>
  );
}
