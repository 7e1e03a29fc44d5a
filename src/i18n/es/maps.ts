/**
 * Spanish texts of a map of cash machines, kept under one `maps` key; with a count of 3, `several`
 * reads "3 lugares juntos".
 */
export const maps = {
  maps: {
    allowPosition: 'Activar ubicación',
    closer: 'Acercar',
    farther: 'Alejar',
    forbidden: 'Tu navegador no nos dice dónde estás. Permitilo en sus ajustes.',
    map: 'Mapa',
    myPosition: 'Mi ubicación',
    noMachines: 'No hay cajeros en esta zona',
    noPosition: 'No sabemos dónde estás. Activá tu ubicación o buscá en el mapa.',
    several: '%{count} lugares juntos',
  },
} as const;
