import { bankAddress } from './bankAddress';

/** Where customers write with the bank's people. */
export const chatAddress = process.env.EXPO_PUBLIC_CHAT_URL ?? `${bankAddress}/sandbox/chat`;
