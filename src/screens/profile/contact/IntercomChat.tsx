import { ContainerParent, FocusAwareStatusBar } from '@/components';
import { Colors } from '@/theme/Colors';

import { ChatFrame } from './ChatFrame';

/** The chat as a page of the app, for phones without the service's own messenger. */
export const IntercomChat = () => (
  <ContainerParent testID="IntercomChat">
    <FocusAwareStatusBar backgroundColor={Colors.white} />
    <ChatFrame />
  </ContainerParent>
);
