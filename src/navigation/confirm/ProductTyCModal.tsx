import { useEffect, useEffectEvent } from 'react';
import { Modal, ScrollView, StyleSheet } from 'react-native';

import { ContainerParent } from '@/components/layout/ContainerParent';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import type { TyCProductEnum } from '@/services/TermsService';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { AcceptTermsFooter } from './AcceptTermsFooter';
import { ModalBlueHeader } from './ModalBlueHeader';
import { useGetTyCService } from './useGetTyCService';

type ProductTyCModalProps = {
  product: TyCProductEnum | undefined;
  isVisible: boolean;
  onModalClose: () => void;
  afterFunction: () => void;
  ddjj?: boolean;
};

/** The terms of a product, to read and accept before it is contracted. */
export function ProductTyCModal({
  product,
  isVisible,
  onModalClose,
  afterFunction,
  ddjj = false,
}: ProductTyCModalProps) {
  const { loading, tycText, getTyC } = useGetTyCService();
  // Once when the screen appears, and again on opening while there is still nothing to read.
  const loadMissing = useEffectEvent(() => {
    if (product && !tycText && !loading) void getTyC(product);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: opening is what asks again
  useEffect(() => loadMissing(), [isVisible]);

  function accept() {
    onModalClose();
    afterFunction();
  }

  return (
    <Modal visible={isVisible} animationType="slide" statusBarTranslucent onRequestClose={onModalClose}>
      <ContainerParent loading={loading} withPaddingBottom={false}>
        <ModalBlueHeader title={getText(ddjj ? 'ddjj' : 'tyc')} onBackButtonPress={onModalClose} />
        {loading ? null : (
          <>
            <ScrollView contentContainerStyle={styles.text}>
              <TextView size={FontSizes.fontMin} color={Colors.newGray} text={tycText} />
            </ScrollView>
            <AcceptTermsFooter checkText={getText(ddjj ? 'acceptDDJJ' : 'acceptTyC')} onAcceptTyC={accept} />
          </>
        )}
      </ContainerParent>
    </Modal>
  );
}

const styles = StyleSheet.create({ text: { padding: 16 } });
