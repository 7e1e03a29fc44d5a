import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  ConditionChecker,
  Heading,
  Loader,
  MyModal,
  MyTextInput,
  SecondFactorModal,
  TextView,
  Touchable,
} from '@/components';
import type { MyTextInputHandle } from '@/components/inputs/MyTextInput';
import { modalsGone } from '@/components/modals/openModals';
import type { SecondFactorModalHandle } from '@/components/security/SecondFactorModal';
import { getText } from '@/i18n/getText';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useLoading } from '@/utils/useLoading';

import { aliasChanger } from './aliasChanger';
import { aliasConditions } from './aliasConditions';
import type { SheetHandle } from './SheetHandle';

type Props = { account: SavingAccount; ref?: Ref<SheetHandle> };

/** A dialog to change an account's alias, which the customer confirms with a second factor. */
export function ChangeAliasModal({ account, ref }: Props) {
  const [visible, setVisible] = useState(false);
  const [typed, setTyped] = useState<string>();
  const [changeAlias] = useState(() => aliasChanger(account));
  const { loading, waitFor } = useLoading();
  const field = useRef<MyTextInputHandle>(null);
  const guard = useRef<SecondFactorModalHandle>(null);
  const newAlias = typed ?? account.alias;
  const { hasGoodLetters, hasGoodLength } = aliasConditions(newAlias);
  const hide = () => setVisible(false);

  useImperativeHandle(ref, () => ({
    show() {
      if (!account.alias) void SavingAccountService.loadDetails(account);
      setTyped(undefined);
      setVisible(true);
    },
    hide,
  }));

  async function change() {
    const secondFactor = await guard.current?.getToken();
    if (secondFactor === undefined) return hide();
    // After a login, the current alias may have arrived only while the customer typed the code.
    const currentAlias = SessionStore.alias[account.cbu] || account.alias;
    const { title, text } = await changeAlias({ currentAlias, newAlias, secondFactor });
    hide();
    await modalsGone();
    showMessageInfo(text, title);
  }
  function accept() {
    if (hasGoodLetters && hasGoodLength) void waitFor(change());
    else field.current?.showError();
  }

  return (
    <>
      <MyModal visible={visible} handleCancel={null} testID="ChangeAliasModal">
        <Heading accessibilityRole="header" text={getText('changeAlias.change')} style={styles.title} />
        <MyTextInput
          ref={field}
          autoFocus
          label={getText('changeAlias.new')}
          labelDidi="ic_cbu"
          autoComplete="off"
          value={newAlias}
          onChangeText={(text) => setTyped(text.trim())} // keyboards put a blank after a suggested word
          testID="ChangeAliasModal.input"
        />
        <View style={styles.conditions}>
          <ConditionChecker text={getText('changeAlias.condition1')} enabled={hasGoodLetters} />
          <ConditionChecker text={getText('changeAlias.condition2')} enabled={hasGoodLength} />
        </View>
        <View style={styles.buttons}>
          <Touchable onPress={hide} style={styles.button} testID="ChangeAliasModal.cancel">
            <TextView medium color={Colors.dodgerBlue} text={getText('cancel')} />
          </Touchable>
          <Touchable onPress={accept} style={styles.button} testID="ChangeAliasModal.accept">
            <TextView semiBold color={Colors.dodgerBlue} text={getText('ok')} />
          </Touchable>
        </View>
        {loading ? <Loader visible announced /> : null}
      </MyModal>
      <SecondFactorModal ref={guard} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 24 },
  conditions: { gap: 12, marginTop: 12 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 24 },
  button: { minHeight: 44, paddingHorizontal: 12, justifyContent: 'center' },
});
