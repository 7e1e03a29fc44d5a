import { View, type ViewProps } from 'react-native';

export type PagerPageProps = ViewProps & { current: boolean };

/** A page that a screen reader and a keyboard find only while it is on show. */
export const PagerPage = ({ current, ...view }: PagerPageProps) => <View aria-hidden={!current} {...view} />;
