/** Values for the parts that an address may lack. Houses have no floor, for instance. */
export const addressGaps = {
  street: '',
  gateNumber: '',
  floor: '',
  apartment: '',
  zipCode: '',
  location: { description: '' },
  province: { description: '' },
};
