import type { CustomerSeed } from './CustomerSeed.ts';

/** Who meet something at the login or when they recover their password. */
export const atTheDoor: CustomerSeed[] = [
  {
    username: 'bloqueado',
    situation: 'No puede ingresar: sus claves están bloqueadas',
    firstName: 'Hernán',
    lastName: 'Vidal',
    documentNumber: '25432109',
    state: 'BLOCKED',
    accounts: [{ currency: 'ARS', balance: 5000 }],
  },
  {
    username: 'enrevision',
    situation: 'No puede ingresar: el banco verifica sus datos',
    firstName: 'Carolina',
    lastName: 'Ibáñez',
    documentNumber: '38109876',
    state: 'IN_REVISION',
    accounts: [{ currency: 'ARS', balance: 0 }],
  },
  {
    username: 'clavevieja',
    situation: 'Su contraseña venció: tiene que cambiarla para ingresar',
    firstName: 'Norberto',
    lastName: 'Luna',
    documentNumber: '14321098',
    oldHash: true,
    accounts: [{ currency: 'ARS', balance: 212_300 }],
  },
  {
    username: 'sinintentos',
    situation: 'Agotó sus intentos de ingreso: tiene que recuperar la contraseña',
    firstName: 'Rocío',
    lastName: 'Maidana',
    documentNumber: '36543210',
    noTriesLeft: true,
    accounts: [{ currency: 'ARS', balance: 74_900 }],
  },
  {
    username: 'deshabilitado',
    situation: 'No puede ingresar ni recuperar su contraseña: el banco lo deshabilitó',
    firstName: 'Gastón',
    lastName: 'Benítez',
    documentNumber: '22109873',
    state: 'DISABLED',
    accounts: [{ currency: 'ARS', balance: 1200 }],
  },
  {
    username: 'telefonofijo',
    situation: 'Su teléfono es una línea fija: no recibe códigos para recuperar la contraseña',
    firstName: 'Elsa',
    lastName: 'Ramírez',
    documentNumber: '10987654',
    phone: { areaCode: '11', number: '43210987', validated: true },
    accounts: [{ currency: 'ARS', balance: 61_750 }],
  },
];
