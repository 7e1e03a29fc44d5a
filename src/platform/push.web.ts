import type { Channel } from './push';

// Push messages for a browser would need a service of their own: "no token" is a legal answer.
export const getToken = async (): Promise<string> => '';
export const onTokenRefresh = (_listener: (token: string) => void) => () => undefined;
export const requestPermission = async (): Promise<void> => undefined;
export const createChannel = async (_channel: Channel): Promise<void> => undefined;
export function setBackgroundHandler(_handler?: (message: unknown) => void): void {}
export const takePressedLink = (): string | undefined => undefined;
export const onPressedLink = (_listener: (link: string) => void) => () => undefined;
