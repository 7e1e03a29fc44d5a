/** Reacts once the finger has left: before, phones' browsers neither share nor copy. */
export const useValuePress = (onPress: () => void) => ({ onPress });
