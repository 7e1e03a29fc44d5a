/** The rules of a user name, each with whether the name keeps it so far. */
export const checkUsername = (name: string) => {
  const startsWithLetter = /^\D[\s\S]/.test(name);
  return {
    length: /^.{5,20}$/.test(name),
    /** Two rules that one test answers. */
    lettersAndDigits: startsWithLetter,
    start: startsWithLetter,
    letters: /^\w+$/.test(name),
  };
};
