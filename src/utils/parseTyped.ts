/**
 * Parses a JSON text that the bank's editors type by hand. JSON forbids line breaks and tabs within its texts, so a
 * single Enter would make all of it invalid: they count as spaces.
 */
export const parseTyped = (json: string) => JSON.parse(json.replace(/[\r\n\t]+/g, ' '));
