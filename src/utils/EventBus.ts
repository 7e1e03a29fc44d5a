type Listener = (payload?: unknown) => void;
type Handle = { index: number; eventName: string };

/** Lets one screen tell others to refresh. */
export class EventBus {
  eventListeners: Record<string, Listener[]> = {};

  fire(eventName: string, payload?: unknown): void {
    for (const listener of this.eventListeners[eventName] ?? []) listener(payload);
  }

  add(eventName: string, listener: Listener): Handle {
    this.eventListeners[eventName] ??= [];
    const index = this.eventListeners[eventName].push(listener) - 1;
    return { index, eventName };
  }

  /** Drops every listener of the handle's event, not only its own. */
  remove({ eventName }: Pick<Handle, 'eventName'>): void {
    delete this.eventListeners[eventName];
  }
}

/** The event bus that all screens share. */
export default new EventBus();
