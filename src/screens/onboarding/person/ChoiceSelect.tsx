import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ListModal, SelectButton } from '@/components';
import type { ListEntry } from '@/services/OnboardingService.types';

type Props = {
  label: string;
  options: readonly ListEntry[];
  chosen: ListEntry | undefined;
  onChoose: (option: ListEntry) => void;
  /** Called when the field is pressed but its options aren't loaded. */
  onMissing: () => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
};

/** A field that opens one of the bank's lists. */
export function ChoiceSelect({ label, options, chosen, onChoose, onMissing, style, testID }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <SelectButton
        label={label}
        text={chosen?.description}
        onPress={() => (options.length > 0 ? setOpen(true) : onMissing())}
        styles={style}
        testID={testID}
      />
      <ListModal
        visible={isOpen}
        data={options}
        itemTitle={({ description }) => description}
        itemSubtitle={() => ''}
        keyExtractor={({ id }) => String(id)}
        handleSelection={(option) => {
          onChoose(option);
          setOpen(false);
        }}
        handleCancel={() => setOpen(false)}
      />
    </>
  );
}
