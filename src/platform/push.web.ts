import type { Channel } from './push';

// Push messages for browsers would need another service. The app treats an empty token as "no push messages".
export const getToken = async (): Promise<string> => '';
export const onTokenRefresh = (_listener: (token: string) => void) => () => undefined;
export const requestPermission = async (): Promise<void> => undefined;
export const createChannel = async (_channel: Channel): Promise<void> => undefined;
export function setBackgroundHandler(_handler?: (message: unknown) => void): void {}
export const takePressedLink = (): string | undefined => undefined;
export const onPressedLink = (_listener: (link: string) => void) => () => undefined;
