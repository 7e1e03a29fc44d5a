import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, Touchable } from '@/components';
import { Field } from '@/components/inputs/Field';
import { FlowTypes } from '@/constants/FlowTypes';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { useOneAtATime } from '@/utils/useOneAtATime';

import {
  CODE_LENGTH,
  type CodeState,
  checkReferralCode,
  cleanCode,
  restoreReferral,
} from './checkReferralCode';

const COLORS = { empty: Colors.dodgerBlue, success: Colors.turquoiseGreen, refused: Colors.grapefruit };
const PICTURES = { empty: 'gift_shadow', success: undefined, refused: 'close' } as const;

const empty = (): CodeState => ({ kind: 'empty', label: getText('referrals.labelInput') });

/** Takes the code of a friend who banks here: typed, or brought by the link that the friend sent. */
export function ReferralCodeInput({ onSetValidCode }: { onSetValidCode: () => void }) {
  const invitation = useStore(({ app }) => app.referralCode);
  const isHere = useIsFocused();
  const [shown, setShown] = useState(false);
  const [state, setState] = useState(empty);
  const [editing, setEditing] = useState(false);
  const [code, setCode] = useState('');
  const { running, runAlone } = useOneAtATime();

  useEffect(() => {
    if (!isHere || shown) return; // a failed call hides the pill, so each visit asks again
    void whyClosed(FlowTypes.REFERRALS).then((notice) => !notice && setShown(true));
  }, [isHere, shown]);
  useEffect(() => {
    if (!isHere) return;
    void restoreReferral().then((restored) => {
      setState(restored);
      setEditing(false);
    });
  }, [isHere]);

  const start = (isEditing: boolean) => () => {
    setState(empty());
    setEditing(isEditing);
  };

  async function check(typed: string) {
    const { isUnknown, ...answer } = await checkReferralCode(typed);
    if (isUnknown || answer.kind === 'success') setCode(''); // any other stays, to be corrected or checked again
    setState(answer);
    setEditing(false);
    if (answer.kind === 'success') onSetValidCode();
  }

  function take(typed: string) {
    setCode(typed);
    if (typed.length === CODE_LENGTH) void runAlone(() => check(typed));
  }

  function type(text: string) {
    const typed = cleanCode(text);
    if (typed !== code) take(typed);
  }

  const accept = useEffectEvent((code: string) => take(cleanCode(code)));
  useEffect(() => {
    if (isHere && shown && invitation) accept(invitation);
  }, [isHere, shown, invitation]);

  if (!shown) return null;
  const picture = PICTURES[state.kind];
  return (
    <View style={[styles.pill, { backgroundColor: COLORS[state.kind] }]} testID="ReferralCodeInput">
      {editing ? (
        <Field
          autoFocus
          editable={!running}
          selectTextOnFocus // a refused code is usually replaced
          accessibilityLabel={getText('referrals.labelInput')}
          autoCapitalize="characters"
          autoCorrect={false}
          value={code}
          onChangeText={type}
          onBlur={() => (code === '' ? setEditing(false) : take(code))} // checks a code again if that has failed
          style={styles.field}
          testID="ReferralCodeInput.field"
        />
      ) : (
        <Touchable disabled={state.kind === 'success'} onPress={start(true)} style={styles.label}>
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
  label: { flexShrink: 1, minHeight: 50, justifyContent: 'center', paddingVertical: 4, paddingLeft: 16 },
  picture: { minWidth: 44, minHeight: 50, justifyContent: 'center', paddingHorizontal: 16 },
  field: {
    width: 96,
    minHeight: 44,
    padding: 0,
    textAlign: 'center',
    fontFamily: Font.semiBold,
    fontSize: FontSizes.fontSubTitle,
    color: Colors.white,
  },
});
