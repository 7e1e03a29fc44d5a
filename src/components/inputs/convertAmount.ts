export type Conversion = { origin: number; destination: number };

/** Returns both amounts of an exchange, calculated from the typed one. */
export function convertAmount(typed: keyof Conversion, amount: number, factor: number): Conversion {
  const result =
    typed === 'origin'
      ? { origin: amount, destination: amount * factor }
      : { origin: amount / factor, destination: amount };
  // Until the rate is known, the factor is 0, and dividing by it gives `Infinity`.
  const sound = Number.isFinite(result.origin) && Number.isFinite(result.destination);
  return sound ? result : { origin: 0, destination: 0 };
}
