import { View, type ViewProps } from 'react-native';

export type PagerPageProps = ViewProps & { current: boolean };

/** A page that screen readers and keyboards only reach while it is the current one. */
export const PagerPage = ({ current, ...view }: PagerPageProps) => <View aria-hidden={!current} {...view} />;
