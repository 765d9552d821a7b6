import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const SALT_BYTES = 16;
const HASH_BYTES = 32;

const hashOf = (password: string, salt: Buffer) =>
  promisify<string, Buffer, number, Buffer>(scrypt)(password, salt, HASH_BYTES);

/** What is kept of a password: the salt and the hash, never the word itself. */
export async function hashPassword(password: string) {
  const salt = randomBytes(SALT_BYTES);
  return `${salt.toString('base64')}:${(await hashOf(password, salt)).toString('base64')}`;
}

export async function isPassword(password: unknown, hash: string | undefined) {
  const [salt, known] = (hash ?? '').split(':').map((part) => Buffer.from(part, 'base64'));
  if (typeof password !== 'string' || !salt || !known) return false;
  return timingSafeEqual(await hashOf(password, salt), known);
}
