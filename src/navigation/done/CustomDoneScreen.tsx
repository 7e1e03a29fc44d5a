import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContainerParent } from '@/components/layout/ContainerParent';
import { Colors } from '@/theme/Colors';

import { resetTo } from '../resetTo';
import { CustomDoneBody } from './CustomDoneBody';
import { CustomDoneCloseRow } from './CustomDoneCloseRow';
import type { CustomDoneScreenParams } from './CustomDoneScreen.types';
import { invitePenalties } from './invitePenalties';

type CustomDoneScreenProps = {
  navigation: NavigationProp<ParamListBase>;
  route: { params?: CustomDoneScreenParams | undefined };
};

/** The green success page of payments, loans and top-ups. New code uses `showNewDoneScreen`. */
export function CustomDoneScreen({ navigation, route: { params = {} } }: CustomDoneScreenProps) {
  const begin = useEffectEvent(() => void params.onInit?.());
  useEffect(() => begin(), []);

  function close() {
    if (params.showPenalties) invitePenalties();
    if (typeof params.preventNavigateAndExecute === 'function') params.preventNavigateAndExecute(navigation);
    else resetTo(navigation, [{ name: params.screenToNavigateOnClose ?? 'HomeStack' }]);
  }

  return (
    <ContainerParent testID="CustomDoneScreen" withPaddingTop backgroundColor={Colors.newGreen}>
      <View style={styles.page}>
        <CustomDoneCloseRow onCloseScreen={close} />
        <CustomDoneBody params={params} onCloseScreen={close} />
      </View>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'space-between', padding: 16 } });
