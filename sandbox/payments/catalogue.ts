import type { PMCCategory, PMCCompany } from '../../src/services/PMCService.types.ts';
import { Refusal } from '../frame/Refusal.ts';

/** If an id begins with 1, the category contains those whose `type` is that id. All others contain companies. */
export const categories: PMCCategory[] = [
  { id: '1', name: 'Servicios del hogar', type: '0' },
  { id: '20', name: 'Agua', type: '1' },
  { id: '21', name: 'Gas', type: '1' },
  { id: '22', name: 'Electricidad', type: '1' },
  { id: '10', name: 'Comunicaciones', type: '0' },
  { id: '30', name: 'Telefonia', type: '10' },
  { id: '31', name: 'Proveedores de Internet', type: '10' },
  { id: '40', name: 'Tarjetas de Credito', type: '0' },
  { id: '50', name: 'Seguros', type: '0' },
  { id: '60', name: 'Educacion', type: '0' },
  { id: '70', name: 'Impuestos', type: '0' },
];

/** The ways in which companies are paid. */
const kinds = {
  /** Customers pay one invoice after the other. */
  invoice: { type: 'F', payment_type: 2 },
  /** Customers choose which of their invoices to pay. */
  invoices: { type: 'T', payment_type: 2 },
  /** Customers pay any amount, at any time. */
  free: { type: 'F', payment_type: 1 },
  /** Customers pay the amount due, or any other. */
  statement: { type: 'T', payment_type: 1 },
  /** Customers pay the amount due, and nothing in advance. */
  settled: { type: 'F', payment_type: 3 },
};

export type Company = PMCCompany & { kind: keyof typeof kinds };

const company = (
  id: string,
  name: string,
  categoryId: string,
  kind: keyof typeof kinds,
  dataLabel: string,
): Company => {
  const category = categories.find((known) => known.id === categoryId);
  if (!category) throw new Error(`No category ${categoryId}`);
  return {
    id,
    name,
    kind,
    ...kinds[kind],
    currency_codes: [{ id: 'ARS' }],
    identification: { dataLabel },
    has_annual_billing: false,
    category,
  };
};

export const companies: Company[] = [
  company('101', 'Aguas del Ombú', '20', 'invoice', 'Número de cuenta'),
  company('102', 'Gas Los Teros', '21', 'invoices', 'Número de cliente'),
  company('103', 'Eléctrica Jacarandá', '22', 'invoice', 'Número de suministro'),
  company('104', 'Luz del Delta', '22', 'invoices', 'Número de suministro'),
  company('105', 'Telefonía del Valle', '30', 'free', 'Número de línea'),
  company('106', 'Fibra Calandria', '31', 'invoice', 'Número de abonado'),
  company('107', 'Tarjeta Quebracho', '40', 'statement', 'Número de la tarjeta'),
  company('108', 'Tarjeta Ceibo', '40', 'free', 'Número de la tarjeta'),
  company('109', 'Seguros El Aromo', '50', 'settled', 'Número de póliza'),
  company('110', 'Instituto Los Sauces', '60', 'invoice', 'Legajo del alumno'),
  company('111', 'Municipalidad del Talar', '70', 'invoices', 'Número de partida'),
];

/** Returns the company with this id. Refuses the call when there is none. */
export function companyOf(id: unknown): Company {
  const found = companies.find((known) => known.id === id);
  if (!found) throw new Refusal(404, 'COMPANY_NOT_FOUND', 'No existe la empresa');
  return found;
}
