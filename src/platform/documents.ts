/** The documents of a browser's page, by their made-up path. They are gone with the page. */
export const documents = new Map<string, File>();
