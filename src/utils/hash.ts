import { sha1 as sha1Of } from '@noble/hashes/legacy.js';
import { sha512 as sha512Of } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** Returns the hash in lower-case hexadecimal, as the bank expects it. */
export const sha512 = (text: string): string => bytesToHex(sha512Of(utf8ToBytes(text)));
export const sha1 = (text: string): string => bytesToHex(sha1Of(utf8ToBytes(text)));
