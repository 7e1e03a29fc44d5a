/** Checks the rules for an alias, which the customer sees while typing. */
export const aliasConditions = (alias: string) => ({
  hasGoodLetters: /^[a-z\d.-]+$/i.test(alias),
  hasGoodLength: alias.length >= 6 && alias.length <= 20,
});
