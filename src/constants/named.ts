/** Creates an enumeration whose values equal their names, as most of the bank's codes do. */
export const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };
