export const maps = {
  maps: {
    allowPosition: 'Activar ubicación',
    closer: 'Acercar',
    farther: 'Alejar',
    map: 'Mapa',
    myPosition: 'Mi ubicación',
    noMachines: 'No hay cajeros en esta zona',
    noPosition: 'No sabemos dónde estás. Activá tu ubicación o buscá en el mapa.',
    several: '%{count} lugares juntos',
  },
} as const;
