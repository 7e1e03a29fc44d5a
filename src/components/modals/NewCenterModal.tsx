import { CenterBox, type CenterBoxProps } from './CenterBox';

/**
 * A white box that the system's back and a tap beside it close. New code takes this one, not `CenterModal`.
 */
export const NewCenterModal = (props: CenterBoxProps & { onClose: () => void }) => (
  <CenterBox {...props} veilCloses />
);
