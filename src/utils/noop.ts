/** The one callback that does nothing. Some components recognise it: "no action was given". */
export function noop(): void {}
