import type { CompositeNavigationProp, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { RootStackParams } from '@/navigation/RootStackParams';

export type ContactStackParams = {
  ContactUs: { title?: string; openIntercomChat?: boolean } | undefined;
  IntercomChat: undefined;
  ContactNumbers: { title?: string } | undefined;
};

type Route = keyof ContactStackParams;

export type ContactScreenProps<Name extends Route> = {
  navigation: CompositeNavigationProp<
    NativeStackNavigationProp<ContactStackParams, Name>,
    NativeStackNavigationProp<RootStackParams>
  >;
  route: RouteProp<ContactStackParams, Name>;
};
