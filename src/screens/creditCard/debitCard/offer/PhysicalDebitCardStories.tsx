import { StoriesModal, StoriesWithImage } from '@/components';
import type { Story } from '@/components/modals/StoriesWithImage';
import { getText } from '@/i18n/getText';

type Props = { visible: boolean; onClose: () => void; onRequest: () => void };

const storiesOf = (): Story[] => [
  {
    title: getText('debit.actions.firstActionTitle'),
    subtitle: getText('debit.actions.firstActionSubtitle'),
    image: 'lu_shop_cart',
  },
  {
    title: getText('debit.actions.secondActionTitle'),
    subtitle: getText('debit.actions.secondActionSubtitle'),
    image: 'lu_articles',
  },
];

/** Introduces the plastic card in a few full-screen pictures, with a button to request it. */
export const PhysicalDebitCardStories = ({ visible, onClose, onRequest }: Props) => (
  <StoriesModal
    visible={visible}
    handleCancel={onClose}
    cards={storiesOf().map((story) => ({ render: () => <StoriesWithImage data={story} /> }))}
    onPressButton={() => {
      onClose();
      onRequest();
    }}
  />
);
