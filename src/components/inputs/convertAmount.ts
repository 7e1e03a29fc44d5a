export type Conversion = { origin: number; destination: number };

/** What is given and what is got for it, from the side that was typed. */
export function convertAmount(typed: keyof Conversion, amount: number, factor: number): Conversion {
  const result =
    typed === 'origin'
      ? { origin: amount, destination: amount * factor }
      : { origin: amount / factor, destination: amount };
  // Until the rate has arrived the factor is 0, and dividing by it gives an endless amount.
  const sound = Number.isFinite(result.origin) && Number.isFinite(result.destination);
  return sound ? result : { origin: 0, destination: 0 };
}
