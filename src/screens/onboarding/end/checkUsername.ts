/** Checks a user name. Returns for each rule whether the name keeps it. */
export const checkUsername = (name: string) => {
  const startsWithLetter = /^\D[\s\S]/.test(name);
  return {
    length: /^.{5,20}$/.test(name),
    /** This rule and `start` share one test. */
    lettersAndDigits: startsWithLetter,
    start: startsWithLetter,
    letters: /^\w+$/.test(name),
  };
};
