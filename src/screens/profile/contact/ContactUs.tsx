import { useEffect, useEffectEvent } from 'react';

import { ListItem } from '@/components';
import { BLOG_URL } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { chat } from '@/platform/chat';
import { openUrl } from '@/platform/open';
import { useHelp } from '@/store/useHelp';
import { Logger } from '@/utils/Logger';
import { openExternalUrl } from '@/utils/openExternalUrl';
import { useLoading } from '@/utils/useLoading';

import { WhitePage } from '../WhitePage';
import type { ContactScreenProps } from './ContactStackParams';

const look = { underlineFullWidth: true, didiWidth: 32, didiHeight: 32 } as const;

/** The list of ways to get help: phone numbers, chat, questions and blog. */
export function ContactUs({ navigation, route }: ContactScreenProps<'ContactUs'>) {
  const { loading: opening, waitFor } = useLoading();
  const questions = useHelp().contact?.link;

  const openChat = (space: 'messages' | 'home') =>
    waitFor(chat.open(space).catch((error: unknown) => Logger.log('chat.open', error)));

  const openMessages = useEffectEvent(() => {
    if (route.params?.openIntercomChat) void openChat('messages');
  });
  useEffect(() => openMessages(), []);

  return (
    <WhitePage loading={opening} testID="ContactUs">
      <ListItem
        {...look}
        text={getText('help.phones.title')}
        didi="contactanos"
        onPress={() => navigation.navigate('ContactNumbers')}
      />
      <ListItem
        {...look}
        label={getText('help.contactUs.chat')}
        text={getText('help.contactUs.needHelp')}
        didi="chatUs"
        onPress={() => void openChat('home')}
      />
      {questions ? (
        <ListItem
          {...look}
          label={getText('help.contactUs.questions')}
          text={getText('help.contactUs.solve')}
          didi="help_2"
          onPress={() => void openExternalUrl(questions)}
        />
      ) : null}
      <ListItem
        {...look}
        label={getText('help.contactUs.community')}
        text={getText('help.contactUs.blog')}
        didi="chat"
        onPress={() => void openUrl(BLOG_URL)}
      />
    </WhitePage>
  );
}
