import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const hashOf = (password: string, salt: string) => scryptSync(password, salt, 32, { N: 1024 });

/** What is stored of a password: a salt and a hash. */
export function hashPassword(password: string): string {
  const salt = randomBytes(8).toString('hex');
  return `${salt}:${hashOf(password, salt).toString('hex')}`;
}

export function isPassword(password: string | undefined, storedPassword: string): boolean {
  const [salt = '', hash = ''] = storedPassword.split(':');
  return timingSafeEqual(hashOf(password ?? '', salt), Buffer.from(hash, 'hex'));
}
