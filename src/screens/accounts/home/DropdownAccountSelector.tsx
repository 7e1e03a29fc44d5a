import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextView, Touchable, Zivu } from '@/components';
import { accountLook } from '@/components/accounts/accountLook';
import { Glide } from '@/components/modals/Glide';
import { ModalBase } from '@/components/modals/ModalBase';
import { modalsGone } from '@/components/modals/openModals';
import { getText } from '@/i18n/getText';
import { columnLeft } from '@/platform/column';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { accountChoices } from './accountChoices';

type Props = { account: SavingAccount; accounts: readonly SavingAccount[]; moveTo: (index: number) => void };

/** Shows the current account's name, and opens a list to switch to an account in another currency. */
export function DropdownAccountSelector({ account, accounts, moveTo }: Props) {
  const field = useRef<ComponentRef<typeof View>>(null);
  /** Where the list is; `undefined` while it is closed. */
  const [place, setPlace] = useState<{ left: number; top: number; minWidth: number }>();
  const [picked, setPicked] = useState<string>();
  const shown = picked ?? account.currency;

  const unfold = () =>
    field.current?.measureInWindow((left, top, minWidth, height) =>
      setPlace({ left: left - columnLeft(), top: top + height + 4, minWidth }),
    );
  const fold = () => setPlace(undefined);

  /** Moves the carousel to the chosen account. Until it moves, this account's page shows the chosen one's name. */
  async function pick(currency: string, index: number) {
    fold();
    setPicked(currency);
    moveTo(index);
    await modalsGone();
    setPicked(undefined);
  }

  return (
    <>
      <View ref={field} collapsable={false}>
        <Touchable
          accessibilityLabel={getText('account.spoken.chosen', { account: accountLook(shown).title })}
          aria-expanded={place !== undefined}
          hitSlop={10}
          onPress={unfold}
          style={styles.field}
          testID="DropdownAccountSelector"
        >
          <Label text={accountLook(shown).title} />
          <Zivu name={place ? 'caretUp' : 'caretDown'} size={10} color={Colors.white} />
        </Touchable>
      </View>
      <ModalBase visible={place !== undefined} onClose={fold} veilColor={Colors.transparent}>
        <Glide way="veil" style={[styles.list, place]}>
          {accountChoices(accounts).map(({ currency, index }) => (
            <Touchable
              key={currency}
              accessibilityRole="radio"
              aria-checked={currency === shown}
              onPress={() => void pick(currency, index)}
              style={styles.choice}
              testID={`DropdownOptions.${currency}`}
            >
              <Label text={accountLook(currency).title} />
              {currency === shown ? <View style={styles.dot} /> : null}
            </Touchable>
          ))}
        </Glide>
      </ModalBase>
    </>
  );
}

const Label = ({ text }: { text: string }) => (
  <TextView medium size={FontSizes.ten} color={Colors.white} text={text} />
);

const LIGHTER_BLUE = '#6680FF';

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 25,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: LIGHTER_BLUE,
  },
  list: { position: 'absolute', borderRadius: 16, backgroundColor: LIGHTER_BLUE },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 12,
  },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.white },
});
