export const STREETS = [
  'San Martín',
  'Belgrano',
  'Rivadavia',
  'Mitre',
  'Sarmiento',
  'Moreno',
  'Alsina',
  '9 de Julio',
];

/** Cities all over the country, with cash machines and top-up machines. */
export const CITIES: [latitude: number, longitude: number, province: string][] = [
  [-34.6037, -58.3816, 'Buenos Aires'],
  [-31.4201, -64.1888, 'Córdoba'],
  [-32.9442, -60.6505, 'Santa Fe'],
  [-32.8895, -68.8458, 'Mendoza'],
  [-26.8083, -65.2176, 'Tucumán'],
  [-38.0055, -57.5426, 'Buenos Aires'],
  [-24.7821, -65.4232, 'Salta'],
  [-38.9516, -68.0591, 'Neuquén'],
  [-27.4692, -58.8306, 'Corrientes'],
  [-45.8641, -67.4966, 'Chubut'],
  [-51.6226, -69.2181, 'Santa Cruz'],
  [-54.8019, -68.303, 'Tierra del Fuego'],
  [-38.7183, -62.2663, 'Buenos Aires'],
  [-41.1335, -71.3103, 'Río Negro'],
];
