import { bankAddress } from './bankAddress';

/** The URL of the chat with the bank's staff. */
export const chatAddress = process.env.EXPO_PUBLIC_CHAT_URL ?? `${bankAddress}/sandbox/chat`;
