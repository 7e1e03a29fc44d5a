import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { FlowDisabledModal } from '@/components/modals/FlowDisabledModal';
import { FlowStatusContextProvider } from '@/components/modals/FlowStatusContextProvider';
import { FlowTypes } from '@/constants/FlowTypes';
import { FlowStatusContext } from '@/services/flowStatus/FlowStatusContext';

const reason = 'Estamos haciendo mejoras. Vas a poder operar de nuevo hoy a partir de las 18 h. ';

function Check() {
  const { checkFlowStatusAndExecute, flowStatusLoading } = use(FlowStatusContext);
  return (
    <MyButton
      label={flowStatusLoading ? 'Preguntando…' : 'Preguntar al banco'}
      onPressButton={() => void checkFlowStatusAndExecute(FlowTypes.DOLAR_MEP_ACCREDIT)}
    />
  );
}

export default function Section() {
  const [times, setTimes] = useState(0);
  const close = () => setTimes(0);
  return (
    <FlowStatusContextProvider>
      <View style={styles.page}>
        <MyButton inverted label="Un motivo" onPressButton={() => setTimes(1)} />
        <MyButton inverted label="Un motivo largo" onPressButton={() => setTimes(30)} />
        <Check />
        <FlowDisabledModal
          visible={times > 0}
          title="No podés operar en este momento"
          subtitle={reason.repeat(times)}
          onCancel={close}
          onPress={close}
        />
      </View>
    </FlowStatusContextProvider>
  );
}

const styles = StyleSheet.create({ page: { padding: 16 } });
