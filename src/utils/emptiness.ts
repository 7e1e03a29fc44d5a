// Checks for missing values: isEmpty, isNotEmpty, isEmptyArray, hasUndefinedValues.

type Nothing = null | undefined;

/** False for an empty list: see `isEmptyArray`. */
export const isEmpty = (value: unknown): value is Nothing | '' =>
  value === null || value === undefined || value === '';

export const isNotEmpty = <Value extends { length: number }>(value: Value | Nothing): value is Value =>
  !isEmpty(value) && value.length > 0;

export const isEmptyArray = (value: { length: number } | Nothing): boolean =>
  isEmpty(value) || value.length === 0;

/** Whether a value is `null` or `undefined`, also in nested records and lists. */
export const hasUndefinedValues = (record: object): boolean =>
  Object.values(record).some(
    (value) =>
      value === null || value === undefined || (typeof value === 'object' && hasUndefinedValues(value)),
  );
