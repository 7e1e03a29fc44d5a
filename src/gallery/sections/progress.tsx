import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Clock, type ClockHandle } from '@/components/progress/Clock';
import { DotSteps } from '@/components/progress/DotSteps';
import { Loader } from '@/components/progress/Loader';
import { ProgressBar } from '@/components/progress/ProgressBar';
import { ProgressBarAnimated } from '@/components/progress/ProgressBarAnimated';
import { StepCircle } from '@/components/progress/StepCircle';
import { StepIndicator } from '@/components/progress/StepIndicator';
import { StoriesSteps } from '@/components/progress/StoriesSteps';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

const STEPS = 4;

export default function Section() {
  const clock = useRef<ClockHandle>(null);
  const [step, setStep] = useState(1);
  const [busy, setBusy] = useState(true);
  const [held, setHeld] = useState(true);
  const [finished, setFinished] = useState(0);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.blue}>
        <StepIndicator steps={STEPS} currentStep={step} />
      </View>
      <View style={styles.padded}>
        <DotSteps steps={STEPS} position={step} />
        <View style={styles.row}>
          {[1, 2, 3, 4].map((number) => (
            <StepCircle key={number} step={number} checked={number <= step} disabled={number > step + 1} />
          ))}
          <StepCircle size={24} step={5} color={Colors.paleOrange} />
        </View>
        <ProgressBarAnimated
          label="Pasos"
          progress={step / STEPS}
          height={8}
          unfilledColor={Colors.borderGrey}
        />
        <ProgressBar label="Pasos" value={step} max={STEPS} />
        <ProgressBar label="Pasos" value={STEPS} max={STEPS} color={Colors.springGreen} />
        <MyButton label="Paso siguiente" onPressButton={() => setStep((step + 1) % (STEPS + 1))} />
      </View>

      <SectionTitle title="Historias: la barra dura cinco segundos" />
      <StoriesSteps
        steps={STEPS}
        currentStep={step}
        pauseTimer={held}
        onFinishStep={() => setStep(step + 1)}
      />
      <View style={styles.padded}>
        <MyButton inverted label={held ? 'Seguir' : 'Pausar'} onPressButton={() => setHeld(!held)} />
      </View>

      <SectionTitle title="Reenvío del código" />
      <View style={[styles.padded, styles.row, styles.grey]}>
        <Clock ref={clock} clockTimeout={45} onFinish={() => setFinished(finished + 1)} />
        <MyButton fullWidth={false} label="10 segundos" onPressButton={() => clock.current?.start(10)} />
        <MyButton fullWidth={false} inverted label="Parar" onPressButton={() => clock.current?.stop()} />
      </View>
      <TextView align="center" size={FontSizes.fontMin} text={`Terminó ${finished} veces`} />

      <SectionTitle title="La espera cubre su caja y toma cada toque" />
      <View style={styles.padded}>
        <View>
          <TextView text="Tu saldo y tus últimos movimientos, que no se pueden tocar mientras se cargan." />
          <MyButton label="Enviar" />
          <Loader visible={busy} />
        </View>
        <MyButton
          inverted
          label={busy ? 'Terminar la espera' : 'Esperar'}
          onPressButton={() => setBusy(!busy)}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 24, backgroundColor: Colors.white },
  padded: { padding: 16, gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  blue: { paddingVertical: 24, backgroundColor: Colors.dodgerBlue },
  grey: { backgroundColor: Colors.newBackgroundGrey },
});
