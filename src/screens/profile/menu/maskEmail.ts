/** Masks an address, as in " luc********@lumonet.com": customers recognise it, but bystanders can't read it. */
export function maskEmail(email: string): string {
  const [name = '', domain] = email.split('@');
  const start = ` ${name.slice(0, 3)}`;
  if (domain === undefined) return start;
  return `${start}${'*'.repeat(Math.max(0, domain.length - 3))}@${domain}`;
}
