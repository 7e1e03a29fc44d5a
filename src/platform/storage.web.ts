/** The entries that the browser refuses to store, as with blocked site data. They last until the page is closed. */
const memory = new Map<string, string>();

export async function getItem(key: string): Promise<string | null> {
  try {
    return memory.get(key) ?? localStorage.getItem(key);
  } catch {
    return null;
  }
}

export async function setItem(key: string, value: string): Promise<void> {
  try {
    localStorage.setItem(key, value);
    memory.delete(key);
  } catch {
    memory.set(key, value);
  }
}

export async function removeItem(key: string): Promise<void> {
  memory.delete(key);
  try {
    localStorage.removeItem(key);
  } catch {} // nothing is stored
}

export async function getKeys(): Promise<readonly string[]> {
  try {
    return [...memory.keys(), ...Object.keys(localStorage)];
  } catch {
    return [...memory.keys()];
  }
}

export async function setItems(entries: Record<string, string>): Promise<void> {
  for (const [key, value] of Object.entries(entries)) void setItem(key, value);
}
