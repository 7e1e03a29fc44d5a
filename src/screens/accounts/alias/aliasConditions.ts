/** What an alias must meet, as the customer is told while typing. */
export const aliasConditions = (alias: string) => ({
  hasGoodLetters: /^[a-z\d.-]+$/i.test(alias),
  hasGoodLength: alias.length >= 6 && alias.length <= 20,
});
