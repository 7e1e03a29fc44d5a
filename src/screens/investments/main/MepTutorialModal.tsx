import { StoriesModal, StoriesWithImage } from '@/components';
import { getText } from '@/i18n/getText';
import type { SessionHelp } from '@/store/SessionHelp';
import { useHelp } from '@/store/useHelp';

type Props = { visible: boolean; cancel: () => void };

/** Returns the tutorial's pages. Texts that change with the rules come from the bank, or stay empty. */
function storiesOf({ dolarMEP }: SessionHelp) {
  const help = (name: string) => String(dolarMEP?.[name] ?? '');
  return [
    {
      title: help('tutorial_limitless_title'),
      subtitle: help('tutorial_limitless_info'),
      image: 'dolarmep_rectangle',
    },
    {
      title: getText('dolarMep.stories.secondTitle'),
      subtitle: getText('dolarMep.stories.secondDescription'),
      image: 'dolarmep_coins',
    },
    {
      title: getText('dolarMep.stories.thirdTitle'),
      subtitle: help('tutorial_parking_info'),
      image: 'dolarmep_work',
    },
    {
      title: getText('dolarMep.stories.fourthTitle'),
      subtitle: getText('dolarMep.stories.fourthDescription'),
      image: 'dolarmep_sofa',
    },
    {
      title: getText('dolarMep.stories.fifthTitle'),
      subtitle: help('tutorial_overview'),
      image: 'dolarmep_holmes',
    },
  ] as const;
}

/** The tutorial about buying dollars through bonds. */
export const MepTutorialModal = ({ visible, cancel }: Props) => (
  <StoriesModal
    isMep
    visible={visible}
    handleCancel={cancel}
    cards={storiesOf(useHelp()).map((story) => ({ render: () => <StoriesWithImage data={story} /> }))}
  />
);
