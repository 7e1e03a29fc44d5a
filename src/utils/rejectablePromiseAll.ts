/** All results in order, the fallback standing in for those that failed. */
export const rejectablePromiseAll = <Value, Fallback>(
  promises: readonly (Value | PromiseLike<Value>)[],
  fallback: Fallback,
): Promise<(Awaited<Value> | Fallback)[]> =>
  Promise.all(promises.map((promise) => Promise.resolve(promise).catch(() => fallback)));
