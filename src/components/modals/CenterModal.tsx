import { CenterBox, type CenterBoxProps } from './CenterBox';

/**
 * A white box that the system's back closes, and a tap beside it doesn't. New code takes `NewCenterModal`,
 * unless a stray tap would cost something.
 */
export const CenterModal = (props: CenterBoxProps) => <CenterBox {...props} veilCloses={false} />;
