import { useState } from 'react';

import { RetryLink } from '@/components/buttons/RetryLink';
import { getText } from '@/i18n/getText';
import type { AddressPlace } from '@/services/AddressService.types';
import { OnboardingService } from '@/services/OnboardingService';
import { foldText } from '@/utils/foldText';
import { capitalizeWords } from '@/utils/texts';

import { AutoCompleteInput } from './AutoCompleteInput';

type Props = {
  province: AddressPlace | undefined;
  locality: AddressPlace | undefined;
  /** Called with the chosen town, or with `undefined` once the customer types again. */
  onChange: (locality: AddressPlace | undefined) => void;
};

/** Adds what is shown of a town, and what the typed text is compared with. */
const suggestion = (town: AddressPlace) => ({
  town,
  description: capitalizeWords(town.description),
  name: foldText(town.description),
});

/** A field that suggests the towns of a province. Use the province's id as its `key`. */
export function LocalityField({ province, locality, onChange }: Props) {
  const [towns, setTowns] = useState<ReturnType<typeof suggestion>[]>([]);
  const [typed, setTyped] = useState('');
  const [isOpen, setOpen] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const wanted = foldText(typed);
  const fitting = towns.filter(({ name }) => name.includes(wanted));

  function open() {
    setOpen(true);
    if (!province) return;
    OnboardingService.localities(province.id).then(
      (found) => setTowns(found.map(suggestion)),
      () => setFailed(true), // typing another letter retries
    );
  }
  function type(text: string) {
    if (!isOpen || towns.length === 0) open();
    setTyped(text);
    if (locality) onChange(undefined);
  }
  function choose(town: AddressPlace) {
    setTyped('');
    setOpen(false);
    onChange(town);
  }
  /** Chooses the typed town when the customer leaves the field. Without a match, the list stays open. */
  function leave() {
    if (locality) return setOpen(false);
    if (!wanted) return;
    const whole = fitting.find(({ name }) => name === wanted);
    const chosen = whole ?? (fitting.length === 1 ? fitting[0] : undefined);
    if (chosen) choose(chosen.town);
  }
  function retry() {
    setFailed(false);
    open();
  }
  return (
    <>
      <AutoCompleteInput
        placeholder={getText('debit.locality')}
        disabled={!province}
        value={locality ? capitalizeWords(locality.description) : typed}
        items={fitting}
        errorMessage={wanted && towns.length > 0 && fitting.length === 0 ? getText('noData') : undefined}
        expanded={isOpen}
        tabSkipsItems={locality !== undefined} // leaving the field then closes the list
        onChange={type}
        onFocus={open}
        onBlur={leave}
        onSubmitEditing={leave}
        onPressItem={({ town }) => choose(town)}
        testID="AddressComponent.locality"
      />
      {hasFailed && towns.length === 0 ? <RetryLink onPress={retry} style={{ paddingVertical: 12 }} /> : null}
    </>
  );
}
