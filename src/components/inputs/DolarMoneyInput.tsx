import { MoneyInput, type MoneyInputProps } from './MoneyInput';

type Props = Pick<
  MoneyInputProps,
  'currency' | 'nameIso' | 'precision' | 'numberLength' | 'label' | 'focus' | 'testID'
> & {
  amount: number;
  onChange: (amount: number) => void;
  onFocusInput: () => void;
  isInvalid?: boolean | undefined;
};

/** One side of a currency calculator: the code of its currency, the amount and a rule under both. */
export function DolarMoneyInput({
  amount,
  onChange,
  onFocusInput,
  isInvalid = false,
  numberLength = 8,
  ...rest
}: Props) {
  return (
    <MoneyInput
      {...rest}
      withBorder
      withCurrency
      roundNumber={false}
      value={amount}
      numberLength={numberLength}
      isValid={isInvalid}
      onChange={({ value }) => onChange(value)}
      onEnter={onFocusInput}
    />
  );
}
