import { render, screen, waitFor } from '@testing-library/react-native';

import { FetchedSvg } from './FetchedSvg';

test.each([
  ['keeps the colours of its document', undefined, 'none'],
  ['takes a tint instead of them', '#FF0000', '#FF0000'],
])('a picture %s', async (_, tint, fill) => {
  const source = '<svg viewBox="0 0 8 8" fill="none" stroke="#4262FF"><path d="M0 0h8v8"/></svg>';
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(source));
  await render(
    <FetchedSvg uri="https://logos.example/a.svg" tint={tint} width={8} height={8} testID="drawing" />,
  );
  const drawing = () => screen.getByTestId('drawing').children[0];
  await waitFor(() => expect(drawing()).toHaveProperty('props.fill', fill));
  expect(drawing()).toHaveProperty('props.stroke', '#4262FF');
});
