import { create } from 'qrcode';

/** Returns a data URL with the picture of a QR code, for people to scan. */
export function codePicture(text: string): string {
  const { size, data } = create(text).modules;
  const squares = [...data].flatMap((isBlack, place) =>
    isBlack ? [`M${place % size} ${Math.floor(place / size)}h1v1h-1z`] : [],
  );
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-4 -4 ${size + 8} ${size + 8}"><path fill="#fff" d="M-4-4h${size + 8}v${size + 8}h-${size + 8}z"/><path d="${squares.join('')}" shape-rendering="crispEdges"/></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(drawing)}`;
}
