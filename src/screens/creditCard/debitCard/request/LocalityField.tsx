import { useState } from 'react';

import { AutoCompleteInput } from '@/components';
import { getText } from '@/i18n/getText';
import type { AddressPlace } from '@/services/AddressService.types';
import { OnboardingService } from '@/services/OnboardingService';
import Formatter from '@/utils/Formatter';
import { noop } from '@/utils/noop';
import { capitalizeWords } from '@/utils/texts';

type Props = {
  province: AddressPlace | undefined;
  locality: AddressPlace | undefined;
  /** Nothing, once the customer goes on typing. */
  onChange: (locality: AddressPlace | undefined) => void;
};

const plain = (text: string) => Formatter.normalize(text).toUpperCase();

/** Suggests the towns of a province while one types. */
export function LocalityField({ province, locality, onChange }: Props) {
  const [known, setKnown] = useState<{ of: AddressPlace['id']; towns: AddressPlace[] }>();
  const [typed, setTyped] = useState('');
  const [isOpen, setOpen] = useState(false);
  const towns = known && known.of === province?.id ? known.towns : [];

  function load() {
    setOpen(true);
    if (!province) return;
    const { id } = province;
    OnboardingService.localities(id).then(
      (found) =>
        setKnown({
          of: id,
          towns: found.map((town) => ({ ...town, description: capitalizeWords(town.description) })),
        }),
      noop,
    );
  }
  function type(text: string) {
    setTyped(text);
    if (locality) onChange(undefined);
  }
  function choose(town: AddressPlace) {
    setTyped('');
    setOpen(false);
    onChange(town);
  }
  return (
    <AutoCompleteInput
      placeholder={getText('debit.locality')}
      disabled={!province}
      value={locality?.description ?? typed}
      items={towns.filter(({ description }) => plain(description).includes(plain(typed)))}
      expanded={isOpen && !locality}
      onChange={type}
      onFocus={load}
      onBlur={() => setOpen(false)}
      onPressItem={choose}
      testID="AddressComponent.locality"
    />
  );
}
