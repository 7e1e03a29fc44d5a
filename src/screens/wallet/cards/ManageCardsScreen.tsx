import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, Loader, RetryLink, SuccessModal } from '@/components';
import { NothingFound } from '@/components/modals/NothingFound';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { HoldBack } from '@/navigation/HoldBack';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import { Colors } from '@/theme/Colors';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';
import { timeout } from '@/utils/wait';
import { whileHere } from '@/utils/whileHere';

import { showSignInFailure } from '../entry/showSignInFailure';
import { signIn } from '../entry/signIn';
import type { ModoScreenProps } from '../ModoStackParams';
import { openWallet } from '../openWallet';
import { useWalletUser } from '../useWalletUser';
import { CardPanel } from './CardPanel';
import { ConfirmModal } from './ConfirmModal';
import { cardLabel } from './cardLabel';
import { type CardRow, cardRows } from './cardRows';
import { useManageCards } from './useManageCards';

const { MODO } = Events;
/** How long the wallet takes to list a newly linked card. The success message stays for as long. */
const MOMENT = 2500;

/** The screen to link and unlink cards. Back signs in again and leads to the scanner. */
export function ManageCardsScreen({ navigation }: ModoScreenProps<'ManageCardsScreen'>) {
  const { accessToken = '', cards: linked = [] } = useWalletUser();
  const [cards, setCards] = useState(linked); // a copy, because a failed sign-in clears the store
  const ofTheBank = useAnswer({ isOptional: true, lasts: true, ask: CreditCardsService.getCardActive });
  const { loading, changeCard } = useManageCards(accessToken, reload);
  const { loading: isReloading, waitFor } = useLoading();
  const [selected, select] = useState<CardRow>();
  const [isSaved, setSaved] = useState(false);

  const rows = cardRows(cards, ofTheBank.answer ?? []);
  const isLast = selected?.active && cards.length <= 1;

  function toggle(row: CardRow) {
    const isCredit = row.card_type === 'CREDIT';
    Analytics.track(isCredit ? MODO.INTENCION_VINCULAR_TC_QR : MODO.INTENCION_VINCULAR_TD_QR);
    select(row);
  }
  function change(row: CardRow) {
    Analytics.track(MODO.ACCION_VINCULAR_MEDIOS_DE_PAGO_QR);
    select(undefined);
    void changeCard(row);
  }
  async function signInLater() {
    await timeout(MOMENT);
    return navigation.isFocused() ? signIn() : undefined;
  }
  async function reload() {
    const user = await whileHere(waitFor(signInLater()));
    if (!user) return showSignInFailure(true);
    if (user.verification_id) return;
    setCards(user.cards);
    setSaved(true);
    await timeout(MOMENT);
    setSaved(false);
  }

  const text =
    selected &&
    (isLast
      ? getText('modo.lastCard')
      : getText(selected.active ? 'modo.removeCard' : 'modo.addCard', {
          cardType: cardLabel(selected.card_type),
        }));
  return (
    <ContainerParent
      loading={loading || isReloading || (ofTheBank.loading && rows.length === 0)}
      testID="ManageCardsScreen"
    >
      <HoldBack while onBack={openWallet} />
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          {rows.map((row) => (
            <CardPanel key={row.card_id} card={row} onToggle={() => toggle(row)} />
          ))}
          {ofTheBank.answer && rows.length === 0 ? <NothingFound /> : null}
          {ofTheBank.answer ? null : (
            <View style={styles.others}>
              {ofTheBank.loading ? (
                <Loader visible backgroundColor={Colors.transparent} />
              ) : (
                <RetryLink onPress={ofTheBank.askAgain} />
              )}
            </View>
          )}
        </ScrollView>
      </BorderRadiusCard>
      <ConfirmModal
        show={selected !== undefined}
        text={text ?? ''}
        onClose={() => select(undefined)}
        onPressButton={selected && !isLast ? () => change(selected) : undefined}
      />
      <SuccessModal visible={isSaved} title={getText('modo.dataUpdated')} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, padding: 16 }, others: { minHeight: 86 } });
