import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CalculatorForm } from '@/components';
import { MyButton } from '@/components/buttons/MyButton';
import { AddressInput } from '@/components/inputs/AddressInput';
import { AutoCompleteInput } from '@/components/inputs/AutoCompleteInput';
import { CodeVerificator, type CodeVerificatorHandle } from '@/components/inputs/CodeVerificator';
import { MoneyInput, type MoneyInputProps } from '@/components/inputs/MoneyInput';
import { MyTextInput, type MyTextInputHandle } from '@/components/inputs/MyTextInput';
import { PageInput } from '@/components/inputs/PageInput';
import { SearchBox } from '@/components/inputs/SearchBox';
import { SecureInput } from '@/components/inputs/SecureInput';
import { TextInput, type TextInputProps } from '@/components/inputs/TextInput';
import { MyReadOnlyTextInput } from '@/components/older/MyReadOnlyTextInput';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { TextView } from '@/components/texts/TextView';
import { CurrenciesISOData } from '@/constants/currencies';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

function Group({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.group}>
      <SectionTitle title={title} />
      {children}
    </View>
  );
}

function Typed({ value: start = '', ...field }: TextInputProps) {
  const [value, setValue] = useState(start);
  return <TextInput {...field} value={value} onChange={setValue} />;
}

function Money({ value: start = 0, testID, ...field }: Partial<MoneyInputProps>) {
  const [value, setValue] = useState(start);
  const [told, setTold] = useState('');
  return (
    <View>
      <MoneyInput
        {...field}
        testID={testID}
        initialValue={start}
        value={value}
        onChange={(change) => {
          setValue(change.value);
          setTold(`${change.value} ${change.maskedText}`);
        }}
      />
      <TextView
        align="center"
        text={told}
        size={FontSizes.ten}
        color={Colors.newGray}
        testID={`${testID}.told`}
      />
    </View>
  );
}

const streets = ['Avenida Corrientes', 'Avenida Córdoba', 'Avenida Cabildo', 'Avenida Callao', 'Avellaneda'];

function Streets() {
  const [value, setValue] = useState('');
  const [expanded, setExpanded] = useState(false);
  return (
    <AutoCompleteInput
      placeholder="Calle"
      value={value}
      expanded={expanded}
      items={streets.filter((street) => street.startsWith(value)).map((description) => ({ description }))}
      onChange={(text) => {
        setValue(text);
        setExpanded(text !== '');
      }}
      onBlur={() => setExpanded(false)}
      onPressItem={({ description }) => {
        setValue(description);
        setExpanded(false);
      }}
      testID="street"
    />
  );
}

function Alias() {
  const field = useRef<MyTextInputHandle>(null);
  const [value, setValue] = useState('');
  return (
    <>
      <MyTextInput
        ref={field}
        label="Nuevo alias"
        labelDidi="ic_cbu"
        value={value}
        onChangeText={setValue}
        testID="alias"
      />
      <MyButton label="Rechazar" onPressButton={() => field.current?.showError('Ese alias ya existe')} />
    </>
  );
}

function Code({ length }: { length: number }) {
  const field = useRef<CodeVerificatorHandle>(null);
  const [told, setTold] = useState('');
  return (
    <>
      <CodeVerificator
        ref={field}
        length={length}
        onCodeChange={setTold}
        onCodeCompleted={(code) => setTold(`${code} completo`)}
      />
      <TextView align="center" text={told} size={FontSizes.ten} testID="code.told" />
      <MyButton inverted label="Vaciar" onPressButton={() => field.current?.clearInput()} />
    </>
  );
}

function Calculator({ isSale }: { isSale: boolean }) {
  return (
    <CalculatorForm
      originAvailableBalance={300}
      originCurrency={isSale ? CurrenciesISOData.USD : CurrenciesISOData.ARS}
      destinationCurrency={isSale ? CurrenciesISOData.ARS : CurrenciesISOData.USD}
      conversionOriginToDestinationFactor={isSale ? 1350.5 : 0.5}
      isSale={isSale}
      onValidate={(origin) => (origin > 300 ? 'Saldo insuficiente' : '')}
      onContinue={(origin, destination) => alert(`${origin} ${destination}`)}
      ConversionView={<TextView align="center" text="ARS 2 = USD 1" size={FontSizes.fontSubTitle} />}
    />
  );
}

const parts = {
  texts: () => (
    <>
      <Typed label="Calle" placeholder="Calle" autoComplete="street-address" testID="plain" />
      <Typed label="Piso" visibleLabel value="4" errorMessage="" />
      <Typed
        label="DNI"
        placeholder="DNI"
        inputMode="numeric"
        value="30111"
        errorMessage="Ingresá al menos 7 dígitos"
      />
      <Typed label="Error sin mensaje" placeholder="No se ve" error />
      <Typed label="Deshabilitado" visibleLabel disabled value="No se puede escribir" />
      <Typed placeholder="Solo con un didi" didi="chevron-down" />
      <SecureInputs />
      <Streets />
      <Alias />
      <MyReadOnlyTextInput label="CBU" value="0000003100012345678901" />
      <SearchBox placeholder="Buscar" />
      <PageInput placeholder="El campo de una página" errorMessage="El número es incorrecto" />
    </>
  ),
  money: () => (
    <>
      <Group title="Sin redondear">
        <Money roundNumber={false} testID="money" />
      </Group>
      <Group title="Redondeado, con borde">
        <Money withBorder value={1500} testID="rounded" />
      </Group>
      <Group title="Inválido">
        <Money isValid roundNumber={false} value={1_500_000} testID="wrong" />
      </Group>
      <Group title="El más largo">
        <Money roundNumber={false} currency="u$s" value={99_999_999.99} testID="long" />
      </Group>
      <Group title="Tope 1000, sin decimales">
        <Money limit={1000} precision={0} testID="limit" />
      </Group>
      <Group title="Bitcoin">
        <Money
          withBorder
          withCurrency
          roundNumber={false}
          nameIso="BTC"
          precision={8}
          numberLength={14}
          value={0.00012345}
          testID="bitcoin"
        />
      </Group>
    </>
  ),
  address: () => (
    <AddressInput
      onSelectedProvince={noop}
      onSelectedLocality={noop}
      onSelectedStreet={noop}
      onSelectedStreetNumber={noop}
      onSelectedFloor={noop}
      onSelectedDpto={noop}
      onSelectedPostalCode={noop}
    />
  ),
  amount: () => <Money focus roundNumber={false} testID="amount" />,
  code: () => <Code length={6} />,
  code4: () => <Code length={4} />,
  buy: () => <Calculator isSale={false} />,
  sell: () => <Calculator isSale />,
};

function SecureInputs() {
  const [user, setUser] = useState('');
  const [password, setPassword] = useState('');
  return (
    <>
      <SecureInput
        hidden
        autoComplete="username"
        placeholder="Usuario"
        value={user}
        onChange={setUser}
        testID="user"
      />
      <SecureInput
        hidden
        autoComplete="current-password"
        placeholder="Contraseña"
        value={password}
        onChange={setPassword}
        testID="password"
      />
    </>
  );
}

/** All inputs. `&part=money` shows only one part, for inputs that fill a screen. */
export default function Section() {
  const name = new URLSearchParams(globalThis.location?.search).get('part');
  const Part = parts[name as keyof typeof parts];
  if (Part) {
    return (
      <View style={styles.screen}>
        <Part />
      </View>
    );
  }
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <parts.texts />
      <parts.money />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 24 },
  screen: { flex: 1, padding: 16, gap: 24 },
  group: { alignSelf: 'stretch' },
});
