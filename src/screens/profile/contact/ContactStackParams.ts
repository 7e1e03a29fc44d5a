import type { StackScreenProps } from '@/navigation/StackScreen.types';

export type ContactStackParams = {
  ContactUs: { title?: string; openIntercomChat?: boolean } | undefined;
  IntercomChat: undefined;
  ContactNumbers: { title?: string } | undefined;
};

type Route = keyof ContactStackParams;

export type ContactScreenProps<Name extends Route> = StackScreenProps<ContactStackParams, Name>;
