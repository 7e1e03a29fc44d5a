import { otherAmountProblem } from './otherAmountProblem';

const tooMuch = 'El monto máximo que podés \nadelantar es de $900,10';

test.each([
  [900.1, 2000, undefined],
  [900.11, 2000, tooMuch],
  [900.11, 500, tooMuch],
  [500, 500, undefined],
  [500.01, 500, 'Saldo insuficiente'],
])('checks whether %d can be paid with %d in the account', (amount, balance, problem) => {
  expect(otherAmountProblem(amount, { amountToCancel: 900.1, balance })).toBe(problem);
});
