import { useNavigation, usePreventRemove } from '@react-navigation/native';

const GOING_BACK = new Set(['GO_BACK', 'POP', 'POP_TO', 'POP_TO_TOP']);

/** Keeps the customer on the screen while an operation runs. What the operation itself does still passes. */
export function HoldBack({ while: running }: { while: boolean }) {
  const navigation = useNavigation();
  usePreventRemove(running, ({ data: { action } }) => {
    if (!GOING_BACK.has(action.type)) navigation.dispatch(action);
  });
  return null;
}
