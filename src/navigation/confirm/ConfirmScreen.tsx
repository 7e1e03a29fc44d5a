import { Component, createRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { BorderRadiusCard } from '@/components/layout/BorderRadiusCard';
import { ContainerParent } from '@/components/layout/ContainerParent';
import { Space } from '@/components/layout/Space';
import { ReadingView } from '@/components/lists/ReadingView';
import { StepIndicator } from '@/components/progress/StepIndicator';
import { SecurePhoneModal } from '@/components/security/SecurePhoneModal';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { SessionTimeout } from '@/services/session/SessionTimeout';
import { showGenericError } from '@/store/showGenericError';

import { ConfirmControl } from './ConfirmControl';
import { ConfirmDetails } from './ConfirmDetails';
import type { ConfirmScreenData, ConfirmScreenParams, ConfirmScreenState } from './ConfirmScreen.types';
import { ProductTyCModal } from './ProductTyCModal';

type ConfirmScreenProps = { route: { params?: ConfirmScreenParams | undefined } };

function initialState({ dataScreen = {}, hasConfirmCheckbox }: ConfirmScreenParams): ConfirmScreenState {
  return {
    showLoading: false,
    showTyCModal: false,
    reference: '',
    disabled: hasConfirmCheckbox === true,
    ...dataScreen.initialState,
    reason: dataScreen.reason ?? {},
    switchEnabled: false,
    product: dataScreen.product,
    visibleSecurePhoneModal: false,
    showTransferBlockedModal: false,
    showCuotaparteModal: false,
    showErrorRescueModal: false,
    showErrorInvestModal: false,
  };
}

/** A class, because callers read and write its state while their operation runs. */
class Confirmation extends Component<ConfirmScreenProps, ConfirmScreenState> {
  private scroll = createRef<ScrollViewInstance>();

  constructor(props: ConfirmScreenProps) {
    super(props);
    SessionTimeout.resetIfEnabled();
    this.state = initialState(this.params);
  }

  override componentDidMount() {
    if (this.params.autoScrollToEnd) setTimeout(() => this.scroll.current?.scrollToEnd({ animated: true }));
  }

  private get params(): ConfirmScreenParams {
    return this.props.route.params ?? {};
  }

  private get data(): ConfirmScreenData {
    return this.params.dataScreen ?? {};
  }

  onPressConfirm = async () => {
    const { onPressConfirm, isReady, isWanted = async () => true, withSecondFactor } = this.data;
    onPressConfirm?.();
    if (isReady?.(this.state) === false) return;
    if (!withSecondFactor) return this.operate(undefined);
    // `isWanted` mostly answers at once, and a loader without this delay would only flash.
    const loader = setTimeout(() => this.setState({ showLoading: true }), 200);
    const visibleSecurePhoneModal = await isWanted();
    clearTimeout(loader);
    this.setState({ visibleSecurePhoneModal, showLoading: false });
  };

  /** Runs the operation, unless it is running already. Shows the default error sheet if it throws. */
  private operate = async (secondFactor: SecondFactorToken | null | undefined) => {
    if (this.state.showLoading) return;
    this.setState({ showLoading: true });
    try {
      await this.data.onPressAsyncBtn?.(secondFactor, this.state, this.params.params, this);
    } catch {
      showGenericError();
    }
    this.setState({ showLoading: false });
  };

  private showTyC = async () => {
    this.setState({ showLoading: true });
    await this.data.tycAction?.().catch(() => undefined); // `tycAction` shows its own errors
    this.setState({ showLoading: false });
  };

  private closeSecondFactor = () => this.setState({ visibleSecurePhoneModal: false, showLoading: false });

  override render() {
    const { data, params, state } = this;
    return (
      <ContainerParent testID="ConfirmScreen" loading={state.showLoading} withPaddingBottom={false}>
        <BorderRadiusCard>
          {data.stepIndicator ? (
            <StepIndicator steps={data.stepIndicator.steps} currentStep={data.stepIndicator.currentSteps} />
          ) : null}
          <ReadingView
            ref={this.scroll}
            style={styles.fill}
            contentContainerStyle={styles.content}
            keyboardShouldPersistTaps={data.keyboardShouldPersistTaps ?? 'handled'}
          >
            {data.header}
            <ConfirmDetails data={data} cardStyle={params.params?.containerStyle} />
            <Space />
            {data.renderFooter?.(this)}
            {data.footer}
            <Space height={data.isMep ? 16 : 32} />
          </ReadingView>
          <ConfirmControl
            data={data}
            params={params}
            state={state}
            onToggle={() => this.setState(({ disabled }) => ({ disabled: !disabled }))}
            onPressTerms={data.tycAction && (() => void this.showTyC())}
            onShowProductTerms={() => this.setState({ showTyCModal: true })}
            onConfirm={this.onPressConfirm}
          />
        </BorderRadiusCard>
        <View>
          <SecurePhoneModal
            visible={state.visibleSecurePhoneModal}
            onSuccess={this.operate}
            onClose={this.closeSecondFactor}
          />
          {params.hasAfterConfirmScreen ? (
            <ProductTyCModal
              product={state.product}
              isVisible={state.showTyCModal}
              onModalClose={() => this.setState({ showTyCModal: false })}
              afterFunction={this.onPressConfirm}
            />
          ) : null}
        </View>
      </ContainerParent>
    );
  }
}

/**
 * The shared screen on which customers confirm an operation. The caller passes the details to show and the function to
 * run, which receives the second factor.
 */
export const ConfirmScreen = ({ route }: ConfirmScreenProps) => <Confirmation route={route} />;

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { padding: 16, paddingTop: 8 } });
