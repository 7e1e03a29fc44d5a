import { CenterBox, type CenterBoxProps } from './CenterBox';

/**
 * A white box that closes by the system's back, but not by a tap beside it. New code takes `NewCenterModal`, unless an
 * accidental tap would do harm.
 */
export const CenterModal = (props: CenterBoxProps) => <CenterBox {...props} veilCloses={false} />;
