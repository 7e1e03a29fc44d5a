import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Component } from 'react';

import type { FlowType } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { showSystemAlert } from '@/platform/alert';
import { exitApp } from '@/platform/exitApp';
import { FlowStatusService } from '@/services/FlowStatusService';
import { SessionTimeout } from '@/services/session/SessionTimeout';
import SessionStore from '@/store/SessionStore';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { timeout } from '@/utils/wait';

export type BaseScreenProps = {
  navigation: NavigationProp<ParamListBase>;
  route?: { params?: object | undefined };
};

/** The base class of the few screens that are classes. Creating one restarts the session's timeout. */
export class BaseScreen<
  Props extends BaseScreenProps = BaseScreenProps,
  State extends { loading?: boolean } = { loading?: boolean },
> extends Component<Props, State> {
  protected onTokenRefreshListener?: () => void;

  constructor(props: Props) {
    super(props);
    if (SessionStore.user.dni) SessionTimeout.resetIfEnabled();
  }

  override componentWillUnmount() {
    this.onTokenRefreshListener?.();
  }

  showMessage(...word: Parameters<typeof showMessageInfo>) {
    showMessageInfo(...word);
  }

  /** Does nothing: the stacks set the titles. */
  setTitle(_title: string) {}

  /** Checks whether the bank offers a feature. If not, shows why, goes back and throws. */
  async checkFlowStatus(flow: FlowType): Promise<void> {
    this.setState({ loading: true } as State);
    const { flowStatusType, description = '' } = await FlowStatusService.isFlowEnabled(flow);
    if (flowStatusType === 'ENABLED') return this.setState({ loading: false } as State);
    await timeout(1000);
    this.showMessage(description);
    this.setState({ loading: false } as State);
    this.props.navigation.goBack();
    throw new Error();
  }

  validateNotification() {
    if (SessionStore.notificationId) return;
    showSystemAlert(getText('googlePlayServices.title'), getText('googlePlayServices.error'), 'OK', exitApp);
  }
}
