import type { ComponentProps } from 'react';

import { getText } from '@/i18n/getText';
import type { ListEntry } from '@/services/OnboardingService.types';

import { ChoiceSelect } from './ChoiceSelect';

type Props = Pick<ComponentProps<typeof ChoiceSelect>, 'onMissing' | 'style'> & {
  legalSituations: readonly ListEntry[];
  currentLegalSituation: ListEntry | undefined;
  onSelectLegalSituation: (situation: ListEntry) => void;
};

export const LegalSituationSelect = ({
  legalSituations,
  currentLegalSituation,
  onSelectLegalSituation,
  ...field
}: Props) => (
  <ChoiceSelect
    {...field}
    label={getText('occupation')}
    options={legalSituations}
    chosen={currentLegalSituation}
    onChoose={onSelectLegalSituation}
    testID="LegalSituationSelect"
  />
);
