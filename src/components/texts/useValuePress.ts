/** Returns the props of a pressable value, which reacts as soon as a finger touches it. */
export { useTouchPress as useValuePress } from '@/components/buttons/useTouchPress';
