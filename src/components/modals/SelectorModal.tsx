import {
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet } from 'react-native';

import { Space } from '@/components/layout/Space';
import { ListItem2 } from '@/components/lists/ListItem2';
import { Heading } from '@/components/texts/Heading';

import { BottomModal } from './BottomModal';

export type SelectorOption = { title: string; subtitle?: string | undefined };

export type SelectorHandle = {
  /**
   * Shows the options, and resolves with the chosen one once the sheet has left. Rejects when the sheet is closed
   * without a choice, or when `select` is called again.
   */
  select<Option extends SelectorOption>(
    title: string,
    options: readonly Option[],
    /** Renders the content below the options. */
    footer?: (selector: SelectorHandle) => ReactNode,
  ): Promise<Option>;
  /** Hides the sheet without a choice. */
  close(): void;
  onSelect(option: SelectorOption): void;
};

type Question = {
  title: string;
  options: readonly SelectorOption[];
  footer?: ((selector: SelectorHandle) => ReactNode) | undefined;
};

type Asker = {
  choice?: SelectorOption;
  resolve: (option: SelectorOption) => void;
  reject: (reason: Error) => void;
};

/** Resolves the promise of `select` with the choice, or rejects it if there is none. */
function answer(asker: RefObject<Asker | undefined>) {
  const { choice, resolve, reject } = asker.current ?? {};
  asker.current = undefined;
  if (choice) resolve?.(choice);
  else reject?.(new Error('Nothing was chosen'));
}

type Props = {
  ref: Ref<SelectorHandle>;
  /** Whether to show a cross and the title given to `select` instead of the grab bar. */
  selectorHeader?: boolean | undefined;
  /** The heading under the grab bar. */
  mainTitle?: string | boolean | undefined;
};

/** A sheet of options that a screen opens and waits for. New code takes this one for a few options. */
export function SelectorModal({ ref, selectorHeader = false, mainTitle }: Props) {
  const [visible, setVisible] = useState(false);
  const [{ title, options, footer }, setQuestion] = useState<Question>({ title: '', options: [] });
  const asker = useRef<Asker>(undefined);

  useEffect(() => () => answer(asker), []);

  const selector: SelectorHandle = {
    select<Option extends SelectorOption>(
      newTitle: string,
      newOptions: readonly Option[],
      newFooter?: Question['footer'],
    ) {
      answer(asker);
      setQuestion({ title: newTitle, options: newOptions, footer: newFooter });
      setVisible(true);
      return new Promise<Option>((resolve, reject) => {
        // The choice is always one of the given options.
        asker.current = { resolve: (option) => resolve(option as Option), reject };
      });
    },
    close: () => setVisible(false),
    onSelect(option) {
      if (asker.current) asker.current.choice = option;
      setVisible(false);
    },
  };
  useImperativeHandle(ref, () => selector);

  return (
    <BottomModal
      visible={visible}
      onClose={selector.close}
      onGone={() => answer(asker)}
      showGreyHeader={!selectorHeader}
      title={selectorHeader ? title : ''}
    >
      {!selectorHeader && typeof mainTitle === 'string' ? (
        <Heading accessibilityRole="header" text={mainTitle} style={styles.title} />
      ) : null}
      {options.map((option, index) => (
        <ListItem2
          // biome-ignore lint/suspicious/noArrayIndexKey: options may bear the same title
          key={index}
          underline
          title={option.title}
          subtitle={option.subtitle}
          onPress={() => selector.onSelect(option)}
        />
      ))}
      {footer?.(selector)}
      <Space />
    </BottomModal>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: 16, paddingBottom: 8 } });
