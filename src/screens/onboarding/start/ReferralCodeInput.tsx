import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, Touchable } from '@/components';
import { Field } from '@/components/inputs/Field';
import { FlowTypes } from '@/constants/FlowTypes';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { changeToAlphaNumeric } from '@/utils/texts';

import { type CodeState, checkReferralCode, restoreReferral } from './checkReferralCode';

const LENGTH = 6;

const COLORS = { empty: Colors.dodgerBlue, success: Colors.turquoiseGreen, refused: Colors.grapefruit };
const PICTURES = { empty: 'gift_shadow', success: undefined, refused: 'close' } as const;

const empty = (): CodeState => ({ kind: 'empty', label: getText('referrals.labelInput') });

/** Takes the code of a friend who banks here: typed, or brought by the link that the friend sent. */
export function ReferralCodeInput({ onSetValidCode }: { onSetValidCode: () => void }) {
  const invitation = useStore(({ app }) => app.referralCode);
  const [shown, setShown] = useState(false);
  const [state, setState] = useState(empty);
  const [editing, setEditing] = useState(false);
  const [code, setCode] = useState('');

  useEffect(() => {
    void whyClosed(FlowTypes.REFERRALS).then((notice) => setShown(!notice));
  }, []);
  useFocusEffect(() => {
    void restoreReferral().then((restored) => {
      setState(restored);
      setEditing(false);
    });
  });

  const start = (isEditing: boolean) => () => {
    setState(empty());
    setEditing(isEditing);
  };

  async function take(text: string) {
    const typed = changeToAlphaNumeric(text).slice(0, LENGTH); // a pasted one may hold blanks or a hyphen
    setCode(typed);
    if (typed.length !== LENGTH) return;
    const { isUnknown, ...answer } = await checkReferralCode(typed);
    if (isUnknown) setCode('');
    setState(answer);
    setEditing(false);
    if (answer.kind === 'success') onSetValidCode();
  }

  function edit() {
    start(true)();
    if (code.length === LENGTH) void take(code); // retries a failed check, as a full code leaves nothing to type
  }

  const accept = useEffectEvent((code: string) => {
    AppActions.setReferralCode({ referralCode: undefined }); // used only once, since the applicant may type another one
    void take(code);
  });
  useEffect(() => {
    if (shown && invitation) accept(invitation);
  }, [shown, invitation]);

  if (!shown) return null;
  const picture = PICTURES[state.kind];
  return (
    <View style={[styles.pill, { backgroundColor: COLORS[state.kind] }]} testID="ReferralCodeInput">
      {editing ? (
        <Field
          autoFocus
          accessibilityLabel={getText('referrals.labelInput')}
          autoCapitalize="characters"
          autoCorrect={false}
          value={code}
          onChangeText={(text) => void take(text)}
          onBlur={() => code === '' && setEditing(false)}
          style={styles.field}
          testID="ReferralCodeInput.field"
        />
      ) : (
        <Touchable disabled={state.kind === 'success'} onPress={edit} style={styles.label}>
          <BodyText medium align="center" color={Colors.white} text={state.label} />
        </Touchable>
      )}
      {picture ? (
        <Touchable
          accessibilityLabel={getText(state.kind === 'refused' ? 'close' : 'referrals.labelInput')}
          onPress={start(false)}
          style={styles.picture}
        >
          <AppPicture name={picture} size={24} tintColor={Colors.white} />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: 250,
    minHeight: 50,
    borderRadius: 25,
  },
  label: { flexShrink: 1, minHeight: 50, justifyContent: 'center', paddingLeft: 16 },
  picture: { minWidth: 44, minHeight: 50, justifyContent: 'center', paddingHorizontal: 16 },
  field: {
    width: 80,
    minHeight: 44,
    padding: 0,
    textAlign: 'center',
    fontFamily: Font.semiBold,
    fontSize: FontSizes.fontSubTitle,
    color: Colors.white,
  },
});
