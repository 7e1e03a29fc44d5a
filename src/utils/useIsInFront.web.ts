/** Always true: nobody sees a page in the background, and hiding its texts would undo what was selected to copy. */
export const useIsInFront = (): boolean => true;
