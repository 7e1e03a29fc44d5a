import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { NoticeCard } from './NoticeCard';

type Props = { visible?: boolean | undefined; title?: string | null; subtitle?: string | null };

/** A card in the page, in place of something that couldn't be shown. */
export function ErrorCard({ visible = false, title, subtitle }: Props) {
  return (
    <NoticeCard
      visible={visible}
      title={title ?? getText('errorCard.title')}
      subtitle={subtitle ?? getText('errorCard.subtitle')}
      frame={{ borderColor: Colors.error, borderWidth: 2 }}
      testID="ErrorCard"
    />
  );
}
