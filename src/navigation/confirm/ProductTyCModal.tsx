import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ContainerParent } from '@/components/layout/ContainerParent';
import { Glide } from '@/components/modals/Glide';
import { ModalBase } from '@/components/modals/ModalBase';
import { SecondLine } from '@/components/texts/SecondLine';
import { getText } from '@/i18n/getText';
import type { TyCProductEnum } from '@/services/TermsService';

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
  // Loads the terms when the screen appears, and again when the sheet opens if that has failed.
  const loadMissing = useEffectEvent(() => {
    if (product && !tycText && !loading) void getTyC(product);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: opening the sheet triggers the retry
  useEffect(() => loadMissing(), [isVisible]);

  function accept() {
    onModalClose();
    afterFunction();
  }

  const title = getText(ddjj ? 'ddjj' : 'tyc');
  return (
    <ModalBase visible={isVisible} onClose={onModalClose} veilCloses={false} label={title}>
      <Glide way="sheet" style={styles.page}>
        <ContainerParent loading={loading} withPaddingBottom={false}>
          <ModalBlueHeader title={title} onBackButtonPress={onModalClose} />
          {loading ? null : (
            <>
              <ScrollView contentContainerStyle={styles.text}>
                <SecondLine text={tycText} />
              </ScrollView>
              <AcceptTermsFooter
                checkText={getText(ddjj ? 'acceptDDJJ' : 'acceptTyC')}
                onAcceptTyC={accept}
              />
            </>
          )}
        </ContainerParent>
      </Glide>
    </ModalBase>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, text: { padding: 16 } });
