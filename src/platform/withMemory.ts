type Store = {
  read: (key: string) => Promise<string | null>;
  write: (key: string, value: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
};

/** Makes a keychain out of a store of secrets. What that refuses to store lasts in memory until the app is closed. */
export function withMemory({ read, write, remove }: Store) {
  const memory = new Map<string, string>();
  return {
    /** Reads a text. `null` if there is none, or if it can't be read. */
    getItem: async (key: string): Promise<string | null> =>
      memory.get(key) ?? (await read(key).catch(() => null)),

    async setItem(key: string, value: string): Promise<void> {
      memory.delete(key);
      await write(key, value).catch(async () => {
        memory.set(key, value);
        await remove(key).catch(() => undefined); // an older text would be back after a restart
      });
    },

    async removeItem(key: string): Promise<void> {
      memory.delete(key);
      await remove(key);
    },
  };
}
