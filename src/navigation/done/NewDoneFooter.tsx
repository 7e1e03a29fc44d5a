import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/theme/Colors';

import { ContactDoneFooter } from './ContactDoneFooter';
import { ENewDoneScreenType, type NewDoneScreenParams } from './NewDoneScreen.types';
import { ProceduralDoneFooter } from './ProceduralDoneFooter';
import { TransactionalDoneFooter } from './TransactionalDoneFooter';

function content(params: NewDoneScreenParams): ReactElement | null {
  const { type, contact, customFooter, footerTitle, footerSubtitle, onFinish } = params;
  if (customFooter) return <>{customFooter}</>;
  if (type === ENewDoneScreenType.TRANSACTIONAL) {
    return <TransactionalDoneFooter {...params} title={footerTitle} subtitle={footerSubtitle} />;
  }
  if (type !== ENewDoneScreenType.PROCEDURAL) return null;
  if (!contact)
    return <ProceduralDoneFooter title={footerTitle} subtitle={footerSubtitle} onFinish={onFinish} />;
  return (
    <ContactDoneFooter
      title={footerTitle}
      contactName={contact.name}
      bank={contact.bank}
      accountNumber={contact.accountNumber}
      onFinish={onFinish}
    />
  );
}

/** The white card at the bottom of the newer done screen. */
export function NewDoneFooter({ params }: { params: NewDoneScreenParams }) {
  const { bottom } = useSafeAreaInsets();
  const footer = content(params);
  return footer ? <View style={[styles.card, { paddingBottom: 24 + bottom }]}>{footer}</View> : null;
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    padding: 16,
    paddingTop: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
});
