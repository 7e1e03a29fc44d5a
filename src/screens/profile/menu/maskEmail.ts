/** " luc********@lumonet.com": enough to know one's own address, too little for who looks over the shoulder. */
export function maskEmail(email: string): string {
  const [name = '', domain] = email.split('@');
  const start = ` ${name.slice(0, 3)}`;
  if (domain === undefined) return start;
  return `${start}${'*'.repeat(Math.max(0, domain.length - 3))}@${domain}`;
}
