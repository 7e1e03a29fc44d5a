import type {
  InvestorProfileQuestion,
  InvestorProfileStatus,
  InvestorTestAnswer,
} from '../../src/services/DollarMepService.types.ts';
import { area } from '../frame/area.ts';
import { addMonths } from '../frame/calendar.ts';
import { listOf } from '../frame/listOf.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';

const PROFILES = table<string>({
  cliente: 'EXPLORADOR',
  amigo: 'CAUTELOSO',
  dolarbloqueado: 'AVENTURERO',
  inversora: 'AVENTURERO',
  contope: 'CAUTELOSO',
  sincomprobar: 'CAUTELOSO',
  sindolares: 'CAUTELOSO',
});

type Taken = { profile?: string; on: string };

/** The test for the customer's investor profile, which is valid for a year. */
export const investorTest = area<PerCustomer<Taken>>({
  start: perCustomer(({ username }, { clock }) => ({
    ...(PROFILES[username] && { profile: PROFILES[username] }),
    on: addMonths(clock.today(), username === 'dolarbloqueado' ? -13 : -2),
  })),
  routes: {
    'GET api/v1/requisites-forms/InvestorTest': () => FORM,

    'GET api/v1/investor/test': ({ bank, customer }, of): InvestorProfileStatus => {
      const { profile, on } = of(customer);
      if (!profile) return { profile: 'NO_TEST' };
      return { profile: addMonths(on, 12) <= bank.clock.today() ? 'ANNUAL_RENEWAL' : profile };
    },
    'POST api/v1/investor/test': (call, of): InvestorProfileStatus => {
      const { formResponse } = call.body<{ formResponse: { questions: InvestorTestAnswer[] } }>();
      const profile = profileOf(listOf(formResponse?.questions));
      Object.assign(of(call.customer), { profile, on: call.bank.clock.today() });
      return { profile };
    },
  },
});

const question = (title: string, ...labels: string[]): InvestorProfileQuestion['questions'][number] => ({
  title,
  details: { options: labels.map((label, index) => ({ id: index + 1, score: index * 5, label })) },
});

const FORM: InvestorProfileQuestion = {
  questions: [
    question(
      '¿Qué experiencia tenés con inversiones?',
      'Nunca invertí',
      'Hice plazos fijos o fondos',
      'Compro bonos o acciones seguido',
    ),
    question(
      '¿Cuándo pensás usar el dinero que invertís?',
      'En los próximos meses',
      'Entre uno y tres años',
      'Dentro de más de tres años',
    ),
    question(
      '¿Qué parte de tus ahorros invertirías?',
      'Menos de la cuarta parte',
      'Más o menos la mitad',
      'Casi todo',
    ),
    question(
      'Si tu inversión baja un 15 % en un mes, ¿qué hacés?',
      'Vendo para no perder más',
      'Espero a que se recupere',
      'Compro más, porque está barata',
    ),
    question(
      '¿Qué preferís?',
      'Ganar poco, pero seguro',
      'Ganar algo más con algún riesgo',
      'Buscar la mayor ganancia, aunque pueda perder',
    ),
  ],
};

/** Computes the profile from the bank's own scores. Only the ids of the chosen options are taken from the app. */
function profileOf(answers: readonly InvestorTestAnswer[]) {
  const scores = FORM.questions.map(({ details }, index) => {
    const answer = answers.find(({ id }) => id === index + 1);
    const option = details.options.find(({ id }) => id === answer?.option?.id);
    if (!option) throw new Refusal(422, 'INCOMPLETE_TEST');
    return option.score;
  });
  const average = scores.reduce((sum, score) => sum + score, 0) / scores.length;
  if (average < 4) return 'CAUTELOSO';
  return average < 7.5 ? 'EXPLORADOR' : 'AVENTURERO';
}
