import type { ListEntry } from '../../src/services/OnboardingService.types.ts';

/** The provinces with some of their towns, which the official list writes in capitals. */
const TOWNS: Record<string, string> = {
  'Ciudad Autónoma de Buenos Aires':
    'FLORES, ALMAGRO, BALVANERA, BARRACAS, BELGRANO, BOEDO, CABALLITO, COLEGIALES, CONSTITUCIÓN, LINIERS, NÚÑEZ, PALERMO, RECOLETA, SAN TELMO, VILLA DEVOTO, VILLA URQUIZA',
  'Buenos Aires':
    'AVELLANEDA, BAHÍA BLANCA, CAÑUELAS, ESCOBAR, JUNÍN, LA PLATA, LANÚS, LOMAS DE ZAMORA, LUJÁN, MAR DEL PLATA, MORÓN, OLAVARRÍA, PERGAMINO, PILAR, QUILMES, SAN ISIDRO, SAN NICOLÁS, TANDIL, TIGRE, VICENTE LÓPEZ, ZÁRATE, SAN MIGUEL, SAN MIGUEL DEL MONTE',
  Catamarca: 'SAN FERNANDO DEL VALLE DE CATAMARCA, ANDALGALÁ, BELÉN, TINOGASTA, VALLE VIEJO',
  Chaco: 'RESISTENCIA, BARRANQUERAS, CASTELLI, PRESIDENCIA ROQUE SÁENZ PEÑA, VILLA ÁNGELA',
  Chubut: 'RAWSON, COMODORO RIVADAVIA, ESQUEL, PUERTO MADRYN, TRELEW',
  Córdoba:
    'CÓRDOBA, ALTA GRACIA, BELL VILLE, COSQUÍN, JESÚS MARÍA, RÍO CUARTO, SAN FRANCISCO, VILLA CARLOS PAZ, VILLA MARÍA',
  Corrientes: 'CORRIENTES, CURUZÚ CUATIÁ, GOYA, MERCEDES, PASO DE LOS LIBRES',
  'Entre Ríos': 'PARANÁ, COLÓN, CONCORDIA, CONCEPCIÓN DEL URUGUAY, GUALEGUAYCHÚ, VICTORIA',
  Formosa: 'FORMOSA, CLORINDA, EL COLORADO, PIRANÉ',
  Jujuy: 'SAN SALVADOR DE JUJUY, HUMAHUACA, PALPALÁ, PERICO, TILCARA',
  'La Pampa': 'SANTA ROSA, GENERAL PICO, REALICÓ, TOAY',
  'La Rioja': 'LA RIOJA, CHAMICAL, CHILECITO, FAMATINA',
  Mendoza: 'MENDOZA, GODOY CRUZ, GUAYMALLÉN, LUJÁN DE CUYO, MAIPÚ, MALARGÜE, SAN RAFAEL, TUNUYÁN',
  Misiones: 'POSADAS, ELDORADO, OBERÁ, PUERTO IGUAZÚ, SAN VICENTE',
  Neuquén: 'NEUQUÉN, CENTENARIO, PLOTTIER, SAN MARTÍN DE LOS ANDES, ZAPALA',
  'Río Negro': 'VIEDMA, CIPOLLETTI, EL BOLSÓN, GENERAL ROCA, SAN CARLOS DE BARILOCHE',
  Salta: 'SALTA, CAFAYATE, ORÁN, ROSARIO DE LA FRONTERA, TARTAGAL',
  'San Juan': 'SAN JUAN, CAUCETE, JÁCHAL, POCITO, RAWSON',
  'San Luis': 'SAN LUIS, JUSTO DARACT, MERLO, VILLA MERCEDES',
  'Santa Cruz': 'RÍO GALLEGOS, CALETA OLIVIA, EL CALAFATE, PUERTO DESEADO',
  'Santa Fe':
    'SANTA FE, CASILDA, RAFAELA, RECONQUISTA, ROSARIO, SANTO TOMÉ, VENADO TUERTO, VILLA CONSTITUCIÓN',
  'Santiago del Estero': 'SANTIAGO DEL ESTERO, AÑATUYA, FRÍAS, LA BANDA, TERMAS DE RÍO HONDO',
  'Tierra del Fuego': 'USHUAIA, RÍO GRANDE, TOLHUIN',
  Tucumán: 'SAN MIGUEL DE TUCUMÁN, AGUILARES, CONCEPCIÓN, FAMAILLÁ, TAFÍ VIEJO, YERBA BUENA',
};

const listed = (names: readonly string[], first: number): ListEntry[] =>
  names.map((description, index) => ({ id: first + index, description }));

export const provinces = listed(Object.keys(TOWNS), 1);

/** Returns the towns of a province; none for an unknown province. */
export function localitiesOf(province: unknown): ListEntry[] {
  const found = provinces.find(({ id }) => String(id) === String(province));
  return found ? listed(TOWNS[found.description]?.split(', ') ?? [], Number(found.id) * 100 + 1) : [];
}
