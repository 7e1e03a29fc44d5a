import type { ComponentProps } from 'react';

import { getText } from '@/i18n/getText';
import type { ListEntry } from '@/services/OnboardingService.types';

import { ChoiceSelect } from './ChoiceSelect';

type Props = Pick<ComponentProps<typeof ChoiceSelect>, 'onMissing' | 'style'> & {
  maritalStatuses: readonly ListEntry[];
  currentMaritalStatus: ListEntry | undefined;
  onSelectMaritalStatus: (status: ListEntry) => void;
};

export const MaritalStatusSelect = ({
  maritalStatuses,
  currentMaritalStatus,
  onSelectMaritalStatus,
  ...field
}: Props) => (
  <ChoiceSelect
    {...field}
    label={getText('OB.stepDataPersonal.maritalStatus')}
    options={maritalStatuses}
    chosen={currentMaritalStatus}
    onChoose={onSelectMaritalStatus}
    testID="MaritalStatusSelect"
  />
);
