import type { EngagementService } from '@/platform/engagement';

let service: EngagementService | undefined;

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Settings that the bank can change without a new release. Does nothing until start-up has set the service. */
const RemoteConfig = {
  setEngagementService(handle: EngagementService): void {
    service = handle;
  },
  async fetchAndActivate(): Promise<void> {
    await service?.fetchConfiguration();
    service?.activateConfiguration();
  },
  getBoolean(key: string, callback: (value: boolean) => void): void {
    service?.getBoolean(key, (_, value) => callback(value));
  },
  getNumber(key: string, callback: (value: number) => void): void {
    service?.getNumber(key, (_, value) => callback(value));
  },
  getString(key: string, callback: (value: string) => void): void {
    service?.getString(key, (_, value) => callback(value));
  },
  /** A setting that holds JSON; `undefined` when it is empty or invalid. */
  getObject(key: string, callback: (value: unknown) => void): void {
    service?.getString(key, (_, text) => callback(parse(text)));
  },
};
export default RemoteConfig;
