import { View, type ViewProps } from 'react-native';

export type PagerPageProps = ViewProps & { current: boolean };

/** A page that screen readers and keyboards only reach while it is the current one. */
export const PagerPage = ({ current, ...view }: PagerPageProps) => (
  // Without `collapsable`, Android would rebuild the page whenever it becomes the current one.
  <View collapsable={false} aria-hidden={!current} {...view} />
);
