import type { DynamicForm } from '../../src/services/DocInAppService.types.ts';

const options = (labels: string[]) => labels.map((label, index) => ({ id: String(index + 1), label }));

/** The form about income, for customers who want to invest more than the bank knows them to earn. */
export const incomeForm: DynamicForm = {
  title: 'Contanos de tus ingresos',
  questions: [
    {
      id: 'occupation',
      title: '¿De qué trabajás?',
      type: 'DROP_DOWN',
      details: {
        title: 'Elegí tu situación laboral',
        options: options([
          'Relación de dependencia',
          'Monotributista',
          'Responsable inscripto',
          'Jubilado o pensionado',
          'Vivo de rentas',
        ]),
      },
    },
    {
      id: 'income',
      title: '¿Cuánto ganás por mes?',
      type: 'DROP_DOWN',
      details: {
        title: 'Tus ingresos netos por mes',
        options: options(['Hasta $ 1.000.000', 'Hasta $ 3.000.000', 'Más de $ 3.000.000']),
      },
    },
    {
      id: 'proof',
      title: 'Adjuntá tus comprobantes de ingresos',
      type: 'ATTACH',
      maxAttach: 3,
      details: {
        title: '¿Qué vas a adjuntar?',
        options: options([
          'Recibo de sueldo',
          'Constancia de monotributo',
          'Recibo de haberes',
          'Declaración jurada de Ganancias',
        ]),
      },
    },
  ],
};
