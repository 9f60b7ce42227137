import { CryptoDigestAlgorithm, digest } from 'expo-crypto';

const BLOCK_BYTES = 64;

const hash = async (...parts: readonly Uint8Array[]) => {
  const bytes = new Uint8Array(parts.flatMap((part) => [...part]));
  return new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, bytes));
};

/**
 * Signs a text with HMAC-SHA256 and returns the signature in Base64. Expo's module has hashes only, and a
 * library for this one function would bring its own slower ones.
 */
export const sign = async (text: string, secret: string) => {
  const encoder = new TextEncoder();
  const given = encoder.encode(secret);
  const key = given.length > BLOCK_BYTES ? await hash(given) : given;
  const pad = (filler: number) =>
    Uint8Array.from({ length: BLOCK_BYTES }, (_, index) => (key[index] ?? 0) ^ filler);
  const inner = await hash(pad(0x36), encoder.encode(text));
  return btoa(String.fromCharCode(...(await hash(pad(0x5c), inner))));
};
