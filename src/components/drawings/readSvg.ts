/** Loads an SVG document, and colours shapes without a colour of their own. Throws if it can't be read. */
export async function readSvg(uri: string, tint: string | undefined, styled: boolean): Promise<string> {
  const answer = await fetch(uri);
  const page = new DOMParser().parseFromString(await answer.text(), 'image/svg+xml');
  const drawing = page.documentElement;
  if (!answer.ok || drawing.nodeName !== 'svg' || page.querySelector('parsererror')) {
    throw new Error('No SVG document');
  }
  if (tint) drawing.setAttribute('fill', tint);
  if (tint) drawing.removeAttribute('color'); // `SvgDocument` adds the tint as `color`, and two would make it unreadable
  if (!styled) for (const sheet of page.querySelectorAll('style')) sheet.remove();
  return new XMLSerializer().serializeToString(drawing);
}
