import { fireEvent, render, screen } from '@testing-library/react-native';

import { CurrenciesISOData } from '@/constants/currencies';

import { CalculatorForm } from './CalculatorForm';

const onContinue = jest.fn();

const show = (factor: number, balance = 300) =>
  render(
    <CalculatorForm
      originAvailableBalance={balance}
      originCurrency={CurrenciesISOData.ARS}
      destinationCurrency={CurrenciesISOData.USD}
      conversionOriginToDestinationFactor={factor}
      onValidate={(origin) => (origin > 300 ? 'Saldo insuficiente' : '')}
      onContinue={onContinue}
    />,
  );

const field = (side: string) => screen.getByTestId(`CalculatorForm.${side}Input`);
const amounts = () => [field('origin').props.value, field('destination').props.value];

test('typing one amount converts the other, and entering a field clears both', async () => {
  await show(0.5);
  await fireEvent.changeText(field('origin'), '100');
  expect(amounts()).toEqual(['100', '50']);
  await fireEvent(field('destination'), 'focus');
  expect(amounts()).toEqual(['', '']);
  await fireEvent.changeText(field('destination'), '10');
  expect(amounts()).toEqual(['20', '10']);
  await fireEvent.press(screen.getByTestId('CalculatorForm.buttonApplyAll'));
  expect(amounts()).toEqual(['300', '150']);
  await fireEvent.press(screen.getByTestId('CalculatorForm.buttonContinue'));
  expect(onContinue).toHaveBeenCalledWith(300, 150, 'origin');
});

test('an overdrawn account offers nothing to use', async () => {
  await show(0.5, -50);
  await fireEvent.press(screen.getByTestId('CalculatorForm.buttonApplyAll'));
  expect(amounts()).toEqual(['', '']);
});

test('an error of `onValidate` is shown and disables the button', async () => {
  await show(0.5);
  await fireEvent.changeText(field('origin'), '300,01');
  expect(screen.getByText('Saldo insuficiente')).toBeVisible();
  expect(screen.getByTestId('CalculatorForm.buttonContinue')).toBeDisabled();
});

test('the amounts stay empty until there is a rate', async () => {
  await show(0);
  await fireEvent.changeText(field('destination'), '10');
  expect(amounts()).toEqual(['', '']);
});
