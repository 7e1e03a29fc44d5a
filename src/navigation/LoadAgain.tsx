import { useNavigation } from '@react-navigation/native';

import { getText } from '@/i18n/getText';

import { RetryPage } from './RetryPage';

/** The page shown when a screen's code or texts couldn't be loaded, for example without network. Offers a retry. */
export function LoadAgain({ onPress }: { onPress: () => void }) {
  const navigation = useNavigation();
  return (
    <RetryPage
      title={getText('networkErrorModal.title')}
      text={getText('networkErrorModal.subtitle')}
      exit={navigation.canGoBack() ? { label: getText('back'), onPress: navigation.goBack } : undefined}
      onRetry={onPress}
      testID="LoadAgain"
    />
  );
}
