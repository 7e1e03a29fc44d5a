import { otherAmountProblem } from './otherAmountProblem';

const tooMuch = 'El monto máximo que podés \nadelantar es de $900,10';

test.each([
  [900.1, 2000, undefined],
  [900.11, 2000, tooMuch],
  [900.11, 500, tooMuch],
  [500, 500, undefined],
  [500.01, 500, 'Saldo insuficiente'],
])('paying %d of a loan with a balance of %d gives the error %j', (amount, balance, problem) => {
  expect(otherAmountProblem(amount, { amountToCancel: 900.1, balance })).toBe(problem);
});
