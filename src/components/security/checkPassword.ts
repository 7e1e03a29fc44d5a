/** Returns which rules a new password meets. Customers see each of them while they type. */
export const checkPassword = (password: string, username = '') => ({
  length: /^.{8,20}$/.test(password),
  letters: /[a-z]/.test(password) && /[A-Z]/.test(password) && /\d/.test(password),
  notTheUser: !username || !password.toLowerCase().includes(username.toLowerCase()),
});
