import { StoriesModal, StoriesWithImage } from '@/components';
import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';

type Props = { visible: boolean; cancel: () => void };

/** Some of it changes with the rules, and comes from the bank. What it doesn't send stays out. */
function storiesOf() {
  const help = (name: string) => String(SessionStore.help.dolarMEP?.[name] ?? '');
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

/** How buying dollars through bonds works. */
export const MepTutorialModal = ({ visible, cancel }: Props) => (
  <StoriesModal
    isMep
    visible={visible}
    handleCancel={cancel}
    cards={storiesOf().map((story) => ({ render: () => <StoriesWithImage data={story} /> }))}
  />
);
