/** The documents that a browser keeps in memory, by a made-up path. They are lost when the page closes. */
export const documents = new Map<string, File>();
