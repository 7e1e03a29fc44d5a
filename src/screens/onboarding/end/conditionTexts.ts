import { getText } from '@/i18n/getText';

export type Condition = 'PEP' | 'FATCA' | 'OCDE' | 'OS';

export type ConditionText = {
  name: Condition;
  text: string;
  subtext: string;
  title: string;
  info: string;
  link: string;
};

const textOf = (name: Condition): ConditionText => ({
  name,
  text: getText(`OB.stepSpecialCondition.${name}.text`),
  subtext: getText(`OB.stepSpecialCondition.${name}.subtext`),
  title: getText(`OB.stepSpecialCondition.${name}.title`),
  info: getText(`OB.stepSpecialCondition.${name}.info`),
  link: getText(`OB.stepSpecialCondition.${name}.link`),
});

/** Returns the texts of the four conditions that the law obliges a bank to ask about. */
export const conditionTexts = (): ConditionText[] => (['PEP', 'FATCA', 'OCDE', 'OS'] as const).map(textOf);
