import type {
  BenefitSegment,
  CardBenefit,
  CreditCardPromotion,
  PromotionSegment,
} from '../../src/services/CreditCardsService.types.ts';
import { area } from '../frame/area.ts';
import type { Call } from '../frame/Call.ts';

const SEGMENTS = ['STANDARD', 'GOLD', 'PLATINUM', 'BLACK'] as const;
const PRICES = { STANDARD: 0, GOLD: 4_500, PLATINUM: 9_900, BLACK: 18_500 };

/** The benefits of credit cards, each with the lowest tier that has it. */
const BENEFITS: [
  from: (typeof SEGMENTS)[number],
  category: string,
  title: string,
  subTitle: string,
  icon: string,
][] = [
  ['STANDARD', 'promos', 'Descuentos todas las semanas', 'En supermercados, combustible y farmacias', 'tag'],
  ['STANDARD', 'shopping', 'Cuotas sin interés', 'En comercios adheridos de todo el país', 'shopping-bag'],
  ['STANDARD', 'assistence', 'Compra protegida', 'Contra robo, durante 30 días', 'shield-check'],
  ['GOLD', 'food', 'Reservas en restaurantes', 'Con un 20 % de descuento', 'fork-knife'],
  ['PLATINUM', 'travel', 'Seguro de viaje', 'Para vos y tu familia, en todo el mundo', 'airplane-tilt'],
  ['BLACK', 'travel', 'Salas VIP', 'Entrá sin cargo en más de mil aeropuertos', 'armchair'],
  ['BLACK', 'concierge', 'Asistente personal', 'Organiza tus viajes, cenas y regalos', 'bell-ringing'],
];

type Seed = Omit<CreditCardPromotion, 'banner' | 'logo' | 'legalText' | 'cftnaText'> & {
  icon: string;
  for: readonly string[];
};

const PROMOTIONS: Seed[] = [
  {
    id: 101,
    name: 'El Molino',
    title: '25% de descuento',
    description: 'En compras en el local y en la web',
    titleBanner: '25%OFF',
    descriptionBanner: 'Supermercado El Molino',
    days: '2,4',
    legend: 'Tope de reintegro: $ 15.000 por mes',
    icon: 'shopping-cart',
    for: ['STANDARD', 'GOLD', 'DEBIT'],
  },
  {
    id: 102,
    name: 'Ruta 3',
    title: '15% de descuento',
    description: 'En todos los combustibles',
    titleBanner: '15%OFF',
    descriptionBanner: 'Estaciones Ruta 3',
    days: '1,3,5',
    legend: 'Tope de reintegro: $ 8.000 por semana',
    icon: 'gas-pump',
    for: ['STANDARD', 'GOLD', 'PLATINUM', 'BLACK', 'DEBIT'],
  },
  {
    id: 103,
    name: 'Indumentaria Alma',
    title: '6 cuotas sin interés',
    description: 'En toda la temporada',
    titleBanner: '6&cuotas sin interés',
    descriptionBanner: 'Indumentaria Alma',
    days: '1,2,3,4,5,6,7',
    icon: 't-shirt',
    for: ['GOLD', 'PLATINUM', 'BLACK'],
  },
  {
    id: 104,
    name: 'Cine Ópera',
    title: '2x1 en entradas',
    description: 'En boletería y en la web',
    titleBanner: '2x1',
    descriptionBanner: 'Cine Ópera',
    days: '6,7',
    icon: 'film-slate',
    for: ['STANDARD', 'GOLD', 'BLACK', 'DEBIT'],
  },
  {
    id: 105,
    name: 'Aerolínea del Sur',
    title: '12 cuotas sin interés',
    description: 'En vuelos de cabotaje',
    titleBanner: '12&cuotas sin interés',
    descriptionBanner: 'Aerolínea del Sur',
    days: '1,2,3,4,5,6,7',
    icon: 'airplane-takeoff',
    for: ['PLATINUM', 'BLACK'],
  },
  {
    id: 106,
    name: 'Los Tilos',
    title: '30% de descuento',
    description: 'En el salón, de lunes a jueves',
    titleBanner: '30%OFF',
    descriptionBanner: 'Restaurante Los Tilos',
    days: '1,2,3,4',
    icon: 'fork-knife',
    for: ['GOLD', 'PLATINUM', 'BLACK'],
  },
];

/** Whether a benefit advertises the better cards: only the tiers above Gold have it. */
const isHighlight = ([from]: (typeof BENEFITS)[number]) => SEGMENTS.indexOf(from) > SEGMENTS.indexOf('GOLD');

const benefitsOf = (call: Call, benefits = BENEFITS): BenefitSegment[] =>
  SEGMENTS.map((type, tier) => ({
    type,
    price: { value: PRICES[type], currency: 'ARS' },
    benefits: benefits.map(
      ([from, category, title, subTitle, icon]): CardBenefit => ({
        category,
        title,
        subTitle,
        image: call.picture('banner', icon),
        active: SEGMENTS.indexOf(from) <= tier,
      }),
    ),
  }));

const promotionsFor = (call: Call, kind: string): CreditCardPromotion[] =>
  PROMOTIONS.filter((promotion) => promotion.for.includes(kind)).map(({ icon, for: _, ...promotion }) => ({
    ...promotion,
    banner: call.picture('banner', icon),
    logo: call.picture('logo', icon),
    adheredPlaces: `https://promociones.lumonet.example/${promotion.id}`,
    legalText: `Promoción válida en la República Argentina para compras en ${promotion.name}.\nNo acumulable con otras promociones. Más información en https://promociones.lumonet.example/${promotion.id}`,
    cftnaText: promotion.title.includes('cuotas') ? 'CFTNA: 0,00 %' : '',
  }));

const creditPromotions = (call: Call): PromotionSegment[] =>
  SEGMENTS.map((type) => ({ type, promotions: promotionsFor(call, type) }));

/** Benefits and promotions for cardholders. */
export const cardBenefits = area({
  routes: {
    'GET api/v1/credit-cards/benefits/AMEX': (call) => ({ segments: benefitsOf(call) }),
    'GET api/v1/credit-cards/highlight-benefits/AMEX': (call) => ({
      segments: benefitsOf(call, BENEFITS.filter(isHighlight)),
    }),
    'GET api/v1/credit-cards/promotions/AMEX': (call) => ({ segments: creditPromotions(call) }),
    'GET api/v1/credit-cards/highlight-promotions/AMEX': (call) => ({ segments: creditPromotions(call) }),
    'GET api/v1/debit-cards/promotions': (call) => ({
      segments: [{ type: 'STANDARD', promotions: promotionsFor(call, 'DEBIT') }],
    }),
  },
});
