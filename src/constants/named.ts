/** An enumeration whose values read like their names, which are the bank's own words. */
export const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };
